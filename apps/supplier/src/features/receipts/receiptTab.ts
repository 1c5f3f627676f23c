import type { History } from '@zv/host';
import { type Ref, useCallback, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { type Today, useToday } from '../../ui/useToday';
import { type Days, lastWeek, type RangeType } from './dateRanges';

/** The days that a tab shows, and how they were chosen. */
export interface DateInterval {
  startingDay: string;
  endingDay: string;
  rangeType: RangeType;
  /** Set if the range depends on today's date, such as the last seven days. */
  today?: Today;
}

/** What the hub calls on its tabs. The service tab has a month instead of a range. */
export interface ReceiptTab extends Readonly<Partial<DateInterval>> {
  /** Sets the range and loads it. Omitted days stay as they are; without a type it is the last week. */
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
  /** The first range; the last seven days by default. */
  usualDays?: () => Days;
  /** The type of a range that the hub sets without one. */
  usualType?: RangeType;
  componentDidAppear?: () => void;
}

interface Kept {
  /** The chosen days, or a function that reads the clock. */
  days: Days | (() => Days);
  rangeType: RangeType;
}
const daysOf = ({ days }: Kept) => (typeof days === 'function' ? days() : days);

interface KeptInterval {
  /** A new object each time the hub sets a range, even if the days are the same. */
  interval: DateInterval;
  /** Loads the tab's range again. */
  again: () => void;
}

/** The range of a tab, and the methods that the hub calls on the tab. */
export function useDateInterval(ref: Ref<ReceiptTab> | undefined, options: Options = {}): KeptInterval {
  const { usualDays = lastWeek, usualType = 'week' } = options;
  const today = useToday();
  const [handed, setHanded] = useState<Kept>({ days: usualDays, rangeType: usualType });
  /** A ref, because the hub reads the range right after setting it, before the next render. */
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
