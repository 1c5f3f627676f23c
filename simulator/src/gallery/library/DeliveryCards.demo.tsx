/*
 * Shows the cards for sales targets and for a day's deliveries, using two blocks of fixed data.
 * The targets feed the swiper as a whole and the single cards by position, and delivery feeds the
 * full DeliverCard and lends part of its list to the sparse one. Presses on the swiper, on the
 * full delivery card and on its lack notice end in a toast. The road picture is built in place as
 * an encoded SVG, so it needs no request.
 */
import {
  DeliverCard,
  DeliverLackItem,
  TargetCard,
  TargetSwiperCard,
  Text,
  View,
  ZVModal,
} from 'common-components';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';

/**
 * The order counts: TargetCard below takes index 1 as the reached target and index 2 as the one
 * not begun, so a new entry belongs at the end. process is a fraction from 0 to 1 that must be
 * kept in step by hand: 86,210 of 120,000 gives 0.718, and 5 of 5 gives 1. Amounts may be
 * formatted strings or plain numbers.
 */
const targets = [
  {
    titleName: '本月目标',
    tagList: ['销售额'],
    showMore: true,
    name: '冷冻品销售额',
    current: '86,210.00',
    total: '120,000',
    unitName: '元',
    process: 0.718,
    color: '#3072F6',
    timeInfo: '12月1日至12月31日，还剩 10 天',
  },
  {
    titleName: '本周目标',
    tagList: ['拜访', '有奖励'],
    name: '门店拜访',
    current: 5,
    total: 5,
    unitName: '家',
    process: 1,
    status: 3,
    color: '#30C790',
    timeInfo: '12月15日至12月21日',
  },
  {
    titleName: '新品目标',
    name: '新品铺货',
    current: 0,
    total: 30,
    unitName: '家',
    process: 0,
    color: '#FF9600',
  },
];

/** A road at the card's right edge, as pale as the platform's own picture. */
const road = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 110" fill="#3072F6" fill-opacity=".1">' +
    '<path d="M170 90h150v4H170zM230 40h50v44h-50zM284 56h18l10 14v14h-28z"/>' +
    '<circle cx="246" cy="86" r="8"/><circle cx="298" cy="86" r="8"/></svg>',
)}`;

/**
 * The same counts appear twice, in progress and in list, and must agree: 12 + 6 + 3 = 21, the
 * number in the last entry of list. The const assertion keeps literals such as 'right' from
 * widening to string, and makes the arrays readonly.
 */
const delivery = {
  uri: road,
  outOfStock: 'ic_notice',
  iconAlign: 'right',
  lackInfo: { title: '3 种商品缺货', desc: '西兰花、大葱、青椒，请在 18:00 前补货' },
  progress: [
    { value: 12, name: '已送达', style: { backgroundColor: '$crm_up_color' } },
    { value: 6, name: '配送中', style: { backgroundColor: '$primary_color' } },
    { value: 3, name: '待装车', style: { backgroundColor: '$waiting_color' } },
  ],
  list: [
    { number: 12, statusString: '已送达', color: '#30C790' },
    { number: 6, statusString: '配送中', color: '#3072F6' },
    { number: 3, statusString: '待装车', color: '#FF9600' },
    { number: 21, statusString: '全部' },
  ],
  taskInfo: [
    { task_type_name_cn: '签收单上传', complete_count: 9, total_count: 12, must_done: true },
    { task_type_name_cn: '冷链温度登记', complete_count: 3, total_count: 6 },
    { task_type_name_cn: '周转筐回收', complete_count: 0, total_count: 4 },
  ],
  showMoreCount: 2,
  onPress: () => void ZVModal.toast('打开今日配送'),
  onLackPress: () => void ZVModal.toast('打开缺货商品'),
} as const;

/**
 * The negative margin of the first Piece lets the swiper reach the window's edges. The quiet
 * DeliverCard gets list.slice(2), the last two of four entries (3 waiting and 21 in all), and no
 * progress, tasks or lack notice.
 */
const Demo = () => (
  <>
    <Piece
      name="TargetSwiperCard"
      about="turns every five seconds, and by a swipe"
      style={{ marginHorizontal: -16 }}
    >
      <View style={{ paddingTop: 16, backgroundColor: '$primary_color' }}>
        <TargetSwiperCard
          data={targets}
          onClick={({ titleName }) => void ZVModal.toast(`打开${titleName}`)}
        />
      </View>
    </Piece>
    <Piece name="TargetCard" about="reached; not begun">
      <InThemes>
        <TargetCard data={targets[1]} />
      </InThemes>
      <TargetCard data={targets[2]} />
    </Piece>
    <Piece name="DeliverCard" about="a day with all that can happen; a quiet one" style={{ gap: 8 }}>
      <InThemes>
        <DeliverCard
          data={{
            ...delivery,
            // Added here and not in delivery, next to the card that uses it. It returns an element
            // for an entry's value, so 12 reads as "12 单".
            renderTag: ({ value }) => (
              <Text
                style={{ color: '$text_color_secondary', fontSize: '$font_size_tag' }}
              >{`${value} 单`}</Text>
            ),
          }}
        />
      </InThemes>
      <DeliverCard data={{ title: '明日配送', list: delivery.list.slice(2) }} headerConf={{ arrow: true }} />
    </Piece>
    <Piece name="DeliverLackItem" about="without a way on">
      <DeliverLackItem data={{ title: '番茄缺 3 箱', desc: '已通知采购', arrow: false }} />
    </Piece>
  </>
);

export default {
  name: 'DeliverCard, DeliverLackItem, TargetCard, TargetSwiperCard',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
