import { shortToast } from '@zv/toasts';
import type { ApiEnvelope } from './envelope';

/** Why the second server said no; nothing when no answer came, which its client has told the user. */
export const reasonOf = (failure: unknown): string | undefined =>
  (failure as Partial<ApiEnvelope> | null | undefined)?.error?.message;

/** What people read about something sent of which nobody knows whether it has arrived. */
export const unansweredWords = '网络中断，可能已经提交，请核对后再试';

/** Whether a request failed without a word from the server, which may have taken what it was sent. */
export const isUnanswered = (failure: unknown): boolean =>
  Boolean((failure as { isUnanswered?: boolean } | null | undefined)?.isUnanswered);

/** The second server's refusals show nothing by themselves: tells the reason, and fails all the same. */
export async function told<Answer>(call: Promise<Answer>): Promise<Answer> {
  try {
    return await call;
  } catch (failure) {
    shortToast(reasonOf(failure) ?? '');
    throw failure;
  }
}
