import { Toast } from '@zv/legacy-kit';

/** The indicator that screens show before a call; `postMethod` hides it when the answer arrives. */
export const loadingToast = {
  show: () => void Toast.loading('', 0, undefined, true),
  hide: () => Toast.hide(),
};
