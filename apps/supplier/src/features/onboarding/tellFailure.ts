import { Modal, Toast } from '@zv/legacy-kit';
import { isUnanswered, reasonOf } from '../../core/server/refusals';

/** Says in a dialog why the server said no. Without an answer the title tells enough, or else the network does. */
export function tellFailure(failure: unknown, title = ''): void {
  // In place of the client's shorter words.
  if (isUnanswered(failure)) Toast.hide();
  Modal.alert(title, reasonOf(failure) ?? (title ? '' : '网络不佳，请稍后重试'));
}
