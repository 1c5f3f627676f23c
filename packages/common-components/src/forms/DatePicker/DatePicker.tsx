import type { ComponentProps, ReactNode } from 'react';
import { SheetTrigger } from '../../overlays/SumacPopup/SheetTrigger';
import { DatePickerView } from './DatePickerView';

interface Props extends ComponentProps<typeof DatePickerView> {
  /** A press on it opens the wheels. */
  children?: ReactNode;
}

/** Wheels for a date or a time, in a bottom sheet. */
export const DatePicker = ({ children, ...wheels }: Props) => (
  <SheetTrigger trigger={children}>
    {answer => (
      <DatePickerView
        {...wheels}
        onOk={date => answer(() => wheels.onOk?.(date))}
        onDismiss={() => answer(wheels.onDismiss)}
      />
    )}
  </SheetTrigger>
);
