import { useMemo } from 'react';
import { LevelOneBean } from '../beans/LevelOneBean';
import type { Category, CategoryChoices } from '../beans/types';
import { LevelOneView } from '../categories/LevelOneView';
import { PanelFrame, PanelScroll } from './PanelFrame';
import { type PanelProps, useWorkingCopy } from './panel';

/** Categories, one under the other. */
export function LevelOne(props: PanelProps<readonly Category[], CategoryChoices>) {
  const { activeSelect: given } = props;
  const data = props.data ?? [];
  const activeSelect = useMemo(() => new LevelOneBean({ data, active: given }).active, [given]);
  const { working, change, press } = useWorkingCopy({ ...props, activeSelect }, {});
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
