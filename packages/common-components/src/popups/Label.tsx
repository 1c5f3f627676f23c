import { isValidElement, type ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '../primitivesIndex';
import type { Themed } from '../theme/resolve';

interface Props {
  style?: StyleProp<Themed<TextStyle>>;
  children?: ReactNode;
}

/** A text in its style; an element as it is. */
export const Label = ({ style, children }: Props) =>
  isValidElement(children) || children == null ? children : <Text style={style}>{children}</Text>;
