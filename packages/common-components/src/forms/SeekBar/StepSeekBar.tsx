/*
 * Draws a row of step marks with a `SeekBar`, whose two thumbs choose a start step and an end
 * step. The bar itself works with values from `MIN` to `MAX`, and the helpers in `steps` turn an
 * index into such a value and back. Changes during a drag are ignored; the first one after the
 * touch ends is snapped to a step, kept in `range` and reported with the step's item.
 */
import { type ReactNode, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { useGivenState } from '../../common/useGivenState';
import { useOnceDrawn } from '../../common/useOnceDrawn';
import { CStyleSheet, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { type Change, SeekBar, type SeekBarProps } from './SeekBar';
import type { Thumbs } from './scale';
import { MAX, MIN, positionOf, rangeOf, snapped } from './steps';

interface Chosen<Step> {
  item: Step;
  index: number;
  /** Whether it is the start thumb's step or the end thumb's. */
  position: keyof Thumbs;
}

interface Props<Step> extends Pick<SeekBarProps, 'lineTopSpace' | 'measureX' | 'measureWidth' | 'style'> {
  steps?: readonly Step[] | null;
  /**
   * An index in the steps, not a value of the bar: 2 of 5 steps becomes 2 × 250 = 500.
   */
  startPosition?: number;
  endPosition?: number;
  displayStepSign?: boolean;
  renderSteps?: (step: Step, index: number) => ReactNode;
  renderStartMark?: (chosen: Chosen<Step>) => ReactNode;
  renderEndMark?: (chosen: Chosen<Step>) => ReactNode;
  onTouchStart?: (chosen: Chosen<Step>) => void;
  onChange?: (chosen: Chosen<Step>) => void;
  styles?: SeekBarProps['styles'] & {
    stepBox?: StyleProp<Themed<ViewStyle>>;
    defaultStep?: StyleProp<Themed<ViewStyle>>;
  };
}

/** Chooses a range of steps; a thumb that is let go snaps to the nearest one. */
export function StepSeekBar<Step>(props: Props<Step>) {
  const { startPosition, endPosition, displayStepSign = true, lineTopSpace = 20, styles } = props;
  const steps = entriesOf(props.steps);
  const count = steps.length;
  // The key holds only the positions and the count, so a new array of the same length gives the
  // same key.
  const [range, setRange] = useGivenState(`${startPosition} ${endPosition} ${count}`, () =>
    rangeOf(count, startPosition, endPosition),
  );
  // The height of the row of marks, of which the first one above 0 is kept. With a `lineTopSpace`
  // of 20 and marks 7 high, the top margin becomes 13, so the row ends 20 below the top.
  const [stepTopSpace, setStepTopSpace] = useState(0);
  const onceDrawn = useOnceDrawn();
  const isReleased = useRef(false);

  const report = (to: ((chosen: Chosen<Step>) => void) | undefined, { position, ...values }: Change) => {
    // Five steps lie 250 apart, so a thumb at 610 gives round(2.44) = 2. An empty list also gives
    // 0, hence the check of `count` before an item is read.
    const index = positionOf(position === 'left' ? values.start : values.end, count);
    if (count > 0) to?.({ item: steps[index]!, index, position });
  };
  const draw = (render: Props<Step>['renderStartMark'], position: keyof Thumbs) => (value: number) => {
    const index = positionOf(value, count);
    return count > 0 && render?.({ item: steps[index]!, index, position });
  };

  return (
    <View style={props.style}>
      <View
        onLayout={({ nativeEvent }) => setStepTopSpace(known => known || nativeEvent.layout.height)}
        style={[looks.stepBox, { marginTop: lineTopSpace - stepTopSpace }, styles?.stepBox]}
      >
        {displayStepSign &&
          steps.map((step, index) => (
            <View key={index}>
              {props.renderSteps ? (
                props.renderSteps(step, index)
              ) : (
                <View style={[looks.defaultStep, styles?.defaultStep]} />
              )}
            </View>
          ))}
      </View>
      <SeekBar
        min={MIN}
        max={MAX}
        {...range}
        fullSpace={0}
        lineTopSpace={lineTopSpace}
        measureX={props.measureX}
        measureWidth={props.measureWidth}
        styles={styles}
        renderStartMark={draw(props.renderStartMark, 'left')}
        renderEndMark={draw(props.renderEndMark, 'right')}
        onTouchStart={change => report(props.onTouchStart, change)}
        onTouchEnd={() => {
          isReleased.current = true;
        }}
        onChange={({ start, end, position }) => {
          // Only the change after the release has the thumb's final position.
          if (!isReleased.current) return;
          // Cleared so that the changes of the next drag are ignored until its own release.
          isReleased.current = false;
          // A new record even for the same step, so that the slider moves the thumb back onto it.
          const next = snapped(range, position, position === 'left' ? start : end, count);
          // If the end thumb is on step 2 of 5 and the start thumb is let go at 520, step 2 is
          // taken, so the start goes to step 1, at 250.
          setRange(next);
          onceDrawn(() => report(props.onChange, { ...next, position }));
        }}
      />
    </View>
  );
}

const looks = CStyleSheet.create({
  stepBox: {
    position: 'absolute',
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'flex-end',
  },
  defaultStep: { width: 3, height: 7, backgroundColor: '$page_bg_color' },
});
