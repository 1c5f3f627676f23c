import { shownRoute } from '@zv/host';
import { loadingToast, shortToast } from '@zv/toasts';
import { reasonOf } from './refusals';

// Who asks a server tells that it has failed, and nobody else: the clients only say where it was asked and in which words.

let turns = 0;

/** The tabs' pages share one route: another of them is shown now. */
export function turnPage() {
  turns += 1;
}

/** Over another page a message would speak of that one. */
export const thisPage = () => `${shownRoute()} ${turns}`;

/** What a failure carries from the client that it went through. */
export interface Origin {
  page: string;
  /** Says that no answer came. */
  tell?: () => void;
}

/**
 * Tells why something failed, over the page that asked. While the user hears what became of something that he has sent, only
 * a failure that he `awaits` himself is told: any other would be taken for its own.
 */
export function tellFailure(failure: unknown, { awaits = false } = {}): void {
  const { page = thisPage(), tell } = (failure ?? {}) as Partial<Origin>;
  if (page !== thisPage() || (!awaits && loadingToast.isAwaited())) return;
  if (tell && !awaits) tell();
  else shortToast(reasonOf(failure) ?? '请求失败');
}
