import type { ReactElement } from 'react';
import { RefreshList } from '../../ui/lists/RefreshList';
import type { Days } from './dateRanges';
import { ReceiptTotalHeader, type ReceiptTotals } from './ReceiptTotalHeader';
import type { DateInterval } from './receiptTab';
import { type Received, type RowOf, useReceipts } from './useReceipts';

/** One kind of receipt whose whole range comes in one answer. */
export interface RangeKind<Answer extends Received> {
  fetch: (days: Days) => Promise<Answer | null | undefined>;
  /** The totals in an answer. Called with `{}` before the first answer and after a refusal. */
  totals: (answer: Partial<Answer>) => ReceiptTotals;
  item: (row: RowOf<Answer>) => ReactElement;
  hasRebate?: boolean;
}

interface Props<Answer extends Received> {
  interval: DateInterval;
  kind: RangeKind<Answer>;
  /** Loads nothing until the hub sets a range. */
  waits?: boolean;
}

/** The receipts of a range under their totals. */
export function RangeReceiptList<Answer extends Received>(props: Props<Answer>) {
  const { interval, kind, waits } = props;
  const { list, answer, dateInterval } = useReceipts<Answer>(interval, kind.fetch, [], {
    whole: true,
    waits,
  });
  const totalData = { ...kind.totals(answer ?? {}), dateInterval };
  return (
    <RefreshList
      {...list}
      keyExtractor={(_row, index) => String(index)}
      header={() => (
        <ReceiptTotalHeader totalData={totalData} isKnown={answer !== undefined} rebate={kind.hasRebate} />
      )}
      item={kind.item}
    />
  );
}
