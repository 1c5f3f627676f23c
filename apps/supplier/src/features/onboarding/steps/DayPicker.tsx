import { Picker } from '@zv/legacy-kit';
import dayjs, { type ConfigType } from 'dayjs';
import type { ReactNode } from 'react';

interface Props {
  /** Year, month and day joined by "-". */
  day?: string;
  minDate?: ConfigType;
  onChange: (day: string) => void;
  /** A tap on it opens the picker. */
  children: ReactNode;
}

/** Chooses one day, from 1960 to 2100 unless told otherwise; opens on the chosen one or else on today. */
export const DayPicker = ({ day, minDate = '1960-01-01', onChange, children }: Props) => (
  <Picker.DatePicker
    mode="date"
    hitSlop={0}
    minDate={minDate}
    maxDate="2100-01-01"
    value={dayjs(day).format('YYYY-MM-DD')}
    onOk={(chosen: Date) => onChange(dayjs(chosen).format('YYYY-M-D'))}
  >
    {children}
  </Picker.DatePicker>
);
