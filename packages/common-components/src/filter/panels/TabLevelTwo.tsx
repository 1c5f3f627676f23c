/*
 * Shows one group at a time under a row of tabs, with the open tab's position kept both here and
 * in the filter's context.
 */
import { useState } from 'react';
import { ScrollTabs } from '../../navigation/Tabs/ScrollTabs';
import { LevelOneItem } from '../categories/LevelOneItem';
import { useFilerContext } from '../filterContext';
import { type GroupsProps, groupProps } from './groups';
import { PanelScroll } from './PanelFrame';

/** A tab for each group. The filter opens again on the last tab. */
export function TabLevelTwo(props: GroupsProps) {
  const { localConfig } = useFilerContext();
  const [index, setIndex] = useState(localConfig?.activeLLevelTwoTabIndex ?? 0);
  // A remembered position may lie beyond the end of a shorter list; `group` is then undefined and
  // no group is drawn.
  const group = props.data[index];
  return (
    <>
      <ScrollTabs
        tabs={props.data.map(({ label }) => label ?? '')}
        activeTab={index}
        scrollEnable
        onTabChangeAnimationEnd={(_tab, place) => {
          // The state switches the group now; the context supplies the first index at the next
          // mount.
          setIndex(place);
          localConfig?.changeLevelTwoActiveTabIndex(place);
        }}
      />
      <PanelScroll style={props.style}>
        {group && (
          <LevelOneItem key={group.key} hideTitle {...groupProps(props, group)} style={{ marginBottom: 8 }} />
        )}
      </PanelScroll>
    </>
  );
}
