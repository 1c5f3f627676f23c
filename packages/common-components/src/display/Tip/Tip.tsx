/*
 * Shows a title in bold on a pale box, with the letters and the box both coloured from the one
 * theme colour that `type` selects.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Text, View } from '../../primitivesIndex';
import { useTheme } from '../../theme/context';
import type { Themed } from '../../theme/resolve';

interface Props {
  title?: ReactNode;
  type?: 'warning' | 'error' | 'success' | 'primary' | 'waiting' | 'important';
  style?: StyleProp<Themed<ViewStyle>>;
  textStyle?: StyleProp<Themed<TextStyle>>;
}

/** A line of advice on a tint of its colour. */
export function Tip({ title, type = 'warning', style, textStyle }: Props) {
  const { theme } = useTheme();
  // 'error' reads `$error_color`. The value has to be a six-digit hex colour, because the
  // background appends `33` to it as alpha (0x33 of 0xff is 20 %): `#3072F6` becomes `#3072F633`.
  const color = theme[`$${type}_color`] as string;
  return (
    <View
      style={[
        { paddingLeft: 16, paddingVertical: 12, justifyContent: 'center', backgroundColor: `${color}33` },
        style,
      ]}
    >
      <Text style={[{ fontSize: '$font_size_hint', fontWeight: 'bold', color }, textStyle]}>{title}</Text>
    </View>
  );
}

export default Tip;
