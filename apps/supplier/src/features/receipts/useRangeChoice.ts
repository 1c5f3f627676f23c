import { shortToast } from '@zv/toasts';
import { useCallback, useState } from 'react';
import { type Days, lastWeek, type RangeType, tapDay } from './dateRanges';

/** The hub's calendar: the marked days, and the range that the user chooses. */
export function useRangeChoice(onRange: (days: Days, type: RangeType) => void) {
  const [visible, setVisible] = useState(false);
  const [rangeType, setRangeType] = useState<RangeType>('week');
  const [markedDates = lastWeek(), setMarkedDates] = useState<[first: string, last?: string]>();
  /** The first day of a range whose last day isn't chosen yet. It stays when the calendar closes. */
  const [begun, setBegun] = useState<string>();

  const syncTimeToView = useCallback((startingDay: string, endingDay: string, type: RangeType) => {
    setMarkedDates([startingDay, endingDay].sort() as Days);
    setRangeType(type);
  }, []);

  function choose(days: Days, type: RangeType) {
    syncTimeToView(...days, type);
    setVisible(false);
    onRange(days, type);
  }
  function tap(day: string) {
    const tapped = tapDay(day, begun);
    setBegun(tapped.begun);
    if (tapped.range) choose(tapped.range, '');
    else setMarkedDates([day]);
  }
  function close() {
    setVisible(false);
    if (begun) shortToast('未选择结束日期');
  }

  return {
    open: () => setVisible(true),
    syncTimeToView,
    calendar: { visible, rangeType, markedDates, onQuickRange: choose, onDay: tap, onClose: close },
  };
}
