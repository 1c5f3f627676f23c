import { useState } from 'react';
import { GetDateStr } from '../core/format/dates';

/** The time at which a page has read the clock. */
export class Today {
  readonly now = new Date();

  constructor(private readonly begin: (next: Today) => void) {}

  /** Whether another day has begun. If so, the page renders again with the new day. */
  isOver(): boolean {
    if (GetDateStr() === GetDateStr(0, this.now)) return false;
    this.begin(new Today(this.begin));
    return true;
  }
}

/**
 * For days that the user hasn't chosen, such as the last week. With `[chosen ?? today]` as the dependencies
 * of `usePages` or `useAnswer`, each load reads the clock, and after midnight the page starts anew.
 */
export function useToday(): Today {
  const [today, setToday] = useState<Today>(() => new Today(next => setToday(next)));
  return today;
}

/**
 * Checked before each load, with its dependencies. If true, the load is skipped: the new day starts another
 * one.
 */
export const isOfAnotherDay = (about: readonly unknown[]): boolean =>
  about.some(one => one instanceof Today && one.isOver());
