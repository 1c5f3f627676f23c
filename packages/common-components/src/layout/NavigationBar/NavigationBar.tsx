import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { Text, TouchableOpacity, View } from '../../primitivesIndex';
import { useTheme } from '../../theme/context';
import { getTransformedStyles, mergeStyles, type Themed } from '../../theme/resolve';
import { type BarPart, barStyles, ConfigColors } from './styles';

type Overrides = { [Part in Exclude<BarPart, 'background'>]?: StyleProp<Themed<ViewStyle & TextStyle>> };

interface Props extends Overrides {
  title?: ReactNode;
  left?: ReactNode;
  right?: ReactNode;
  showLeft?: boolean;
  type?: keyof typeof ConfigColors | (string & {});
  onPressLeft?: () => void;
  onPressRight?: () => void;
  /** An element behind the bar. */
  background?: ReactNode;
  children?: ReactNode;
  /** The colour of the back arrow. */
  color?: string;
  showBottomBorder?: boolean;
  /** 2 by default, because the bar has no room for more. */
  numberOfTitleLines?: number;
}

const flattened = (overrides: Overrides) =>
  Object.fromEntries(Object.entries(overrides).map(([part, style]) => [part, StyleSheet.flatten(style)]));

/** A page's title bar with a back arrow at the left. All other props are styles of its named parts. */
export function NavigationBar(props: Props) {
  const { title, left, right, showLeft = true, type, onPressLeft, onPressRight, ...others } = props;
  const { background, children, color, showBottomBorder = true, numberOfTitleLines, ...overrides } = others;
  const colours = ConfigColors[type as keyof typeof ConfigColors] ?? ConfigColors.default;
  const { theme } = useTheme();
  const styles = getTransformedStyles(theme, mergeStyles(barStyles(colours), flattened(overrides)));

  const words = (content: ReactNode, part: BarPart, numberOfLines?: number) =>
    isValidElement(content) ? (
      content
    ) : typeof content === 'string' && content ? (
      <Text style={styles[part]} numberOfLines={numberOfLines}>
        {content}
      </Text>
    ) : null;
  const rightItem = words(right, 'rightTextStyle', 1);

  return (
    <View style={styles.style}>
      {isValidElement(background) && <View style={styles.background}>{background}</View>}
      <View style={[styles.wrapper, !showBottomBorder && { borderBottomWidth: 0 }]}>
        <View style={styles.navigationBarWrapper}>
          <View style={styles.titleWrapper}>{words(title, 'titleStyle', numberOfTitleLines ?? 2)}</View>
          {showLeft && (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={left ? undefined : '返回'}
              style={styles.leftWrapper}
              onPress={onPressLeft}
            >
              {words(left, 'leftTextStyle', 1) ?? (
                <CommonIcon
                  name="ic_arrow_left"
                  size={22}
                  color={color ?? colours.iconColor ?? '$text_color'}
                />
              )}
            </TouchableOpacity>
          )}
          {rightItem && (
            <TouchableOpacity accessibilityRole="button" style={styles.rightWrapper} onPress={onPressRight}>
              {rightItem}
            </TouchableOpacity>
          )}
        </View>
      </View>
      {children}
    </View>
  );
}
