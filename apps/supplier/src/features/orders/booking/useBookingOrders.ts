import { shortToast } from '@zv/toasts';
import { useCallback } from 'react';
import { isFailure } from '../../../core/server/envelope';
import { useLatest } from '../../../ui/useLatest';
import { failureText, fetchBookingOrders } from './api';

type Filter = Parameters<typeof fetchBookingOrders>[0];

const tell = (words = '') => shortToast(`获取预约列表失败 ${words}`);

/** Loads a list of bookings and tells why there is none. Of several loads the latest alone counts. */
export function useBookingOrders(wordsOf = failureText) {
  const latest = useLatest();
  return useCallback(async <Entry>(filter: Filter, show: (entries: Entry[]) => void): Promise<void> => {
    try {
      await latest(fetchBookingOrders<Entry>(filter), answer => {
        if (isFailure(answer)) tell(answer.error?.msg);
        else show(Array.isArray(answer) ? answer : []);
      });
    } catch (failure) {
      tell(wordsOf(failure));
    }
  }, []);
}
