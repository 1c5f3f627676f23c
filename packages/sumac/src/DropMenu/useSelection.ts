import { useState } from 'react';

export interface DropMenuOption {
  /** Unique among the options. */
  value: string;
  text: string;
  /** Size of the check mark in multiple choice. */
  iconSize?: number;
}

interface Choice {
  value?: string | string[];
  options: DropMenuOption[];
  mutiple: boolean;
  defaultTitle: string;
}

/** What is chosen in the panel, and what of it the trigger shows: with buttons the two differ until confirmed. */
export function useSelection({ value, options, mutiple, defaultTitle }: Choice) {
  const optionsOf = (values: string[]) =>
    values.flatMap(wanted => options.find(option => option.value === wanted) ?? []);
  // A single choice of the empty text is no choice.
  const real = (values: string[]) => (mutiple ? values : values.filter(Boolean));

  const [chosen, setChosen] = useState(() => real([value ?? []].flat()));
  const [shown, setShown] = useState(() => optionsOf(chosen));

  /** The options as callbacks get them: a list in multiple choice, else the one or nothing. */
  const report = (picked: DropMenuOption[]) => (mutiple ? picked : picked[0]);

  return {
    chosen,
    title: shown.length > 0 ? shown.map(option => option.text).join('，') : defaultTitle,
    hasChoice: real(chosen).length > 0,
    /** Chooses in the panel; `show` brings it to the trigger at once. */
    pick(values: string[], show: boolean) {
      const picked = optionsOf(values);
      setChosen(values);
      if (show) setShown(picked);
      return report(picked);
    },
    confirm() {
      const confirmed = optionsOf(real(chosen));
      setShown(confirmed);
      return report(confirmed);
    },
    reset() {
      setChosen([]);
      setShown([]);
    },
  };
}
