import { shortToast } from '@zv/toasts';
import type { ApiEnvelope } from './envelope';

/** Why the second server said no; nothing when no answer came, which its client has told the user. */
export const reasonOf = (failure: unknown): string | undefined =>
  (failure as Partial<ApiEnvelope> | null | undefined)?.error?.message;

/** Whether a request failed without a word from the server, which may have taken what it was sent. */
export const isUnanswered = (failure: unknown): boolean =>
  Boolean((failure as { isUnanswered?: boolean } | null | undefined)?.isUnanswered);

/** Codes with which a session ends, or a passport. */
export const saysExpired = (error: ApiEnvelope['error'] | null): boolean =>
  [8014, 8010].includes(Number(error?.code));

const silenced = new WeakSet<object>();
let isReadAt = 0;

/** For who shows in his own place or words that no answer came: the servers' clients then say nothing. */
export function silence(failure: unknown): void {
  if (typeof failure === 'object' && failure) silenced.add(failure);
}
export const isSilenced = (failure: object): boolean => silenced.has(failure) || Date.now() < isReadAt;

/** Answers that serve only together. Whoever asks shows that they haven't come: none of the failures is told besides. */
export function together<Answers extends unknown[]>(
  ...calls: { [At in keyof Answers]: Promise<Answers[At]> }
): Promise<Answers> {
  for (const call of calls) call.catch(silence);
  return Promise.all(calls) as Promise<Answers>;
}

/** What people read about something sent of which nobody knows whether it has arrived. */
export const unansweredWords = '网络中断，可能已经提交，请核对后再试';
/** So long a message of two lines can be read. */
const readingTime = 4000;
let takeAway: (() => void) | undefined;

/** Says so, and waits until it could be read. No other lost answer takes its place before that. */
export async function tellUnanswered(): Promise<void> {
  takeAway = shortToast(unansweredWords, { duration: readingTime });
  isReadAt = Date.now() + readingTime;
  await new Promise(resolve => setTimeout(resolve, readingTime));
}

/** What is sent next has an outcome of its own. */
export function forgetUnanswered(): void {
  takeAway?.();
  isReadAt = 0;
}
