/*
 * Shows the returns of a date range under a total and a status filter. The range comes from
 * `useDateInterval`, which the hub drives through the ref; together with the chosen status it
 * decides what `useReceipts` fetches. Two device events keep the list current after a return was
 * opened: one patches the answered row at once, the other reloads.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { GetDateStr } from '../../../core/format/dates';
import { yuan } from '../../../core/format/decimals';
import { tracking } from '../../../core/usage/tracking';
import { RefreshList } from '../../../ui/lists/RefreshList';
import { pullForMore } from '../../../ui/lists/usePages';
import { blocks } from '../../../ui/theme/blocks';
import { useDeviceEvent } from '../../../ui/useDeviceEvent';
import type { Days } from '../dateRanges';
import { ReceiptTotalHeader, type StatusChoice } from '../ReceiptTotalHeader';
import { type ReceiptTabProps, useDateInterval } from '../receiptTab';
import { useReceipts } from '../useReceipts';
import { fetchReturns, type ReturnInfo } from './api';
import { ReturnRow } from './ReturnRow';
import { ReturnStatusFilter, returnAnswered } from './returnStatus';

/**
 * Keeps the year, month and second hyphen: '2024-05-17' gives '2024-05-01' to '2024-05-17'. On the
 * first of a month both days are the same.
 */
const thisMonth = (): Days => [`${GetDateStr().slice(0, 8)}01`, GetDateStr()];

/** 退货单: what the warehouses send back. Returns that wait for the supplier's answer show the time left. */
export function ReturnReceipt({ ref, history }: ReceiptTabProps) {
  // Passed as a function, not as fixed days, so the range moves on when the date changes. The type
  // is empty because a month to date is none of the quick ranges.
  const { interval } = useDateInterval(ref, { usualDays: thisMonth, usualType: '' });
  const [currentType, setCurrentType] = useState<StatusChoice['value']>();
  const { list, answer, dateInterval, reload } = useReceipts(
    interval,
    (days, page) => fetchReturns(days, currentType, page),
    [currentType],
    { endsShort: true },
  );

  // The page of a return sends this event when it closes.
  useDeviceEvent('refresh', () => void reload());
  // Changes just the status of the matching row; its other fields and the other rows stay as
  // loaded.
  useDeviceEvent(returnAnswered, ({ returnNo, status }: ReturnInfo) =>
    list.pages.change(row => (row.returnNo === returnNo ? { ...row, status } : row)),
  );

  // The filter's choices go along so that the page can name the status as the filter does.
  const open = (item: ReturnInfo, isConfirm: 0 | 1) =>
    history.push('ReturnReceiptDetail', { item, isConfirm, tabTitles: ReturnStatusFilter });
  function confirm(item: ReturnInfo) {
    tracking.click('n.4068.8934.0');
    open(item, 1);
  }

  return (
    <View style={blocks.page}>
      <ReceiptTotalHeader
        totalData={{ dateInterval, count: answer?.count, totalPrice: yuan(answer?.money) }}
        isKnown={answer !== undefined}
        tabTitles={ReturnStatusFilter}
        curType={currentType}
        _setCurType={([status]) => {
          // Setting the status it already has wouldn't render again, so a second tap on the chosen
          // filter has to reload by itself. For another status the new `currentType` does it.
          if (status === currentType) void reload();
          setCurrentType(status);
        }}
      />
      <RefreshList
        {...list}
        {...pullForMore}
        onEndReachedThreshold={0.5}
        keyExtractor={({ returnNo }) => returnNo}
        item={item => <ReturnRow item={item} onOpen={found => open(found, 0)} onConfirm={confirm} />}
      />
    </View>
  );
}
