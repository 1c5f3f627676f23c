import type { Ref } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import { View as WebView } from 'react-native-web';
import { actionKeys } from './actionKeys';
import { noteGrant } from './scroll/touchOwner';

const drawWebView = WebView as unknown as (props: ViewProps) => React.ReactNode;

type TouchListener = (event: GestureResponderEvent) => void;

/** A mouse touches too; what follows a real finger as a mouse event is none. */
const byMouse = (listener: TouchListener) => (event: { nativeEvent: { pointerType?: string } }) => {
  if (event.nativeEvent.pointerType === 'mouse') listener(event as unknown as GestureResponderEvent);
};

/** The web toolkit's view, with what it leaves out of a native view's properties. */
export function View(props: ViewProps & { ref?: Ref<unknown> }) {
  const {
    accessibilityElementsHidden,
    accessibilityViewIsModal,
    importantForAccessibility,
    onAccessibilityAction,
    onResponderGrant,
    onTouchStart,
    onTouchEnd,
  } = props;
  const hidden =
    props['aria-hidden'] ||
    accessibilityElementsHidden ||
    importantForAccessibility === 'no-hide-descendants';
  const listens = onTouchStart || onTouchEnd || onResponderGrant || onAccessibilityAction;
  if (!hidden && !accessibilityViewIsModal && !listens) return drawWebView(props);
  const more: ViewProps & { inert?: boolean; onKeyDown?: unknown } = { ...props };
  if (hidden) more['aria-hidden'] = true;
  // What is hidden and takes no touches can't be reached by the keyboard either.
  if (hidden && props.pointerEvents === 'none') more.inert = true;
  if (accessibilityViewIsModal) more['aria-modal'] = true;
  if (onResponderGrant) {
    more.onResponderGrant = (event: GestureResponderEvent) => noteGrant(onResponderGrant(event) as unknown);
  }
  if (onTouchStart) more.onPointerDown = byMouse(onTouchStart);
  if (onTouchEnd) more.onPointerUp = byMouse(onTouchEnd);
  if (onAccessibilityAction) more.onKeyDown = actionKeys(props);
  return drawWebView(more);
}
