/*
 * Draws a name, the current value and, if there is a target, a bar with the target's text at its
 * end. The texts show the record's values as they came, while the bar works with numbers made from
 * them. Without a name nothing is drawn.
 */
import { isEmpty } from '../../common/commonUtils';
import { useNamedParts } from '../../common/useNamedParts';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { Progress } from '../../display/Progress/Progress';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import { currentLook, type LayoutProps, leadsToPage, type TargetQuota, totalLook } from './targetQuota';

/** A value with a bar that shows how far it is from its target. */
export function ProgressQuota<Quota extends TargetQuota>(
  props: LayoutProps<Quota, typeof progressQuotaStyles>,
) {
  const { quota, onQuotaPress, style } = props;
  const styles = useNamedParts(progressQuotaStyles, props.styles);
  // This return has to stay below `useNamedParts`, because React needs the same hooks in the same
  // order on each render, even if the name comes later.
  if (isEmpty(quota.name)) return null;
  // An empty colour falls back to the primary one too, thanks to `||`. The bar gets 45 of 60 for a
  // current value of "45" and a total of "60". A current value that is no number, such as "--",
  // counts as 0 in the bar but still appears as text.
  const bar = { height: 6, backgroundColor: quota.progress_color || '$primary_color' };
  return (
    <TouchableOpacity activeOpacity={1} style={[styles.outBox, style]} onPress={() => onQuotaPress?.(quota)}>
      <Text style={styles.name}>{quota.name}</Text>
      <View style={styles.currentBox}>
        <Text style={[styles.current, currentLook(quota)]}>{quota.current}</Text>
        {leadsToPage(quota) && <CommonIcon name="ic_arrow_right" size={12} color="$text_color_secondary" />}
      </View>
      {!isEmpty(quota.total) && (
        <View style={styles.progressBox}>
          <Progress
            total={Number(quota.total)}
            data={{ value: Number(quota.current) || 0, style: bar }}
            style={styles.progress}
          />
          <Text style={[styles.total, totalLook(quota)]}>{quota.total}</Text>
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * Exported because DGridQuotas derives the type of its cell styles from it. The bar's height of 6
 * is also set in the component, so change both together.
 */
export const progressQuotaStyles = CStyleSheet.create({
  outBox: { flexGrow: 1, justifyContent: 'center', paddingVertical: 8, paddingLeft: 16, paddingRight: 26 },
  name: { color: '$text_color_secondary', fontSize: '$font_size_hint' },
  // An empty value keeps its place.
  currentBox: { minHeight: 24, marginTop: 4, flexDirection: 'row', alignItems: 'center' },
  current: { color: '$text_color', fontSize: 20, fontWeight: 'bold', fontFamily: 'DIN', lineHeight: 24 },
  progressBox: { flexDirection: 'row', alignItems: 'center' },
  progress: { flex: 1, height: 6, borderRadius: 4, overflow: 'hidden', backgroundColor: '$page_bg_color' },
  total: {
    marginLeft: 4,
    color: '$text_color_sub',
    fontSize: '$font_size_hint',
    fontWeight: 'bold',
    fontFamily: 'DIN',
  },
});
