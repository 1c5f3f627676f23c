import { host, type Passport } from './modules';
import { openLogin } from './openLogin';

type Answer = { data: Passport | string };

/** The host's answers to each login that was opened. */
let logins: { resolve: (answer: Answer) => void; reject: (failure: Error) => void }[];
/** What the callers got. */
let outcomes: unknown[];
const tap = async (askedAt?: number) => {
  openLogin(askedAt).then(
    passport => outcomes.push(passport),
    failure => outcomes.push(failure.message),
  );
  await jest.advanceTimersByTimeAsync(0);
};

beforeEach(() => {
  jest.useFakeTimers();
  logins = [];
  outcomes = [];
  const login = () => new Promise<Answer>((resolve, reject) => logins.push({ resolve, reject }));
  host.ZVLogin = { ...host.ZVLogin, login };
});
afterEach(() => void jest.useRealTimers());

test('a host that doesn’t answer when the login is closed opens it again at a later tap', async () => {
  await tap();
  await tap();
  await jest.advanceTimersByTimeAsync(2900);
  await tap();
  expect(logins).toHaveLength(1);
  await jest.advanceTimersByTimeAsync(100);
  // A request that was sent before the login opened has found out that it needs one.
  await tap(0);
  expect(logins).toHaveLength(1);
  await tap();
  expect(logins).toHaveLength(2);

  // Some hosts answer the first one now. The second is still open.
  logins[0]!.reject(new Error('用户取消'));
  await tap();
  expect([logins.length, outcomes]).toEqual([2, []]);
  logins[1]!.resolve({ data: '{"ticket":"T"}' });
  await jest.advanceTimersByTimeAsync(0);
  expect(outcomes).toEqual([{ ticket: 'T' }]);
});

test('a login that answers after a newer one is ignored, even while the user signs in once more', async () => {
  await tap();
  await jest.advanceTimersByTimeAsync(3000);
  await tap();
  for (const login of [1, 0, 2]) {
    logins[login]!.resolve({ data: { ticket: `${login}` } });
    await jest.advanceTimersByTimeAsync(0);
    if (login === 1) await tap();
  }
  expect(outcomes).toEqual([{ ticket: '1' }, { ticket: '2' }]);
});

test('a user who closes the login can open it again at once', async () => {
  await tap();
  logins[0]!.reject(new Error('用户取消'));
  await jest.advanceTimersByTimeAsync(0);
  await tap();
  expect([logins.length, outcomes]).toEqual([2, ['用户取消']]);
});
