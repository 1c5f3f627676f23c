import { shortToast } from '@zv/toasts';
import { useEffect } from 'react';
import { fetchAcceptanceNotice } from './api';

/** Tells, as long as the screen is open, which banker's acceptances wait for the supplier in online banking. */
export function useAcceptanceNotice(): void {
  useEffect(() => {
    let isOpen = true;
    let takeAway = () => {};
    fetchAcceptanceNotice().then(
      notice => {
        const lines = [
          notice?.hasWaitSignNoti && '您有待签收的承兑汇票,请及时在网银系统中签收.',
          notice?.hasSignedNoti && '您有已签收的承兑汇票,请及时在网银系统中操作提示付款.',
        ].filter(Boolean);
        if (isOpen) takeAway = shortToast(lines.join('\n'), { position: 'center', duration: 3000 });
      },
      () => {},
    );
    return () => {
      isOpen = false;
      takeAway();
    };
  }, []);
}
