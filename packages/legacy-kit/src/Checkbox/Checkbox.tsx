/*
 * Lays its item elements out in a grid and controls them from outside. Each item is cloned with a
 * checked state worked out from `value` and with the group's own press handler. A press goes
 * through that handler to `onChange`, and the marks change when the caller passes a new `value`.
 */
import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type StyleOverrides, useThemedStyles } from '../theme';
import { type CheckChange, CheckItem, type CheckItemProps } from './CheckItem';
import { checkboxStyles } from './styles';

interface CheckboxProps {
  /** The number of items in a row. */
  column?: number;
  multiple?: boolean;
  /** The chosen value, or with `multiple` a list of values. The group has no state of its own. */
  value?: unknown;
  onChange?: (value: unknown, change: CheckChange) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  children?: ReactNode;
}

/** Options in rows of equal tiles, of which one or several can be chosen. */
export function Checkbox({
  column = 3,
  multiple = false,
  value,
  onChange,
  style,
  styles,
  children,
}: CheckboxProps) {
  const parts = useThemedStyles(checkboxStyles, styles);
  // With `multiple`, a value that is not a list counts as no choice.
  const chosen = Array.isArray(value) ? (value as unknown[]) : [];

  const change = (pressed: CheckChange) => {
    // Unchecking the one chosen item reports an empty string.
    if (!multiple) return onChange?.(pressed.checked ? pressed.value : '', pressed);
    // `filter` makes a new list, so the caller's list is not changed. A newly checked value goes
    // to the end: "b" pressed with ["a"] gives ["a", "b"].
    const others = chosen.filter(one => one !== pressed.value);
    onChange?.(pressed.checked ? [...others, pressed.value] : others, pressed);
  };

  // Drops text and other children that are not elements, so that they take up no cell.
  const items = Children.toArray(children).filter(isValidElement) as ReactElement<CheckItemProps>[];
  // Seven items in three columns give three rows. The last one reads the indexes 6, 7 and 8, and
  // the two undefined cells become fillers that keep the tiles equally wide.
  const rows = Array.from({ length: Math.ceil(items.length / column) }, (_, row) =>
    Array.from({ length: column }, (_, cell) => items[row * column + cell]),
  );
  return (
    <View style={[parts.wrapper, style]}>
      {rows.map((cells, row) => (
        <View key={row} style={[parts.row, row > 0 && parts.rowGap]}>
          {cells.map((item, cell) => (
            <View key={cell} style={[parts.itemWrap, cell === column - 1 && parts.last]}>
              {item ? (
                cloneElement(item, {
                  onPress: change,
                  checked: multiple ? chosen.includes(item.props.value) : value === item.props.value,
                  size: 'sm',
                })
              ) : (
                <View style={parts.itemEmpty} />
              )}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

Checkbox.Item = CheckItem;
