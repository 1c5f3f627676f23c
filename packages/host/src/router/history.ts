import type { ScreenStack } from './ScreenStack';
import type { History } from './types';

const stacks: ScreenStack[] = [];

/** Adds the stack of an opened container, and returns a function that removes it. */
export function enterStack(stack: ScreenStack): () => void {
  stacks.push(stack);
  return () => {
    stacks.splice(stacks.indexOf(stack), 1);
    stack.closed();
  };
}

const current = () => stacks.at(-1);
export const isCurrent = (stack: ScreenStack): boolean => current() === stack;

/** The name of the screen on top. */
export const shownRoute = (): string | undefined => current()?.top?.routeName;

/** Whether the host may still be opening another container, or closing the one shown now. */
export const isHostBusy = (): boolean => current()?.isHostBusy ?? false;

/** The navigation object for code that is no screen: it acts on the container shown now. */
export const history: History = {
  push: (...args) => current()?.push(...args),
  replace: (...args) => current()?.replace(...args),
  goBack: result => current()?.goBack(result),
  goBackTo: route => current()?.goBackTo(route),
  go: (steps, result) => current()?.go(steps, result),
  goToRoot: () => current()?.goToRoot(),
  quit: () => current()?.quit(),
  setPreventBack: (...args) => current()?.setPreventBack(...args),
};
