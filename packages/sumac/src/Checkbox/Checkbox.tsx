import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ChoiceMark, ChoiceRow, type MarkPosition } from '../ChoiceMark/ChoiceMark';
import { useUpdate } from '../foundation/hooks';
import type { StyleOverrides } from '../foundation/styles';
import { useCheckboxInject } from './context';

export interface CheckboxProps {
  /** The name that the group's value has for this checkbox. */
  name?: string;
  /** The first state. Without it the group's value decides. */
  value?: boolean;
  disabled?: boolean;
  /** Draws the mark in place of the kit's. */
  icon?: (checked: boolean) => ReactNode;
  iconSize?: number;
  position?: MarkPosition;
  onChange?: (checked: boolean) => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

/** The smallest size that a finger hits safely, in points. */
const smallestTouch = 44;

/** A checkbox, alone or as an item of a `CheckboxGroup`. */
export function Checkbox({
  name,
  value,
  disabled = false,
  icon,
  iconSize,
  position,
  onChange,
  children,
  style,
  styles,
}: CheckboxProps) {
  const { isAlone, injectChecked, injectIconSize, injectPosition, toggle } = useCheckboxInject(name);
  const [checked, setChecked] = useState(value ?? injectChecked);
  const size = iconSize ?? injectIconSize ?? 16;

  // When the group's value changes for this item, the item follows it.
  useUpdate(() => {
    onChange?.(injectChecked);
    setChecked(injectChecked);
  }, [injectChecked]);

  const press = () => {
    onChange?.(!checked);
    setChecked(!checked);
    toggle();
  };
  return (
    <ChoiceRow
      role="checkbox"
      chosen={checked}
      disabled={disabled}
      mark={icon ? icon(checked) : <ChoiceMark chosen={checked} disabled={disabled} size={size} />}
      position={position ?? injectPosition ?? 'left'}
      onPress={press}
      // A group's items stand close together and would take each other's touches.
      hitSlop={isAlone ? Math.max(0, (smallestTouch - size) / 2) : 0}
      style={style}
      styles={styles}
    >
      {children}
    </ChoiceRow>
  );
}
