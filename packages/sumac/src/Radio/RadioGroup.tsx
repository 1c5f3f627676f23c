import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { MarkPosition, MarkType } from '../ChoiceMark/ChoiceMark';
import { RadioProvider } from './context';

export interface RadioGroupProps {
  /** The name of the active item. */
  value?: string;
  /** Called with the name of a pressed item, also when it is active already. */
  onChange?: (name: string) => void;
  /** The default for items that don't set their own, as are `iconType` and `position`. */
  iconSize?: number;
  iconType?: MarkType;
  position?: MarkPosition;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const ignore = () => {};

/** Holds radios at any depth, of which one is active. */
export function RadioGroup({
  value,
  onChange = ignore,
  iconSize = 16,
  iconType = 'check_fill',
  position = 'left',
  children,
  style,
}: RadioGroupProps) {
  return (
    <RadioProvider
      activeName={value}
      iconType={iconType}
      iconSize={iconSize}
      position={position}
      onChange={onChange}
    >
      <View accessibilityRole="radiogroup" style={style}>
        {children}
      </View>
    </RadioProvider>
  );
}
