import { type ApiEnvelope, isFailure } from './envelope';

/** Shown when a server refuses without a reason. */
export const refusedWords = '操作失败，请稍后再试';

/** Whether a request failed without an answer. The server may still have processed it. */
export const isUnanswered = (failure: unknown): boolean =>
  Boolean((failure as { isUnanswered?: boolean } | null | undefined)?.isUnanswered);

/** The reason that the second server gives for a refusal. */
export const serversWords = (failure: unknown): string | undefined =>
  (failure as Partial<ApiEnvelope> | null | undefined)?.error?.message || undefined;

/** The reason for a refusal, as the user reads it. `undefined` if the failure is not a refusal. */
export const reasonOf = (failure: unknown): string | undefined =>
  serversWords(failure) ?? (isFailure(failure) ? failure.error?.msg || refusedWords : undefined);

/** Whether the error's code says that the session or the passport login has expired. */
export const saysExpired = (error: ApiEnvelope['error'] | null): boolean =>
  [8014, 8010].includes(Number(error?.code));
