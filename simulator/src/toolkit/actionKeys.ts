import type { AccessibilityActionEvent, ViewProps } from 'react-native';

/** What a key asks of the part that has the focus, in the words of assistive technology. */
const actionOfKey: Record<string, string> = {
  Enter: 'activate',
  ' ': 'activate',
  ArrowUp: 'increment',
  ArrowRight: 'increment',
  ArrowDown: 'decrement',
  ArrowLeft: 'decrement',
};

/** Lets the keyboard do with a view what a screen reader can. */
export function actionKeys({ accessibilityActions, onAccessibilityAction }: ViewProps) {
  return (event: KeyboardEvent) => {
    const actionName = actionOfKey[event.key];
    const offered = accessibilityActions?.some(({ name }) => name === actionName);
    if (!offered || event.target !== event.currentTarget) return;
    event.preventDefault();
    onAccessibilityAction?.({ nativeEvent: { actionName } } as AccessibilityActionEvent);
  };
}
