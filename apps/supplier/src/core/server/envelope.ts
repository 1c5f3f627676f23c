import { shortToast } from '@zv/toasts';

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

/** What was asked for, `null` when there is none, and `undefined` after a refusal, which the user has been told. */
export async function accepted<Answer>(
  call: Promise<Answer | ApiEnvelope>,
): Promise<Answer | null | undefined> {
  const answer = await call;
  return isFailure(answer) ? undefined : ((answer as Answer) ?? null);
}

/** Whether the server took what it was sent; a refusal has been told to the user. */
export const taken = async (call: Promise<unknown>): Promise<boolean> => !isFailure(await call);

/** The `code` that some answers have of their own; 0 when there is none. */
export const codeOf = (answer: unknown): number =>
  Number((answer as { code?: unknown } | null | undefined)?.code) || 0;

/**
 * For calls whose answer says itself whether what was asked for is done, mostly with the code 1. Another one comes
 * without words.
 */
export async function agreed(
  call: Promise<unknown>,
  isYes: (answer: unknown) => boolean = answer => codeOf(answer) === 1,
): Promise<boolean> {
  const answer = await call;
  const isDone = isYes(answer);
  if (!isDone && !isFailure(answer)) shortToast('操作未完成，请刷新后核对');
  return isDone;
}
