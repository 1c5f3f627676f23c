import { CalendarDay } from './CalendarDay';
import { CalendarView } from './CalendarView';
import { popup } from './popup';

/** The calendar in the page; `popup` opens it over the page, `Day` is its default day cell. */
export const Calendar = Object.assign(CalendarView, { popup, Day: CalendarDay });
