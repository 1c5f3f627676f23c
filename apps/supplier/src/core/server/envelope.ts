import { shortToast } from '@zv/toasts';

/**
 * The answers of both JSON servers. The reason is in `msg` on the supplier API, in `message` on the second.
 */
export interface ApiEnvelope<T = unknown> {
  ret: number;
  data?: T;
  error?: { code?: number; msg?: string; message?: string };
}

/** Whether an answer of `postMethod` is a refusal: a record whose `ret` is not 1. */
export function isFailure(answer: unknown): answer is ApiEnvelope {
  return typeof answer === 'object' && answer !== null && 'ret' in answer && Number(answer.ret) !== 1;
}

/**
 * The answer's data, `null` if there is none, `undefined` after a refusal. `postMethod` has already shown the
 * reason.
 */
export async function accepted<Answer>(
  call: Promise<Answer | ApiEnvelope>,
): Promise<Answer | null | undefined> {
  const answer = await call;
  return isFailure(answer) ? undefined : ((answer as Answer) ?? null);
}

/** Whether the server accepted the request. `postMethod` has already shown the reason for a refusal. */
export const taken = async (call: Promise<unknown>): Promise<boolean> => !isFailure(await call);

/** The `code` that some answers have of their own; 0 when there is none. */
export const codeOf = (answer: unknown): number =>
  Number((answer as { code?: unknown } | null | undefined)?.code) || 0;

/**
 * For calls whose answer contains its own result, mostly the code 1. Any other result comes without a reason,
 * so the user is told to check.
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
