import { shortToast } from '@zv/toasts';
import type { ApiEnvelope } from './envelope';

/** Why the second server said no; nothing when no answer came, which its client has told the user. */
export const reasonOf = (failure: unknown): string | undefined =>
  (failure as Partial<ApiEnvelope> | null | undefined)?.error?.message;

/** The second server's refusals show nothing by themselves: tells the reason, and fails all the same. */
export async function told<Answer>(call: Promise<Answer>): Promise<Answer> {
  try {
    return await call;
  } catch (failure) {
    shortToast(reasonOf(failure) ?? '');
    throw failure;
  }
}
