import { host, type Passport } from './modules';

/**
 * In milliseconds. By then the login covers the app. A user who can tap again has closed it, and some hosts
 * don't answer that.
 */
const openingTime = 3000;

/** The newest login that the host hasn't answered yet. */
let unanswered: { openedAt: number } | undefined;
/** How many logins have succeeded. */
let passports = 0;

/**
 * Opens the host's passport login. Throws when the user closes it. `askedAt` is when the user did what needs
 * the login: if it was already opening then, this call gets no answer.
 */
export async function openLogin(askedAt = performance.now()): Promise<Passport> {
  const noAnswer = new Promise<never>(() => {});
  if (unanswered && askedAt - unanswered.openedAt < openingTime) return noAnswer;
  const own = { openedAt: performance.now() };
  const passportsBefore = passports;
  unanswered = own;
  try {
    const { data } = await host.ZVLogin.login();
    const passport: Passport = typeof data === 'string' ? JSON.parse(data) : data;
    if (!passport.ticket) throw new Error('The login gave no ticket');
    // Another login has succeeded since this one was opened.
    if (passportsBefore < passports) return noAnswer;
    passports += 1;
    unanswered = undefined;
    return passport;
  } catch (failure) {
    // A newer login may be open, which the caller must not close.
    if (unanswered !== own) return noAnswer;
    unanswered = undefined;
    throw failure;
  }
}
