import type { ReactNode } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { RemoteIcon } from '../RemoteIcon/RemoteIcon';
import { type StyleOverrides, useThemedStyles } from '../theme/themedStyles';
import { headerStyles } from './styles';

export interface HeaderProps {
  /** Without a title there is no bar, only the room of the status bar and the children. */
  title?: ReactNode;
  /** Lets a text title wrap. */
  multiline?: boolean;
  /** A text stands after the back button, an element in its place. */
  left?: ReactNode;
  onPressLeft?: () => void;
  right?: ReactNode;
  /** False leaves no room for the status bar. */
  statusBar?: boolean;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  /** Drawn under the bar, inside the header. */
  children?: ReactNode;
}

const isText = (content: ReactNode) => typeof content === 'string' || typeof content === 'number';
const flexible = { flex: 1 };

/** The head of a page: back button, title, a slot at the right, and any children under them. */
export function Header({
  title,
  multiline = false,
  left,
  onPressLeft,
  right,
  statusBar = true,
  style,
  styles: overrides,
  children,
}: HeaderProps) {
  const styles = useThemedStyles(headerStyles, overrides);
  const sideText = (content: ReactNode) => <Text style={styles.headerSubText}>{content}</Text>;
  return (
    <View style={[styles.wrapper, !statusBar && { paddingTop: 0 }, style]}>
      {title ? (
        <View style={styles.main}>
          <View style={styles.left}>
            {left && !isText(left) ? (
              <View style={flexible}>{left}</View>
            ) : (
              <>
                <Pressable
                  accessibilityRole="button"
                  accessibilityLabel="返回"
                  hitSlop={20}
                  onPress={() => onPressLeft?.()}
                >
                  <RemoteIcon icon="/icon/new/icon_black_arrow_left" style={backIcon} />
                </Pressable>
                {left ? sideText(left) : null}
              </>
            )}
          </View>
          <View style={styles.headerTitle}>
            {isText(title) ? (
              <Text
                accessibilityRole="header"
                style={styles.headerContent}
                numberOfLines={multiline ? undefined : 1}
              >
                {title}
              </Text>
            ) : (
              <View style={flexible}>{title}</View>
            )}
          </View>
          <View style={styles.right}>{isText(right) ? sideText(right) : right}</View>
        </View>
      ) : null}
      {children}
    </View>
  );
}

const backIcon = { width: 11, height: 18, marginRight: 4 };
