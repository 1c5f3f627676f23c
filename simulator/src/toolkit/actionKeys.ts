/*
 * Builds a key handler that turns keys into the accessibility actions a view offers, so that Enter
 * activates it and the arrows raise or lower its value.
 */
import type { AccessibilityActionEvent, ViewProps } from 'react-native';

/** The accessibility action of each key. */
const actionOfKey: Record<string, string> = {
  Enter: 'activate',
  ' ': 'activate',
  ArrowUp: 'increment',
  ArrowRight: 'increment',
  ArrowDown: 'decrement',
  ArrowLeft: 'decrement',
};

/** Calls a view's accessibility actions from the keyboard. */
export function actionKeys({ accessibilityActions, onAccessibilityAction }: ViewProps) {
  return (event: KeyboardEvent) => {
    const actionName = actionOfKey[event.key];
    const offered = accessibilityActions?.some(({ name }) => name === actionName);
    // Keys pressed in a child bubble up here and must stay the child's. Keys without an offered
    // action keep their browser default, such as scrolling.
    if (!offered || event.target !== event.currentTarget) return;
    event.preventDefault();
    onAccessibilityAction?.({ nativeEvent: { actionName } } as AccessibilityActionEvent);
  };
}
