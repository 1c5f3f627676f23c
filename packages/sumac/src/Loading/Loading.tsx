import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Size } from '../foundation/kitUtils';
import { type StyleOverrides, useStyleNew } from '../foundation/styles';
import { loadingStyles } from './styles';

export interface LoadingProps {
  /** Read once, like `duration`: later changes neither start nor stop the spinner. */
  animating?: boolean;
  size?: number;
  indicatorWidth?: number;
  foregroundColor?: string;
  backgroundColor?: string;
  /** Drawn instead of the ring. The spinner is as large as this element. */
  renderLoading?: () => ReactNode;
  /** Milliseconds of one full turn. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

/** An endless rotation that starts when the component is mounted. */
function useTurning(animating: boolean, duration: number) {
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    if (!animating) return;
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration,
        easing: Easing.linear,
        useNativeDriver: true,
        isInteraction: true,
      }),
    );
    turning.start();
    return () => turning.stop();
  }, []);
  return useRef(turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] })).current;
}

/** The kit's spinner: a ring with a quarter arc in the primary colour, or the caller's own element. */
export function Loading({
  animating = true,
  size,
  indicatorWidth,
  foregroundColor,
  backgroundColor,
  renderLoading,
  duration = 800,
  style,
  styles: overrides,
}: LoadingProps) {
  const styles = useStyleNew(loadingStyles, overrides);
  const rotate = useTurning(animating, duration);
  const [drawn, setDrawn] = useState<Size>();

  const box = size === undefined ? styles.sizeStyle : { width: size, height: size };
  const ring = [
    styles.circle,
    size !== undefined && { borderRadius: size / 2 },
    indicatorWidth !== undefined && { borderWidth: indicatorWidth },
  ];
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityState={{ busy: animating }}
      style={[box, renderLoading && drawn, style]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ rotate }] }]}>
        {renderLoading ? (
          <View
            style={{ alignSelf: 'flex-start' }}
            onLayout={({ nativeEvent: { layout } }) =>
              setDrawn({ width: layout.width, height: layout.height })
            }
          >
            {renderLoading()}
          </View>
        ) : (
          <>
            <View style={styles.foregroundWrapper}>
              {/* The clipper hides the rest of the ring. */}
              <View
                style={[
                  styles.foregroundClipper,
                  size !== undefined && { width: size / 2, height: size / 2 },
                ]}
              >
                <View
                  style={[
                    box,
                    ring,
                    styles.foreground,
                    foregroundColor !== undefined && { borderColor: foregroundColor },
                  ]}
                />
              </View>
            </View>
            <View
              style={[
                StyleSheet.absoluteFill,
                ring,
                styles.background,
                backgroundColor !== undefined && { borderColor: backgroundColor },
              ]}
            />
          </>
        )}
      </Animated.View>
    </View>
  );
}
