/*
 * Shows a popover for each placement in the table, with a switch that turns them all light or
 * dark. The triggers are laid out row by row, spread across the full width, and each is labelled
 * with its own placement.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/** Each trigger is placed where the screen has room for its popover. */
const rows = [
  ['rightTop', 'bottom', 'leftTop'],
  ['right', 'bottomLeft', 'left'],
  ['rightBottom', 'bottomRight', 'leftBottom'],
  ['topLeft', 'top', 'topRight'],
] as const;

/**
 * A row's first placement is its key, so it must differ between rows. The null between the two
 * overlay items shows that a list may hold an empty entry, as a condition would leave.
 */
const Demo = bothReleases(({ Popover, PopoverItem, Switch }) => {
  // One flag for all popovers; the switch flips it and ignores what onChange passes.
  const [dark, setDark] = useState(false);
  return (
    <View style={{ gap: 40, marginHorizontal: -16 }}>
      <View style={{ paddingHorizontal: 16 }}>
        <Switch status={dark} onChange={() => setDark(!dark)} />
      </View>
      {rows.map(row => (
        <View key={row[0]} style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
          {row.map(placement => (
            <Popover
              key={placement}
              placement={placement}
              mode={dark ? 'dark' : 'light'}
              overlay={[
                <PopoverItem key="edit" icon="icon_edit_square_outlined" text="编辑" />,
                null,
                <PopoverItem key="delete" icon="icon_delete_outlined" text="删除这一条" />,
              ]}
            >
              <Text style={{ padding: 8, backgroundColor: '#BAE7FF' }}>{placement}</Text>
            </Popover>
          ))}
        </View>
      ))}
    </View>
  );
});

export default { name: 'Popover, PopoverItem', kit: 'sumac', Demo } satisfies GalleryEntry;
