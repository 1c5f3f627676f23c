/*
 * Draws an indicator as a centred tile: the value, the name below it, and a last row that tells
 * how the value changed. That row appears only if `trend` is given and isn't 0. Its label comes
 * from the record's own description or is put together from two codes, and its colour follows the
 * direction. GridQuotas and Quotas both build on this tile.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

/** An indicator and how it changed, as servers send it. */
export interface TrendQuota {
  name?: string;
  /**
   * The tile doesn't draw it. Quotas hands it to the guide as the key of the tile.
   */
  name_en?: string;
  /**
   * The text shown as the value, already formatted.
   */
  format?: string | null;
  /** "Page": a press opens a page. */
  jump_type?: string | null;
  /** 1: up; 0: unchanged; anything else: down. */
  trend?: number | string | null;
  /**
   * The size of the change as text, coloured by `trend`. No sign is added to it here.
   */
  contrast_format?: string | null;
  /**
   * If present, this label replaces the one made from `contrast_cycle` and `contrast_type`.
   */
  contrast_desc?: string | null;
  contrast_cycle?: number | null;
  contrast_type?: number | null;
}

export interface QuotaTileProps<Quota> {
  data: Quota;
  /** The maximum number of lines of the name. */
  numberOfLines?: number;
  onPress?: (quota: Quota) => void;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: NamedParts<typeof looks>;
}

const cycles: Record<number, string> = { 1: '日', 2: '周', 3: '月' };
const comparisons: Record<number, string> = { 1: '环比', 2: '差异' };

/**
 * A cycle of 2 with a type of 1 gives "周环比". A missing code is looked up as 0, which neither table
 * has, so that half stays empty: a cycle of 3 alone gives "月".
 */
const trendLabel = ({ contrast_desc, contrast_cycle, contrast_type }: TrendQuota) =>
  contrast_desc || `${cycles[contrast_cycle ?? 0] ?? ''}${comparisons[contrast_type ?? 0] ?? ''}`;

/** A value, its name and how it changed. */
export function QuotaTile<Quota extends TrendQuota>(props: QuotaTileProps<Quota>) {
  const { data, numberOfLines = 2, onPress, style } = props;
  const styles = useNamedParts(looks, props.styles);
  // `Number` makes "1" and 1 alike. With -1 or 2 the down colour is used, and the choice made for
  // 0 is never seen, because the row is left out then.
  const color = Number(data.trend) === 1 ? '$crm_up_color' : '$crm_down_color';
  return (
    <TouchableOpacity activeOpacity={1} style={[styles.itemWrap, style]} onPress={() => onPress?.(data)}>
      <View style={styles.valueWrap}>
        <Text style={styles.valueText}>{data.format}</Text>
        {data.jump_type === 'Page' && (
          <CommonIcon name="ic_arrow_right" size={10} color="$text_color_sub" style={{ marginLeft: 2 }} />
        )}
      </View>
      <View style={styles.labelWrap}>
        <Text numberOfLines={numberOfLines} style={styles.labelText}>
          {data.name}
        </Text>
      </View>
      {!isEmpty(data.trend) && Number(data.trend) !== 0 && (
        <View style={styles.compareWrap}>
          <Text style={styles.contrastLabel}>{trendLabel(data)}</Text>
          <Text style={[styles.contrastValue, { color }]}>{data.contrast_format}</Text>
        </View>
      )}
    </TouchableOpacity>
  );
}

const row = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' } as const;
const small = { color: '$text_color_sub', fontSize: '$font_size_tag' } as const;

/**
 * The change row aligns its two texts on their baseline, so that they still sit on one line if a
 * caller gives them different font sizes.
 */
const looks = CStyleSheet.create({
  itemWrap: { width: '100%', alignItems: 'center', backgroundColor: '$container_bg_color' },
  valueWrap: { ...row, maxWidth: '100%' },
  // A long value wraps, so that it doesn't cover its neighbour.
  valueText: {
    flexShrink: 1,
    minWidth: 0,
    color: '$text_color',
    textAlign: 'center',
    fontSize: '$font_size',
    fontWeight: 'bold',
  },
  labelWrap: { marginTop: 6, paddingHorizontal: 2 },
  labelText: { ...small, textAlign: 'center' },
  compareWrap: { ...row, marginTop: 6, alignItems: 'baseline' },
  contrastLabel: small,
  contrastValue: { fontSize: '$font_size_tag' },
});
