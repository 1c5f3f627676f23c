import { shownRoute } from '@zv/host';
import { loadingToast, shortToast } from '@zv/toasts';
import { reasonOf } from './refusals';

let turns = 0;

/** All tabs have the same route, so the tab bar calls this when the user opens another tab. */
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
 * Shows a message when a request has failed, but only where it helps. The first line that fits counts:
 *
 * | when the request fails                           | message                                        |
 * | ------------------------------------------------ | ---------------------------------------------- |
 * | another page is open now                         | no: it would seem to be about that page        |
 * | the user has tapped and waits for the answer     | yes                                            |
 * | the page shows the failure itself                | no                                             |
 * | something is being sent, or has just been sent   | no: it would seem to be about what was sent    |
 * | anything else, such as a failed reload           | yes                                            |
 */
export function tellFailure(failure: unknown, { awaits = false, isShown = false }: Circumstances = {}) {
  const { page = thisPage(), tell } = (failure ?? {}) as Partial<Origin>;
  if (page !== thisPage()) return;
  if (awaits) return void shortToast(reasonOf(failure) ?? '请求失败');
  if (isShown || loadingToast.isAwaited()) return;
  if (tell) tell();
  else shortToast(reasonOf(failure) ?? '请求失败');
}
