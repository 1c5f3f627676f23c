/*
 * Draws the parts of a purchase order list: two kinds of header, two kinds of line and a footer
 * with the total. The components hold no state. Records, tick marks and open flags come in as
 * props, and taps on a checkbox or a goods link go back through the callbacks. Both headers fill
 * the same `HeaderFrame`, while `OrderItem` splits a line into its checkbox and the memoized
 * `LineFacts`. The list that uses them must therefore keep the selection and pass it down again
 * after a change.
 */
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { slashed } from '../../core/format/dates';
import { unitPrice, yuan } from '../../core/format/decimals';
import { words } from '../../core/format/words';
import { StandardLink } from '../../ui/goods/StandardLink';
import { ImageCheckBox } from '../../ui/ImageCheckBox';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import { type ProcurementOrder, type ProcurementOrderItem, quantityText } from './records';
import { LineStamps, SignedInStamp } from './stamps';

/** The checkbox is controlled: `onChange` gets the value before the tap. */
interface CheckBoxProps<Subject> {
  /**
   * Left out, no checkbox is drawn, and `checked` and `onChange` then have no effect.
   */
  haveCheckBox?: boolean;
  checked?: boolean;
  /**
   * `subject` is the record the row was drawn from, so one handler can serve many rows.
   * `OrderHeader` passes its order, `OrderItem` its line.
   */
  onChange?: (before: boolean, subject: Subject) => void;
}

/**
 * Text and background colour by `bType`. Numbers without an entry here get `otherType`.
 */
const typeColours: Record<number, [text: string, ground: string]> = {
  1: [color.statusTColorGreen, color.statusBgColorGreen],
  2: [color.statusTColorBlue, color.statusBgColorBlue],
  3: [color.statusTColorRed, color.statusBgColorRed],
};
const otherType: [string, string] = [color.statusTColorOrange, color.statusBgColorOrange];

/**
 * `Number` also accepts a numeric text. A missing `bType` becomes NaN, which matches no key, so
 * the tag turns orange. For example, 2 gives the blue pair and 7 the orange one. The function
 * reads `styles`, which is set at the end of the module, so call it while drawing and not while
 * modules load.
 */
export function typeTagStyle(bType?: number): StyleProp<TextStyle> {
  const [ink, ground] = typeColours[Number(bType)] ?? otherType;
  return [styles.tag, { color: ink, backgroundColor: ground }];
}

/**
 * Without a text nothing is drawn. An empty `Text` would still show its padding as a small
 * coloured patch.
 */
export const TypeTag = ({ bType, text }: { bType?: number; text?: string }) =>
  text ? <Text style={typeTagStyle(bType)}>{text}</Text> : null;

const arrivalText = (time?: string | null) => `${slashed(time)}送货`;

/** iPhone screen readers open and close the card with this button. On Android they use the card itself. */
export const FoldArrow = ({ isOpen }: { isOpen?: boolean }) => (
  <View
    accessible
    accessibilityRole="button"
    accessibilityLabel={isOpen ? '收起' : '展开'}
    importantForAccessibility="no"
    style={styles.arrow}
  >
    <Svg width={12} height={12} viewBox="0 0 12 12">
      <Path d={isOpen ? 'M2 8l4-4 4 4' : 'M2 4l4 4 4-4'} stroke="#999999" strokeWidth={1.5} fill="none" />
    </Svg>
  </View>
);

/**
 * The middle column has `flex: 1`, so it takes the width that `box` and `side` leave over. Without
 * a `box` it starts at the header's padding.
 */
function HeaderFrame({ box, side, children }: { box?: ReactNode; side: ReactNode; children: ReactNode }) {
  return (
    <View style={styles.header}>
      {box}
      <View style={styles.main}>{children}</View>
      <View style={styles.side}>{side}</View>
    </View>
  );
}

type OrderHeaderProps = CheckBoxProps<ProcurementOrder> & { sectionData: ProcurementOrder };

/** The header of a purchase order, above its lines. */
export function OrderHeader({ sectionData, haveCheckBox, checked = false, onChange }: OrderHeaderProps) {
  // `amount` is shown as it comes, without a formatter, so it must already be a text fit for
  // display. The stamp needs `supplierSignin` to be exactly 1; a text '1' would not show it.
  const { bType, bTypeName, fProcurementOrder, subSupplier, amount, openFlag, supplierSignin, items } =
    sectionData;
  // Warehouse, stock order ID and arrival time are taken from the first line alone, so they
  // describe the whole order only if its lines agree. With no lines `first` is undefined, and the
  // optional chaining below keeps the header from failing.
  const first = items?.[0];
  return (
    <HeaderFrame
      box={
        haveCheckBox ? (
          <ImageCheckBox
            accessibilityLabel={words`订单ID ${fProcurementOrder}`}
            checked={checked}
            onChange={before => onChange?.(before, sectionData)}
            style={styles.box}
          />
        ) : null
      }
      side={
        <>
          <View style={styles.amount}>
            <Text style={blocks.money}>{words`¥${amount}`}</Text>
            {supplierSignin === 1 ? <SignedInStamp /> : null}
          </View>
          <FoldArrow isOpen={openFlag} />
        </>
      }
    >
      <View style={styles.row}>
        <TypeTag bType={bType} text={bTypeName} />
        <Text style={styles.name}>{words`订单ID ${fProcurementOrder}`}</Text>
      </View>
      <View style={styles.row}>
        <Text style={styles.grey}>{subSupplier ? first?.zvWareName : first?.warehouseName}</Text>
        {subSupplier ? <Text style={styles.grey}>{words`入库订单ID: ${first?.zvPoId}`}</Text> : null}
      </View>
      <Text style={styles.grey}>{arrivalText(first?.arrivalTimeStr)}</Text>
    </HeaderFrame>
  );
}

/** Lines of one warehouse and delivery date. The group also has all fields of its first line. */
export type WareDimensionGroup = ProcurementOrderItem & {
  /**
   * Belongs to the group itself, whereas the line fields beside it are those of the first line.
   */
  key: string;
  items: ProcurementOrderItem[];
  /**
   * Turns the arrow: up when true, down when false or left out.
   */
  openFlag?: boolean;
};

/**
 * Reads warehouse and arrival time from the group itself, because the group carries the fields of
 * its first line. `OrderHeader` has to look them up in `items`. There is no checkbox and no amount
 * here, so `side` holds just the arrow.
 */
export function WareDimensionOrderHeader({ sectionData }: { sectionData: WareDimensionGroup }) {
  const { bType, bTypeName, subSupplier, zvWareName, warehouseName, arrivalTimeStr, openFlag } = sectionData;
  return (
    <HeaderFrame side={<FoldArrow isOpen={openFlag} />}>
      <View style={styles.row}>
        <TypeTag bType={bType} text={bTypeName} />
        <Text style={styles.name}>{subSupplier ? zvWareName : warehouseName}</Text>
      </View>
      <Text style={styles.grey}>{arrivalText(arrivalTimeStr)}</Text>
    </HeaderFrame>
  );
}

type OrderItemProps = CheckBoxProps<ProcurementOrderItem> & {
  rowItem: ProcurementOrderItem;
  /**
   * Gets the `fLuStandardItem` of the line, not its `id`.
   */
  onPressSku?: (skuId: number | string) => void;
};

/** One line of an order. */
export const OrderItem = memo(function OrderItem(props: OrderItemProps) {
  // The `onChange` wrapper below is a new function at every drawing, so it goes to the checkbox
  // and not to `LineFacts`, whose memo it would defeat. For the same reason `onPressSku` should
  // stay the same function between drawings.
  const { rowItem, haveCheckBox, checked = false, onChange, onPressSku } = props;
  return (
    <View style={styles.item}>
      {haveCheckBox ? (
        <ImageCheckBox
          accessibilityLabel={rowItem.skuName}
          checked={checked}
          onChange={before => onChange?.(before, rowItem)}
          style={styles.box}
        />
      ) : null}
      <LineFacts rowItem={rowItem} onPressSku={onPressSku} />
    </View>
  );
});

/** Memoized, so that a tick redraws only the checkbox. */
const LineFacts = memo(function LineFacts({ rowItem, onPressSku }: OrderItemProps) {
  // The price per unit and the line total go through different formatters, `unitPrice` and `yuan`;
  // don't swap them. The order line ID appears only with `subSupplier`. Its label is joined to the
  // number by a no-break space, so that the text doesn't wrap between the two.
  const { skuName, lastPrice, fLuStandardItem, subSupplier, zvPoiId, amount } = rowItem;
  return (
    <>
      <LineStamps item={rowItem} />
      <View style={styles.main}>
        <View style={styles.between}>
          <Text style={styles.name}>{skuName}</Text>
          <Text style={styles.price}>{`单价：¥${unitPrice(lastPrice)}`}</Text>
        </View>
        <StandardLink onPress={() => onPressSku?.(fLuStandardItem)} />
        {subSupplier ? (
          <Text style={[styles.grey, styles.lineId]}>{words`订单行ID:\u00a0${zvPoiId}`}</Text>
        ) : null}
        <View style={styles.between}>
          <Text style={blocks.text}>{`数量：${quantityText(rowItem)}`}</Text>
          <Text style={blocks.money}>{`¥${yuan(amount)}`}</Text>
        </View>
      </View>
    </>
  );
});

/**
 * A shorter line with neither checkbox, price nor link. `plainItem` must come after `item` in the
 * style array, since the later entry wins and turns the row into a column.
 */
export const WareDimensionOrderItem = memo(function WareDimensionOrderItem({
  rowItem,
}: {
  rowItem: ProcurementOrderItem;
}) {
  return (
    <View style={[styles.item, styles.plainItem]}>
      <Text style={styles.name}>{words`${rowItem.fLuStandardItem}-${rowItem.skuName}`}</Text>
      <Text style={styles.grey}>{`数量：${quantityText(rowItem)}`}</Text>
    </View>
  );
});

/**
 * Like the order header, this prints `amount` unformatted, while the amounts of single lines pass
 * through `yuan`.
 */
export const OrderFooter = ({ amount }: { amount?: string }) => (
  <View style={styles.footer}>
    <Text style={blocks.text}>合计：</Text>
    <Text style={blocks.money}>{words`¥${amount}`}</Text>
  </View>
);

/**
 * Some numbers depend on each other. The -15 of `box` cancels the horizontal padding of `header`
 * and `item`, so change them together. `arrow` grows the 12 point icon to 42 by 42 with its
 * padding, and the negative margins take that room back except for 6 points on the left.
 * `overflow: 'hidden'` in `tag` lets the background follow the rounded corners on iOS.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#FFFFFF',
    paddingHorizontal: 15,
    paddingVertical: 12,
    marginTop: 10,
    ...blocks.ruleBelow,
  },
  // The touch area reaches the left edge of the screen.
  box: { marginLeft: -15, marginVertical: -10 },
  main: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 6 },
  tag: {
    fontSize: 11,
    lineHeight: 16,
    paddingHorizontal: 5,
    borderRadius: 2,
    overflow: 'hidden',
  },
  grey: { ...blocks.grey, fontSize: 13, lineHeight: 19, marginTop: 2, flexShrink: 1 },
  lineId: { marginTop: 0, marginBottom: 4 },
  side: { flexDirection: 'row', alignItems: 'center', paddingLeft: 10 },
  amount: { alignItems: 'flex-end', gap: 6 },
  // A larger touch area that takes no more room.
  arrow: { padding: 15, margin: -15, marginLeft: -9 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#FFFFFF',
    paddingHorizontal: 15,
    paddingVertical: 10,
    ...blocks.ruleBelow,
  },
  plainItem: { flexDirection: 'column', alignItems: 'flex-start' },
  between: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  name: { ...blocks.title, flexShrink: 1 },
  price: { ...blocks.grey, fontSize: 13, lineHeight: 21, marginLeft: 12 },
  footer: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    backgroundColor: '#FFFFFF',
    paddingHorizontal: 15,
    paddingVertical: 12,
  },
});
