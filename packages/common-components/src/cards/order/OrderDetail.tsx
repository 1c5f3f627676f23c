/*
 * Draws a list of cards, each with a title, an optional extra from the caller and labelled rows,
 * either directly or under group titles. OrderDetail walks the cards, CardItem settles the shape
 * of one card's detail, and RowItem draws each row. A press on a row's button travels back up
 * through onPressBtn with the row's record. Cards without detail draw nothing.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { RowItem, type RowRecord } from './RowItem';

interface Group<Row> {
  title?: string | null;
  detail?: readonly Row[] | null;
}

interface CardRecord<Row> {
  title?: string | null;
  /** Rows, or groups of rows. The first entry decides which. */
  detail?: readonly Row[] | readonly Group<Row>[] | null;
}

/**
 * Card is a type parameter of its own so that renderItemExtra receives the caller's full card
 * type, with fields that CardRecord does not know.
 */
interface Props<Row extends RowRecord, Card extends CardRecord<Row>> {
  data?: readonly Card[] | null;
  onPressBtn?: (pressed: { item: Row }) => void;
  /** Stands at the top right of a card. */
  renderItemExtra?: (card: Card, index: number) => ReactNode;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** The details of an order, in cards of labelled values. */
export function OrderDetail<Row extends RowRecord, Card extends CardRecord<Row>>(props: Props<Row, Card>) {
  const { onPressBtn, renderItemExtra, style } = props;
  // The index passed to renderItemExtra counts in this list. The extra is made before CardItem
  // looks at the detail, so the callback also runs for a card that then draws nothing.
  const data = entriesOf(props.data);
  if (data.length === 0) return null;
  return (
    <View style={[styleDefault.outBox, style]}>
      {data.map((card, index) => (
        <CardItem
          key={index}
          data={card}
          extra={renderItemExtra?.(card, index)}
          style={{ marginBottom: index < data.length - 1 ? 8 : 0 }}
          onPressBtn={onPressBtn}
        />
      ))}
    </View>
  );
}

interface CardProps<Row> {
  data: CardRecord<Row>;
  extra: ReactNode;
  style: ViewStyle;
  onPressBtn?: (pressed: { item: Row }) => void;
}

function CardItem<Row extends RowRecord>({ data, extra, style, onPressBtn }: CardProps<Row>) {
  const { title } = data;
  const detail = entriesOf<Row | Group<Row>>(data.detail);
  // This return also protects isGrouped, which reads the first entry without checking that there
  // is one.
  if (detail.length === 0) return null;
  // Shared by both shapes: called once with the whole detail, or once for each group.
  const rows = (list: readonly Row[]) =>
    list.map((row, index) => <RowItem key={index} data={row} onPressBtn={onPressBtn} />);
  return (
    <View style={[stylesCardItem.outBox, style]}>
      <View style={stylesCardItem.titleBox}>
        <Text style={stylesCardItem.textTitle}>{title}</Text>
        {extra}
      </View>
      {isGrouped(detail)
        ? detail.map((group, index) => (
            <View key={index}>
              <Text style={stylesCardItem.textGroup}>{group.title}</Text>
              {rows(entriesOf(group.detail))}
            </View>
          ))
        : rows(detail as readonly Row[])}
    </View>
  );
}

/**
 * An empty list is truthy, so a first group with no rows still counts as a group. The guard looks
 * no further than that entry, so a detail must not mix rows and groups. The comma after Row keeps
 * the type parameter from being read as a JSX tag.
 */
const isGrouped = <Row,>(detail: readonly (Row | Group<Row>)[]): detail is readonly Group<Row>[] =>
  Boolean((detail[0] as Group<Row>).detail);

export const styleDefault = CStyleSheet.create({ outBox: { marginHorizontal: 12 } });

export const stylesCardItem = CStyleSheet.create({
  outBox: { padding: 16, borderRadius: 8, backgroundColor: '$container_bg_color' },
  titleBox: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  textTitle: { flexShrink: 1, color: '$text_color', fontSize: '$font_size', fontWeight: 'bold' },
  textGroup: { marginTop: 16, color: '$text_color', fontSize: '$font_size_sm' },
});
