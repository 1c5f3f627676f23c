import { shortToast } from '@zv/toasts';

/** Confirms that the server took the supplier's answer to a change. */
export const tellAnswered = (isAgreed: boolean) =>
  shortToast(isAgreed ? '信息修改成功' : '您已拒绝修改，如有问题请联系采购', { position: 'center' });
