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

/** Shows a message for a failed request, unless the page shows the failure or the message would mislead. */
export function tellFailure(failure: unknown, { awaits = false, isShown = false }: Circumstances = {}) {
  const { page = thisPage(), tell } = (failure ?? {}) as Partial<Origin>;
  // The user has left the page that sent the request. A message would seem to be about the page shown now.
  if (page !== thisPage()) return;
  // While the user sends something, or reads the outcome, a message would seem to be about that.
  if (!awaits && (isShown || loadingToast.isAwaited())) return;
  // Some clients' own messages disappear at once. A user who waits gets one that can be read.
  if (tell && !awaits) tell();
  else shortToast(reasonOf(failure) ?? '请求失败');
}
