import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** In milliseconds: the second of two taps has come by then. */
const doubleTap = 300;

/** Lies over what has just opened and takes the second of two taps, so that it chooses nothing and closes nothing. */
export function Shield() {
  const [isUp, setUp] = useState(true);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    // From when it is drawn: a busy phone takes its time, and the second tap waits in line.
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setUp(false), doubleTap);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);
  // Android and iOS draw, and touch, no view that only places others.
  return isUp && <View testID="shield" collapsable={false} style={StyleSheet.absoluteFill} />;
}
