import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { serversWords } from '../core/server/refusals';
import { tellFailure } from '../core/server/telling';
import { useLatest } from './useLatest';
import { isOfAnotherDay } from './useToday';

/** What a screen has asked a server for. */
export interface Asked<Answer> {
  /** The last answer; nothing before the first. */
  answer?: Answer;
  /** Also before the first request: nothing is known then. */
  isWaiting: boolean;
  /** The last request was refused or failed. */
  hasFailed: boolean;
  /** Why, in the server's words if it has given any. */
  reason?: string;
  /** How many answers have come: a key for what starts anew with each of them. */
  loads: number;
  /** Asks again. The last answer stays meanwhile. */
  reload: () => Promise<void>;
}

interface Changeable<Answer> extends Asked<Answer> {
  /** Shows at once what the server has just taken. */
  change: (edit: (answer: Answer) => Answer) => void;
}

/** What happens to the answer or the rows on the page when a reload is refused or fails. */
export type OnFailure = 'keep' | 'clear';

interface Options<Answer> {
  /** Nothing is asked for before the first `reload`, as by the tab that shows the answer. */
  waits?: boolean;
  /** 'keep' if not given. 'clear' is for answers that must not be acted on twice. */
  onFailure?: OnFailure;
  /** Runs with each answer, before it is drawn. */
  onAnswer?: (answer: Answer) => void;
  /** Whether the page itself shows a failure. If not given, it does where no answer is shown. Otherwise a message tells the user. */
  showsFailure?: boolean;
}

const nothingYet = { answer: undefined, isWaiting: true, hasFailed: false, reason: undefined };

/**
 * One answer of a server: `const detail = useAnswer(() => fetchBill(id), [id])`. It is asked for when the
 * screen opens and whenever what stands in the brackets changes; of several requests the newest wins. A
 * refusal is `undefined`. `Answered` draws it, or that it is on its way or has failed.
 */
export function useAnswer<Answer>(
  ask: () => Promise<Answer | undefined>,
  about: readonly unknown[],
  options: Options<Answer> = {},
): Changeable<Answer> {
  /** What was answered about something else is never shown, not even once. */
  const question = useMemo(() => Symbol('question'), about);
  const current = useRef({ ask, about, options, question, hasAnswer: false });
  const isAwaited = useRef(options.waits ?? false);
  const asked = useRef<symbol>(undefined);
  const latest = useLatest();
  const [state, setState] = useState({
    ...nothingYet,
    answer: undefined as Answer | undefined,
    reason: undefined as string | undefined,
    question,
    loads: 0,
  });

  const reload = useCallback(async () => {
    const { ask, about, question } = current.current;
    isAwaited.current = false;
    if (isOfAnotherDay(about)) return;
    asked.current = question;
    setState(({ answer, loads, ...before }) => ({
      ...nothingYet,
      answer: before.question === question ? answer : undefined,
      question,
      loads,
    }));
    const fail = (reason?: string) =>
      setState(before => ({
        ...before,
        answer: current.current.options.onFailure === 'clear' ? undefined : before.answer,
        isWaiting: false,
        hasFailed: true,
        reason,
      }));
    try {
      await latest(ask(), answer => {
        if (answer === undefined) return fail();
        current.current.options.onAnswer?.(answer);
        setState(({ loads }) => ({ ...nothingYet, answer, isWaiting: false, question, loads: loads + 1 }));
      });
    } catch (failure) {
      const { hasAnswer, options } = current.current;
      // Without an answer, its place on the page shows the failure and offers another try.
      const isShown = options.showsFailure ?? (!hasAnswer || options.onFailure === 'clear');
      tellFailure(failure, { isShown });
      fail(serversWords(failure));
    }
  }, []);

  const change = useCallback(
    (edit: (answer: Answer) => Answer) =>
      setState(({ answer, ...before }) => ({
        ...before,
        answer: answer === undefined ? answer : edit(answer),
      })),
    [],
  );

  useEffect(() => {
    if (!isAwaited.current && asked.current !== question) void reload();
  }, [question]);

  const { answer, isWaiting, hasFailed, reason } = state.question === question ? state : nothingYet;
  current.current = { ask, about, options, question, hasAnswer: answer !== undefined };
  return { answer, isWaiting, hasFailed, reason, loads: state.loads, reload, change };
}
