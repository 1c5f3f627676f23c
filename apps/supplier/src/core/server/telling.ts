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
  /** The user has tapped for this request and waits for it. */
  awaits?: boolean;
  /** The page shows the failure itself, mostly as 加载失败，点击重试. */
  isShown?: boolean;
}

/**
 * Shows a message for a failed request, or none:
 *
 * | the failed request                        | what the user sees                                             |
 * | ----------------------------------------- | -------------------------------------------------------------- |
 * | was sent by a page that the user has left | nothing: the message would seem to be about the page shown now |
 * | was awaited by the user                   | the message                                                    |
 * | is shown as failed on the page            | no message besides                                             |
 * | loaded while something else was sent      | no message: it would seem to be about what was sent            |
 * | loaded at any other time                  | the message                                                    |
 */
export function tellFailure(failure: unknown, { awaits = false, isShown = false }: Circumstances = {}) {
  const { page = thisPage(), tell } = (failure ?? {}) as Partial<Origin>;
  if (page !== thisPage()) return;
  if (!awaits && (isShown || loadingToast.isAwaited())) return;
  if (tell && !awaits) tell();
  else shortToast(reasonOf(failure) ?? '请求失败');
}
