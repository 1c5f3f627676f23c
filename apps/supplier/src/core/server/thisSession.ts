import { handleSessionExpired } from '../session/handleSessionExpired';
import { sessionStores } from '../session/sessionStores';

/** Nothing behind an `await` of it ever runs. */
const never = () => new Promise<never>(() => {});

/**
 * Remembers whose request leaves. What comes late must reach neither the supplier who has logged in since nor the stores
 * that now hold his data, so every client asks here, and no screen has to.
 */
export function thisSession() {
  const { userInfo } = sessionStores;
  const { account } = userInfo;
  const { token } = userInfo.userInfo;
  return {
    /** The answer or failure, as long as the same supplier is logged in. */
    own: <Answer>(answer: Promise<Answer>): Promise<Answer> =>
      answer.finally(() => (userInfo.account === account ? undefined : never())),
    /** Ends this session alone, not one that has begun since. */
    end(reason?: string) {
      if (userInfo.userInfo.token === token) handleSessionExpired(reason);
    },
  };
}
