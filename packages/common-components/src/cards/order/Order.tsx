/*
 * Draws an order from top to bottom: time, tags and status, then who supplies and delivers it, its
 * goods, a fold button and its amounts. The fold state lives here and decides how many entries of
 * the goods list are drawn. A press on the fold button flips that state and reports the new value
 * to the caller, while a press elsewhere on the card goes to onPress. Sections whose list is empty
 * are left out.
 */
import { useState } from 'react';
import { entriesOf } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { TouchBox } from '../../layout/TouchBox/TouchBox';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import { CommonTags, type TagData } from './CommonTags';
import { HumpPrice } from './HumpPrice';
import { OrderLine, type OrderLineRecord } from './OrderLine';
import { OrderManageInfo } from './OrderManageInfo';

/** A folded order shows this many lines. */
const foldedLines = 3;

interface OrderRecord {
  create_time?: string | null;
  order_tags?: TagData;
  order_status?: { text?: string | null } | null;
  supplier_name?: string | null;
  delivery_name?: string | null;
  order_item?: readonly OrderLineRecord[] | null;
  order_amount?:
    | readonly { desc?: string | null; value?: number | string | null; color?: string | null }[]
    | null;
}

interface Props {
  data: OrderRecord;
  /**
   * Read on the first render alone, as the start value of the state. Changing it later does not
   * fold or open an order that is already shown.
   */
  foldDefault?: boolean;
  /** Without it only the fold button can be pressed. */
  onPress?: () => void;
  /**
   * Gets the state after the press: false when the order has just been opened, true when it has
   * just been folded.
   */
  onPressFoldBtn?: (isFolded: boolean) => void;
  styles?: NamedParts<typeof looks>;
}

/** An order with its goods; a long one is folded. */
export function Order({ data, foldDefault = true, onPress, onPressFoldBtn, ...props }: Props) {
  const [isFolded, setFolded] = useState(foldDefault);
  const styles = useNamedParts(looks, props.styles);
  // Both lists may be null or missing in the record. The code below reads length and slice
  // straight from these results, so keep entriesOf in between.
  const [lines, amounts] = [entriesOf(data.order_item), entriesOf(data.order_amount)];

  // Both calls use isFolded from the current render, which setFolded does not change at once. That
  // is why the callback is given !isFolded again and not the state variable.
  function toggle() {
    setFolded(!isFolded);
    onPressFoldBtn?.(!isFolded);
  }

  // With 5 goods a folded order draws slice(0, 3) and an open one slice(0, 5). The button depends
  // on the full count, not on what is drawn, so it stays there for folding again; with 3 goods it
  // never appears. The first lines keep their index keys when the order is folded or opened, so
  // React reuses them.
  return (
    <TouchBox activeOpacity={0.7} style={styles.outBox} onPress={onPress}>
      <View style={[styles.commonRow, styles.upBox]}>
        <View style={[styles.commonRow, timeAndTags]}>
          <Text style={styles.textTime}>{data.create_time}</Text>
          <CommonTags data={data.order_tags} />
        </View>
        <Text style={styles.textStatus}>{data.order_status?.text}</Text>
      </View>
      <OrderManageInfo
        managementDesc={data.supplier_name}
        distributionDesc={data.delivery_name}
        style={{ marginTop: 8 }}
      />
      {lines.length > 0 && (
        <View style={{ marginBottom: 16 }}>
          {lines.slice(0, isFolded ? foldedLines : lines.length).map((line, index) => (
            <View key={index} style={{ marginTop: index === 0 ? 16 : 12 }}>
              <OrderLine data={line} />
            </View>
          ))}
        </View>
      )}
      {lines.length > foldedLines && (
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={{ left: 20, right: 20, top: 10, bottom: 10 }}
          style={styles.foldBtnBox}
          onPress={toggle}
        >
          <Text style={styles.textFold}>{isFolded ? '展示完整订单信息' : '收起'}</Text>
          <CommonIcon name={isFolded ? 'ic_arrow_down' : 'ic_arrow_up'} size={10} color="$text_color_hint" />
        </TouchableOpacity>
      )}
      {amounts.length > 0 && (
        <View style={styles.priceBox}>
          {amounts.map(({ desc, value, color }, index) => {
            // The last amount is drawn as the total: bold and without the right margin that
            // separates the others.
            const isLast = index === amounts.length - 1;
            const look = isLast
              ? ({ color: '$text_color', fontWeight: 'bold' } as const)
              : { marginRight: 8 };
            // The record's own colour comes last in the list, so it beats both the base style and
            // the look of the last amount.
            return (
              <Text key={index} style={[styles.textPrice, look, color ? { color } : null]}>
                {`${desc ?? ''} `}
                <HumpPrice price={value} />
              </Text>
            );
          })}
        </View>
      )}
    </TouchBox>
  );
}

// The tags wrap below the time when there is no room beside it.
const timeAndTags = { flex: 1, flexWrap: 'wrap', columnGap: 12, rowGap: 4 } as const;

/**
 * The fold button is 16 high, and its hitSlop of 10 above and below widens the area for a press to
 * 36.
 */
const looks = CStyleSheet.create({
  outBox: { padding: 16, backgroundColor: '$container_bg_color' },
  upBox: { justifyContent: 'space-between' },
  commonRow: { flexDirection: 'row', alignItems: 'center' },
  textTime: { flexShrink: 1, color: '$text_color_sub', fontSize: '$font_size_hint' },
  textStatus: { color: '$warning_color', fontSize: '$font_size_hint' },
  foldBtnBox: {
    height: 16,
    marginBottom: 16,
    paddingHorizontal: 4,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: '$border_color',
    borderRadius: 2,
  },
  textFold: { marginRight: 2, color: '$text_color_sub', fontSize: '$font_size_tag' },
  priceBox: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', alignItems: 'baseline' },
  textPrice: { color: '$text_color_sub', fontSize: '$font_size' },
});
