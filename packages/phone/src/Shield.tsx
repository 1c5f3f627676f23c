import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCovering } from './layers';

/** In milliseconds: the second of two taps has come by then, also from people who take their time. */
const doubleTap = 500;

interface Props {
  /** What it lies over still moves. */
  waits?: boolean;
}

/**
 * Lies over what has just opened and takes the second of two taps, so that it chooses nothing and closes nothing. For as
 * long as it is mounted, readers pass over what lies below its layer.
 */
export function Shield({ waits = false }: Props) {
  useCovering();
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
  return (
    (isUp || waits) && (
      <View testID="shield" collapsable={false} style={[StyleSheet.absoluteFill, aboveAllLayers]} />
    )
  );
}

const aboveAllLayers = { zIndex: 2 ** 31 - 1 };
