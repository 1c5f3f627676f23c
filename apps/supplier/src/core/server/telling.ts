import { shownRoute } from '@zv/host';
import { loadingToast, shortToast } from '@zv/toasts';
import { reasonOf } from './refusals';

let turns = 0;

/** The tab bar has one route for all its pages. It calls this when it shows another one. */
export function turnPage() {
  turns += 1;
}

export const thisPage = () => `${shownRoute()} ${turns}`;

/** What each client adds to a failure. */
export interface Origin {
  /** The page that sent the request. */
  page: string;
  /** Shows the client's own message for a request without an answer. */
  tell?: () => void;
}

interface Circumstances {
  /** The user has tapped for this request and waits for its answer. */
  awaits?: boolean;
  /** The page shows the failure itself, mostly as 加载失败，点击重试. */
  isShown?: boolean;
}

/**
 * Tells the user that a request has failed, where a message helps:
 *
 * | the user           | the page                      | what the user sees                              |
 * | ------------------ | ----------------------------- | ----------------------------------------------- |
 * | has left the page  | is another one now            | nothing: the message would seem to be about it  |
 * | awaits the answer  | shows anything                | a message that can be read                      |
 * | awaits nothing     | shows the failure             | 加载失败，点击重试 in place of the answer       |
 * | has sent something | waits for it, or tells of it  | nothing: the message would seem to be about it  |
 * | awaits nothing     | shows an older answer         | a message                                       |
 */
export function tellFailure(failure: unknown, { awaits = false, isShown = false }: Circumstances = {}) {
  const { page = thisPage(), tell } = (failure ?? {}) as Partial<Origin>;
  if (page !== thisPage()) return;
  if (awaits) return void shortToast(reasonOf(failure) ?? '请求失败');
  if (isShown || loadingToast.isAwaited()) return;
  if (tell) tell();
  else shortToast(reasonOf(failure) ?? '请求失败');
}
