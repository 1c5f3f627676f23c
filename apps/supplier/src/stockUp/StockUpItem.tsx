/*
 * Renders one stock record as a card: a title line, a large reference weight if there is one, and
 * a row of three figures. Flags derived from the record and from `isFilterShow` choose the blocks
 * and figures. The card is memoized on both props by identity, so a record changed in place would
 * not be drawn again; pass a new object instead.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../ui/theme/color';
import { colors } from '../ui/theme/colors';
import type { StockReferenceItem } from './api';

interface Props {
  item: StockReferenceItem;
  /** Goods without a promotion show their past sales in place of the forecast. */
  isFilterShow: boolean;
}

interface FigureProps {
  /**
   * When undefined, the caption still stands under an empty text, so the three columns keep their
   * places.
   */
  value?: number | string;
  caption: string;
  isMoney?: boolean;
}

const Figure = ({ value, caption, isMoney }: FigureProps) => (
  <View style={styles.figure}>
    <Text style={[styles.value, isMoney && styles.money]}>{value}</Text>
    <Text style={styles.caption}>{caption}</Text>
  </View>
);

/** How much of one kind of goods to keep ready for one warehouse. */
export const StockUpItem = memo(function StockUpItem({ item, isFilterShow }: Props) {
  // Without `skuDTO` the goods text is empty but still takes the free width, which keeps the
  // warehouse name at the right edge.
  const { skuDTO, promotionResDTO } = item;
  // Only the number 1 marks a promotion; 0 or a missing value does not.
  const isPromotion = item.isPromotion === 1;
  // Needs both flags, so a reference weight on goods without a promotion stays hidden. The check
  // also tells TypeScript that `promotionResDTO` exists where the weight is drawn.
  const hasReference = isPromotion && promotionResDTO?.haveReferenceStockWeight === 1;
  // Swaps the first and third figures together. With the filter on, a record with `isPromotion` 0
  // shows average past sales, stock and days of sale left, while one with 1 keeps forecast, stock
  // and current sales. Current sales take the money colour only if no reference weight already
  // stands out in it.
  const showsHistory = isFilterShow && !isPromotion;
  return (
    <View style={styles.card}>
      <View style={styles.title}>
        {isPromotion && <Text style={styles.tag}>促销</Text>}
        <Text style={styles.goods}>{skuDTO && `${skuDTO.id} ${skuDTO.name}`}</Text>
        <Text style={styles.warehouse}>{item.warehouseName}</Text>
      </View>
      {hasReference && (
        <View style={styles.reference}>
          <Text style={styles.large}>{promotionResDTO.referenceStockWeight}</Text>
          <Text style={styles.caption}>备货参考</Text>
        </View>
      )}
      <View style={styles.figures}>
        {showsHistory ? (
          <Figure value={item.historyAvgWeight} caption="历史平均销量" />
        ) : (
          <Figure value={item.forecastSalesStr} caption="预测销量" />
        )}
        <Figure value={item.storedWeightStr} caption="实时库存" />
        {showsHistory ? (
          <Figure value={item.predictSaleDayNumStr} caption="预计可售天数" />
        ) : (
          <Figure value={item.realTimeSalesStr} caption="实时销量" isMoney={!hasReference} />
        )}
      </View>
    </View>
  );
});

/**
 * Each figure has `flex: 1`, so the three columns are equally wide whatever their texts. The
 * warehouse name may take at most 40% of the title line and wraps beyond that.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginTop: 10,
    borderRadius: 8,
    paddingHorizontal: 15,
    paddingVertical: 14,
    gap: 14,
    backgroundColor: '#FFFFFF',
  },
  title: { flexDirection: 'row', alignItems: 'flex-start', gap: 6 },
  tag: {
    marginTop: 2,
    borderRadius: 2,
    overflow: 'hidden',
    paddingHorizontal: 5,
    fontSize: 11,
    lineHeight: 18,
    color: '#FFFFFF',
    backgroundColor: color.statusTColorRed,
  },
  goods: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: '600', color: '#333333' },
  warehouse: { maxWidth: '40%', fontSize: 13, lineHeight: 22, textAlign: 'right', color: '#999999' },
  reference: { alignItems: 'center' },
  large: { fontSize: 30, lineHeight: 38, fontWeight: '600', color: colors.$moneyColor },
  figures: { flexDirection: 'row', gap: 8 },
  figure: { flex: 1, alignItems: 'center', gap: 4 },
  value: { fontSize: 16, lineHeight: 22, fontWeight: '600', textAlign: 'center', color: '#333333' },
  money: { color: colors.$moneyColor },
  caption: { fontSize: 12, lineHeight: 17, color: '#999999' },
});
