import { loadingToast, shortToast } from '@zv/toasts';
import { deviceFields, deviceToken, sessionToken } from './commonFields';
import type { ApiEnvelope } from './envelope';
import { type Body, RequestSigner } from './RequestSigner';
import { withoutNulls } from './records';
import { refusedWords } from './refusals';
import { type Origin, tellFailure, thisPage } from './telling';
import { thisSession } from './thisSession';

const expiryCodes = [8014, 8010, 8012];
/** Without an end, the cover over what is sent would lock the app for good. */
const timeout = 30_000;
const failed = '请求失败';

/** Lists travel as JSON text, absent values as the empty text. */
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

/** The refusal's text; that of a termination request is wrapped once more, but for what every path may answer. */
function messageOf(url: string, { error }: ApiEnvelope): string {
  const message = error?.msg ?? '';
  const isWrapped = url.includes('/supplierContract/supplierApplyQuit') && message.startsWith('{');
  return (isWrapped ? JSON.parse(message).msg : message) || refusedWords;
}

/**
 * The older road to the supplier API. Resolves with the answer's `data`; a refusal shows the server's
 * message and resolves with the whole envelope, which `isFailure` recognises; only a transport failure fails.
 */
export async function postMethod<Answer = unknown>(
  url: string,
  body: Body = {},
): Promise<Answer | ApiEnvelope> {
  const session = thisSession();
  const page = thisPage();
  const startedAt = Date.now();
  try {
    // Callers rely on finding these fields in their own record afterwards.
    Object.assign(body, { token: sessionToken(), ...deviceFields() });
    const envelope = withoutNulls(await session.own(send(url, body)));
    if (Number(envelope.ret) !== 1) {
      if (expiryCodes.includes(Number(envelope.error?.code))) session.end(envelope.error?.msg);
      // A server that breaks down tells so in a record of its own, which callers would take for a success.
      if (envelope.ret === undefined) throw envelope;
      const refusal = { page, error: { message: messageOf(url, envelope) } };
      tellFailure(refusal, { awaits: !loadingToast.isFollowUp(startedAt) });
      return envelope;
    }
    return (url.includes('/deduction/confirm') ? envelope : envelope.data) as Answer;
  } catch (cause) {
    // Screens may show why a call failed: a script's words are not for people.
    const origin: Origin = { page, tell: () => shortToast(failed, { duration: 200 }) };
    throw Object.assign(new Error(failed, { cause }), { isUnanswered: true, ...origin });
  }
}
