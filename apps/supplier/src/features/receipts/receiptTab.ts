import type { History } from '@zv/host';
import { type Ref, useCallback, useImperativeHandle, useRef, useState } from 'react';
import { GetDateStr } from '../../core/format/dates';
import { lastWeek, type RangeType } from './dateRanges';

/** The days that a tab shows, and how they were chosen. */
export interface DateInterval {
  startingDay: string;
  endingDay: string;
  rangeType: RangeType;
}

/** What the hub asks of its tabs. The service tab keeps a month in place of a range. */
export interface ReceiptTab extends Readonly<Partial<DateInterval>> {
  /** Keeps the range and loads; what is left out stays as it is. */
  changeDateInterval(startingDay?: string, endingDay?: string, rangeType?: RangeType): void;
  onRefresh?(): void;
  componentDidAppear?(): void;
}

export interface ReceiptTabProps {
  ref?: Ref<ReceiptTab>;
  history: History;
  /** Marks a range in the hub's calendar. */
  syncTimeToView: (startingDay: string, endingDay: string, rangeType: RangeType) => void;
}

interface Options {
  /** The first day at creation; that of the last seven days if not given. */
  startingDay?: string;
  /** Of ranges that are handed over without one. */
  usualType?: RangeType;
  componentDidAppear?: () => void;
}

interface KeptInterval {
  /** A new record each time that the tab is handed a range, also when the days are the same. */
  interval: DateInterval;
  /** Hands the tab its own range once more. */
  again: () => void;
}

/** The range that a tab keeps, and what the hub asks of the tab. */
export function useDateInterval(ref: Ref<ReceiptTab> | undefined, options: Options = {}): KeptInterval {
  const [interval, setDateInterval] = useState<DateInterval>(() => ({
    startingDay: options.startingDay ?? lastWeek()[0],
    endingDay: GetDateStr(),
    rangeType: options.usualType ?? 'week',
  }));
  /** Already new when the hub reads it right after handing it over. */
  const kept = useRef(interval);
  const latest = useRef(options);
  latest.current = options;

  const keep = useCallback((change: Partial<DateInterval> = {}) => {
    kept.current = { ...kept.current, ...change };
    setDateInterval(kept.current);
  }, []);

  useImperativeHandle(
    ref,
    () => ({
      get startingDay() {
        return kept.current.startingDay;
      },
      get endingDay() {
        return kept.current.endingDay;
      },
      get rangeType() {
        return kept.current.rangeType;
      },
      changeDateInterval: (
        startingDay = kept.current.startingDay,
        endingDay = kept.current.endingDay,
        rangeType = latest.current.usualType ?? 'week',
      ) => keep({ startingDay, endingDay, rangeType }),
      componentDidAppear: () => latest.current.componentDidAppear?.(),
    }),
    [keep],
  );
  return { interval, again: () => keep() };
}
