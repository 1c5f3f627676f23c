/*
 * Draws a slider whose two thumbs stand at entries of `data.menu`. The chosen start and end items
 * become positions for StepSeekBar, and a moved thumb comes back as a pair of items for
 * `onChange`. Scrolling of the panel is switched off when a touch starts and on again when the bar
 * reports a change.
 */
import { entriesOf } from '../../common/commonUtils';
import { StepSeekBar } from '../../forms/SeekBar/StepSeekBar';
import { hasKey } from '../beans/items';
import type { Item, StepCategory as StepData, Steps } from '../beans/types';
import { filterSeekBarUtils } from '../filterSeekBarUtils';
import type { CategoryProps } from './categoryProps';
import { sliderStyle, Thumb, useSliderPlace } from './slider';

/** A range of steps. */
export function StepCategory({ data, activeSelect, onChange, style }: CategoryProps<StepData, Steps>) {
  const place = useSliderPlace();
  const menu = entriesOf(data.menu);
  if (menu.length === 0) return null;
  const placeOf = (step: Item | null | undefined, otherwise: number) => {
    // No choice, or an item that isn't in the menu, gives -1 and so the outer end: with five
    // entries a missing start stands at 0 and a missing end at 4.
    const index = step ? menu.findIndex(item => hasKey(item, step.key)) : -1;
    return index < 0 ? otherwise : index;
  };
  const startPosition = placeOf(activeSelect?.startItem, 0);
  const endPosition = placeOf(activeSelect?.endItem, menu.length - 1);
  const startItem = activeSelect?.startItem ?? menu[startPosition];
  const endItem = activeSelect?.endItem ?? menu[endPosition];
  const drawThumb = ({ item }: { item: Item }) => <Thumb>{item.label}</Thumb>;
  return (
    <StepSeekBar
      {...place}
      steps={menu}
      startPosition={startPosition}
      endPosition={endPosition}
      displayStepSign={menu.length < 8}
      renderStartMark={drawThumb}
      renderEndMark={drawThumb}
      style={[sliderStyle, style]}
      onTouchStart={filterSeekBarUtils.setScrollNotEnable}
      onChange={({ item, position }) => {
        filterSeekBarUtils.setScrollEnable();
        // Only the moved side is new. The other is passed along even if it was never chosen, so
        // the result has both ends.
        onChange?.(position === 'left' ? { startItem: item, endItem } : { startItem, endItem: item });
      }}
    />
  );
}
