import { Modal } from '@zv/legacy-kit';
import { reasonOf, silence } from '../../core/server/refusals';
import { isSignedOut } from './api';

/** Says in a dialog why the server said no. Without an answer the title tells enough, or else the network does. */
export function tellFailure(failure: unknown, title = ''): void {
  if (isSignedOut(failure)) return;
  silence(failure);
  Modal.alert(title, reasonOf(failure) ?? (title ? '' : '网络不佳，请稍后重试'));
}
