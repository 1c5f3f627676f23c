/*
 * Shows two menus opened from elements on the page: a sliding one that picks a state, and a
 * default one whose options show a toast. `Menu` wraps the component and supplies `menu`, whose
 * decorators are functions that take the element to press and return what is drawn in its place.
 */
import { Arrow, Menu, type MenuBuilder, Toast } from '@zv/legacy-kit';
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';

const states = ['全部', '未拜访', '拜访中', '拜访完成'];

const Demo = Menu(({ menu }: { menu: MenuBuilder }) => {
  const [open, setOpen] = useState(false);
  const [state, setState] = useState(states[0]);
  // Defined inside the component because it compares its text with the current state; the options
  // are built again on each render, so the highlighted pill follows the choice.
  const pill = (text: string) => (
    <Text
      style={{
        width: 100,
        lineHeight: 32,
        borderRadius: 16,
        textAlign: 'center',
        backgroundColor: text === state ? '#0091ff' : '#FFFFFF',
        color: text === state ? '#FFFFFF' : '#515254',
      }}
    >
      {text}
    </Text>
  );
  const slide = menu.getMenuDecorator({
    type: 'SlideMenu',
    // The menu reports opening and closing, and `open` only mirrors that here, to turn the arrow
    // and colour the label.
    onOpen: () => setOpen(true),
    onClose: () => setOpen(false),
    menuStyle: {
      options: { flexDirection: 'row', flexWrap: 'wrap', backgroundColor: '#F5F6F7', padding: 8 },
      option: { paddingHorizontal: 8 },
      border: { borderBottomWidth: 0 },
    },
    options: states.map(text => ({ key: text, children: pill(text), onSelect: () => setState(text) })),
  });
  // Gives no `type` and plain `text` options, whereas the menu above supplies its own elements as
  // `children` and so needs a `key` for each.
  const popover = menu.getMenuDecorator({
    options: ['编辑', '分享', '删除'].map(text => ({ text, onSelect: () => Toast.show(text) })),
  });
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
      {slide(
        <View style={{ flexDirection: 'row', alignItems: 'center', padding: 12, backgroundColor: '#FFFFFF' }}>
          <Text style={{ color: open ? '#0091ff' : '#515254', marginRight: 8 }}>{state}</Text>
          <Arrow size={7} direction={open ? 'top' : 'bottom'} color={open ? '#0091ff' : '#AEAFB1'} />
        </View>,
      )}
      {popover(<Text style={{ padding: 12, backgroundColor: '#FFFFFF' }}>更多</Text>)}
    </View>
  );
});

export default { name: 'Menu', kit: 'legacy kit', Demo } satisfies GalleryEntry;
