import { Boundary } from '@zv/boundary';
import { InFront } from '@zv/phone';
import {
  type ComponentType,
  createContext,
  memo,
  type RefObject,
  Suspense,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import {
  Animated,
  AppState,
  BackHandler,
  DeviceEventEmitter,
  Platform,
  StatusBar,
  StyleSheet,
  View,
} from 'react-native';
import { enterStack, isCurrent } from './history';
import { PlainBrokenScreen } from './PlainBrokenScreen';
import { ScreenStack, type StackedScreen } from './ScreenStack';
import type { BrokenScreenProps, NativeConfig, Params, RouteTable } from './types';
import { useSlide } from './useSlide';

const StackContext = createContext<ScreenStack | null>(null);

/** In milliseconds. After a shorter time in the background the screen isn't told. */
const longAway = 5 * 60_000;

/**
 * Calls `run` when the app returns after a long time in the background. An iPhone's `inactive` doesn't
 * count, since the app is still visible then.
 */
function onReturn(run: () => void) {
  let leftAt: number | undefined;
  return AppState.addEventListener('change', state => {
    if (state === 'background') leftAt ??= Date.now();
    if (state !== 'active') return;
    if (leftAt !== undefined && Date.now() - leftAt >= longAway) run();
    leftAt = undefined;
  });
}

/**
 * What the host gives a registered component: the route to begin with. Android's host gives null for a missing
 * value.
 */
export interface ContainerProps {
  routeName?: string | null;
  params?: Params | null;
}

/** Returns a function that makes a root component a container for these screens, which a bundle registers. */
export function Router({ routes }: { routes: RouteTable }) {
  const firstRoute = Object.keys(routes).find(name => name !== '_globalConfig')!;
  return (Root: ComponentType) => {
    const Container = ({ routeName, params }: ContainerProps) => {
      const [stack] = useState(
        () => new ScreenStack(routes, { routeName: routeName ?? firstRoute, params: params ?? {} }),
      );
      useLayoutEffect(() => enterStack(stack), [stack]);
      useEffect(() => {
        const back = BackHandler.addEventListener('hardwareBackPress', stack.systemBack);
        const shown = DeviceEventEmitter.addListener('ZVContainerShown', result => {
          // Every container of this bundle gets the event, but only the top one is shown.
          if (isCurrent(stack)) stack.returnTo(result);
        });
        const returned = onReturn(() => isCurrent(stack) && stack.wake());
        return () => {
          back.remove();
          shown.remove();
          returned.remove();
        };
      }, [stack]);
      return (
        <StackContext value={stack}>
          <Root />
        </StackContext>
      );
    };
    return Container;
  };
}

interface RouteProps {
  /** Replaces a screen that broke. */
  BrokenScreen?: ComponentType<BrokenScreenProps>;
}

/** Draws the screens of the container around it. */
export function Route({ BrokenScreen = PlainBrokenScreen }: RouteProps) {
  const stack = useContext(StackContext);
  if (!stack) throw new Error('Route stands inside the root that Router was given');
  const screens = useSyncExternalStore(stack.subscribe, stack.snapshot);
  const top = stack.top;
  const topFrame = useRef<View>(null);
  return (
    <View style={styles.stack}>
      {screens.map((screen, index) => (
        <ScreenFrame
          key={screen.key}
          stack={stack}
          screen={screen}
          frame={screen === top ? topFrame : undefined}
          isLowest={index === 0}
          BrokenScreen={BrokenScreen}
        />
      ))}
      <InFront key={top?.key} on={topFrame} />
    </View>
  );
}

interface BodyProps {
  stack: ScreenStack;
  screen: StackedScreen;
}

interface FrameProps extends BodyProps, Required<RouteProps> {
  /** Only the top screen has one: the others are covered. */
  frame?: RefObject<View | null>;
  isLowest: boolean;
}

const ScreenFrame = memo(function ScreenFrame(props: FrameProps) {
  const { stack, screen, frame, isLowest, BrokenScreen } = props;
  const covered = frame === undefined;
  const { config, routeName, history } = screen;
  const { place, touches } = useSlide(stack, screen);
  const behindStatusBar = Platform.OS === 'ios' || config.fullScreen;
  return (
    <Animated.View
      ref={frame}
      testID={`screen-${routeName}`}
      style={[
        styles.screen,
        { transform: [{ translateX: place }] },
        !behindStatusBar && { paddingTop: StatusBar.currentHeight ?? 0 },
      ]}
      {...touches}
      pointerEvents={covered ? 'none' : 'auto'}
      accessibilityElementsHidden={covered}
      importantForAccessibility={covered ? 'no-hide-descendants' : 'auto'}
      aria-hidden={covered || undefined}
    >
      {Platform.OS === 'android' && <AndroidStatusBar {...config} />}
      <Boundary
        name={routeName}
        // The broken screen can't allow the back key again itself.
        onBroken={() => history.setPreventBack(false)}
        fallback={retry => (
          <>
            <BrokenScreen retry={retry} history={history} isLowest={isLowest} />
            <AppearanceReporter stack={stack} screenKey={screen.key} />
          </>
        )}
      >
        <Suspense fallback={null}>
          <ScreenBody stack={stack} screen={screen} />
        </Suspense>
      </Boundary>
    </Animated.View>
  );
});

/** The strip behind the status bar is white unless the screen is a full one, so the icons are dark on it. */
const AndroidStatusBar = ({ fullScreen, isTextBlack }: NativeConfig) => (
  <StatusBar
    translucent
    backgroundColor="transparent"
    barStyle={fullScreen && !isTextBlack ? 'light-content' : 'dark-content'}
  />
);

/** Stands inside the Suspense, so that a screen's first appearance is reported once the screen has loaded. */
const ScreenBody = memo(
  function ScreenBody({ stack, screen }: BodyProps) {
    const { component: Component, handle, history, params } = screen;
    return (
      <>
        <Component ref={handle} history={history} params={params} />
        <AppearanceReporter stack={stack} screenKey={screen.key} />
      </>
    );
  },
  (before, after) => before.screen.key === after.screen.key,
);

function AppearanceReporter({ stack, screenKey }: { stack: ScreenStack; screenKey: number }) {
  const screens = useSyncExternalStore(stack.subscribe, stack.snapshot);
  useEffect(() => () => stack.forgetAppearance(screenKey), [stack, screenKey]);
  useEffect(() => stack.reportAppearance(screenKey), [stack, screens, screenKey]);
  return null;
}

const styles = StyleSheet.create({
  stack: { flex: 1, overflow: 'hidden' },
  // The shadow separates a sliding screen from the one below.
  screen: {
    ...StyleSheet.absoluteFill,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 0 12px rgba(0, 0, 0, 0.12)',
  },
});
