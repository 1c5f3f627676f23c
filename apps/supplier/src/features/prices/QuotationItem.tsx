/*
 * Draws the card of one kind of goods, with the button that starts a quote. A running bid gets a
 * countdown, the bid's own price and a button without a limit; other goods show the price declared
 * today and how many of the 4 quotes are used. The card doesn't judge whether a quote is allowed:
 * it hands its item to `showModal`, and the list checks there.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { words } from '../../core/format/words';
import { ActionButton } from '../../ui/ActionButton';
import { CountdownText } from '../../ui/CountdownText';
import { Field } from '../../ui/Field';
import { blocks } from '../../ui/theme/blocks';
import type { SpInfoItem } from './api';
import { priceText } from './priceEntry';
import { cornerWidth, StatusCorner } from './StatusCorner';

interface Props {
  item: SpInfoItem;
  /**
   * Should be the same function from render to render, or `memo` can't spare any card.
   */
  showModal: (item: SpInfoItem) => void;
}

const noStock = 2;

function TodayPrice({ item }: { item: SpInfoItem }) {
  const isBidding = item.state === 1;
  // The bid is tested first, so a row in a running bid shows its price whatever its status.
  if (!isBidding && item.status === noStock) return <Text style={blocks.grey}>{item.statusStr}</Text>;
  // Only a null or undefined price leaves the amount out; 0 is shown.
  const price = isBidding ? item.price : item.todayDeclarePrice;
  return (
    <Text style={blocks.text}>
      今日报价: {price != null && <Text style={blocks.money}>{priceText(price)}</Text>}
    </Text>
  );
}

/** Goods that a price can be quoted for, with the button that does it. */
export const QuotationItem = memo(function QuotationItem({ item, showModal }: Props) {
  // `endsAt` is a moment, but the countdown takes the seconds left. With `endsAt` 1000 and a clock
  // at 940.4, it gets 59.6 rounded to 60.
  const { supplierContentId, endsAt, offerNum } = item;
  const isBidding = item.state === 1;
  return (
    <View style={blocks.block}>
      <View style={[styles.goods, blocks.ruleBelow]}>
        <Text style={[blocks.title, styles.name]}>{words`${item.luStandardItemId}-${item.skuName}`}</Text>
        <Field label="一级分类:">{item.class1Str}</Field>
        <Field label="当前价格:">
          <Text style={blocks.grey}>
            {priceText(item.currentPrice)}(计价单位:{item.priceUnit})
          </Text>
        </Field>
        <Field label="剩余时间:">
          {/* The key restarts the countdown for other goods and after each load. */}
          {isBidding && endsAt ? (
            <CountdownText
              key={`${supplierContentId} ${endsAt}`}
              time={Math.round(endsAt - Date.now() / 1000)}
            />
          ) : null}
        </Field>
      </View>
      <View style={styles.quote}>
        <View style={styles.today}>
          <TodayPrice item={item} />
        </View>
        <ActionButton
          title={isBidding ? '不限次报价' : `报价${offerNum ?? ''}/4`}
          style={styles.button}
          onPress={() => showModal(item)}
        />
      </View>
      <StatusCorner item={item} />
    </View>
  );
});

/**
 * `cornerWidth - 8` comes to 48. This margin keeps a long name from running under the status
 * corner and follows that corner's width.
 */
const styles = StyleSheet.create({
  goods: { gap: 4, paddingVertical: 12 },
  name: { marginRight: cornerWidth - 8 },
  quote: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 10 },
  today: { flex: 1 },
  // All buttons have the same width.
  button: { minWidth: 112 },
});
