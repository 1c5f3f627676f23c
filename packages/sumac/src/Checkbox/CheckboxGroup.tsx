import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { MarkPosition } from '../ChoiceMark/ChoiceMark';
import { Provider } from './context';

export interface CheckboxGroupHandle {
  /** Reports the names of all mounted items, or none; the group's value is the caller's to change. */
  toggleAll: (checked: boolean) => void;
}

export interface CheckboxGroupProps {
  /** The names of the checked items. */
  value: string[];
  onChange?: (names: string[]) => void;
  /** For items without their own, as is `position`. */
  iconSize?: number;
  position?: MarkPosition;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CheckboxGroupHandle>;
}

const none: string[] = [];

/** Checkboxes at any depth whose checked names are one value. */
export function CheckboxGroup({
  value = none,
  onChange,
  iconSize,
  position,
  children,
  style,
  ref,
}: CheckboxGroupProps) {
  const allNames = useRef<string[]>([]).current;
  useImperativeHandle(ref, () => ({ toggleAll: checked => onChange?.(checked ? [...allNames] : []) }), [
    onChange,
  ]);
  return (
    <Provider
      activeNames={value}
      allNames={allNames}
      iconSize={iconSize}
      position={position}
      onChange={onChange}
    >
      <View style={style}>{children}</View>
    </Provider>
  );
}
