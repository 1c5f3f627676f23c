/*
 * Shows one list whose items differ in what they carry: long text, a wrapping label with a brief
 * below it, a thumbnail, an element as the extra part, or a switch. The third item passes the
 * number 0 as its extra, which is a falsy value that still counts as content.
 */
import { List, Switch, Toast } from '@zv/legacy-kit';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';

/**
 * The SVG is encoded because its colour starts with `#`, which in a URL would begin the fragment
 * and cut the picture off.
 */
const photo = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><rect width="8" height="8" fill="#0DAF52"/></svg>',
)}`;

const Demo = () => (
  <List renderHeader="企业信息">
    <List.Item arrow="right" extra="请选择" onClick={() => Toast.show('公司类型')}>
      公司类型
    </List.Item>
    <List.Item
      extra="北京市朝阳区某某街道某某大厦十八层一八零一室，靠近地铁站"
      arrow="right"
      arrowSize="small"
    >
      地址
    </List.Item>
    <List.Item wrap autoHeight={[10]} extra={0}>
      {['可以换行的标签', <List.Item.Brief key="brief">审核通过后不可修改</List.Item.Brief>]}
    </List.Item>
    <List.Item
      thumb={photo}
      extra={
        <View>
          <Text>¥128.00</Text>
          {'共3件'}
        </View>
      }
    >
      有机西红柿
    </List.Item>
    <List.Item multipleLine thumb={photo} align="top" extra="待审核">
      营业执照
    </List.Item>
    <List.Item border={false} extra={<Switch checked />}>
      接收通知
    </List.Item>
  </List>
);

export default { name: 'List', kit: 'legacy kit', Demo } satisfies GalleryEntry;
