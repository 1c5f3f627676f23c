/*
 * Shows tabs, a checkbox group for one choice, a group for several choices, and a custom component
 * made checkable. Both groups are controlled: the value handed to `onChange` is stored in state
 * and passed back as `value`. The row of custom items at the end has fixed props and no handler.
 */
import { Checkbox, checkable, Tab } from '@zv/legacy-kit';
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';

const categories = ['蔬菜', '水果', '肉禽蛋', '水产', '冻品', '粮油', '调料'];
/**
 * Wrapped once, outside `Demo`, because wrapping during a render would make a new component type
 * each time and React would mount the items afresh.
 */
const Marked = checkable(({ label }: { label: string }) => (
  <Text style={{ padding: 20, backgroundColor: '#FFFFFF' }}>{label}</Text>
));

function Demo() {
  const [one, setOne] = useState<unknown>('蔬菜');
  // An array because this group is `multiple`; the group above holds a single value.
  const [several, setSeveral] = useState<unknown>(['水果', '水产']);
  return (
    <View style={{ gap: 16 }}>
      <Tab
        initIndex={1}
        items={[
          { label: '全部' },
          { label: '待付款' },
          { label: '搜索', icon: '/icon/new/icon_search', iconChecked: '/icon/new/icon_close_circle' },
        ]}
      />
      <Checkbox value={one} onChange={setOne} style={{ padding: 12 }}>
        {categories.map(name => (
          <Checkbox.Item key={name} label={name} value={name} disabled={name === '冻品'} />
        ))}
      </Checkbox>
      <Checkbox multiple column={4} value={several} onChange={setSeveral} style={{ padding: 12 }}>
        {categories.map(name => (
          <Checkbox.Item key={name} label={name} value={name} checkedType="important" />
        ))}
      </Checkbox>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 12 }}>
        <Marked label="已选" checked />
        <Marked label="重要" checked checkedType="important" size="sm" />
        <Marked label="不可选" disabled />
        <Marked label="未选" />
      </View>
    </View>
  );
}

export default { name: 'Checkbox, checkable, Tab', kit: 'legacy kit', Demo } satisfies GalleryEntry;
