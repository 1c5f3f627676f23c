import { LevelOneItem } from '../categories/LevelOneItem';
import { type GroupsProps, groupProps } from './groups';
import { PanelScroll } from './PanelFrame';

/** All groups, one under the other. */
export const FlatLevelTwo = (props: GroupsProps) => (
  <PanelScroll style={[{ paddingTop: 16 }, props.style]}>
    {props.data.map(group => (
      <LevelOneItem key={group.key} {...groupProps(props, group)} style={{ marginBottom: 8 }} />
    ))}
  </PanelScroll>
);
