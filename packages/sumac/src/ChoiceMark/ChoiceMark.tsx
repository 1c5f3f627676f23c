/*
 * Draws the mark of a choice and the pressable row that joins it to a label. `ChoiceMark` picks a
 * picture from `chosen` and `disabled`, while `ChoiceRow` takes any finished mark and puts it on
 * the given side. Neither keeps state: the caller passes the state in and changes it in `onPress`.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { type PartStyles, type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { Icon } from '../Icon/Icon';

export type MarkPosition = 'left' | 'right';
export type MarkType = 'check_fill' | 'check_outlined';

interface ChoiceMarkProps {
  chosen: boolean;
  disabled: boolean;
  size: number;
}

/** The round mark of checkboxes and radios: a tick, an empty ring, or a grey disc when disabled. */
export function ChoiceMark({ chosen, disabled, size }: ChoiceMarkProps) {
  const tokens = useThemeNew();
  // Tested before `disabled`, so a chosen mark keeps its tick when disabled and changes only its
  // colour.
  if (chosen) {
    const color = disabled ? tokens.text_color_forbidden : tokens.primary_color;
    return <Icon icon="icon_check_circle_filled" size={size} color={color} />;
  }
  if (!disabled) return <Icon icon="icon_circle_outlined" size={size} color={tokens.text_color_sub} />;
  // The disc is about a twelfth smaller than the mark, rounded down to whole points: a size of 16
  // gives 14.67 and so 14, and 24 gives 22.
  const side = Math.floor(size - size / 12);
  // The outer box keeps the full `size`, so the smaller disc takes as much room as an icon and the
  // label doesn't move.
  return (
    <View style={{ width: size, height: size, alignItems: 'center', justifyContent: 'center' }}>
      <View
        style={{
          width: side,
          height: side,
          borderRadius: side,
          borderWidth: 1,
          borderColor: tokens.text_color_sub,
          backgroundColor: tokens.text_color_forbidden,
        }}
      />
    </View>
  );
}

/**
 * `alignSelf` keeps the row as wide as its content. Without it a column parent would stretch the
 * row, and the blank space beside the label would take presses too.
 */
const choiceStyles = () =>
  ({ wrapper: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' } }) satisfies PartStyles;

interface ChoiceRowProps {
  role: 'checkbox' | 'radio';
  chosen: boolean;
  disabled: boolean;
  mark: ReactNode;
  /** With any value but 'left' and 'right' no mark is drawn. */
  position?: string;
  onPress: () => void;
  hitSlop?: number;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

/** A mark and its label, pressed as one. */
export function ChoiceRow({
  role,
  chosen,
  disabled,
  mark,
  position,
  onPress,
  hitSlop,
  children,
  style,
  styles: overrides,
}: ChoiceRowProps) {
  const styles = useStyleNew(choiceStyles, overrides);
  return (
    <Pressable
      accessibilityRole={role}
      accessibilityState={{ checked: chosen, disabled }}
      disabled={disabled}
      onPress={onPress}
      hitSlop={hitSlop}
      style={[styles.wrapper, style]}
    >
      {position === 'left' && mark}
      {children}
      {position === 'right' && mark}
    </Pressable>
  );
}
