import { nodeRequest, type RequestRecord } from './clients';
import { postMethod } from './postMethod';
import type { Body } from './RequestSigner';
import { withoutNulls } from './records';

/** An answer, or a function that makes it from the sent record. The call fails if the function throws. */
type Answer = unknown | ((sent: Body) => unknown);

interface Call extends Body {
  path: string;
}

/**
 * Answers both JSON servers by path. The test must call `jest.mock('…/core/server/postMethod')` and, for the
 * second server, `jest.mock('…/core/server/clients')`. Returns the calls: `{ path, …sent fields }`.
 */
export function answerServers(answers: Record<string, Answer>): Call[] {
  const calls: Call[] = [];
  const answer = async (url: string, sent: Body) => {
    const path = Object.keys(answers).find(known => url.endsWith(known));
    if (path === undefined) throw new Error(`The test has no answer for ${url}`);
    calls.push({ path, ...sent });
    const given = answers[path];
    return withoutNulls(typeof given === 'function' ? await given(sent) : given) as never;
  };
  if (jest.isMockFunction(postMethod)) {
    jest.mocked(postMethod).mockImplementation((url, body = {}) => answer(url, body));
  }
  if (jest.isMockFunction(nodeRequest)) {
    jest
      .mocked(nodeRequest)
      .mockImplementation(({ url, params, data }: RequestRecord) =>
        answer(url, (params ?? data ?? {}) as Body),
      );
  }
  return calls;
}
