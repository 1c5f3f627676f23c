import { loadingToast, shortToast } from '@zv/toasts';
import { deviceFields, deviceToken, sessionToken } from './commonFields';
import type { ApiEnvelope } from './envelope';
import { type Body, RequestSigner } from './RequestSigner';
import { withoutNulls } from './records';
import { refusedWords } from './refusals';
import { type Origin, tellFailure, thisPage } from './telling';
import { thisSession } from './thisSession';

const expiryCodes = [8014, 8010, 8012];
/** In milliseconds. Without it, a request without an answer would leave the page covered for ever. */
const timeout = 30_000;
const failed = '请求失败';

/** Sends lists as JSON text, and missing values as an empty text. */
const normalise = (body: Body): Body =>
  Object.fromEntries(
    Object.entries(body).map(([name, value]) => [
      name,
      Array.isArray(value) ? JSON.stringify(value) : (value ?? ''),
    ]),
  );

async function send(url: string, body: Body): Promise<ApiEnvelope> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeout);
  try {
    const response = await fetch(url, {
      method: 'POST',
      headers: {
        Accept: 'application/json',
        'Content-Type': 'application/json',
        'Device-Token': deviceToken(),
      },
      body: JSON.stringify(new RequestSigner(normalise(body)).getSign()),
      signal: abort.signal,
    });
    return await response.json();
  } finally {
    clearTimeout(timer);
  }
}

/** The reason for a refusal. For a termination request the server mostly sends it as JSON text. */
function messageOf(url: string, { error }: ApiEnvelope): string {
  const message = error?.msg ?? '';
  const isWrapped = url.includes('/supplierContract/supplierApplyQuit') && message.startsWith('{');
  return (isWrapped ? JSON.parse(message).msg : message) || refusedWords;
}

/**
 * The older client of the supplier API. It resolves with the answer's `data`. After a refusal it shows the
 * reason and resolves with the whole envelope: see `isFailure`. It rejects when no usable answer came.
 */
export async function postMethod<Answer = unknown>(
  url: string,
  body: Body = {},
): Promise<Answer | ApiEnvelope> {
  const session = thisSession();
  const page = thisPage();
  const startedAt = Date.now();
  try {
    // Callers may read these fields from their own `body` afterwards.
    Object.assign(body, { token: sessionToken(), ...deviceFields() });
    const envelope = withoutNulls(await session.own(send(url, body)));
    if (Number(envelope.ret) !== 1) {
      if (expiryCodes.includes(Number(envelope.error?.code))) session.end(envelope.error?.msg);
      // A crashed server answers without `ret`. Callers would take that for a success.
      if (envelope.ret === undefined) throw envelope;
      const refusal = { page, error: { message: messageOf(url, envelope) } };
      // A reload after something was sent fails silently: its message would seem to be about what was sent.
      tellFailure(refusal, { awaits: !loadingToast.isFollowUp(startedAt) });
      return envelope;
    }
    return (url.includes('/deduction/confirm') ? envelope : envelope.data) as Answer;
  } catch (cause) {
    // Screens may show this error's message, and the original one is in English.
    const origin: Origin = { page, tell: () => shortToast(failed, { duration: 200 }) };
    throw Object.assign(new Error(failed, { cause }), { isUnanswered: true, ...origin });
  }
}
