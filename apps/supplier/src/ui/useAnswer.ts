import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { serversWords } from '../core/server/refusals';
import { tellFailure } from '../core/server/telling';
import { useLatest } from './useLatest';
import { isOfAnotherDay } from './useToday';

/** A request of a screen, and its answer. */
export interface Asked<Answer> {
  /** The last answer, or `undefined` before the first one. */
  answer?: Answer;
  /** A request is running, or none has been sent yet. */
  isWaiting: boolean;
  /** The last request was refused or failed. */
  hasFailed: boolean;
  /** The server's own words for the failure, if it sent any. */
  reason?: string;
  /** Counts the answers. As a `key` it restarts a component with each of them. */
  loads: number;
  /** Sends the request again. The last answer stays on the page until the new one arrives. */
  reload: () => Promise<void>;
}

interface Changeable<Answer> extends Asked<Answer> {
  /** Changes the answer on the page, for example when the server has accepted what the user sent. */
  change: (edit: (answer: Answer) => Answer) => void;
}

/** What happens to the answer or the rows on the page when a reload is refused or fails. */
export type OnFailure = 'keep' | 'clear';

interface Options<Answer> {
  /** Sends nothing before the first `reload`, which a tab calls when it is shown. */
  waits?: boolean;
  /** The default is 'keep'. Use 'clear' when the user must not act on an old answer. */
  onFailure?: OnFailure;
  /** Called with each answer before React draws it. */
  onAnswer?: (answer: Answer) => void;
  /** Whether the page itself shows a failure. By default it does when it has no answer to show. */
  showsFailure?: boolean;
}

const nothingYet = { answer: undefined, isWaiting: true, hasFailed: false, reason: undefined };

/**
 * Asks a server for one thing: `const bill = useAnswer(() => fetchBill(id), [id])`. It sends the request when
 * the screen opens and again when a value in `[id]` changes. `ask` resolves with `undefined` after a refusal.
 * Draw the result with `<Answered>`.
 */
export function useAnswer<Answer>(
  ask: () => Promise<Answer | undefined>,
  about: readonly unknown[],
  options: Options<Answer> = {},
): Changeable<Answer> {
  /** A new symbol for each `about`. The answer to an older question is never drawn. */
  const question = useMemo(() => Symbol('question'), about);
  const lastRender = useRef({ ask, about, options, question, hasAnswer: false });
  const waitsForReload = useRef(options.waits ?? false);
  const lastAsked = useRef<symbol>(undefined);
  const latest = useLatest();
  const [state, setState] = useState({
    ...nothingYet,
    answer: undefined as Answer | undefined,
    reason: undefined as string | undefined,
    question,
    loads: 0,
  });

  const reload = useCallback(async () => {
    const { ask, about, question } = lastRender.current;
    waitsForReload.current = false;
    // After midnight the page renders again with the new day, which starts its own load.
    if (isOfAnotherDay(about)) return;
    lastAsked.current = question;
    setState(({ answer, loads, ...before }) => ({
      ...nothingYet,
      answer: before.question === question ? answer : undefined,
      question,
      loads,
    }));
    const fail = (reason?: string) =>
      setState(before => ({
        ...before,
        answer: lastRender.current.options.onFailure === 'clear' ? undefined : before.answer,
        isWaiting: false,
        hasFailed: true,
        reason,
      }));
    try {
      await latest(ask(), answer => {
        if (answer === undefined) return fail();
        lastRender.current.options.onAnswer?.(answer);
        setState(({ loads }) => ({ ...nothingYet, answer, isWaiting: false, question, loads: loads + 1 }));
      });
    } catch (failure) {
      const { hasAnswer, options } = lastRender.current;
      // Without an answer, the page shows 加载失败，点击重试 in its place.
      const isShown = options.showsFailure ?? (!hasAnswer || options.onFailure === 'clear');
      tellFailure(failure, { isShown });
      fail(serversWords(failure));
    }
  }, []);

  const change = useCallback((edit: (answer: Answer) => Answer) => {
    // An answer that is still on its way doesn't know of the change.
    if (!lastRender.current.hasAnswer) return void (lastAsked.current && reload());
    latest.drop();
    setState(({ answer, ...before }) => ({
      ...before,
      answer: answer === undefined ? answer : edit(answer),
      isWaiting: false,
    }));
  }, []);

  useEffect(() => {
    // The order tab calls `reload` while a list mounts. That has asked this question already.
    if (!waitsForReload.current && lastAsked.current !== question) void reload();
  }, [question]);

  const { answer, isWaiting, hasFailed, reason } = state.question === question ? state : nothingYet;
  lastRender.current = { ask, about, options, question, hasAnswer: answer !== undefined };
  return { answer, isWaiting, hasFailed, reason, loads: state.loads, reload, change };
}
