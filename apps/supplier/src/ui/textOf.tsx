import { Text, type TextProps, type TextStyle } from 'react-native';

/** Makes a text of one fixed look; a `style` is laid over it. */
export function textOf(look: TextStyle) {
  return ({ style, ...text }: TextProps) => <Text {...text} style={[look, style]} />;
}
