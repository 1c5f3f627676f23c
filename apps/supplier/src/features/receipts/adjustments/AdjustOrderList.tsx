/*
 * Lists adjusted quantities or charges by describing them as kinds for `RangeReceiptList`. A kind
 * says how the answer for a range is fetched, where its count and total are found, and how one row
 * is drawn. `AdjustOrderList` picks the kind by type and passes the interval on. Stock and returns
 * share one row component and differ in their fetch and in the wording of the label.
 */
import { SectionCard } from '../../../ui/SectionCard';
import { type RangeKind, RangeReceiptList } from '../RangeReceiptList';
import { ReceiptLine } from '../ReceiptLine';
import type { DateInterval } from '../receiptTab';
import {
  type ChargeAdjustments,
  type ChargeAdjustOrder,
  fetchChargeAdjustments,
  fetchReturnAdjustments,
  fetchStockAdjustments,
  type QuantityAdjustments,
  type QuantityAdjustOrder,
} from './api';
import { ChangeBand, SignedAmount } from './ChangeBand';
import { direction, magnitude, signOf } from './changes';

interface QuantityProps {
  item: QuantityAdjustOrder;
  /** True for goods that were sent back. */
  isReturnReceipt?: boolean;
}

/**
 * The label is put together from the kind of receipt, the sign of the change and the unit: a
 * change of -2.5 in 斤 on a stock receipt reads 入库量下调(斤), and its 调整量 line starts with -2.5斤.
 * Without goods the title and the unit are empty.
 */
export function QuantityAdjustItem({ item, isReturnReceipt }: QuantityProps) {
  const { diffMoneyStr: change, skuDTO } = item;
  const unit = skuDTO?.valuationUnitName ?? '';
  return (
    <SectionCard title={skuDTO?.name ?? ''}>
      <ChangeBand
        what="数量"
        before={item.originWeightStr}
        after={item.afterWeightStr}
        change={change}
        label={`${isReturnReceipt ? '出' : '入'}库量${direction(change)}调(${unit})`}
      />
      <ReceiptLine
        right={
          <>
            调整额：
            <SignedAmount change={item.diffAmountStr} />
          </>
        }
      >
        调整单ID：{item.id}
      </ReceiptLine>
      <ReceiptLine
        right={`调整量：${signOf(change)}${magnitude(change)}${unit}|¥${magnitude(item.lastPrice)}`}
      >
        采购单ID：{item.fProcurementOrder}
      </ReceiptLine>
      <ReceiptLine>采购单行ID：{item.fProcurementItem}</ReceiptLine>
      <ReceiptLine>调整时间：{item.cTStr}</ReceiptLine>
      <ReceiptLine>调整原因：{item.reason}</ReceiptLine>
    </SectionCard>
  );
}

/**
 * The same signed difference feeds the badge, the label and 单据金额. `filter(Boolean)` drops a
 * missing class, so that no stray slash is left when `class2Name` is null.
 */
export const ChargeAdjustItem = ({ item }: { item: ChargeAdjustOrder }) => (
  <SectionCard title={item.chargeTypeStr ?? ''}>
    <ChangeBand
      what="费用"
      before={item.originAmontStr}
      after={item.afterAmontStr}
      change={item.diffAmontStr}
      label={`费用${direction(item.diffAmontStr)}调(元)`}
    />
    <ReceiptLine
      right={
        <>
          单据金额：
          <SignedAmount change={item.diffAmontStr} />
        </>
      }
    >
      调整单ID：{item.id}
    </ReceiptLine>
    <ReceiptLine>原费用单ID：{item.originId}</ReceiptLine>
    <ReceiptLine>分类：{[item.class1Name, item.class2Name].filter(Boolean).join('/')}</ReceiptLine>
    <ReceiptLine>调整时间：{item.uTStr}</ReceiptLine>
  </SectionCard>
);

/**
 * Maps `diffSumAmout` to `totalPrice`, the name under which both kinds hand over their total.
 */
const quantities = (
  fetch: RangeKind<QuantityAdjustments>['fetch'],
  isReturnReceipt: boolean,
): RangeKind<QuantityAdjustments> => ({
  fetch,
  totals: ({ count, diffSumAmout }) => ({ count, totalPrice: diffSumAmout }),
  item: order => <QuantityAdjustItem item={order} isReturnReceipt={isReturnReceipt} />,
});

const charges: RangeKind<ChargeAdjustments> = {
  fetch: fetchChargeAdjustments,
  totals: ({ count, sumApplyAmount }) => ({ count, totalPrice: sumApplyAmount }),
  item: order => <ChargeAdjustItem item={order} />,
};

/**
 * The kinds are built once, outside the component, so a redraw passes the same objects again.
 */
const stockQuantities = quantities(fetchStockAdjustments, false);
const returnQuantities = quantities(fetchReturnAdjustments, true);

interface Props {
  /** A value of `AdjustmentTypes`, except for the prices, which have a list of their own. */
  type: number;
  interval: DateInterval;
}

/** Adjusted quantities or charges. Each type has rows of its own. */
export function AdjustOrderList({ type, interval }: Props) {
  if (type === 3) return <RangeReceiptList interval={interval} kind={charges} />;
  const kind = type === 2 ? returnQuantities : stockQuantities;
  // Types 1 and 2 draw the same component in the same place. The key makes React mount a new list
  // when the type changes, so rows of one type aren't kept for the other.
  return <RangeReceiptList key={type} interval={interval} kind={kind} />;
}
