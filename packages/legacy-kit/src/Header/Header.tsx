import type { ReactNode } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { isText } from '../isText';
import { RemoteIcon } from '../RemoteIcon/RemoteIcon';
import { type StyleOverrides, useThemedStyles } from '../theme';
import { headerStyles } from './styles';

interface HeaderProps {
  /** Without a title there is no bar, only space for the status bar and the children. */
  title?: ReactNode;
  /** Lets a text title wrap. */
  multiline?: boolean;
  /** A text stands after the back button, an element replaces it. */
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
  styles,
  children,
}: HeaderProps) {
  const parts = useThemedStyles(headerStyles, styles);
  const sideText = (content: ReactNode) => <Text style={parts.headerSubText}>{content}</Text>;
  return (
    <View style={[parts.wrapper, !statusBar && { paddingTop: 0 }, style]}>
      {title ? (
        <View style={parts.main}>
          <View style={parts.left}>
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
          <View style={parts.headerTitle}>
            {isText(title) ? (
              <Text
                accessibilityRole="header"
                style={parts.headerContent}
                numberOfLines={multiline ? undefined : 1}
              >
                {title}
              </Text>
            ) : (
              <View style={flexible}>{title}</View>
            )}
          </View>
          <View style={parts.right}>{isText(right) ? sideText(right) : right}</View>
        </View>
      ) : null}
      {children}
    </View>
  );
}

const backIcon = { width: 11, height: 18, marginRight: 4 };
