/*
 * Collects the layouts of the tabs in `boxes`, derives the line's target and the row's offset from
 * them at each render, and animates in an effect when one of these numbers changes. The caller
 * attaches `row`, `line` and `measure`.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, type LayoutChangeEvent, type ScrollView } from 'react-native';
import { offsetOf, type TabBox, type UnderlineRule, underlineOf } from './underline';

interface Options extends UnderlineRule {
  index: number;
  count: number;
  barWidth: number;
  /** Called when the animation to another tab ends or is interrupted. */
  onArrive: () => void;
}

/** Measures the tabs of a row, moves the underline to the chosen one and scrolls that into view. */
export function useUnderline({ index, count, barWidth, onArrive, ...rule }: Options) {
  const [boxes, setBoxes] = useState<readonly TabBox[]>([]);
  const row = useRef<ScrollView>(null);
  const [line] = useState(() => ({ left: new Animated.Value(0), width: new Animated.Value(0) }));

  const target = underlineOf(boxes[index], rule);
  // Boxes of tabs that have since been removed stay in the state and must not count as neighbours.
  const offset = offsetOf(boxes.slice(0, count), index, barWidth);
  const last = useRef(index);
  useEffect(() => {
    const isChange = last.current !== index;
    last.current = index;
    if (!target || !barWidth) return;
    const duration = isChange || rule.underlineType === 'underLabel' ? 200 : 0;
    const moves = (['left', 'width'] as const).map(side =>
      Animated.timing(line[side], { toValue: target[side], duration, useNativeDriver: false }),
    );
    Animated.parallel(moves).start(({ finished }) => {
      // An interrupted move does not scroll; the row is left to the move that follows.
      if (finished) row.current?.scrollTo({ x: offset, animated: true });
      if (isChange) onArrive();
    });
  }, [index, target?.left, target?.width, offset, barWidth]);

  return {
    row,
    line,
    // Builds on the latest state, so layouts that arrive together do not overwrite one another.
    measure:
      (place: number, part: keyof TabBox) =>
      ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
        setBoxes(old => Object.assign([...old], { [place]: { ...old[place], [part]: layout } })),
  };
}
