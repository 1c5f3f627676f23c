import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useDeepMerge } from '../../common/commonHooks';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { paleColour } from '../parts/paleColour';

interface Props {
  left?: string | null;
  right?: string | null;
  /** Six digits after a "#". */
  color?: string | null;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: { [Part in keyof typeof looks]?: Themed<TextStyle> };
}

/** How an after-sale case stands, in the status's colour. */
export function StatusBox({ left, right, color, style, styles }: Props) {
  const { contentBottom, currentStatus, reason } = useDeepMerge<NonNullable<Props['styles']>>(looks, styles);
  const inColour = color ? { color } : null;
  return (
    <View style={[contentBottom, color ? { backgroundColor: paleColour(color) } : null, style]}>
      <Text style={[currentStatus, inColour]}>{left}</Text>
      <Text style={[reason, inColour]}>{right}</Text>
    </View>
  );
}

const looks = CStyleSheet.create({
  contentBottom: { flexDirection: 'row', alignItems: 'center', padding: 16, borderRadius: 6 },
  currentStatus: { fontSize: '$font_size_hint', fontWeight: 'bold' },
  reason: { flexShrink: 1, marginLeft: 16, fontSize: '$font_size_hint' },
});
