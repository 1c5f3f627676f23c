import { type ApiEnvelope, isFailure } from './envelope';

/** What people read when a server says no and gives no reason. */
export const refusedWords = '操作失败，请稍后再试';

/** Whether a request failed without a word from the server, which may have taken what it was sent. */
export const isUnanswered = (failure: unknown): boolean =>
  Boolean((failure as { isUnanswered?: boolean } | null | undefined)?.isUnanswered);

/** The second server's own words for its no. */
export const serversWords = (failure: unknown): string | undefined =>
  (failure as Partial<ApiEnvelope> | null | undefined)?.error?.message || undefined;

/** Why a server said no, for people; nothing where none has. */
export const reasonOf = (failure: unknown): string | undefined =>
  serversWords(failure) ?? (isFailure(failure) ? failure.error?.msg || refusedWords : undefined);

/** Codes with which a session ends, or a passport. */
export const saysExpired = (error: ApiEnvelope['error'] | null): boolean =>
  [8014, 8010].includes(Number(error?.code));
