/*
 * Draws the text part of a line, for a single line in WaitItem as well as for the lines of a group
 * in VerfyItem. The arrived quantity comes in as finished text because the two take it from
 * different places: from what was entered on the screen, or from the line's distributeWeight. A
 * tap hands the whole line to goDetail.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import { words } from '../../core/format/words';
import { Field } from '../../ui/Field';
import { blocks } from '../../ui/theme/blocks';
import type { DistributionOrderItem } from './api';
import { orderedInPriceUnit } from './quantities';

interface Props {
  line: DistributionOrderItem;
  /** With its unit, or "-". */
  arrived: string;
  goDetail: (line: DistributionOrderItem) => void;
}

/** A line in delivery with its arrived quantity; a tap opens its details. */
export const LineText = ({ line, arrived, goDetail }: Props) => (
  <Pressable
    accessibilityRole="link"
    style={({ pressed }) => [styles.lines, pressed && blocks.pressed]}
    onPress={() => goDetail(line)}
  >
    <Text style={[blocks.title, styles.goods]}>{words`${line.orderId}${line.skuName}`}</Text>
    <Field label="下单量:">{words`${orderedInPriceUnit(line)}${line.skuPriceUnit}`}</Field>
    <Field label="到货量:">{arrived}</Field>
    <Field label="商家名称:">{line.companyName}</Field>
    <Field label="配送时间:">{line.deliveryDateStr}</Field>
  </Pressable>
);

/**
 * In a row, growing and shrinking give the text the width that the checkbox leaves, so a long name
 * wraps instead of running off the card.
 */
const styles = StyleSheet.create({
  lines: { flexGrow: 1, flexShrink: 1, gap: 4, paddingVertical: 12, paddingRight: 15 },
  goods: { fontWeight: '600' },
});
