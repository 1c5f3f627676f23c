import { portal, Toast } from '@zv/legacy-kit';
import { BackHandler } from 'react-native';

/** What the indicator has to stay for. */
let held = new Set<Promise<unknown>>();
/** The indicator's own layer: a message that has taken its place stays when the work ends. */
let layer = '';

/** The indicator that screens show before a call; `postMethod` hides it when an answer arrives. */
export const loadingToast = {
  show(text = '') {
    layer = Toast.loading(text, 0, undefined, true);
  },
  hide() {
    if (held.size === 0) portal.remove(layer);
  },
  /**
   * Shows it until this very work has ended, whichever other answers come meanwhile. The phone's back key waits too:
   * who has left wouldn't hear whether what he sent has arrived.
   */
  async during<Result>(work: Promise<Result>, text?: string): Promise<Result> {
    const holders = held;
    holders.add(work);
    loadingToast.show(text);
    const back = BackHandler.addEventListener('hardwareBackPress', () => holders === held);
    try {
      return await work;
    } finally {
      back.remove();
      holders.delete(work);
      if (holders === held) loadingToast.hide();
    }
  },
  /** Stays for nothing any more: nobody will hear how the work of before ends. */
  letGo() {
    held = new Set();
    portal.remove(layer);
  },
};
