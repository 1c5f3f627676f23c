/*
 * Runs one guided tour over a small page, started in three ways. A press on a Start button tells
 * guideManager which page is current, then hands it the shared steps together with that button's
 * own options. Each step names its target by elementType, two of them also by elementKey, and the
 * targets stand inside GuideProvider further down. The string 'workbench' ties the buttons to that
 * provider, so change it in both places.
 */
import {
  Button,
  Filter,
  GUIDE_COMPONENTS_TYPES,
  GuideProvider,
  GuideWrapper,
  guideManager,
  Quotas,
  Text,
  Tools,
  View,
  ZVModal,
} from 'common-components';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { ThemeLinks } from './ChosenTheme';
import { simpleFilters } from './filterData';
import { goodsPicture } from './samplePictures';

/**
 * The first guide step carries elementKey 'orders', the name_en of the second figure; rename them
 * together.
 */
const figures = [
  { name_en: 'gmv', name: '今日成交额', format: '12,680' },
  { name_en: 'orders', name: '待发货', format: '36' },
  { name_en: 'lack', name: '缺货', format: '4' },
];
/**
 * The text doubles as jump_content, and the last one, 查找商品, is also the elementKey of the last
 * guide step.
 */
const tools = ['扫码签收', '库存盘点', '门店拜访', '查找商品'].map(text => ({
  text,
  jump_content: text,
  image: goodsPicture(text),
}));

const next = { btnName: '下一步' };
/**
 * The tour follows this order. The first three steps spread next for their button; the last has no
 * btnName and answers a press on the element itself with a toast.
 */
const steps = [
  {
    elementType: GUIDE_COMPONENTS_TYPES['store-quota'],
    elementKey: 'orders',
    init: { ...next, title: '待发货订单', desc: '请在 18:00 前完成备货，超时会影响履约评分。' },
  },
  {
    elementType: GUIDE_COMPONENTS_TYPES.filter,
    init: { ...next, title: '筛选商品', desc: ['按销量或库存排序', '也可以只看有货的商品'] },
  },
  {
    elementType: 'notice',
    init: { ...next, title: '公告', desc: '仓库的通知会出现在这里。' },
  },
  {
    elementType: GUIDE_COMPONENTS_TYPES['tools-item'],
    elementKey: '查找商品',
    init: { desc: '按名称、规格或条码查找商品', onGuideElementClick: () => ZVModal.toast('查找商品') },
  },
];

type Options = Parameters<typeof guideManager.startGuide>[0];

/**
 * Options are spread last, so a caller's filterList or onGuideEnd would replace the ones given
 * here.
 */
const Start = ({ children, ...options }: Options & { children: string }) => (
  <Button
    type="normal"
    style={{ height: 44, paddingHorizontal: 12 }}
    onPress={() => {
      guideManager.updateCurGuidePage('workbench');
      void guideManager.startGuide({
        filterList: steps,
        onGuideEnd: () => ZVModal.toast('引导已完成'),
        ...options,
      });
    }}
  >
    {children}
  </Button>
);

const Demo = () => (
  <>
    <Piece name="guideManager" about="walks over the page below, in the theme chosen here">
      <ThemeLinks />
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <Start>逐项讲解</Start>
        <Start focusAnimeType="transform">开窗讲解</Start>
        <Start onlyConfirmCloseModal>必须确认</Start>
      </View>
    </Piece>
    <Piece name="GuideProvider" about="names the page; figures, filters and tools offer themselves to guides">
      <GuideProvider guidePage="workbench">
        <View style={{ gap: 12, marginHorizontal: -16, backgroundColor: '$page_bg_color' }}>
          <View style={{ backgroundColor: '$container_bg_color', paddingBottom: 12 }}>
            <Quotas data={figures} />
          </View>
          <Filter data={simpleFilters} />
          <GuideWrapper elementType="notice" style={{ alignSelf: 'flex-start', marginLeft: 16 }}>
            <Text style={{ padding: 8, color: '$text_color' }}>一号仓明日 5:00 开始收货</Text>
          </GuideWrapper>
          <Tools data={tools} style={{ marginTop: 120 }} />
        </View>
      </GuideProvider>
    </Piece>
  </>
);

export default {
  name: 'GUIDE_COMPONENTS_TYPES, GuideProvider, GuideWrapper, guideManager',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
