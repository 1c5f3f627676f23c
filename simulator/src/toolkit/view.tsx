import { createContext, type Ref, useRef } from 'react';
import type { GestureResponderEvent, ViewProps } from 'react-native';
import { View as WebView } from 'react-native-web';
import { actionKeys } from './actionKeys';
import { askKeeper, noteGrant } from './scroll/touchOwner';
import { first, type TouchListener, touchProps } from './touches';

const drawWebView = WebView as unknown as (props: ViewProps) => React.ReactNode;

type Keeps = ViewProps['onStartShouldSetResponderCapture'];

/** The view around that may keep a touch from all it holds. On a phone it is asked for those in modals too. */
export const KeeperContext = createContext<Keeps>(undefined);

/** Stops the touch, so that nobody else is asked. The mouse is always let through. */
const keeperOf = ({ onStartShouldSetResponderCapture: keeps, onResponderGrant }: ViewProps): Keeps =>
  keeps && !onResponderGrant
    ? event => {
        const isTouch = (event.nativeEvent as unknown as Event).type === 'touchstart';
        if (isTouch) askKeeper(() => keeps(event) || event.isPropagationStopped());
        return false;
      }
    : undefined;

/** The web toolkit's view, with what it leaves out of a native view's properties. */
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
  // Otherwise views in it that let touches through to their own children would take them again.
  if (!takesTouches) more.dataSet = { untouched: '' };
  if (hidden) more['aria-hidden'] = true;
  // What is hidden and takes no touches can't be reached by the keyboard either.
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
