import { accepted } from '../../../core/server/envelope';
import { type Asked, useAnswer } from '../../../ui/useAnswer';
import { fetchBookingOrders } from './api';

interface Options {
  /** A change of these takes the entries away and loads again. */
  about?: readonly unknown[];
  /** Nothing is loaded before the first `reload`. */
  waits?: boolean;
  /** A reload takes the entries away at once. */
  clears?: boolean;
  /** Runs with each answer. */
  onAnswer?: () => void;
}

/** A list of bookings. */
export function useBookingOrders<Entry>(
  filter: Parameters<typeof fetchBookingOrders>[0],
  { about = [], ...options }: Options = {},
): Asked<Entry[]> {
  const ask = async () => {
    const answer = await accepted(fetchBookingOrders<Entry>(filter));
    return answer === undefined || Array.isArray(answer) ? answer : [];
  };
  return useAnswer<Entry[]>(ask, about, { ...options, keeps: true });
}
