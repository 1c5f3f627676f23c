/*
 * Lays out a wrapping row of counts, each with its status name and an optional coloured dot below
 * it. The row leaves out everything when `entriesOf` finds no entries, and otherwise draws one
 * `DeliverStatusItem` per entry. Two style sheets are at work: `styles` is fixed and belongs to
 * the row, while `looks` can be overridden through `itemStyles`.
 */
import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

export interface DeliverStatus {
  /**
   * Rendered as it is, without a truthiness check, so a count of 0 shows as "0".
   */
  number?: number | string | null;
  statusString?: string | null;
  /** The colour of the dot before the name. */
  color?: string | null;
}

export type ItemStyles = NamedParts<typeof looks>;

/**
 * Other view props are passed on to the row. `style` is taken out of them and merged after the
 * row's own, so it adds to the layout rather than replacing it.
 */
interface Props extends ComponentProps<typeof View> {
  data?: readonly DeliverStatus[] | null;
  itemStyles?: ItemStyles;
}

/** How many deliveries there are in each status. */
export function DeliverStatusCard({ data, itemStyles, style, ...props }: Props) {
  const shown = entriesOf(data);
  if (shown.length === 0) return null;
  return (
    <View {...props} style={[styles.row, style]}>
      {shown.map((status, index) => (
        <DeliverStatusItem key={index} data={status} styles={itemStyles} />
      ))}
    </View>
  );
}

interface ItemProps {
  data: DeliverStatus;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: ItemStyles;
}

/**
 * Draws a single entry and can be used without the row. The dot is left out when there is no
 * colour, and its colour is applied after the `status` part, so the record wins over `itemStyles`.
 */
export function DeliverStatusItem({ data, style, ...props }: ItemProps) {
  const { wrap, number, statusWrap, status, statusText } = useNamedParts(looks, props.styles);
  return (
    <View style={[wrap, style]}>
      <Text style={number}>{data.number}</Text>
      <View style={statusWrap}>
        {data.color ? <View style={[status, { backgroundColor: data.color }]} /> : null}
        <Text style={statusText}>{data.statusString}</Text>
      </View>
    </View>
  );
}

const styles = CStyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    justifyContent: 'space-between',
    backgroundColor: '$container_bg_color',
  },
});

/**
 * The named parts a caller may restyle. `ItemStyles` is derived from this object, so renaming a
 * key changes what callers can pass.
 */
const looks = CStyleSheet.create({
  wrap: { alignItems: 'center' },
  number: { marginBottom: 5, color: '$text_color', fontSize: '$font_size', fontWeight: 'bold' },
  statusWrap: { flexDirection: 'row', alignItems: 'center' },
  status: { width: 8, height: 8, marginRight: 4, borderRadius: '$borderRadius_m' },
  statusText: { color: '$text_color_sub', fontSize: '$font_size_hint' },
});
