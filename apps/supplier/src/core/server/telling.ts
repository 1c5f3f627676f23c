import { shownRoute } from '@zv/host';
import { loadingToast, shortToast } from '@zv/toasts';
import { reasonOf } from './refusals';

// A failure is told once, by the page that asked.

/** The tabs' pages share one route: which of them is shown. */
export const shown = { tab: 0 };
const shownPage = () => `${shownRoute()} ${shown.tab}`;

const silenced = new WeakSet<object>();
/** Until then the user reads of something he has sent. */
let readUntil = 0;

/** Remembers from which screen a request leaves: over another one a message would speak of that one. */
export function thisPage() {
  const page = shownPage();
  const isShown = () => shownPage() === page;
  return {
    isShown,
    /**
     * Says why no answer came, unless the user has left, hears just then of something that he has sent, or whoever asked
     * tells it himself: he knows of it first.
     */
    tell(failure: object, say: () => void) {
      setTimeout(() => isShown() && !loadingToast.isAwaited() && !isSilenced(failure) && say(), 0);
    },
  };
}

/** For who shows in his own place or words that no answer came: the servers' clients then say nothing. */
export function silence(failure: unknown): void {
  if (typeof failure === 'object' && failure) silenced.add(failure);
}
export const isSilenced = (failure: object): boolean => silenced.has(failure) || Date.now() < readUntil;

/** Answers that serve only together. Whoever asks shows that they haven't come: none of the failures is told besides. */
export function together<Answers extends unknown[]>(
  ...calls: { [At in keyof Answers]: Promise<Answers[At]> }
): Promise<Answers> {
  for (const call of calls) call.catch(silence);
  return Promise.all(calls) as Promise<Answers>;
}

/** The second server's refusals show nothing by themselves: tells the reason where it was asked for, and fails all the same. */
export async function told<Answer>(call: Promise<Answer>): Promise<Answer> {
  const { isShown } = thisPage();
  try {
    return await call;
  } catch (failure) {
    if (isShown()) shortToast(reasonOf(failure) ?? '');
    throw failure;
  }
}

/** What people read about something sent of which nobody knows whether it has arrived. */
export const unansweredWords = '网络中断，可能已经提交，请核对后再试';
/** So long a message of two lines can be read. */
const readingTime = 4000;
let takeAway: (() => void) | undefined;

/** Says so, and waits until it could be read. No other lost answer takes its place before that. */
export async function tellUnanswered(): Promise<void> {
  takeAway = shortToast(unansweredWords, { duration: readingTime });
  readUntil = Date.now() + readingTime;
  await new Promise(resolve => setTimeout(resolve, readingTime));
}

/** What is sent next has an outcome of its own. */
export function forgetUnanswered(): void {
  takeAway?.();
  readUntil = 0;
}
