import { Toast } from '@zv/legacy-kit';

let held = 0;

/** The indicator that screens show before a call; `postMethod` hides it when an answer arrives. */
export const loadingToast = {
  show: () => void Toast.loading('', 0, undefined, true),
  hide() {
    if (held === 0) Toast.hide();
  },
  /** Shows it until this very work has ended, whichever other answers come meanwhile. */
  async during<Result>(work: Promise<Result>): Promise<Result> {
    held += 1;
    loadingToast.show();
    try {
      return await work;
    } finally {
      held -= 1;
      loadingToast.hide();
    }
  },
};
