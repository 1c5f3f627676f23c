/*
 * Shows the tab bar in its line and capsule forms, with few and with many labels. The bars all go
 * through Chosen, which holds the active index and feeds it back to Tabs.
 */
import { CommonIcon, Tabs, Text } from 'common-components';
import { type ComponentProps, useState } from 'react';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';

const three = ['待发货', '已发货', '已完成'];
const many = ['全部', '蔬菜豆制品', '水果', '肉禽蛋', '水产冻品', '米面粮油', '调味品', '餐厨用品'];

/**
 * The activeTab prop is only the starting index, 0 when left out; later changes to it have no
 * effect. Because activeTab and onChange follow the spread, they replace any the caller passes.
 */
function Chosen(props: ComponentProps<typeof Tabs>) {
  const [active, setActive] = useState(props.activeTab ?? 0);
  return <Tabs {...props} activeTab={active} onChange={(_tab, index) => setActive(index)} />;
}

/**
 * The extra text appears on the active tab alone and adds 3 to its index, so the second tab shows
 * (4).
 */
const Demo = () => (
  <>
    <Piece name="Tabs" about="three share the bar">
      <InThemes>
        <Chosen tabs={three} showSeperator />
      </InThemes>
    </Piece>
    <Piece name="Tabs" about="more than fit scroll; underlined as wide as their labels">
      <Chosen tabs={many} activeTab={5} scrollEnable />
      <Chosen tabs={many} autoWidth scrollEnable underlineWidth={0} underlineType="underLabel" />
    </Piece>
    <Piece name="Tabs" about="with more beside the labels and the bar">
      <Chosen
        tabs={three}
        activeTextColor="#30C790"
        styles={{ activeTextStyle: { color: '#30C790' } }}
        underlineWidth={0}
        renderExtra={(index, _tab, active) => <Text>{active ? ` (${index + 3})` : ''}</Text>}
        right={<CommonIcon name="ic_close" size={16} color="$text_color_sub" style={{ padding: 12 }} />}
      />
    </Piece>
    <Piece name="Tabs" about="capsules">
      <InThemes>
        <Chosen type="capsule" tabs={many} />
      </InThemes>
    </Piece>
  </>
);

export default { name: 'Tabs', kit: 'component library', Demo } satisfies GalleryEntry;
