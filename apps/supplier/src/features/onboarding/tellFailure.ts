import { Modal } from '@zv/legacy-kit';
import { reasonOf } from '../../core/server/refusals';

/** Says in a dialog why the server said no. Without an answer the title tells enough, or else the network does. */
export const tellFailure = (failure: unknown, title = ''): void =>
  Modal.alert(title, reasonOf(failure) ?? (title ? '' : '网络不佳，请稍后重试'));
