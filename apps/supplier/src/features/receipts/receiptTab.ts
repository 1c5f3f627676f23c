import type { History } from '@zv/host';
import { type Ref, useCallback, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { type Today, useToday } from '../../ui/useToday';
import { type Days, lastWeek, type RangeType } from './dateRanges';

/** The days that a tab shows, and how they were chosen. */
export interface DateInterval {
  startingDay: string;
  endingDay: string;
  rangeType: RangeType;
  /** Of days that go with the clock. */
  today?: Today;
}

/** What the hub asks of its tabs. The service tab keeps a month in place of a range. */
export interface ReceiptTab extends Readonly<Partial<DateInterval>> {
  /** Keeps the range and loads; days that are left out stay as they are. Without a kind they are always the last seven. */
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
  /** Until others are chosen: the last seven if not given. */
  usualDays?: () => Days;
  /** Of ranges that are handed over without one. */
  usualType?: RangeType;
  componentDidAppear?: () => void;
}

interface Kept {
  /** As they were chosen, or as the clock has them. */
  days: Days | (() => Days);
  rangeType: RangeType;
}
const daysOf = ({ days }: Kept) => (typeof days === 'function' ? days() : days);

interface KeptInterval {
  /** A new record each time that the tab is handed a range, also when the days are the same. */
  interval: DateInterval;
  /** Hands the tab its own range once more. */
  again: () => void;
}

/** The range that a tab keeps, and what the hub asks of the tab. */
export function useDateInterval(ref: Ref<ReceiptTab> | undefined, options: Options = {}): KeptInterval {
  const { usualDays = lastWeek, usualType = 'week' } = options;
  const today = useToday();
  const [handed, setHanded] = useState<Kept>({ days: usualDays, rangeType: usualType });
  /** Already new when the hub reads it right after handing it over. */
  const kept = useRef(handed);
  const latest = useRef(options);
  latest.current = options;

  const keep = useCallback((change: Partial<Kept> = {}) => {
    kept.current = { ...kept.current, ...change };
    setHanded(kept.current);
  }, []);

  useImperativeHandle(
    ref,
    () => ({
      get startingDay() {
        return daysOf(kept.current)[0];
      },
      get endingDay() {
        return daysOf(kept.current)[1];
      },
      get rangeType() {
        return kept.current.rangeType;
      },
      changeDateInterval(startingDay, endingDay, rangeType) {
        if (rangeType === undefined) keep({ days: lastWeek, rangeType: usualType });
        else
          keep({ days: startingDay && endingDay ? [startingDay, endingDay] : kept.current.days, rangeType });
      },
      componentDidAppear: () => latest.current.componentDidAppear?.(),
    }),
    [keep],
  );

  const interval = useMemo(() => {
    const [startingDay, endingDay] = daysOf(handed);
    const { days, rangeType } = handed;
    return { startingDay, endingDay, rangeType, today: typeof days === 'function' ? today : undefined };
  }, [handed, today]);
  return { interval, again: () => keep() };
}
