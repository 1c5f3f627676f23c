/** How both JSON servers answer. The failure's text is `msg` on the supplier API and `message` on the second. */
export interface ApiEnvelope<T = unknown> {
  ret: number;
  data?: T;
  error?: { code?: number; msg?: string; message?: string };
}

/**
 * Whether an answer handed on by `postMethod` is a refusal: a record with a `ret` that is not 1. A success
 * without data is none.
 */
export function isFailure(answer: unknown): answer is ApiEnvelope {
  return typeof answer === 'object' && answer !== null && 'ret' in answer && Number(answer.ret) !== 1;
}
