/*
 * Shows twelve orders as sections that open and close, with a button that scrolls to the sixth.
 * `headerKey` and `memberKey` name the fields of an order that hold its header value and its rows,
 * so the header receives `poId` and a row receives one string. The footer gets the whole order and
 * counts its items.
 */
import { useRef } from 'react';
import { Text, View } from 'react-native';
import { Arrow } from '../../../../apps/supplier/src/ui/Arrow';
import { Button } from '../../../../apps/supplier/src/ui/Button';
import {
  CollapsibleSectionList,
  type CollapsibleSectionListHandle,
} from '../../../../apps/supplier/src/ui/sections/CollapsibleSectionList';
import type { GalleryEntry } from '../entry';

const goods = ['有机西红柿 20斤', '大白菜 50斤', '土豆 30斤', '鲜鸡蛋 10箱'];
/**
 * The number of items goes 1, 2, 3, 4 and starts again, so sections differ in height. Index 5 is
 * order 400125 with two items.
 */
const orders = Array.from({ length: 12 }, (_, index) => ({
  poId: 400120 + index,
  items: goods.slice(0, 1 + (index % goods.length)),
}));

function Demo() {
  // The button reaches the list through this handle and does nothing while the list isn't mounted.
  // Sections count from 0, so 5 is the sixth.
  const list = useRef<CollapsibleSectionListHandle<(typeof orders)[number]>>(null);
  return (
    <View>
      <Button
        title="到第6个订单"
        containerStyle={{ padding: 8 }}
        onPress={() => list.current?.scrollToSection({ section: 5, animated: true })}
      />
      <CollapsibleSectionList
        ref={list}
        style={{ height: 460 }}
        dataSource={orders}
        headerKey="poId"
        memberKey="items"
        openOptions={[0, 2]}
        rowNumberCloseMode={1}
        renderSectionHeaderX={(poId: number, _, isOpen) => (
          <View
            style={{ flexDirection: 'row', alignItems: 'center', padding: 12, backgroundColor: '#FFFFFF' }}
          >
            <Text style={{ flex: 1 }}>{`订单 ${poId}`}</Text>
            <Arrow size={8} color="#999999" direction={isOpen ? 'top' : 'bottom'} />
          </View>
        )}
        renderRow={(item: string) => <Text style={{ padding: 12, color: '#666666' }}>{item}</Text>}
        renderSectionFooterX={order => (
          <Text
            style={{ padding: 8, textAlign: 'right', color: '#FF8722' }}
          >{`共 ${order.items.length} 种`}</Text>
        )}
      />
    </View>
  );
}

export default { name: 'CollapsibleSectionList', kit: 'app', Demo } satisfies GalleryEntry;
