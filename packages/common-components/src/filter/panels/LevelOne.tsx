/*
 * Shows a list of categories in a panel frame. The incoming choice passes through LevelOneBean and
 * useKnownChoice before useWorkingCopy takes it, and LevelOneView draws the working copy and
 * reports changes to it.
 */
import { LevelOneBean } from '../beans/LevelOneBean';
import type { Category, CategoryChoices } from '../beans/types';
import { LevelOneView } from '../categories/LevelOneView';
import { PanelFrame, PanelScroll } from './PanelFrame';
import { type PanelProps, useKnownChoice, useWorkingCopy } from './panel';

/** Categories, one under the other. */
export function LevelOne(props: PanelProps<readonly Category[], CategoryChoices>) {
  const data = props.data ?? [];
  const known = new LevelOneBean({ data, active: props.activeSelect }).active;
  const activeSelect = useKnownChoice(props.activeSelect, known);
  // `activeSelect` has to follow the spread, or the one from the props would replace it.
  const { working, change, press } = useWorkingCopy({ ...props, activeSelect }, {});
  // A list that begins with a sort category gets no margin above it.
  const beginsPlain = data.length > 0 && data[0]?.type !== 'sort';
  return (
    <PanelFrame style={props.style} onPress={press}>
      <PanelScroll>
        <LevelOneView
          data={data}
          activeSelect={working}
          style={beginsPlain && { marginTop: 12 }}
          onChange={change}
        />
      </PanelScroll>
    </PanelFrame>
  );
}
