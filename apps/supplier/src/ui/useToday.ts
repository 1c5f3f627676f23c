import { useState } from 'react';
import { GetDateStr } from '../core/format/dates';

/** The clock as a page has read it for what it shows. */
export class Today {
  readonly now = new Date();

  constructor(private readonly begin: (next: Today) => void) {}

  /** Whether another day has begun since: the page is drawn again with that one. */
  isOver(): boolean {
    if (GetDateStr() === GetDateStr(0, this.now)) return false;
    this.begin(new Today(this.begin));
    return true;
  }
}

/**
 * For days that the user hasn't chosen himself, such as the last week: `[chosen ?? today]` in the brackets of `usePages` or
 * `useAnswer` has each load read the clock, and what was asked for on another day begins anew.
 */
export function useToday(): Today {
  const [today, setToday] = useState<Today>(() => new Today(next => setToday(next)));
  return today;
}

/** Asked before each load of what is about these. After another day has begun they change, which loads by itself. */
export const isOfAnotherDay = (about: readonly unknown[]): boolean =>
  about.some(one => one instanceof Today && one.isOver());
