import { shownRoute } from '@zv/host';
import { loadingToast, shortToast } from '@zv/toasts';
import { handleSessionExpired } from '../session/handleSessionExpired';
import { sessionStores } from '../session/sessionStores';
import { isSilenced, reasonOf } from './refusals';

/** The tabs' pages share one route: which of them is shown. */
export const shown = { tab: 0 };
const shownPage = () => `${shownRoute()} ${shown.tab}`;

/** Nothing behind an `await` of it ever runs. */
const never = () => new Promise<never>(() => {});

/**
 * Remembers whose request leaves, and from which screen. What comes late must reach neither the supplier who has logged
 * in since nor the stores that now hold his data, so every client asks here, and no screen has to.
 */
export function thisSession() {
  const { userInfo } = sessionStores;
  const { account } = userInfo;
  const { token } = userInfo.userInfo;
  const page = shownPage();
  const isShown = () => shownPage() === page;
  return {
    /** The answer or failure, as long as the same supplier is logged in. */
    own: <Answer>(answer: Promise<Answer>): Promise<Answer> =>
      answer.finally(() => (userInfo.account === account ? undefined : never())),
    /** Over another screen a message would speak of that one. */
    isShown,
    /**
     * Says why no answer came, unless the user has left, hears just then of something that he has sent, or whoever asked
     * tells it himself: he knows of it first.
     */
    tell(failure: object, say: () => void) {
      setTimeout(() => isShown() && !loadingToast.isAwaited() && !isSilenced(failure) && say(), 0);
    },
    /** Ends this session alone, not one that has begun since. */
    end(reason?: string) {
      if (userInfo.userInfo.token === token) void handleSessionExpired(reason);
    },
  };
}

/** The second server's refusals show nothing by themselves: tells the reason where it was asked for, and fails all the same. */
export async function told<Answer>(call: Promise<Answer>): Promise<Answer> {
  const { isShown } = thisSession();
  try {
    return await call;
  } catch (failure) {
    if (isShown()) shortToast(reasonOf(failure) ?? '');
    throw failure;
  }
}
