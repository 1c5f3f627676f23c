/*
 * Shows menus that open from what they wrap, and lists with checkable rows. The popups and the
 * checked rows get fixed data and report nothing back, while States keeps the choice of its
 * drop-down and feeds it back as value and as the visible text.
 */
import {
  CheckedFlatItem,
  CheckedFlatList,
  DropDownList,
  ListAdapter,
  Popup,
  Text,
  View,
} from 'common-components';
import { useState } from 'react';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';

/**
 * The first popup takes slice(0, 2), which is 编辑 and 复制, and leaves this array whole for the
 * second.
 */
const steps = ['编辑', '复制', '转发', '导出', '删除'];
const states = ['全部', '待入库', '已入库'];
/**
 * Created once for the module, so renders of Demo hand the list the same adapter.
 */
const goods = new ListAdapter({ list: ['番茄', '黄瓜', '西兰花', '小白菜'] });

/**
 * The state is an index into states, not a label: 0 shows 全部, and a press on the second row stores
 * 1 and shows 待入库. Reordering states changes what a stored index means.
 */
function States() {
  const [value, setValue] = useState(0);
  return (
    <DropDownList data={states} value={value} onItemPress={(_, index) => setValue(index)}>
      <Text style={{ padding: 16, backgroundColor: '$container_bg_color' }}>{states[value]}</Text>
    </DropDownList>
  );
}

const Demo = () => (
  <>
    <Piece
      name="Popup"
      about="two rows at the left, five at the right"
      style={{ flexDirection: 'row', justifyContent: 'space-between' }}
    >
      <Popup data={steps.slice(0, 2)} align="left" trianglePosition="left" index={0}>
        <Text style={{ color: '$primary_color', padding: 12 }}>更多</Text>
      </Popup>
      <Popup data={steps} trianglePosition="right">
        <Text style={{ color: '$primary_color', padding: 12 }}>更多</Text>
      </Popup>
    </Piece>
    <Piece name="DropDownList">
      <States />
    </Piece>
    <Piece name="CheckedFlatList" about="several rows">
      <View style={{ height: 180 }}>
        <CheckedFlatList
          adapter={goods}
          defaultSelectedKeys={[1]}
          renderItem={({ item }) => <Text style={{ paddingVertical: 10 }}>{item}</Text>}
        />
      </View>
    </Piece>
    <Piece name="CheckedFlatItem" about="one row by itself">
      <CheckedFlatItem selected>
        <Text style={{ paddingVertical: 10 }}>番茄</Text>
      </CheckedFlatItem>
    </Piece>
  </>
);

export default {
  name: 'CheckedFlatItem, CheckedFlatList, DropDownList, Popup',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
