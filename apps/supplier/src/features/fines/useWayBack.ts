import type { History } from '@zv/host';
import { useEffect } from 'react';
import type { FineParams } from './api';

/** Every way back from a fine, also the phone's back key, makes the list reload. */
export function useWayBack(history: History, { index }: FineParams) {
  const goBack = () => history.goBack({ index });
  useEffect(() => {
    history.setPreventBack(true, goBack);
    return () => history.setPreventBack(false);
  }, []);
  return goBack;
}
