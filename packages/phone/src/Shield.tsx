import { type RefObject, useEffect, useState } from 'react';
import { AccessibilityInfo, Platform, StyleSheet, View } from 'react-native';
import { useCovering } from './layers';

/** In milliseconds: the second of two taps has come by then, also from people who take their time. */
const doubleTap = 500;

interface Props {
  /** What it lies over still moves. */
  waits?: boolean;
  /** Where a screen reader begins with what has opened. */
  opened?: RefObject<View | null>;
}

/** Android's name for it is missing in the types. */
const opening = Platform.OS === 'ios' ? 'focus' : ('windowStateChange' as 'focus');

/** Phones tell their readers of new windows alone. In the one that they read they would stay with what is covered. */
const leadReaderTo = (view: View) => AccessibilityInfo.sendAccessibilityEvent(view, opening);

/**
 * Lies over what has just opened and takes the second of two taps, so that it chooses nothing and closes nothing. For as
 * long as it is mounted, readers pass over what lies below its layer.
 */
export function Shield({ waits = false, opened }: Props) {
  const isHidden = useCovering();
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
  const stands = isUp || waits;
  useEffect(() => {
    if (!stands && opened?.current && !isHidden()) leadReaderTo(opened.current);
  }, [stands, opened, isHidden]);
  // Android and iOS draw, and touch, no view that only places others.
  return (
    stands && <View testID="shield" collapsable={false} style={[StyleSheet.absoluteFill, aboveAllLayers]} />
  );
}

const aboveAllLayers = { zIndex: 2 ** 31 - 1 };
