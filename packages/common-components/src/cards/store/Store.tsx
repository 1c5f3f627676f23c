/*
 * Puts a store's card together from sections: head, alerts, figures, targets, goods, visit plan
 * and a row of buttons. Each section gets its part of the record and its own callbacks, and those
 * for alerts, targets, goods and buttons draw nothing when their part is empty. The card keeps no
 * state. The one thing it changes is the list of alerts, which has to happen before the sections
 * are drawn.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { changeable, entriesOf } from '../../common/commonUtils';
import { CStyleSheet, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { cardMetrics } from '../parts/cardMetrics';
import { Quotas } from '../quotas/Quotas';
import type { TrendQuota } from '../quotas/QuotaTile';
import { BottomButtons, type CardButton } from './BottomButtons';
import { type AssessmentItem, type AssessmentRecord, Category } from './Category';
import { type StoreAlert, StoreAlerts } from './StoreAlerts';
import { type StoreGoodRecord, StoreGoods } from './StoreGoods';
import { StoreHead, type StoreHeadEvents } from './StoreHead';
import type { ExtraRecord, HeadRecord, VisitPlanRecord } from './storeTypes';
import { VisitPlan } from './VisitPlan';

/**
 * The type parameters keep the caller's own record types, so that a callback returns a quota,
 * item, good or button with all its fields.
 */
interface StoreRecord<Quota, Item, Good, Button> {
  /** One letter, which decides whose name is shown: the merchant's, the driver's or the salesman's. */
  tpl_type?: string | null;
  base_info?: HeadRecord | null;
  /**
   * Feeds two sections: the head reads the follow, remark and next-plan fields, and the visit plan
   * reads its own record.
   */
  company_position_maintain_info?: ExtraRecord | null;
  alert_info?: StoreAlert[] | null;
  data_info?: readonly Quota[] | null;
  business_info?: AssessmentRecord<Item> | null;
  goods_info?: readonly Good[] | null;
  op_info?: readonly Button[] | null;
}

interface Props<Quota, Item, Good, Button> extends StoreHeadEvents<HeadRecord> {
  data: StoreRecord<Quota, Item, Good, Button>;
  /** A single alert rolls too. */
  loop?: boolean;
  showButtons?: boolean;
  /** Called with a plan to change it, and without one to add the store to the next plan or to remove it. */
  onPlanPress?: (plan?: VisitPlanRecord) => void;
  onQuotaPress?: (quota: Quota, index: number) => void;
  onScrollBeginDrag?: (quotas: readonly Quota[]) => void;
  quotaStyle?: StyleProp<Themed<ViewStyle>>;
  quotaWidth?: number;
  onCategoryPress?: (item: Item, index: number, dataType?: string) => void;
  onGoodPress?: (good: Good) => void;
  /**
   * The index is the place in `op_info`, while that of `onMenuPress` starts at 0 with the first
   * button in the menu.
   */
  onButtonPress?: (button: Button, index: number) => void;
  onMenuPress?: (button: Button, index: number) => void;
  onMorePress?: () => void;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** A store as a salesman sees it: contacts, alerts, figures and buttons. */
export function Store<
  Quota extends TrendQuota,
  Item extends AssessmentItem,
  Good extends StoreGoodRecord,
  Button extends CardButton,
>(props: Props<Quota, Item, Good, Button>) {
  const { data, loop = true, showButtons = true, onPlanPress } = props;
  const { company_position_maintain_info: extra } = data;
  // Without alerts this is a new empty list, `alert` is undefined and nothing is added.
  const alerts = changeable(data.alert_info ?? []);
  // One alert [a] becomes [a, a]. On the next render `others` holds the second, so the list stays
  // at two.
  const [alert, ...others] = entriesOf(alerts);
  // Only two or more alerts roll. The copy stays in the record, so that the next render doesn't add another.
  if (loop && alert && others.length === 0) alerts.push(alert);
  // Only the head and the alerts get the side margin here. The sections below span the card's full
  // width and set their own insets, which lets the goods scroll up to its edge. The head's plan
  // button calls `onPlanPress` with no argument, whereas the visit plan gets the callback itself
  // and can pass a plan. A missing `base_info` becomes an empty record, so the head is still
  // drawn.
  return (
    <View style={[styles.card, props.style]}>
      <View style={styles.content}>
        <View style={{ marginHorizontal: cardMetrics.padding }}>
          <StoreHead
            type={data.tpl_type}
            data={data.base_info ?? {}}
            extra={extra}
            onPress={props.onPress}
            onLongPress={props.onLongPress}
            onFollowPress={props.onFollowPress}
            onRemarkPress={props.onRemarkPress}
            onPlanPress={() => onPlanPress?.()}
          />
          <StoreAlerts data={alerts} />
        </View>
        <Quotas
          data={data.data_info}
          itemStyle={props.quotaStyle}
          itemWidth={props.quotaWidth}
          onPress={props.onQuotaPress}
          onScrollBeginDrag={props.onScrollBeginDrag}
        />
        <Category data={data.business_info} onCategoryPress={props.onCategoryPress} />
        <StoreGoods data={data.goods_info} onPress={props.onGoodPress} />
        <VisitPlan plan={extra?.visit_plan_info} onPlanPress={onPlanPress} />
      </View>
      {showButtons && (
        <BottomButtons
          buttons={data.op_info}
          onPress={props.onButtonPress}
          onMenuPress={props.onMenuPress}
          onMorePress={props.onMorePress}
        />
      )}
    </View>
  );
}

/**
 * The content clips what runs over its edges, but the card doesn't, so the row of buttons lies
 * outside of that clipping. The content pads only top and bottom.
 */
const styles = CStyleSheet.create({
  card: {
    marginHorizontal: cardMetrics.margin,
    marginBottom: cardMetrics.margin,
    borderRadius: cardMetrics.borderRadius,
    backgroundColor: '$container_bg_color',
  },
  content: { paddingVertical: cardMetrics.padding, overflow: 'hidden' },
});
