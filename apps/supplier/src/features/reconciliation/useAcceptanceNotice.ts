/*
 * Fetches the notice once on mount and shows it as a toast, while two refs let the life cycle and
 * the pending answer know of each other.
 */
import { type ScreenProps, useLifeCycle } from '@zv/host';
import { shortToast } from '@zv/toasts';
import { useEffect, useRef } from 'react';
import { fetchAcceptanceNotice } from './api';

/** Shows, while the screen is in view, which banker's acceptances the supplier has to sign for. */
export function useAcceptanceNotice(ref: ScreenProps['ref']): void {
  const isInView = useRef(true);
  // Does nothing until a toast is up, so the screen may disappear before that.
  const takeAway = useRef(() => {});
  useLifeCycle(ref, {
    componentDidAppear() {
      isInView.current = true;
    },
    componentDidDisappear() {
      isInView.current = false;
      takeAway.current();
    },
  });
  useEffect(() => {
    fetchAcceptanceNotice().then(
      notice => {
        const lines = [
          notice?.hasWaitSignNoti && '您有待签收的承兑汇票,请及时在网银系统中签收.',
          notice?.hasSignedNoti && '您有已签收的承兑汇票,请及时在网银系统中操作提示付款.',
        ].filter(Boolean);
        // An answer that arrives after the screen has gone is dropped.
        if (!isInView.current) return;
        takeAway.current = shortToast(lines.join('\n'), { position: 'center', duration: 3000 });
      },
      () => {},
    );
  }, []);
}
