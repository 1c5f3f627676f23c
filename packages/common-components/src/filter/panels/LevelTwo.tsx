import { useEffect, useRef } from 'react';
import { LevelTwoBean } from '../beans/LevelTwoBean';
import type { Group, GroupChoices } from '../beans/types';
import { FlatLevelTwo } from './FlatLevelTwo';
import { NavigateLevelTwo } from './NavigateLevelTwo';
import { PanelFrame } from './PanelFrame';
import { type PanelProps, useKnownChoice, useWorkingCopy } from './panel';
import { TabLevelTwo } from './TabLevelTwo';

const displays = { tab: TabLevelTwo, navigate: NavigateLevelTwo, flat: FlatLevelTwo };

/** Groups of categories, in one of three displays. */
export function LevelTwo(props: PanelProps<readonly Group[], GroupChoices>) {
  const { data, active } = new LevelTwoBean({ data: props.data, active: props.activeSelect });
  const given = useKnownChoice(props.activeSelect, active);
  // Changes by the user are reported only after 确认.
  const copied = { ...props, activeSelect: given, onChange: undefined };
  const { working, change, press } = useWorkingCopy<GroupChoices>(copied, {});

  // Reports the first choice, and each later one that comes from the bar.
  const drawn = useRef<{ given?: GroupChoices; text?: string }>({});
  useEffect(() => {
    const text = JSON.stringify(working);
    const isTold = drawn.current.given !== given && drawn.current.text !== text;
    drawn.current = { given, text };
    if (isTold) props.onChange?.();
  });

  const Display = displays[props.displayType ?? 'flat'] ?? FlatLevelTwo;
  return (
    <PanelFrame style={props.style} onPress={press}>
      <Display data={data} activeSelect={working} onChange={change} />
    </PanelFrame>
  );
}
