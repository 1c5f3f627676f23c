/*
 * Shows order cards, their goods lines, detail groups, tags and pictures from sample data. The
 * constants build on one another: tags go into goods, goods into order, and managed into both
 * order and good, so one edit shows up in several samples. Presses do no more than toast, through
 * handlers made by say or written in place.
 */
import {
  CommonTags,
  LoadStatusImage,
  Order,
  OrderDetail,
  OrderGood,
  OrderManageInfo,
  Text,
  View,
  ZVModal,
} from 'common-components';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';
import { goodsPicture } from './samplePictures';

/**
 * This tag is filled by bg_color, the next one outlined by border_color. Both are reused in the
 * goods and in the CommonTags samples.
 */
const cold = { name: '冷链', style: { bg_color: '#E0EAFE', font_color: '#3072F6' } };
const gift = { name: '赠', style: { border_color: '#FD615B', font_color: '#FD615B' } };
const managed = { supplier_name: '顺禾农产', delivery_name: '一号仓配送' };

/**
 * Prices come both as numbers and as a string, and tags may be absent. The map adds a picture made
 * from the last two characters of the name, so the long first name yields 发货 and 番茄 yields itself.
 * 大葱 is singled out by its exact name; renaming it means changing the comparison too.
 */
const goods = [
  { name: '云南高山西兰花 单颗约五百克 带冰袋发货', format: '5斤/箱', price: 46.5, num: 'x20', tags: [cold] },
  { name: '番茄', format: '10斤/箱', price: '38', num: 'x12' },
  { name: '土豆', format: '20斤/袋', price: 29.9, num: 'x8' },
  { name: '大葱', format: '5斤/捆', price: 12, num: 'x30' },
  { name: '青椒', format: '5斤/箱', price: 21.35, num: 'x6', tags: [gift] },
].map(good => ({ ...good, img: good.name === '大葱' ? '' : goodsPicture(good.name.slice(-2)) }));

/**
 * Carries all five goods, more than the three lines a folded card shows, so folding has something
 * to hide. The second Order sample gets just a time and one good.
 */
const order = {
  ...managed,
  create_time: '2026-12-21 08:32:10',
  order_tags: [{ name: '加急', style: { bg_color: '#FDEBEA', font_color: '#FD615B' } }],
  order_status: { text: '待发货' },
  order_item: goods,
  order_amount: [
    { desc: '优惠', value: 35 },
    { desc: '实付', value: 2087.3 },
  ],
};

/**
 * The numbers tell one story: 12 boxes ordered, 11 received, and a status about the 1 that is
 * lacking. In extra, tags is a single tag object, while the good itself has an array.
 */
const good = {
  ...managed,
  img: goodsPicture('番茄'),
  name: '番茄',
  format: '10斤/箱',
  tags: [cold],
  item_num: [
    { tag: [{ name: '下单', style: { bg_color: '#F5F5F5' } }], text: '¥38.00/箱 × 12' },
    { tag: [{ name: '实收', style: { bg_color: '#F5F5F5' } }], text: '¥38.00/箱 × 11', color: '#FD615B' },
  ],
  extra: [{ tags: gift, name: '小番茄 试吃装', item_num: [{ text: '¥0.00/盒 × 2' }] }],
  status: { desc: '缺货', label: '1箱，已退款', jump_content: 'RefundDetail' },
};

/**
 * A detail entry is either a row with a value or a group with a detail list of its own. The first
 * card has rows only, the second two groups. Its index, 1, is what renderItemExtra tests to add
 * the map link, so moving the cards moves the link.
 */
const details = [
  {
    title: '订单信息',
    detail: [
      { title: '订单号', value: 'C202612210832100017', btn_type: 'clip' },
      { title: '下单时间', value: '2026-12-21 08:32:10' },
      { title: '支付状态', value: '待支付', value_color: '#FD615B' },
      { title: '备注', value: '请在早上六点前送到后门，冷冻品直接入库，找仓管王师傅签收' },
    ],
  },
  {
    title: '配送信息',
    detail: [
      {
        title: '司机',
        detail: [
          { title: '姓名', value: '李师傅' },
          { title: '车牌', value: '京A·12345' },
        ],
      },
      { title: '仓库', detail: [{ title: '地址', value: '北京市大兴区京开路 18 号' }] },
    ],
  },
];

/**
 * Returns a handler instead of showing the toast at once; otherwise each render would toast. The
 * handler ignores its arguments, so it fits callbacks of different shapes.
 */
const say = (text: string) => () => void ZVModal.toast(text);

/**
 * Callbacks that need data from the press are written in place: the status one reads jump_content
 * and toasts "打开 RefundDetail". The one of OrderDetail toasts the row's value and puts nothing on
 * the clipboard. CommonTags is shown with an array and with a single tag.
 */
const Demo = () => (
  <>
    <Piece name="Order" about="folded to three lines; with little in it" style={{ gap: 8 }}>
      <InThemes>
        <Order data={order} onPress={say('打开订单')} />
      </InThemes>
      <Order data={{ create_time: '2026-12-20 17:05:41', order_item: goods.slice(0, 1) }} />
    </Piece>
    <Piece name="OrderGood" about="with all that it can hold; short" style={{ gap: 8 }}>
      <InThemes>
        <OrderGood
          data={good}
          btnName="申请售后"
          onPress={say('打开商品')}
          onPressBtn={say('申请售后')}
          onPressStatus={({ jump_content }) => void ZVModal.toast(`打开 ${jump_content}`)}
        />
      </InThemes>
      <OrderGood data={{ name: '大葱', format: '5斤/捆' }} alignLeftWithoutImg />
    </Piece>
    <Piece name="OrderDetail" about="rows, and groups of rows">
      <InThemes>
        <OrderDetail
          data={details}
          renderItemExtra={(_card, index) =>
            index === 1 && (
              <Text style={{ color: '$primary_color', fontSize: '$font_size_hint' }}>查看地图</Text>
            )
          }
          onPressBtn={({ item }) => void ZVModal.toast(`复制 ${item.value}`)}
        />
      </InThemes>
    </Piece>
    <Piece name="OrderManageInfo" about="both; who delivers alone" style={{ gap: 8 }}>
      <OrderManageInfo managementDesc="顺禾农产" distributionDesc="一号仓配送" />
      <OrderManageInfo distributionDesc="一号仓配送" />
    </Piece>
    <Piece
      name="LoadStatusImage"
      about="loaded; failed; missing; large"
      style={{ flexDirection: 'row', gap: 8, padding: 8, backgroundColor: '#FFFFFF' }}
    >
      <LoadStatusImage image={goodsPicture('番茄')} />
      <LoadStatusImage image="/missing.png" />
      <LoadStatusImage />
      <LoadStatusImage size={90} />
    </Piece>
    <Piece name="CommonTags" about="several; one" style={{ alignItems: 'flex-start', gap: 8 }}>
      <CommonTags
        data={[cold, gift, { name: '当日达', style: { bg_color: '#E5F8F0', font_color: '#30C790' } }]}
      />
      <View>
        <CommonTags data={gift} />
      </View>
    </Piece>
  </>
);

export default {
  name: 'CommonTags, LoadStatusImage, Order, OrderDetail, OrderGood, OrderManageInfo',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
