import type { ReactNode } from 'react';
import { Pressable, type StyleProp, Text, type TextStyle, type ViewStyle } from 'react-native';
import { type StyleOverrides, useThemedStyles } from '../theme';
import { type CheckableProps, checkable } from './checkable';
import { checkboxStyles } from './styles';

/** What a pressed item reports. `checked` is the state that the user wants. */
export interface CheckChange<Value = unknown> {
  label: ReactNode;
  value: Value;
  checked: boolean;
}

export interface CheckItemProps extends CheckableProps {
  /** Without a label the children are drawn. */
  label?: ReactNode;
  value?: unknown;
  /** Styles for both the tile and the label in that state. */
  checkedStyle?: StyleProp<ViewStyle & TextStyle>;
  disabledStyle?: StyleProp<ViewStyle & TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  onPress?: (change: CheckChange) => void;
  children?: ReactNode;
}

function Tile({
  label = '',
  value = '',
  checked = false,
  disabled = false,
  checkedStyle,
  disabledStyle,
  textStyle,
  style,
  styles,
  onPress,
  children,
}: CheckItemProps) {
  const parts = useThemedStyles(checkboxStyles, styles);
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityState={{ checked, disabled }}
      disabled={disabled}
      onPress={() => onPress?.({ label, value, checked: !checked })}
      style={[
        parts.item,
        checked && (checkedStyle ?? parts.checked),
        disabled && (disabledStyle ?? parts.disabled),
        style,
      ]}
    >
      {label === '' ? (
        children
      ) : (
        <Text
          style={[
            parts.itemText,
            checked && (checkedStyle ?? parts.checkedText),
            disabled && (disabledStyle ?? parts.disabledText),
            textStyle,
          ]}
        >
          {label}
        </Text>
      )}
    </Pressable>
  );
}

/** One option of the grid, with a corner mark while it is chosen or disabled. */
export const CheckItem = checkable(Tile);
