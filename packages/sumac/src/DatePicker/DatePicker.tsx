import { useMemo } from 'react';
import { Picker, type PickerProps } from '../Picker/Picker';
import { type DatePickerMode, modes, partsOf, toDate, treeOf } from './modes';

export type { DatePickerMode };

export interface DatePickerProps
  extends Pick<PickerProps, 'title' | 'visibleItemCount' | 'style' | 'styles' | 'onDismiss'> {
  mode?: DatePickerMode;
  /** Read when the picker mounts and when the mode changes. */
  initialValue: Date;
  /** Limit the days that can be chosen, not the time of day. */
  minDate?: Date;
  maxDate?: Date;
  onChange?: (date: Date) => void;
  onOk?: (date: Date) => void;
}

const firstDate = new Date(2000, 1, 1);
const lastDate = new Date(2030, 1, 1, 23, 59, 59);

/** Wheels for a date and a time of day in local time. The caller opens and closes them. */
export function DatePicker({ mode = 'date', ...props }: DatePickerProps) {
  // Each mode has its own columns, so the key mounts new wheels.
  return mode in modes ? <Wheels key={mode} mode={mode} {...props} /> : null;
}

function Wheels({
  mode,
  initialValue = new Date(),
  minDate = firstDate,
  maxDate = lastDate,
  onChange,
  onOk,
  ...picker
}: DatePickerProps & { mode: DatePickerMode }) {
  const data = useMemo(() => treeOf(mode, minDate, maxDate), [mode, minDate.getTime(), maxDate.getTime()]);
  return (
    <Picker
      {...picker}
      data={data}
      cols={modes[mode].length}
      initialValue={partsOf(initialValue, mode)}
      onChange={values => onChange?.(toDate(values, mode))}
      onOk={values => onOk?.(toDate(values, mode))}
    />
  );
}
