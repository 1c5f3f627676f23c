import { createContext, type Ref, useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import { View as WebView } from 'react-native-web';
import { actionKeys } from './actionKeys';
import { askKeeper, noteGrant } from './scroll/touchOwner';
import { first, type TouchListener, touchProps } from './touches';

const drawWebView = WebView as unknown as (props: ViewProps) => React.ReactNode;

type Keeps = ViewProps['onStartShouldSetResponderCapture'];

/** The outer view that may keep touches from all views inside it, on a phone also from views in modals. */
export const KeeperContext = createContext<Keeps>(undefined);

/** Asks the outer view whether it keeps the touch from all others. The mouse is always let through. */
const keeperOf = ({ onStartShouldSetResponderCapture: keeps, onResponderGrant }: ViewProps): Keeps =>
  keeps && !onResponderGrant
    ? event => {
        const isTouch = (event.nativeEvent as unknown as Event).type === 'touchstart';
        if (isTouch) askKeeper(() => keeps(event) || event.isPropagationStopped());
        return false;
      }
    : undefined;

/** The web toolkit's view, with the native properties that it lacks. */
export function View(props: ViewProps & { ref?: Ref<unknown>; onTouchStartCapture?: TouchListener }) {
  const {
    accessibilityElementsHidden,
    accessibilityViewIsModal,
    importantForAccessibility,
    onAccessibilityAction,
    onResponderGrant,
    onTouchStartCapture,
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
  const keeper = keeperOf(props);
  const listens = touches || onTouchStartCapture || keeper || onResponderGrant || onAccessibilityAction;
  const takesTouches = props.pointerEvents !== 'none';
  if (!hidden && !accessibilityViewIsModal && !listens && takesTouches) return drawWebView(props);
  const more: typeof props & { inert?: boolean; onKeyDown?: unknown; dataSet?: object } = { ...props };
  // Marks the view for the style sheet, which keeps all views inside from taking touches.
  if (!takesTouches) more.dataSet = { untouched: '' };
  if (hidden) more['aria-hidden'] = true;
  // Keeps the keyboard from focusing hidden content.
  if (hidden && !takesTouches) more.inert = true;
  if (accessibilityViewIsModal) more['aria-modal'] = true;
  if (onResponderGrant) {
    more.onResponderGrant = (event: GestureResponderEvent) => noteGrant(onResponderGrant(event) as unknown);
  }
  if (onTouchStartCapture) more.onTouchStartCapture = first(onTouchStartCapture);
  if (touches) Object.assign(more, touchProps(latest));
  if (onAccessibilityAction) more.onKeyDown = actionKeys(props);
  if (!keeper) return drawWebView(more);
  more.onStartShouldSetResponderCapture = keeper;
  return <KeeperContext value={keeper}>{drawWebView(more)}</KeeperContext>;
}
