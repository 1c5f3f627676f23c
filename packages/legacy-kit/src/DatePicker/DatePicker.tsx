import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import { useMemo } from 'react';
import { PurePicker, type PurePickerProps } from '../Picker/PurePicker';
import { withPopup } from '../wrappers/withPopup';
import { dateTree, timeColumns } from './dateTree';

interface Mode {
  cols: number;
  /** The date format whose parts are the wheels' values. */
  format: string;
  /** Turns the wheels' values into a date. */
  read: (values: number[]) => Date | Dayjs;
}

const day = ([year, month = 1, date = 1]: number[]) => new Date(year, month - 1, date);
const moment = ([year, month, date, hour, minute = 0]: number[]) =>
  dayjs(new Date(year, month - 1, date, hour, minute));

const modes: Record<string, Mode | undefined> = {
  year: { cols: 1, format: 'YYYY', read: day },
  month: { cols: 2, format: 'YYYY-MM', read: day },
  date: { cols: 3, format: 'YYYY-MM-DD', read: day },
  'date-hour': { cols: 4, format: 'YYYY-MM-DD-HH', read: moment },
  'date-minute': { cols: 5, format: 'YYYY-MM-DD-HH-mm', read: moment },
  time: { cols: 2, format: 'HH-mm', read: ([hour, minute]) => dayjs().hour(hour).minute(minute) },
};

interface PureDatePickerProps extends Omit<PurePickerProps, 'data' | 'value' | 'cols' | 'onOk'> {
  /** With any other mode nothing is drawn. */
  mode?: 'year' | 'month' | 'date' | 'date-hour' | 'date-minute' | 'time' | (string & {});
  /** The earliest and the latest choice. A missing bound means now. */
  minDate?: ConfigType;
  maxDate?: ConfigType;
  /** Only for the "time" mode. */
  minuteStep?: number;
  /** A date (now if missing), or a list of wheel values. With a list, `onOk` gets a list too. */
  value?: ConfigType | unknown[];
  /**
   * Gets a `Date` at 00:00 for days, months and years, and a dayjs value where an hour was chosen.
   */
  // biome-ignore lint/suspicious/noExplicitAny: each caller knows the one form that its mode and value give.
  onOk?(result: any): void;
}

/** Wheels for a date or a time, without the sheet. */
export function PureDatePicker(props: PureDatePickerProps) {
  const mode = modes[props.mode ?? ''];
  return mode ? <DateWheels {...props} rules={mode} /> : null;
}

function DateWheels({
  rules,
  mode,
  minDate,
  maxDate,
  minuteStep = 1,
  value,
  onOk,
  ...picker
}: PureDatePickerProps & { rules: Mode }) {
  // Callers often create new bounds at every render, so only their minutes are compared.
  const minute = (bound: ConfigType) => dayjs(bound || undefined).format('YYYY-MM-DD HH:mm');
  const [min, max] = [minute(minDate), minute(maxDate)];
  const data = useMemo(
    () =>
      mode === 'time' ? timeColumns(minuteStep) : [dateTree(dayjs(min), dayjs(max), mode === 'date-hour')],
    [mode, min, max, minuteStep],
  );
  const asList = Array.isArray(value);
  const values = useMemo(
    () =>
      asList
        ? value
        : dayjs((value as ConfigType) || undefined)
            .format(rules.format)
            .split('-'),
    [value, rules],
  );
  return (
    <PurePicker
      {...picker}
      data={data}
      cols={rules.cols}
      cascade={mode !== 'time'}
      value={values}
      onOk={chosen => onOk?.(asList ? chosen : rules.read(chosen.map(Number)))}
    />
  );
}

/** The same in a bottom sheet that opens at a touch on its children. */
export const DatePicker = withPopup()(PureDatePicker);
