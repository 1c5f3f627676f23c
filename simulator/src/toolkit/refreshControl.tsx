/*
 * Draws the spinner of a pull to refresh and answers the pulls of the scroll view around it. The
 * control puts a Pull on the ScrollMotion from the context, which calls follow while the finger
 * drags and release when it lifts. Both write styles straight to the page's elements, so a drag
 * causes no render. A change of the refreshing prop sets the resting position anew.
 */
import { createContext, useContext, useLayoutEffect, useRef } from 'react';
import type { RefreshControlProps } from 'react-native';
import { ActivityIndicator, StyleSheet, View } from 'react-native-web';
import { Platform } from './platform';
import type { Pull } from './scroll/Pull';
import type { ScrollMotion } from './scroll/ScrollMotion';

export const PullContext = createContext<ScrollMotion | null>(null);

const isIOS = Platform.OS === 'ios';
/** How far a pull must go to refresh. The spinner stays at this height while the list refreshes. */
const trigger = 64;
/**
 * The shown distance nears this limit but never reaches it. A pull of 220 pixels shows about 70,
 * and it takes about 192 to reach the trigger.
 */
const furthest = 110;

/** The list moves less than the finger. */
const resisted = (distance: number) => furthest * (1 - Math.exp(-distance / (2 * furthest)));

/** The system's pull to refresh: Android's disc comes down over the list, on iOS the list itself moves. */
export function RefreshControl(props: RefreshControlProps) {
  const {
    refreshing,
    enabled = true,
    colors,
    tintColor,
    progressViewOffset = 0,
    progressBackgroundColor,
  } = props;
  const motion = useContext(PullContext);
  const disc = useRef<HTMLElement>(null);
  const latest = useRef(props);
  // The pull outlives renders that don't rerun the effect, so it reads the current handler and
  // refreshing state from here.
  latest.current = props;

  useLayoutEffect(() => {
    if (!motion) return undefined;
    let shown = 0;
    const show = (distance: number, animated: boolean) => {
      shown = distance;
      const indicator = disc.current;
      // The web toolkit draws the content directly after the control.
      const content = indicator?.parentElement?.nextElementSibling as HTMLElement | null;
      if (!indicator) return;
      const transition = animated ? 'transform 200ms ease-out, opacity 200ms' : 'none';
      const down = `translateY(${distance}px)`;
      Object.assign(indicator.style, {
        transition,
        transform: down,
        opacity: String(Math.min(1, distance / 40)),
      });
      // At 0 the transform is removed, because even a zero translation would make the content the
      // containing block of fixed elements inside it.
      if (isIOS && content) Object.assign(content.style, { transition, transform: distance ? down : '' });
    };
    const pull: Pull = {
      get ready() {
        return enabled && !latest.current.refreshing;
      },
      follow: distance => {
        if (pull.ready) show(resisted(distance), false);
      },
      release() {
        // The motion calls this after every drag, including those that never went past the top
        // edge.
        if (!pull.ready || shown === 0) return;
        const far = shown >= trigger;
        show(far ? trigger : 0, true);
        if (!far) return;
        latest.current.onRefresh?.();
        // If the caller doesn't set `refreshing`, the list moves back at once.
        setTimeout(() => {
          if (!latest.current.refreshing) show(0, true);
        }, 100);
      },
    };
    motion.pull = pull;
    // Also brings the spinner down when the app starts a refresh without a pull, and sends it back
    // when refreshing ends.
    show(refreshing ? trigger : 0, true);
    return () => {
      // Without a pull, the motion no longer follows a finger past the top edge.
      motion.pull = undefined;
    };
  }, [motion, enabled, refreshing]);

  return (
    <View style={styles.place} pointerEvents="none">
      <View
        ref={disc as never}
        accessibilityRole="progressbar"
        aria-hidden={!refreshing}
        style={[
          styles.disc,
          { top: progressViewOffset - 48 },
          !isIOS && [styles.raised, { backgroundColor: progressBackgroundColor ?? '#FFFFFF' }],
        ]}
      >
        <ActivityIndicator size={isIOS ? 24 : 22} color={(isIOS ? tintColor : colors?.[0]) ?? '#757575'} />
      </View>
    </View>
  );
}

/**
 * The zero height keeps the control from pushing the content down, and the sticky position keeps
 * it at the top edge.
 */
const styles = StyleSheet.create({
  place: { position: 'sticky' as 'relative', top: 0, height: 0, zIndex: 5, alignItems: 'center' },
  disc: {
    position: 'absolute',
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0,
  },
  raised: { boxShadow: '0 1px 4px rgba(0, 0, 0, 0.3)' },
});
