import type { Ref } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import { View as WebView } from 'react-native-web';
import { noteGrant } from './scroll/touchOwner';

const drawWebView = WebView as unknown as (props: ViewProps) => React.ReactNode;

/** The web toolkit's view, with what it leaves out of a native view's properties. */
export function View(props: ViewProps & { ref?: Ref<unknown> }) {
  const {
    accessibilityElementsHidden,
    accessibilityViewIsModal,
    importantForAccessibility,
    onResponderGrant,
  } = props;
  const hidden = accessibilityElementsHidden || importantForAccessibility === 'no-hide-descendants';
  if (!hidden && !accessibilityViewIsModal && !onResponderGrant) return drawWebView(props);
  const more: ViewProps = { ...props };
  if (hidden) more['aria-hidden'] = true;
  if (accessibilityViewIsModal) more['aria-modal'] = true;
  if (onResponderGrant) {
    more.onResponderGrant = (event: GestureResponderEvent) => noteGrant(onResponderGrant(event) as unknown);
  }
  return drawWebView(more);
}
