import {
  type ComponentType,
  createContext,
  memo,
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
  BackHandler,
  DeviceEventEmitter,
  Easing,
  Platform,
  StatusBar,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { enterStack } from './history';
import { ScreenStack, type StackedScreen } from './ScreenStack';
import type { Params, RouteTable } from './types';

const StackContext = createContext<ScreenStack | null>(null);

/** What the host gives a registered component: the route to begin with. */
export interface ContainerProps {
  routeName?: string;
  params?: Params;
}

/** Turns a root component into what a bundle registers: a container of the table's screens. */
export function Router({ routes }: { routes: RouteTable }) {
  const firstRoute = Object.keys(routes).find(name => name !== '_globalConfig')!;
  return (Root: ComponentType) => {
    const Container = ({ routeName = firstRoute, params }: ContainerProps) => {
      const [stack] = useState(() => new ScreenStack(routes, { routeName, params }));
      useLayoutEffect(() => enterStack(stack), [stack]);
      useEffect(() => {
        const back = BackHandler.addEventListener('hardwareBackPress', stack.systemBack);
        const shown = DeviceEventEmitter.addListener('ZVContainerShown', result => stack.returnTo(result));
        return () => {
          back.remove();
          shown.remove();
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

/** Draws the screens of the container around it. */
export function Route() {
  const stack = useContext(StackContext);
  if (!stack) throw new Error('Route stands inside the root that Router was given');
  const screens = useSyncExternalStore(stack.subscribe, stack.snapshot);
  const top = stack.top;
  return (
    <View style={styles.stack}>
      {screens.map(screen => (
        <ScreenFrame
          key={screen.key}
          stack={stack}
          screen={screen}
          covered={screen !== top && !screen.closing}
        />
      ))}
    </View>
  );
}

interface FrameProps {
  stack: ScreenStack;
  screen: StackedScreen;
  covered: boolean;
}

const slideTime = 260;

const ScreenFrame = memo(function ScreenFrame({ stack, screen, covered }: FrameProps) {
  const { width } = useWindowDimensions();
  const place = useRef(new Animated.Value(screen.animated ? 1 : 0)).current;
  const { key, animated, closing, config, routeName } = screen;

  useEffect(() => {
    if (!closing && !animated) return;
    const slide = Animated.timing(place, {
      toValue: closing ? 1 : 0,
      duration: slideTime,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    slide.start(() => stack.settled(key));
  }, [closing, animated, key, place, stack]);

  const behindStatusBar = Platform.OS === 'ios' || config.fullScreen;
  return (
    <Animated.View
      testID={`screen-${routeName}`}
      style={[
        styles.screen,
        { transform: [{ translateX: Animated.multiply(place, width) }] },
        !behindStatusBar && { paddingTop: StatusBar.currentHeight ?? 0 },
      ]}
      pointerEvents={covered || closing ? 'none' : 'auto'}
      accessibilityElementsHidden={covered}
      importantForAccessibility={covered ? 'no-hide-descendants' : 'auto'}
      aria-hidden={covered || undefined}
    >
      <Suspense fallback={null}>
        <ScreenBody stack={stack} screen={screen} />
      </Suspense>
    </Animated.View>
  );
});

/** Stands inside the Suspense, so that a screen's first appearance is reported once it is really there. */
const ScreenBody = memo(
  function ScreenBody({ stack, screen }: Omit<FrameProps, 'covered'>) {
    const { component: Component, handle, params } = screen;
    return (
      <>
        <Component ref={handle} history={stack} params={params} />
        <AppearanceReporter stack={stack} screenKey={screen.key} />
      </>
    );
  },
  (before, after) => before.screen.key === after.screen.key,
);

function AppearanceReporter({ stack, screenKey }: { stack: ScreenStack; screenKey: number }) {
  const screens = useSyncExternalStore(stack.subscribe, stack.snapshot);
  useEffect(() => stack.reportAppearance(screenKey), [stack, screens, screenKey]);
  return null;
}

const styles = StyleSheet.create({
  stack: { flex: 1, overflow: 'hidden' },
  screen: { ...StyleSheet.absoluteFill, backgroundColor: '#FFFFFF' },
});
