import type { ReactNode } from 'react';
import type {
  AccessibilityRole,
  AccessibilityState,
  Insets,
  StyleProp,
  TextStyle,
  ViewStyle,
} from 'react-native';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { CommonIcon } from '../CommonIcon/CommonIcon';

interface Props {
  label?: string;
  style?: StyleProp<Themed<ViewStyle>>;
  textStyle?: StyleProp<Themed<TextStyle>>;
  /** Without it the chip takes no touches of its own. */
  onPress?: () => void;
  /** 1: the chip doesn't fade under the finger. */
  activeOpacity?: number;
  hitSlop?: Insets;
  accessibilityRole?: AccessibilityRole;
  accessibilityState?: AccessibilityState;
  /** What follows the label: a `ChipCloseMark`. */
  children?: ReactNode;
}

/** A label in a small box. */
export function Chip({ label, style, textStyle, children, onPress, ...touch }: Props) {
  const content = (
    <>
      <Text numberOfLines={1} style={[styles.label, textStyle]}>
        {label}
      </Text>
      {children}
    </>
  );
  if (!onPress) return <View style={[styles.chip, style]}>{content}</View>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...touch}
      // A screen reader can't find the close button inside another button.
      {...(children ? { accessible: false, accessibilityRole: undefined } : null)}
      style={[styles.chip, style]}
      onPress={onPress}
    >
      {content}
    </TouchableOpacity>
  );
}

interface CloseMarkProps {
  color: string;
  /** The label of the chip that it removes. */
  label?: string;
  hitSlop?: Insets | number;
  style?: StyleProp<Themed<ViewStyle>>;
  onPress?: () => void;
}

export const ChipCloseMark = ({ color, label = '', hitSlop, style, onPress }: CloseMarkProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={`删除${label}`}
    hitSlop={hitSlop}
    style={style}
    onPress={onPress}
  >
    <CommonIcon name="ic_close" size={12} color={color} />
  </TouchableOpacity>
);

const styles = CStyleSheet.create({
  chip: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1 },
});
