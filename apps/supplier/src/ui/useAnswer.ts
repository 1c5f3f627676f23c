import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { serversWords } from '../core/server/refusals';
import { tellFailure } from '../core/server/telling';
import { useLatest } from './useLatest';
import { isOfAnotherDay } from './useToday';

/** What a screen has asked a server for. */
export interface Asked<Answer> {
  /** Nothing before it comes, and nothing after a refusal. */
  answer?: Answer;
  /** Also before the first request: nothing is known then. */
  isWaiting: boolean;
  /** The last request brought nothing; another may. */
  hasFailed: boolean;
  /** Why, in the server's words if it has given any. */
  reason?: string;
  /** How many answers have come: a key for what begins anew with each of them. */
  loads: number;
  /** Asks again. The last answer stays meanwhile; `comesBack` is for a user who has only been away: it stays in any case. */
  reload: (comesBack?: boolean) => Promise<void>;
}

interface Options<Answer> {
  /** Nothing is asked for before the first `reload`, as by the tab that shows the answer. */
  waits?: boolean;
  /** A reload takes the last answer away at once, where acting on it again would do harm. */
  clears?: boolean;
  /** A refused reload leaves the last answer. */
  keeps?: boolean;
  /** Runs with each answer, before it is drawn. */
  onAnswer?: (answer: Answer) => void;
  /** Whether the page shows a failure, as it usually does where no answer stands. Otherwise the user is told. */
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
): Asked<Answer> {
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

  const reload = useCallback(async (comesBack?: boolean) => {
    const { ask, about, options, question } = current.current;
    // A press hands over its event.
    const { clears, keeps } = comesBack === true ? { clears: false, keeps: true } : options;
    isAwaited.current = false;
    if (isOfAnotherDay(about)) return;
    asked.current = question;
    setState(({ loads, ...before }) => ({
      ...nothingYet,
      answer: clears || before.question !== question ? undefined : before.answer,
      question,
      loads,
    }));
    try {
      await latest(ask(), answer => {
        if (answer !== undefined) current.current.options.onAnswer?.(answer);
        setState(before => ({
          answer: answer === undefined && keeps ? before.answer : answer,
          isWaiting: false,
          hasFailed: answer === undefined && keeps === true,
          reason: undefined,
          question,
          loads: before.loads + 1,
        }));
      });
    } catch (failure) {
      const { hasAnswer, options } = current.current;
      // The place of the answer offers another try. One that still stands there says nothing of the failure.
      if (!(options.showsFailure ?? !hasAnswer)) tellFailure(failure);
      setState(before => ({ ...before, isWaiting: false, hasFailed: true, reason: serversWords(failure) }));
    }
  }, []);

  useEffect(() => {
    if (!isAwaited.current && asked.current !== question) void reload();
  }, [question]);

  const { answer, isWaiting, hasFailed, reason } = state.question === question ? state : nothingYet;
  current.current = { ask, about, options, question, hasAnswer: answer !== undefined };
  return { answer, isWaiting, hasFailed, reason, loads: state.loads, reload };
}
