/*
 * Draws one card of goods with its current price, today's price and a button that hands the item
 * back through showModal. The state field splits the card into two modes: state 1 is bidding, with
 * a countdown and unlimited quotes, while other states show a count out of 4. TodayPrice makes the
 * same split for its own line. The card itself keeps no state, so a redraw follows from new props.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '../ui/Button';
import { color } from '../ui/theme/color';
import type { SpInfoItem } from './api';
import { CountdownText } from './CountdownText';
import { rowStyles } from './rowStyles';
import { cornerWidth, StatusCorner } from './StatusCorner';

interface Props {
  /**
   * Compared by reference in memo: an item changed in place would leave the old card on screen, so
   * a change needs a new object.
   */
  item: SpInfoItem;
  /**
   * Also compared by reference, so a parent that passes a new function on each render redraws the
   * cards.
   */
  showModal: (item: SpInfoItem) => void;
}

const noStock = 2;

function TodayPrice({ item }: { item: SpInfoItem }) {
  const isBidding = item.state === 1;
  // Bidding takes precedence: an item with state 1 and status 2 still gets its price line instead
  // of statusStr.
  if (!isBidding && item.status === noStock) return <Text style={rowStyles.pale}>{item.statusStr}</Text>;
  // Only null or undefined leaves the label without a figure; a price of 0 is drawn as ￥0.
  const price = isBidding ? item.price : item.todayDeclarePrice;
  return (
    <Text style={rowStyles.text}>
      今日报价: {price != null && <Text style={rowStyles.money}>￥{price}</Text>}
    </Text>
  );
}

/** Goods that a price can be quoted for, with the button that does it. */
export const QuotationItem = memo(function QuotationItem({ item, showModal }: Props) {
  // An offerNum of 1 titles the button 报价1/4, a missing one 报价/4.
  const { supplierContentId, remaindTime, offerNum } = item;
  const isBidding = item.state === 1;
  return (
    <View style={rowStyles.card}>
      <View style={styles.goods}>
        <Text style={[rowStyles.name, styles.name]}>
          {item.luStandardItemId}-{item.skuName}
        </Text>
        <Text style={rowStyles.text}>
          <Text style={rowStyles.pale}>一级分类:</Text>
          {item.class1Str}
        </Text>
        <Text style={rowStyles.pale}>
          当前价格:￥{item.currentPrice}(计价单位:{item.priceUnit})
        </Text>
        <View style={styles.time}>
          <Text style={rowStyles.pale}>剩余时间:</Text>
          {/* A countdown keeps its own time, so that of other goods or of a new answer is another one. */}
          {isBidding && remaindTime ? (
            <CountdownText key={`${supplierContentId} ${remaindTime}`} time={remaindTime} />
          ) : null}
        </View>
      </View>
      <View style={styles.quote}>
        <View style={styles.today}>
          <TodayPrice item={item} />
        </View>
        <Button
          title={isBidding ? '不限次报价' : `报价${offerNum ?? ''}/4`}
          style={styles.buttonText}
          containerStyle={styles.button}
          onPress={() => showModal(item)}
        />
      </View>
      <StatusCorner item={item} />
    </View>
  );
});

const styles = StyleSheet.create({
  goods: {
    gap: 4,
    paddingVertical: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#E5E5E5',
  },
  name: { marginRight: cornerWidth - 8, marginBottom: 2 },
  time: { flexDirection: 'row' },
  quote: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  today: { flex: 1 },
  button: {
    minWidth: 112,
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: color.theme,
  },
  buttonText: { fontSize: 16, color: '#FFFFFF' },
});
