/*
 * Lists the lock-goods plans of one tab, page by page. The tab's status picks an entry of kinds,
 * which gives both the states to ask the server for and a function that makes the footer texts of
 * a plan. PlanRow draws the plan the same way in each tab and differs only by those texts, so a
 * new tab needs just a new entry in kinds.
 */
import { StyleSheet, Text, View } from 'react-native';
import { unitPrice, yuan } from '../../core/format/decimals';
import { words } from '../../core/format/words';
import { RefreshList } from '../../ui/lists/RefreshList';
import { usePages } from '../../ui/lists/usePages';
import { blocks } from '../../ui/theme/blocks';
import { fetchLockGoodsPlans, type LockGoodsPlan, pageSize } from './api';

/** For each tab: the states of the plans that it loads, and the last line of each plan. */
const kinds = {
  InExecution: { statusListStr: '2,3', footer: () => [] },
  Abnormal: {
    statusListStr: '5',
    // Two texts, which Line puts side by side in one row.
    footer: (plan: LockGoodsPlan) => [
      words`待配送: ${plan.waitSendNumStr}`,
      words`已完成: ${plan.alreadySendNumStr}`,
    ],
  },
  Completed: {
    statusListStr: '6',
    footer: (plan: LockGoodsPlan) => [words`已完成: ${plan.alreadySendNumStr}`],
  },
} satisfies Record<string, { statusListStr: string; footer: (plan: LockGoodsPlan) => string[] }>;

/**
 * Follows the keys of kinds. This works because satisfies checks the entries without widening the
 * keys to string.
 */
export type PlanStatus = keyof typeof kinds;

/** One line of a plan; a second text gets the last third of the width. */
const Line = ({ texts: [text, beside] }: { texts: string[] }) => (
  <View style={styles.line}>
    <Text style={[blocks.grey, styles.wide]}>{text}</Text>
    {beside !== undefined && <Text style={[blocks.grey, styles.narrow]}>{beside}</Text>}
  </View>
);

/**
 * An empty footer, as for plans in execution, leaves out the whole part, so no rule is drawn with
 * nothing under it.
 */
function PlanRow({ plan, footer }: { plan: LockGoodsPlan; footer: string[] }) {
  return (
    <View style={blocks.block}>
      <Text style={[blocks.title, blocks.ruleBelow, styles.part]}>{words`锁货单ID： ${plan.planId}`}</Text>
      <View style={[styles.part, styles.body]}>
        <Text style={blocks.title}>{plan.supplierName}</Text>
        <Text style={blocks.title}>{words`${plan.skuId}/${plan.skuName}`}</Text>
        <Line
          texts={[words`下单总量: ${plan.totalNum}/${plan.priceUnit}`, `单价: ${unitPrice(plan.price)}元`]}
        />
        <Line texts={[`总金额: ${yuan(plan.totalAmount)}元`, words`锁货天数: ${plan.totalDay}天`]} />
        <Line texts={[words`单据创建时间: ${plan.ctStr}`]} />
      </View>
      {footer.length > 0 && (
        <View style={[styles.part, blocks.ruleAbove]}>
          <Line texts={footer} />
        </View>
      )}
    </View>
  );
}

/** The lock-goods plans of one tab. */
export function LockGoodsList({ status }: { status: PlanStatus }) {
  const { statusListStr, footer } = kinds[status];
  // statusListStr is passed as the key as well as used in the request, so that the pages belong to
  // one set of states.
  const { list } = usePages(page => fetchLockGoodsPlans(statusListStr, page), [statusListStr], { pageSize });
  return (
    <RefreshList
      {...list}
      keyExtractor={({ planId }) => String(planId)}
      item={plan => <PlanRow plan={plan} footer={footer(plan)} />}
    />
  );
}

const styles = StyleSheet.create({
  part: { paddingVertical: 12 },
  body: { gap: 6 },
  line: { flexDirection: 'row', gap: 8 },
  wide: { flex: 2 },
  narrow: { flex: 1 },
});
