/*
 * Runs an animated value from a start to a final number and renders each frame as text. A
 * listener, registered once on mounting, formats the frame and marks the count as begun. That
 * effect stands before the one for `autoAnimating`, because effects run in order and the first
 * frames need the listener. A parent can start the count through the ref.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

export interface CountUpHandle {
  startAnimation: () => void;
}

interface Props {
  startValue?: number;
  finalValue: number;
  duration?: number;
  /** How many decimals are shown. */
  toFixed?: number;
  /** Counts only once, however often it is started. */
  loadOneTime?: boolean;
  /** Starts when it is mounted. */
  autoAnimating?: boolean;
  style?: StyleProp<Themed<TextStyle>>;
  ref?: Ref<CountUpHandle>;
}

/** A number that counts up to its value. */
export function CountUp(props: Props) {
  const { startValue = 0, finalValue, duration = 1000, toFixed = 0, loadOneTime = true } = props;
  const [shown, setShown] = useState<number | string>(startValue);
  const [value] = useState(() => new Animated.Value(startValue));
  const hasCounted = useRef(false);
  const decimals = useRef(toFixed);
  // The listener lives as long as the component, so it reads the decimals from this ref and not
  // from the props of the first render.
  decimals.current = toFixed;

  useEffect(() => {
    const listener = value.addListener(frame => {
      hasCounted.current = true;
      setShown(frame.value.toFixed(decimals.current));
    });
    return () => {
      value.stopAnimation();
      value.removeListener(listener);
    };
  }, []);

  function startAnimation() {
    // The mark is set by the first frame, not at the end, so a second call during the count is
    // ignored too.
    if (loadOneTime && hasCounted.current) return;
    value.setValue(startValue);
    Animated.timing(value, { toValue: finalValue, duration, useNativeDriver: false }).start();
  }
  useImperativeHandle(props.ref, () => ({ startAnimation }));
  useEffect(() => {
    if (props.autoAnimating) startAnimation();
  }, []);

  return <Text style={props.style}>{shown}</Text>;
}
