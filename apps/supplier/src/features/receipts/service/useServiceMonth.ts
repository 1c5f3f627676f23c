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
  const currentMonth = dayjs(today.now).format('YYYYMM');
  const time = chosen.time ?? currentMonth;
  // The current month is the same question whether it was chosen or not.
  const about = time === currentMonth ? today : time;
  const asked = useAnswer(() => fetchMonth(time), [about], { showsFailure: true });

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
