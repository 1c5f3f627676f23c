import { Modal } from '@zv/legacy-kit';
import { reasonOf } from '../../core/server/refusals';
import { isSignedOut } from './api';

/** Says in a dialog why the server said no, or that no answer came: nobody looks for a mistake in what he typed then. */
export function tellFailure(failure: unknown, title = ''): void {
  if (isSignedOut(failure)) return;
  Modal.alert(title, reasonOf(failure) ?? '网络不佳，请稍后重试');
}
