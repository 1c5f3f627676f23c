/*
 * Draws a coloured mark and up to two names in one text, or nothing when both names are empty.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

interface Props {
  managementDesc?: string | null;
  distributionDesc?: string | null;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** Who manages the goods and, in brackets, who delivers them. */
export function OrderManageInfo({ managementDesc, distributionDesc, style }: Props) {
  // One name is enough. With '甲' and '乙' the text reads '甲 (乙)'; without the second the brackets
  // go too, and without the first just the brackets remain.
  if (isEmpty(managementDesc) && isEmpty(distributionDesc)) return null;
  return (
    <View style={[styles.row, style]}>
      <View style={styles.mark} />
      <Text style={styles.text}>
        <Text style={{ fontWeight: 'bold' }}>{managementDesc}</Text>
        {isEmpty(distributionDesc) ? null : ` (${distributionDesc})`}
      </Text>
    </View>
  );
}

/**
 * The text may shrink, so long names wrap beside the mark instead of running out of the row.
 */
const styles = CStyleSheet.create({
  row: { width: '100%', flexDirection: 'row', alignItems: 'center' },
  mark: { width: 3, height: 12, marginRight: 4, borderRadius: 2, backgroundColor: '$primary_color' },
  text: { flexShrink: 1, color: '$text_color', fontSize: '$font_size_hint' },
});
