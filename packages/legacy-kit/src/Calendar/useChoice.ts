/*
 * Keeps the calendar's chosen days in state and follows both the user's presses and the caller's
 * `value`. Each render reduces the props to a start and an end. If these differ from the pair seen
 * last, they replace the user's choice.
 */
import { useState } from 'react';
import { type Day, readDay, weekAround } from './days';
import type { CalendarProps } from './types';

export interface Choice {
  start?: Day;
  /** Missing while only the first end of a range is chosen. */
  end?: Day;
}

function readChoice({ value, mode, range }: CalendarProps): Choice {
  const [first, second] = (Array.isArray(value) ? value : [value]).map(readDay);
  const start = first ?? second;
  if (!start) return {};
  if (mode === 'wholeWeek') {
    const [sunday, saturday] = weekAround(start);
    return { start: sunday, end: saturday };
  }
  return { start, end: range ? (second ?? start) : start };
}

/** The chosen days: the user's latest choice, or the caller's value if that has changed since. */
export function useChoice(props: CalendarProps) {
  const given = readChoice(props);
  // Compared as text, so a new array or object for the same days leaves the user's choice alone.
  const givenKey = `${given.start} ${given.end}`;
  const [choice, setChoice] = useState(given);
  const [seen, setSeen] = useState(givenKey);
  if (seen !== givenKey) {
    setSeen(givenKey);
    setChoice(given);
  }

  const choose = (day: Day) => {
    const { mode, range, onPress } = props;
    if (mode === 'wholeWeek') {
      const week = weekAround(day);
      setChoice({ start: week[0], end: week[1] });
      onPress?.(week);
    } else if (!range) {
      setChoice({ start: day, end: day });
      onPress?.(day);
    } else if (choice.start && !choice.end) {
      // The second press may lie before the first one. Without a comparator `sort` compares the
      // text of the days, so the earlier one becomes `start`.
      const [start, end] = [choice.start, day].sort();
      setChoice({ start, end });
      onPress?.([start, end]);
    } else {
      setChoice({ start: day });
    }
  };
  return { choice, choose };
}
