import { useRef, useState } from 'react';
import { useDebounce, useLayoutUpdate } from '../foundation/hooks';
import { checkValidNum, numFormat } from '../foundation/kitUtils';
import { useRelease } from '../foundation/release';

export type StepperChange = 'minus' | 'plus' | 'input';

interface NumberTextOptions {
  value?: number;
  min: number;
  max: number;
  decimalLength: number;
  debounce: number;
  onChange?: (value: number, kind: StepperChange) => void;
}

/** Whether a text has no digits yet. */
const isEmpty = (text: string) => text === '' || text === '-';
const numberIn = (text: string) => (isEmpty(text) ? 0 : Number(text));

/** Removes the rounding error of an addition. */
const exact = (number: number) => Number(number.toPrecision(12));

/**
 * The text of a number field. The caller holds the number, and typed text is reported after a pause or when
 * editing ends, depending on the release.
 */
export function useNumberText({ value, min, max, decimalLength, debounce, onChange }: NumberTextOptions) {
  const waits = useRelease().rules.stepper.commit === 'debounce';
  const limited = (number: number) => Math.min(max, Math.max(min, number));
  const format = (number: number) => numFormat(limited(number), decimalLength);

  const [text, setText] = useState(format(value ?? 0));
  useLayoutUpdate(() => setText(format(value ?? 0)), [value, decimalLength]);

  const commit = (number: number, kind: StepperChange) => {
    const next = waits ? Number(format(number)) : limited(number);
    if (next === value) setText(format(next));
    else onChange?.(next, kind);
  };

  // Pressing a button discards a typed number that was not reported yet.
  const edits = useRef(0);
  const commitTyped = useDebounce((typed: string, edit: number) => {
    if (!isEmpty(typed) && edit === edits.current) commit(Number(typed), 'input');
  }, debounce);

  return {
    text,
    type(next: string) {
      // A minus sign may be typed first when negative numbers are allowed.
      const typed = checkValidNum(next) || (min < 0 && next.startsWith('-') ? '-' : '');
      setText(typed);
      edits.current += 1;
      if (waits) commitTyped(typed, edits.current);
    },
    /** Adds to the number that the field shows. */
    add(step: number, kind: StepperChange) {
      edits.current += 1;
      const shown = isEmpty(text) && waits ? (value ?? 0) : numberIn(text);
      commit(exact(shown + step), kind);
    },
    endEditing() {
      if (!waits) commit(numberIn(text), 'input');
    },
    blur() {
      if (!waits) commit(numberIn(text), 'input');
      else if (isEmpty(text)) {
        setText(format(value ?? 0));
        commit(value ?? 0, 'input');
      }
    },
  };
}
