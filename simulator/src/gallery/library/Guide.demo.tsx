import {
  Button,
  CommonIcon,
  Grid,
  GUIDE_COMPONENTS_TYPES,
  GuideProvider,
  GuideWrapper,
  guideManager,
  Text,
  View,
  ZVModal,
} from '@zv/common-components';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { ThemeLinks } from './ChosenTheme';

const figures = [
  { name_en: 'gmv', name: '今日成交额', value: '12,680.50' },
  { name_en: 'orders', name: '待发货订单', value: '36' },
  { name_en: 'lack', name: '缺货商品', value: '4' },
];
const tools = [
  { jump_content: 'visit', name: '门店拜访', icon: 'ic_position' },
  { jump_content: 'price', name: '调整报价', icon: 'ic_edit' },
  { jump_content: 'photo', name: '拍照留档', icon: 'ic_camera' },
  { jump_content: 'search', name: '查找商品', icon: 'ic_search' },
] as const;

const { 'store-quota': quota, 'tools-item': tool } = GUIDE_COMPONENTS_TYPES;
const steps = [
  {
    elementType: quota,
    elementKey: 'orders',
    init: { title: '待发货订单', desc: '请在 18:00 前完成备货，超时会影响履约评分。', btnName: '下一步' },
  },
  {
    elementType: quota,
    elementKey: 'lack',
    init: { title: '缺货商品', desc: ['点按查看缺货明细', '补货后自动恢复供应'], btnName: '下一步' },
  },
  {
    elementType: tool,
    elementKey: 'search',
    init: { desc: '按名称、规格或条码查找商品', onGuideElementClick: () => ZVModal.toast('查找商品') },
  },
];

type Options = Parameters<typeof guideManager.startGuide>[0];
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

const Figure = ({ name, value }: (typeof figures)[number]) => (
  <View style={{ padding: 8, gap: 4 }}>
    <Text style={{ color: '$text_color', fontSize: '$font_size_xl', fontWeight: 'bold' }}>{value}</Text>
    <Text style={{ color: '$text_color_secondary', fontSize: '$font_size_hint' }}>{name}</Text>
  </View>
);

const Demo = () => (
  <>
    <Piece name="GuideProvider" about="the theme of the guides">
      <ThemeLinks />
    </Piece>
    <Piece
      name="guideManager"
      about="walks over the page below"
      style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}
    >
      <Start>逐项讲解</Start>
      <Start focusAnimeType="transform">开窗讲解</Start>
      <Start onlyConfirmCloseModal backCloseAble={false}>
        必须确认
      </Start>
    </Piece>
    <Piece name="GuideWrapper" about="offers its element to guides" style={{ gap: 300 }}>
      <GuideProvider guidePage="workbench">
        <View
          style={{
            flexDirection: 'row',
            justifyContent: 'space-between',
            backgroundColor: '$container_bg_color',
          }}
        >
          {figures.map(figure => (
            <GuideWrapper
              key={figure.name_en}
              elementType={quota}
              elementKey={figure.name_en}
              elementData={figure}
            >
              <Figure {...figure} />
            </GuideWrapper>
          ))}
        </View>
        <Grid
          data={tools}
          renderItem={({ jump_content, name, icon }) => (
            <GuideWrapper elementType={tool} elementKey={jump_content}>
              <View style={{ alignItems: 'center', gap: 6, paddingVertical: 4 }}>
                <CommonIcon name={icon} size={24} color="$primary_color" />
                <Text style={{ color: '$text_color', fontSize: '$font_size_hint' }}>{name}</Text>
              </View>
            </GuideWrapper>
          )}
        />
      </GuideProvider>
    </Piece>
  </>
);

export default {
  name: 'GUIDE_COMPONENTS_TYPES, GuideProvider, GuideWrapper, guideManager',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
