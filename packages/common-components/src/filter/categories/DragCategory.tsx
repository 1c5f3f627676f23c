/*
 * Connects a `SeekBar` to a category's data: the helpers from `dragTrack` supply the track, the
 * thumbs and their labels, and turn moved thumbs back into a range. Scrolling is switched off
 * during a touch, and the choice is reported only after the release.
 */
import { useRef } from 'react';
import { SeekBar } from '../../forms/SeekBar/SeekBar';
import { figureOf } from '../beans/items';
import type { DragCategory as DragData, DragRange } from '../beans/types';
import { filterSeekBarUtils } from '../filterSeekBarUtils';
import type { CategoryProps } from './categoryProps';
import { labelAt, rangeOf, thumbsOf, trackOf } from './dragTrack';
import { sliderStyle, Thumb, useSliderPlace } from './slider';

/** A range of numbers. */
export function DragCategory({ data, activeSelect, onChange, style }: CategoryProps<DragData, DragRange>) {
  const place = useSliderPlace();
  // A ref, because `onChange` must see the flag at once and setting it needs no new render.
  const isReleased = useRef(false);
  const { low, high, precision } = trackOf(data);
  const drawThumb = (value: number) => <Thumb>{labelAt(value, data)}</Thumb>;
  // Without usable limits for the thumbs, the track's own bounds apply; `??` keeps a limit of 0.
  return (
    <SeekBar
      {...place}
      {...thumbsOf(data, activeSelect)}
      min={low}
      max={high}
      startMax={figureOf(data.startMax) ?? high}
      endMin={figureOf(data.endMin) ?? low}
      toFixed={precision}
      renderStartMark={drawThumb}
      renderEndMark={drawThumb}
      style={[sliderStyle, style]}
      onTouchStart={filterSeekBarUtils.setScrollNotEnable}
      onTouchEnd={() => {
        filterSeekBarUtils.setScrollEnable();
        isReleased.current = true;
      }}
      onChange={thumbs => {
        // Only the change after the release has the thumb's final position.
        if (!isReleased.current) return;
        // Cleared again so that the changes during the next drag are held back too.
        isReleased.current = false;
        onChange?.(rangeOf(data, thumbs));
      }}
    />
  );
}
