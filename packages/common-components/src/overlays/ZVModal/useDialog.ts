import { useRef } from 'react';
import { useBackAnswer } from '../Portal/backKey';
import type { Action } from './Footer';
import { useClosing } from './useClosing';

const isPromise = (value: unknown): value is PromiseLike<unknown> =>
  typeof (value as PromiseLike<unknown> | undefined)?.then === 'function';

/**
 * Closes a dialog after a press on a button, when the button's action has succeeded. The phone's back key
 * closes it too, unless `onBack` handles the key.
 */
export function useDialog(onBack?: (close: () => void) => boolean) {
  const { visible, close } = useClosing();
  const isAnswered = useRef(false);
  useBackAnswer(() => {
    // While the dialog is closing, the key goes to the view below.
    if (!visible) return false;
    if (onBack) return onBack(close);
    close();
    return true;
  });

  function press(onPress: Action['onPress']) {
    if (isAnswered.current || !visible) return;
    const result = onPress?.();
    isAnswered.current = true;
    if (!isPromise(result)) return close();
    result.then(
      () => close(),
      () => {
        isAnswered.current = false;
      },
    );
  }
  return {
    visible,
    close: () => close(),
    footerOf: (actions: readonly Action[]): Action[] =>
      actions.map(action => ({ ...action, onPress: () => press(action.onPress) })),
  };
}
