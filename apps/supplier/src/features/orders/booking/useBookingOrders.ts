import { accepted } from '../../../core/server/envelope';
import { useAnswer } from '../../../ui/useAnswer';
import { fetchBookingOrders } from './api';

interface Options {
  /** When one of these changes, the entries are cleared and loaded again. */
  about?: readonly unknown[];
  /** Nothing is loaded before the first `reload`. */
  waits?: boolean;
}

/** A list of bookings. */
export function useBookingOrders<Entry>(
  filter: Parameters<typeof fetchBookingOrders>[0],
  { about = [], ...options }: Options = {},
) {
  const ask = async () => {
    const answer = await accepted(fetchBookingOrders<Entry>(filter));
    return answer === undefined || Array.isArray(answer) ? answer : [];
  };
  return useAnswer<Entry[]>(ask, about, options);
}

export type AskedBookings<Entry> = ReturnType<typeof useBookingOrders<Entry>>;
