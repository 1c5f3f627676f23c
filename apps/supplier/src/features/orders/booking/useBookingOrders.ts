import { shortToast } from '@zv/toasts';
import { isFailure } from '../../../core/server/envelope';
import { type Asked, useAnswer } from '../../../ui/useAnswer';
import { failureText, fetchBookingOrders } from './api';

interface Options {
  /** A change of these takes the entries away and loads again. */
  about?: readonly unknown[];
  /** Nothing is loaded before the first `reload`. */
  waits?: boolean;
  /** A reload takes the entries away at once. */
  clears?: boolean;
  /** What a failed request says of itself. */
  wordsOf?: (failure: unknown) => string;
}

/** A list of bookings, which tells why there is none. */
export function useBookingOrders<Entry>(
  filter: Parameters<typeof fetchBookingOrders>[0],
  { about = [], wordsOf = failureText, ...options }: Options = {},
): Asked<Entry[]> {
  const ask = async () => {
    const answer = await fetchBookingOrders<Entry>(filter);
    if (isFailure(answer)) throw answer;
    return Array.isArray(answer) ? answer : [];
  };
  const onFailure = (failure: unknown) =>
    shortToast(`获取预约列表失败 ${(isFailure(failure) ? failure.error?.msg : wordsOf(failure)) ?? ''}`);
  return useAnswer(ask, about, { ...options, onFailure });
}
