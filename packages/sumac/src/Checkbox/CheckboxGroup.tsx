import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { MarkPosition } from '../ChoiceMark/ChoiceMark';
import { Provider } from './context';

export interface CheckboxGroupHandle {
  /** Reports the names of all mounted items, or none. The caller then has to change `value`. */
  toggleAll: (checked: boolean) => void;
}

export interface CheckboxGroupProps {
  /** The names of the checked items. */
  value: string[];
  onChange?: (names: string[]) => void;
  /** The default for items that don't set their own, as is `position`. */
  iconSize?: number;
  position?: MarkPosition;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CheckboxGroupHandle>;
}

const none: string[] = [];

/** Holds checkboxes at any depth. Its value is the list of their checked names. */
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
