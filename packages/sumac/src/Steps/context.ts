import { createContext } from 'react';

export interface StepsSetting {
  /** The current step's position; without it no step is active. */
  active?: number;
  direction: string;
  layoutType: string;
  stepsCount: number;
}

/** What the newer `Steps` passes to each `Step`. */
export const StepsContext = createContext<StepsSetting>({
  active: 0,
  direction: 'horizontal',
  layoutType: 'flex',
  stepsCount: 1,
});

/** In a row all steps up to the current one are active, in a column only that one. */
export function isActive({ active, direction }: Pick<StepsSetting, 'active' | 'direction'>, index = -1) {
  if (active === undefined || index < 0) return false;
  return direction === 'horizontal' ? index <= active : index === active;
}
