import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { useAnswer } from '../../../ui/useAnswer';
import { useToday } from '../../../ui/useToday';

export const firstServiceMonth = '2019-11-01';

/** A month's service receipts, and which of its days is open. `fetchMonth` gets the month as YYYYMM. */
export function useServiceMonth<Answer>(fetchMonth: (month: string) => Promise<Answer | undefined>) {
  /** The chosen month, or none for the current one. Each choice and each refresh makes a new object. */
  const [chosen, setChosen] = useState<{ time?: string }>({});
  const [currentUnfoldDate, setCurrentUnfoldDate] = useState('');
  const today = useToday();
  const time = chosen.time ?? dayjs(today.now).format('YYYYMM');
  const ask = () => {
    // If another month has begun, the page renders again and loads it.
    today.isOver();
    return fetchMonth(time);
  };
  const asked = useAnswer(ask, [time], { showsFailure: true });

  useEffect(() => {
    // `useAnswer` loads each new month by itself, but not the same month again.
    if (!asked.isWaiting) void asked.reload();
  }, [chosen]);

  return {
    asked,
    /** The month's totals: `{}` for a month without receipts, `undefined` before the answer. */
    totals: (asked.answer === null ? {} : asked.answer) as Partial<NonNullable<Answer>> | undefined,
    /** As people read it. */
    month: `${time.slice(0, 4)}年${time.slice(4)}月`,
    onRefresh: () => setChosen(before => ({ ...before })),
    /** Shows the month of a day, or the current month. */
    changeDateInterval: (day?: string) => setChosen({ time: day && dayjs(day).format('YYYYMM') }),
    currentUnfoldDate,
    toggle: (feeDay: string) => setCurrentUnfoldDate(open => (open === feeDay ? '' : feeDay)),
  };
}
