/*
 * Renders one card with a title row, an optional large quantity and three figures. Two facts
 * decide its look: whether the goods are on promotion, and whether the page shows the filter.
 * Together they choose between past sales with days left and forecast with current sales, while
 * the stock figure in the middle stays the same.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { words } from '../../core/format/words';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import { colors } from '../../ui/theme/colors';
import type { StockReferenceItem } from './api';

interface Props {
  item: StockReferenceItem;
  /** Goods without a promotion show their past sales in place of the forecast. */
  isFilterShow: boolean;
}

interface FigureProps {
  value?: number | string;
  /**
   * Printed below the value.
   */
  caption: string;
  isMoney?: boolean;
}

/**
 * An undefined value leaves its line empty, but the caption still stands.
 */
const Figure = ({ value, caption, isMoney }: FigureProps) => (
  <View style={styles.figure}>
    <Text style={[styles.value, isMoney && styles.money]}>{value}</Text>
    <Text style={styles.caption}>{caption}</Text>
  </View>
);

/** How much of one kind of goods to keep ready for one warehouse. */
export const StockUpItem = memo(function StockUpItem({ item, isFilterShow }: Props) {
  // Either may be null or absent: without skuDTO the goods' name stays empty, and without
  // promotionResDTO there is no large quantity.
  const { skuDTO, promotionResDTO } = item;
  const isPromotion = item.isPromotion === 1;
  // The quantity counts only for goods on promotion, even if the server sends one for others. The
  // check also proves to TypeScript that promotionResDTO isn't null where the quantity is read.
  const hasReference = isPromotion && promotionResDTO?.haveReferenceStockWeight === 1;
  // Excludes promotions, so the large quantity and the past sales can't meet on one card. With the
  // filter shown, isPromotion 1 gives the forecast and 0 the past sales.
  const showsHistory = isFilterShow && !isPromotion;
  return (
    <View style={[blocks.block, styles.card]}>
      <View style={styles.title}>
        {isPromotion && <Text style={[blocks.tag, styles.tag]}>促销</Text>}
        <Text style={[blocks.title, styles.goods]}>{skuDTO && words`${skuDTO.id} ${skuDTO.name}`}</Text>
        <Text style={[blocks.grey, styles.warehouse]}>{item.warehouseName}</Text>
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
 * The three figures share the width equally through flex: 1, whatever the length of their values.
 */
const styles = StyleSheet.create({
  card: { gap: 12, paddingVertical: 14 },
  title: { flexDirection: 'row', alignItems: 'flex-start', gap: 6 },
  tag: { marginTop: 2 },
  goods: { flex: 1, fontWeight: '600' },
  warehouse: { maxWidth: '40%', textAlign: 'right' },
  reference: { alignItems: 'center' },
  large: { fontSize: 30, lineHeight: 38, fontWeight: '600', color: colors.$moneyColor },
  figures: { flexDirection: 'row', gap: 8 },
  figure: { flex: 1, alignItems: 'center', gap: 2 },
  value: { fontSize: 16, lineHeight: 22, fontWeight: '600', textAlign: 'center', color: color.fontColor },
  money: { color: colors.$moneyColor },
  caption: { ...blocks.grey, fontSize: 12, lineHeight: 17 },
});
