import { Modal } from '@zv/legacy-kit';
import { reasonOf } from '../../core/server/refusals';
import { isSignedOut } from './api';

/** Shows the server's reason, or that no answer came: then the form may well be right. */
export function tellFailure(failure: unknown, title = ''): void {
  if (isSignedOut(failure)) return;
  Modal.alert(title, reasonOf(failure) ?? '网络不佳，请稍后重试');
}
