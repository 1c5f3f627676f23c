import type { ApiEnvelope } from './envelope';

/** Why the second server said no; nothing when no answer came. */
export const reasonOf = (failure: unknown): string | undefined =>
  (failure as Partial<ApiEnvelope> | null | undefined)?.error?.message;

/** Whether a request failed without a word from the server, which may have taken what it was sent. */
export const isUnanswered = (failure: unknown): boolean =>
  Boolean((failure as { isUnanswered?: boolean } | null | undefined)?.isUnanswered);

/** Codes with which a session ends, or a passport. */
export const saysExpired = (error: ApiEnvelope['error'] | null): boolean =>
  [8014, 8010].includes(Number(error?.code));
