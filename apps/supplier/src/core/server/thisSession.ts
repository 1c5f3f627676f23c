import { handleSessionExpired } from '../session/handleSessionExpired';
import { sessionStores } from '../session/sessionStores';

/** Never settles, so code after an `await` of it never runs. */
const never = () => new Promise<never>(() => {});

/**
 * Remembers which supplier sends a request. Every client uses it, so that a late answer never reaches the
 * screens or stores of the next supplier.
 */
export function thisSession() {
  const { userInfo } = sessionStores;
  const { account } = userInfo;
  const { token } = userInfo.userInfo;
  return {
    /** The answer or failure, as long as the same supplier is logged in. */
    own: <Answer>(answer: Promise<Answer>): Promise<Answer> =>
      answer.finally(() => (userInfo.account === account ? undefined : never())),
    /** Ends this session, but not a newer one. */
    end(reason?: string) {
      if (userInfo.userInfo.token === token) handleSessionExpired(reason);
    },
  };
}
