import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

interface Props {
  style?: StyleProp<Themed<TextStyle>>;
  children?: ReactNode;
}

/** A text in its style; everything else as it is. */
export const Label = ({ style, children }: Props) =>
  typeof children === 'string' || typeof children === 'number' ? (
    <Text style={style}>{children}</Text>
  ) : (
    children
  );
