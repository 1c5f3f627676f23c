import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

interface Props {
  style?: StyleProp<Themed<TextStyle>>;
  children?: ReactNode;
}

/** Puts a text into its style. Other elements stay as they are. */
export const Label = ({ style, children }: Props) =>
  typeof children === 'string' || typeof children === 'number' ? (
    <Text style={style}>{children}</Text>
  ) : (
    children
  );
