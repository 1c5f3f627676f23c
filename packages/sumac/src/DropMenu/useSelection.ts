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

/** The choice in the panel and the one on the trigger. With buttons they differ until the user confirms. */
export function useSelection({ value, options, mutiple, defaultTitle }: Choice) {
  const optionsOf = (values: string[]) =>
    values.flatMap(wanted => options.find(option => option.value === wanted) ?? []);
  // In single choice an empty text means that nothing is chosen.
  const real = (values: string[]) => (mutiple ? values : values.filter(Boolean));

  const [chosen, setChosen] = useState(() => real([value ?? []].flat()));
  const [shown, setShown] = useState(() => optionsOf(chosen));

  /** What callbacks get: a list in multiple choice, otherwise one option or undefined. */
  const report = (picked: DropMenuOption[]) => (mutiple ? picked : picked[0]);

  return {
    chosen,
    title: shown.length > 0 ? shown.map(option => option.text).join('，') : defaultTitle,
    hasChoice: real(chosen).length > 0,
    /** Chooses in the panel. With `show` the trigger shows the choice at once. */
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
