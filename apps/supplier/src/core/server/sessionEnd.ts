import { handleSessionExpired } from '../session/handleSessionExpired';
import { sessionToken } from './commonFields';

/**
 * Remembers the session that a request leaves with, and gives what ends it. A late answer to an earlier
 * session must not end the one that has begun since.
 */
export function endOfThisSession(): (reason?: string) => void {
  const token = sessionToken();
  return reason => {
    if (sessionToken() === token) void handleSessionExpired(reason);
  };
}
