import { type Ref, useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import { View as WebView } from 'react-native-web';
import { actionKeys } from './actionKeys';
import { noteGrant } from './scroll/touchOwner';
import { touchProps } from './touches';

const drawWebView = WebView as unknown as (props: ViewProps) => React.ReactNode;

/** The web toolkit's view, with what it leaves out of a native view's properties. */
export function View(props: ViewProps & { ref?: Ref<unknown> }) {
  const {
    accessibilityElementsHidden,
    accessibilityViewIsModal,
    importantForAccessibility,
    onAccessibilityAction,
    onResponderGrant,
    onTouchStart,
    onTouchMove,
    onTouchEnd,
  } = props;
  const latest = useRef(props);
  latest.current = props;
  const hidden =
    props['aria-hidden'] ||
    accessibilityElementsHidden ||
    importantForAccessibility === 'no-hide-descendants';
  const touches = onTouchStart || onTouchMove || onTouchEnd;
  const listens = touches || onResponderGrant || onAccessibilityAction;
  const takesTouches = props.pointerEvents !== 'none';
  if (!hidden && !accessibilityViewIsModal && !listens && takesTouches) return drawWebView(props);
  const more: ViewProps & { inert?: boolean; onKeyDown?: unknown; dataSet?: object } = { ...props };
  // Otherwise views in it that let touches through to their own children would take them again.
  if (!takesTouches) more.dataSet = { untouched: '' };
  if (hidden) more['aria-hidden'] = true;
  // What is hidden and takes no touches can't be reached by the keyboard either.
  if (hidden && !takesTouches) more.inert = true;
  if (accessibilityViewIsModal) more['aria-modal'] = true;
  if (onResponderGrant) {
    more.onResponderGrant = (event: GestureResponderEvent) => noteGrant(onResponderGrant(event) as unknown);
  }
  if (touches) Object.assign(more, touchProps(latest));
  if (onAccessibilityAction) more.onKeyDown = actionKeys(props);
  return drawWebView(more);
}
