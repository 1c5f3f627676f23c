/*
 * Shows two texts side by side in one box, both in the colour of the case, with the box itself
 * tinted by `paleColour`. Without a colour, the texts keep the theme colours from `statusLooks`
 * and the box gets no background. The caller can restyle the named parts through `styles` and the
 * box alone through `style`, which comes last and so also wins over the tint.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { paleColour } from '../parts/paleColour';

interface Props {
  left?: string | null;
  right?: string | null;
  /** Six digits after a "#". */
  color?: string | null;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: NamedParts<typeof statusLooks>;
}

/** The status of an after-sale case, on a pale background of the same colour. */
export function StatusBox({ left, right, color, style, styles }: Props) {
  const { contentBottom, currentStatus, reason } = useNamedParts(statusLooks, styles);
  // Placed after the named part in both texts, so a given colour beats the theme's and the
  // caller's; `null` adds nothing to a style list.
  const inColour = color ? { color } : null;
  return (
    <View style={[contentBottom, color ? { backgroundColor: paleColour(color) } : null, style]}>
      <Text style={[currentStatus, inColour]}>{left}</Text>
      <Text style={[reason, inColour]}>{right}</Text>
    </View>
  );
}

export const statusLooks = CStyleSheet.create({
  contentBottom: { flexDirection: 'row', alignItems: 'center', padding: 16, borderRadius: 6 },
  currentStatus: { color: '$text_color', fontSize: '$font_size_hint', fontWeight: 'bold' },
  reason: { flexShrink: 1, marginLeft: 16, color: '$text_color', fontSize: '$font_size_hint' },
});
