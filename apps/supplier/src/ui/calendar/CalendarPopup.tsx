/*
 * Opens the kit's calendar with the app's styles and, unless the caller brings a `dayRender`, with
 * day cells that read shared settings. `popup` writes marks, bounds and the range flag into one
 * observable record and then opens the calendar. The cells observe that record while they render,
 * so `changeTagDays` can redraw marks without opening the calendar again.
 */
import { appTheme } from '@zv/app-theme';
import { Calendar } from '@zv/legacy-kit';
import dayjs from 'dayjs';
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';

type PopupOptions = Parameters<typeof Calendar.popup>[0];
type DayCell = Parameters<NonNullable<PopupOptions['dayRender']>>[0];
type Bound = NonNullable<PopupOptions['ranges']>[number];

export interface CalendarPopupOptions extends Omit<PopupOptions, 'styles'> {
  /** The days that carry a mark, as "YYYY-MM-DD". */
  tagDays?: readonly string[];
}

/** Settings that the calendar's cells observe. They are always those of the newest calendar. */
const settings = observable(
  {
    tagDays: [] as readonly string[],
    minDate: undefined as Bound,
    maxDate: undefined as Bound,
    range: false,
  },
  {},
  { deep: false },
);

const dayText = (date: Date) => dayjs(date).format('YYYY-MM-DD');

const Day = observer((cell: DayCell) => {
  const { tagDays, minDate, maxDate, range } = settings;
  // Whole days are compared, so both bounds are themselves allowed: from 2024-05-10 to 2024-05-20,
  // the 9th is outside and the 10th is not. A missing bound leaves its side open.
  const outside =
    (minDate ? dayjs(minDate).isAfter(cell.dateDay, 'day') : false) ||
    (maxDate ? dayjs(maxDate).isBefore(cell.dateDay, 'day') : false);
  const state: ComponentProps<typeof Calendar.Day> = {
    ...cell,
    range,
    outside,
    marked: tagDays.includes(dayText(cell.dateDay)),
  };
  return <Calendar.Day {...state} />;
});

const calendarStyles = {
  sectionHeader: { height: 60, backgroundColor: 'white' },
  week: { height: 56, flexDirection: 'row', backgroundColor: 'white' },
  day: { height: 44, alignItems: 'center', justifyContent: 'center', flex: 1, backgroundColor: 'white' },
  weekItemContainerHighlighted: {
    justifyContent: 'center',
    paddingVertical: 5,
    borderWidth: 1,
    borderColor: appTheme.$global_base,
    margin: 5,
    borderRadius: appTheme.$radius_md,
  },
  weekTextHighlighted: { color: appTheme.$global_base, fontSize: appTheme.$font_size_md },
  arrowColor: appTheme.$global_base,
} as const;

/** The app's calendar, to choose a day, a range or a week within bounds. Days can be marked. */
export const CalendarPopup = {
  popup({ tagDays = [], ranges = [], range = false, ...options }: CalendarPopupOptions = {}): void {
    const [minDate, maxDate] = ranges;
    // Must come before the calendar opens, so that its first cells see the new settings. Omitted
    // options are written as their defaults, which clears the marks and bounds of an earlier
    // calendar.
    runInAction(() => Object.assign(settings, { tagDays, minDate, maxDate, range }));
    Calendar.popup({
      ...options,
      value: options.value ?? dayText(new Date()),
      dayRender: options.dayRender ?? (cell => <Day {...cell} />),
      range,
      ranges,
      styles: calendarStyles,
    });
  },
  /** Marks other days, also in an open calendar. */
  changeTagDays(tagDays: readonly string[]): void {
    runInAction(() => {
      // The record is observed shallowly: cells notice a replaced array, but not an item pushed
      // into the old one.
      settings.tagDays = tagDays;
    });
  },
};
