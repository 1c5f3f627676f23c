/*
 * Shows the library's quota components with a few sets of sample figures. Each set mixes complete
 * records with ones that lack a field or hold zero, so one render covers the different cases. The
 * interactive components share one handler, say, which answers a press with a toast of the quota's
 * name. Nothing is stored between presses.
 */
import {
  DGridQuotas,
  GridAttentionQuotas,
  GridQuotas,
  GridStoreQuotas,
  QuotaHorizontal,
  Quotas,
  StoreQuota,
  View,
  ZVModal,
} from 'common-components';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';

/**
 * Values in format are ready-made strings, with separators and percent signs already in place. The
 * comparison is given either by cycle and type codes or by a worded contrast_desc. Order matters,
 * because the shorter Quotas bar takes the first three: 今日订单, 销售额 and 待发货.
 */
const trends = [
  { name: '今日订单', format: '128', trend: 1, contrast_cycle: 1, contrast_type: 1, contrast_format: '+12%' },
  { name: '销售额', format: '86,210', trend: -1, contrast_desc: '较昨日', contrast_format: '-3.5%' },
  { name: '待发货', format: '6', jump_type: 'Page' },
  { name: '缺货', format: '0', trend: 0 },
  {
    name: '准时送达率',
    format: '98.2%',
    trend: 1,
    contrast_cycle: 2,
    contrast_type: 2,
    contrast_format: '+0.4',
  },
  { name: '客诉', format: '1', jump_type: 'Page' },
];
/**
 * The first record is also used alone for StoreQuota, so it should stay a complete one. The counts
 * add up: 12 visited and 5 not visited make 17 stores.
 */
const stores = [
  { name: '已拜访', value: 12, color: '#0DAF52', jump_type: 'Page' },
  { name: '未拜访', value: 5, color: '#FD615B', jump_type: 'Page' },
  { name: '总门店', value: 17 },
  { name: '新开门店', value: 2 },
];
/**
 * A value of 0 and a value left out are separate cases here, shown by the second and third
 * records.
 */
const attention = [
  { name: '待回访', value: 3, jump_type: 'Page' },
  { name: '合同到期', sub_label: '30天内', value: 0 },
  { name: '客户反馈', jump_type: 'Page' },
];
/**
 * The records cover progress of 86 out of 120, none out of 5, a target without a current figure,
 * and a current figure without a target. The final map wraps each one as { quota }, the shape
 * passed to DGridQuotas, and QuotaHorizontal takes the inner object out again.
 */
const targets = [
  { name: '销售额', current: 86, total: 120, unit: '万', action_type: 'page' },
  { name: '新品', current: 0, total: 5, unit: '种', current_color: '#FD615B', progress_color: '#FD615B' },
  { name: '回款', total: 32, unit: '万' },
  { name: '拜访', current: 8 },
].map(quota => ({ quota }));

const card = {
  margin: 12,
  paddingBottom: 8,
  borderRadius: 8,
  overflow: 'hidden',
  backgroundColor: '$container_bg_color',
} as const;

/**
 * The void operator drops whatever toast returns, so the handler itself gives undefined. A quota
 * without a name leads to an empty text.
 */
const say = (quota: { name?: string }) => void ZVModal.toast(quota.name ?? '');

const Demo = () => (
  <>
    <Piece
      name="Quotas"
      about="more than fit, which scroll; three, which share the width"
      style={{ marginHorizontal: -16 }}
    >
      {[6, 3].map(count => (
        <View key={count} style={card}>
          <Quotas data={trends.slice(0, count)} onPress={say} />
        </View>
      ))}
    </Piece>
    <Piece name="GridQuotas">
      <InThemes>
        <GridQuotas data={trends} columns={3} onPress={say} />
      </InThemes>
    </Piece>
    <Piece name="GridStoreQuotas">
      <InThemes>
        <GridStoreQuotas data={stores} onPress={say} />
      </InThemes>
    </Piece>
    <Piece name="StoreQuota">
      <StoreQuota data={stores[0]!} onPress={say} />
    </Piece>
    <Piece name="GridAttentionQuotas">
      <InThemes>
        <GridAttentionQuotas data={attention} onPress={say} />
      </InThemes>
    </Piece>
    {['horizontal', 'vertical_1', 'vertical_2', 'progress'].map(showType => (
      <Piece key={showType} name="DGridQuotas" about={showType}>
        <DGridQuotas data={targets} showType={showType} columns={2} onQuotaPress={say} />
      </Piece>
    ))}
    <Piece name="QuotaHorizontal">
      <InThemes>
        <QuotaHorizontal quota={targets[0]!.quota} onQuotaPress={say} />
      </InThemes>
    </Piece>
  </>
);

export default {
  name: 'DGridQuotas, GridAttentionQuotas, GridQuotas, GridStoreQuotas, QuotaHorizontal, Quotas, StoreQuota',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
