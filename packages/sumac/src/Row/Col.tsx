import { type ReactNode, useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { context } from './Row';

export interface ColProps {
  /** The column's width and its distance from the one before, in 24ths of the row. */
  span: number;
  offset?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Col({ span, offset = 0, style, children }: ColProps) {
  const { gutter, rowWidth } = useContext(context);
  const part = rowWidth / 24;
  return (
    <View
      style={[{ paddingHorizontal: gutter / 2 }, { width: span * part, marginLeft: offset * part }, style]}
    >
      {children}
    </View>
  );
}
