import { Text, type TextProps, type TextStyle } from 'react-native';

/** Makes a `Text` component with a fixed style, to which `style` is added. */
export function textOf(look: TextStyle) {
  return ({ style, ...text }: TextProps) => <Text {...text} style={[look, style]} />;
}
