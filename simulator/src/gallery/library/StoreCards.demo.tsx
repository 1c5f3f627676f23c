/*
 * Shows store cards, a store link and a row of buttons, from a full record and a sparse one. The
 * full record comes from store(), which Demo calls on each render, and StoreCard connects it to
 * handlers that name the pressed part in a toast. The tags, buttons and toasts of the different
 * pieces come from the shared helpers tag, steps and say. In the full record the goods have
 * pictures except 大葱, whose picture is left empty to show that case.
 */
import { BasicLink, BottomButtons, Store, View, ZVModal } from 'common-components';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';
import { goodsPicture } from './samplePictures';

/**
 * Unix time in seconds, hence the division by 1000. The added 93,600 seconds are 26 hours. It is
 * worked out once when the module loads, so the deadline does not move when the page renders
 * again.
 */
const soon = Math.floor(Date.now() / 1000) + 93_600;
/**
 * Appends 1A, the alpha byte of an eight-digit hex colour, which is 26 of 255 or about 10%. Thus
 * #3072F6 gives the background #3072F61A under text in the full colour. The colour must be in
 * six-digit hex form; a theme token or a short form would not make a valid result.
 */
const tag = (name: string, colour: string) => ({
  name,
  style: { bg_color: `${colour}1A`, font_color: colour },
});

/**
 * Used as op_info of both stores and as the buttons of BottomButtons. The array is shared, not
 * copied, even though store() builds a new record around it.
 */
const steps = ['签到', '下单', '回款', '客诉', '备注', '转交'].map(name => ({ name }));

/** A new record each time, because the card adds alerts to it. */
const store = () => ({
  tpl_type: 'H',
  base_info: {
    company_info: { company_name: '大兴二号店（京开路农贸市场店）' },
    main_tag: [tag('新店', '#3072F6'), tag('月结', '#0DAF52')],
    assist_tag: [tag('冷链', '#3072F6'), tag('周二送货', '#FF9600')],
    assist_info_list: ['3天未下单'],
    assist_info: {
      company_id: 'M20817',
      address: '京开路18号农贸市场二层东门',
      distance: '1.2km',
      bd_name: '周宁',
      driver_name: '李师傅',
      owner: { owner_type: 1, label: '私海' },
    },
  },
  company_position_maintain_info: {
    is_add_next_plan: 0,
    is_attention: 0,
    remark: '早上六点前送到后门',
    visit_plan_info: {
      editable: true,
      plan_target: [{ tag: '新品', target: '铺货 3 种冷冻蔬菜' }, { target: '收回上月货款' }],
      complete_actions: [
        { action_desc: '门店签到', action_status: 3, action_status_name: '已完成' },
        { action_desc: '拍摄货架', action_status: 1, action_status_name: '未完成' },
      ],
    },
  },
  alert_info: [{ name: '距拜访截止', end_time: soon }, { name: '上月货款还差 3,280.00 元' }],
  data_info: [
    { name: '本月下单', format: '12', trend: 1, contrast_cycle: 3, contrast_type: 1, contrast_format: '+3' },
    { name: '客单价', format: '386.50', trend: -1, contrast_desc: '较上月', contrast_format: '-12%' },
    { name: '待回款', format: '3,280', jump_type: 'Page' },
    { name: '在售品类', format: '46', trend: 0 },
    { name: '客诉', format: '2', jump_type: 'Page' },
  ],
  business_info: {
    data_type: 'month',
    has_reward: 1,
    list: [
      { quota_name: '销售额', quota_unit: '¥', assess_target: 20000, assess_actual: 12860 },
      { quota_name: '新品', assess_target: 5, assess_actual: 0, assess_status: 40 },
    ],
  },
  goods_info: ['番茄', '西兰花', '大葱', '青椒', '土豆'].map(name => ({
    name,
    desc: '近7天未买',
    sku_pic: name === '大葱' ? '' : goodsPicture(name),
  })),
  op_info: steps,
});

/**
 * Accepts null as well as undefined, since fields of the library's records may be either, and
 * shows an empty text for both.
 */
const say = (text?: string | null) => void ZVModal.toast(text ?? '');

/**
 * The three entries differ on purpose: one with an icon and a number, one with a number alone, one
 * with neither.
 */
const link = {
  company_name: '大兴二号店',
  main_tags: [tag('新店', '#3072F6')],
  assist_list: [
    { icon_name: 'ic_notice', desc: '客诉 2', text_color: '#FD615B' },
    { desc: '本月订单 12', text_color: '#3072F6' },
    { desc: '联系人', text_color: '#3072F6' },
  ],
};

/**
 * Each handler picks its text from the argument it receives, so a toast tells which record part
 * was passed. The plan handler says 修改计划 when it is given a plan and 加入计划 when it is not. Taking
 * the prop type from store() keeps the two in step when the record changes.
 */
const StoreCard = ({ data }: { data: ReturnType<typeof store> }) => (
  <Store
    data={data}
    onPress={({ company_info }) => say(company_info?.company_name)}
    onLongPress={({ address }) => say(address)}
    onFollowPress={() => say('关注')}
    onRemarkPress={() => say('备注')}
    onPlanPress={plan => say(plan ? '修改计划' : '加入计划')}
    onQuotaPress={({ name }) => say(name)}
    onCategoryPress={({ quota_name }) => say(quota_name)}
    onGoodPress={({ name }) => say(name)}
    onButtonPress={({ name }) => say(name)}
    onMenuPress={({ name }) => say(name)}
  />
);

/**
 * The second Store gets its name directly in base_info instead of in company_info, has an empty
 * remark and passes no handlers. Its two buttons are the first two steps, 签到 and 下单.
 */
const Demo = () => (
  <>
    <Piece name="Store" about="with all there is" style={{ marginHorizontal: -16 }}>
      <InThemes>
        <StoreCard data={store()} />
      </InThemes>
    </Piece>
    <Piece name="Store" about="a merchant with little to tell" style={{ marginHorizontal: -16 }}>
      <Store
        data={{
          tpl_type: 'A',
          base_info: { name: '顺义店', assist_info: { poi_id: 31, person_name: '王店长' } },
          alert_info: [{ name: '证照即将到期' }],
          company_position_maintain_info: { is_attention: 1, remark: '' },
          op_info: steps.slice(0, 2),
        }}
      />
    </Piece>
    <Piece name="BasicLink">
      <InThemes>
        <BasicLink
          data={link}
          style={{ padding: 12 }}
          onPress={({ company_name }) => say(company_name)}
          onLinkPress={({ desc }) => say(desc)}
        />
      </InThemes>
    </Piece>
    <Piece name="BottomButtons" about="the rest in a menu" style={{ marginHorizontal: -4 }}>
      <View style={{ backgroundColor: '$container_bg_color' }}>
        <BottomButtons
          buttons={steps}
          onPress={({ name }) => say(name)}
          onMenuPress={({ name }) => say(name)}
        />
      </View>
    </Piece>
  </>
);

export default {
  name: 'BasicLink, BottomButtons, Store',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
