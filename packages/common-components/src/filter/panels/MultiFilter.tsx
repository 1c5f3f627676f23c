/*
 * Draws a grid of checkable items over a working copy, which the frame's confirm button passes to
 * the bar.
 */
import type { ItemMenu } from '../beans/MultiFilterBean';
import type { Item } from '../beans/types';
import { ItemCheckBox } from '../categories/ItemCheckBox';
import { PanelFrame, PanelScroll } from './PanelFrame';
import { type PanelProps, useWorkingCopy } from './panel';

/** One grid of items. */
export function MultiFilter(props: PanelProps<ItemMenu, readonly Item[]>) {
  // The empty list is both the start when the bar has no choice and what a reset leaves and
  // reports.
  const { working, change, press } = useWorkingCopy(props, []);
  return (
    <PanelFrame style={props.style} onPress={press}>
      <PanelScroll>
        <ItemCheckBox
          menu={props.data?.menu}
          multiple={props.data?.multi}
          chosen={working}
          onChange={change}
        />
      </PanelScroll>
    </PanelFrame>
  );
}
