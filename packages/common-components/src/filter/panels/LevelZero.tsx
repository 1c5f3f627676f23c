/*
 * Draws one category on a working copy of the bar's choice: edits change only the copy, confirm
 * hands it over, and reset sets it to null and reports that null.
 */
import type { Category } from '../beans/types';
import { CategoryView } from '../categories/CategoryView';
import { PanelFrame, PanelScroll } from './PanelFrame';
import { type PanelProps, useWorkingCopy } from './panel';

/** One category. */
export function LevelZero(props: PanelProps<Category, unknown>) {
  const data = props.data ?? {};
  const { working, change, press } = useWorkingCopy<unknown>(props, null);
  return (
    <PanelFrame style={props.style} onPress={press}>
      <PanelScroll>
        <CategoryView
          data={data}
          activeSelect={working}
          style={data.type !== 'sort' && { paddingTop: 12 }}
          onChange={change}
        />
      </PanelScroll>
    </PanelFrame>
  );
}
