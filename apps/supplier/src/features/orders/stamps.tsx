/*
 * Draws the stamps that mark the state of an order line. A table gives each stamp its text, colour
 * and condition; `LineStamps` keeps the entries whose condition holds and lays them side by side
 * in table order. `SignedInStamp` is drawn on its own and doesn't use the table.
 */
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../ui/theme/color';
import type { ProcurementOrderItem } from './records';

type Item = Pick<ProcurementOrderItem, 'itemStatus' | 'supplierDeliverFlag' | 'supplierSignin'>;

interface Stamp {
  /**
   * Serves as React key and as test id, so it must be unique within the table.
   */
  name: string;
  text: string;
  colour: string;
  applies: (item: Item) => boolean;
  /** The left edge of the area in which the stamps are centred. */
  left?: number;
}

const green = color.statusGreen;
const red = '#F54235';
const orange = '#F28A22';

/** The stamps for a line's state. Two can apply at the same time. */
const stamps: Stamp[] = [
  {
    name: 'img_songhuozhong',
    text: '送货中',
    colour: orange,
    // Signing in ends the delivery: with both flags at 1 only 已签到 is shown. The two are therefore
    // never drawn together.
    applies: ({ supplierDeliverFlag, supplierSignin }) => supplierDeliverFlag === 1 && supplierSignin !== 1,
    left: 50,
  },
  {
    name: 'img_yiqiandao',
    text: '已签到',
    colour: green,
    applies: ({ supplierSignin }) => supplierSignin === 1,
  },
  { name: 'outStock', text: '无货', colour: red, applies: ({ itemStatus }) => itemStatus === 4 },
  {
    name: 'timeoutUnConfirmed',
    text: '超时未确认',
    colour: red,
    applies: ({ itemStatus }) => itemStatus === 7,
  },
  { name: 'abnormal', text: '异常', colour: red, applies: ({ itemStatus }) => itemStatus === 8 },
  {
    name: 'timeoutNotPutInStorage',
    text: '超时未入库',
    colour: red,
    // A line has one `itemStatus`, so at most one of the status stamps applies, beside at most one
    // for the delivery. Status 9 with `supplierSignin` 1 gives 已签到 and 超时未入库.
    applies: ({ itemStatus }) => itemStatus === 9,
  },
];

/** Drawn behind the line's texts. */
export function LineStamps({ item }: { item: Item }) {
  const held = stamps.filter(({ applies }) => applies(item));
  // Besides drawing nothing, this guarantees that `held[0]` exists below. The first stamp sets the
  // left edge for the whole layer: 50 when 送货中 leads, otherwise 0.
  if (held.length === 0) return null;
  return (
    <View style={[styles.layer, { left: held[0]!.left ?? 0 }]} pointerEvents="none">
      {held.map(({ name, text, colour }) => (
        <Text key={name} testID={name} style={[styles.stamp, { color: colour, borderColor: colour }]}>
          {text}
        </Text>
      ))}
    </View>
  );
}

/** Shown under an order's amount. */
export const SignedInStamp = () => (
  <Text testID="img_yiqiandao" style={styles.signedIn}>
    已签到
  </Text>
);

const styles = StyleSheet.create({
  signedIn: {
    fontSize: 12,
    lineHeight: 16,
    fontWeight: '600',
    letterSpacing: 2,
    borderWidth: 1.5,
    borderRadius: 4,
    paddingHorizontal: 6,
    color: green,
    borderColor: green,
    transform: [{ rotate: '-6deg' }],
  },
  layer: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
  stamp: {
    fontSize: 15,
    fontWeight: '600',
    letterSpacing: 2,
    borderWidth: 1.5,
    borderRadius: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    opacity: 0.28,
    transform: [{ rotate: '-14deg' }],
  },
});
