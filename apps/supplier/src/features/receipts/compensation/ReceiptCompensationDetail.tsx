/*
 * Shows one compensation slip: a head with its state and amounts, a paged list of the goods behind
 * it, and buttons to confirm or dispute it. The slip comes ready in the screen's params; only its
 * goods are fetched, by `deductionNo`. `slipState` turns `itemStatus` into flags that choose the
 * amount, the extra line and the buttons, while `useSlipAnswers` asks, sends the answer and closes
 * the page.
 */
import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { StyleSheet, Text, View } from 'react-native';
import { times, yuan } from '../../../core/format/decimals';
import { figure } from '../../../core/format/words';
import { type Fact, Facts } from '../../../ui/Facts';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { RefreshList } from '../../../ui/lists/RefreshList';
import { pullForMore, usePages } from '../../../ui/lists/usePages';
import { SectionCard } from '../../../ui/SectionCard';
import { StatusTag } from '../../../ui/StatusTag';
import { StepBar } from '../../../ui/StepBar';
import { ThemedButton } from '../../../ui/ThemedButton';
import { blocks } from '../../../ui/theme/blocks';
import { type CompensationSkuRow, type CompensationSlip, fetchCompensatedGoods, pageSize } from './api';
import { SplitAmount } from './SplitAmount';
import { slipState } from './slipStates';
import { useSlipAnswers } from './useSlipAnswers';

interface Params {
  item?: CompensationSlip;
  /** Called after an answer, just before the page closes. */
  callback?: () => void;
}

const factsOf = (row: CompensationSkuRow): Fact[] => [
  ['下单日期：', row.datekey],
  ['差价：', `¥${yuan(row.priceDiff)}`],
  ['调价后当日销量：', yuan(row.saleAmount)],
  ['补偿类型：', row.changeTypeStr],
];

/**
 * The amount is worked out here, as no field of the row holds it: 12 sold at a difference of 0.5
 * make 6 yuan.
 */
const SkuCard = ({ row }: { row: CompensationSkuRow }) => (
  <SectionCard
    title={`${row.skuId ?? ''}-${row.skuName ?? ''}`}
    state={
      <Text style={styles.compensation}>
        应付补偿金额 ¥<SplitAmount value={times(row.saleAmount, row.priceDiff)} sizes={[15, 12]} />
      </Text>
    }
  >
    <Facts facts={factsOf(row)} />
  </SectionCard>
);

/**
 * Merges this screen into the host's `ScreenParams`, which lets
 * `ScreenProps<'ReceiptCompensationDetail'>` below know the type of `params`.
 */
declare module '@zv/host' {
  interface ScreenParams {
    ReceiptCompensationDetail: Params;
  }
}

/** 账单明细 of a [进价补偿单]: what the supplier owes for goods whose purchase price was changed. */
export function ReceiptCompensationDetail({ history, params }: ScreenProps<'ReceiptCompensationDetail'>) {
  // Without an item the status is undefined, and `slipState` falls back to the in-dispute state,
  // which has no `canConfirm`: the page then opens without buttons.
  const slip = params.item ?? ({} as CompensationSlip);
  const state = slipState(slip.itemStatus);
  const { confirm, dispute } = useSlipAnswers(slip, history, params.callback);
  // The same `pageSize` goes into the request and to `usePages`, so change it only in the api
  // module. A null answer arrives here as an empty object, and its missing total is counted as 0
  // in the head.
  const { list, answer } = usePages(
    page => fetchCompensatedGoods(slip.deductionNo, page),
    [slip.deductionNo],
    { pageSize, endsShort: true },
  );
  // Status 1 puts `ext7` on top, every other status `deductionMoney`; status 5 adds `ext7` on a
  // line of its own. Status 1 offers confirming, and disputing too if `deductionStatus` is the
  // number 1, since the comparison is strict. Status 4 offers confirming alone.
  return (
    <View style={blocks.page}>
      <SCMHeader title="账单明细" onPressLeft={() => history.goBack()}>
        <View style={styles.head}>
          <View style={styles.kind}>
            <Text style={styles.kindText}>[进价补偿单]</Text>
            <StatusTag colour={state.colour}>{state.tag}</StatusTag>
          </View>
          <Text style={styles.kindText}>
            {state.isUnpaid ? '应付' : '实付'}{' '}
            <SplitAmount value={state.isUnpaid ? slip.ext7 : slip.deductionMoney} sizes={[28, 22]} />
          </Text>
          <View style={styles.line} />
          <View style={styles.row}>
            <Text style={blocks.grey}>进价补偿单ID</Text>
            <Text style={[blocks.text, styles.number]}>{slip.deductionNo}</Text>
            <Text style={blocks.grey}>共计{figure(answer && (answer.total ?? 0))}条</Text>
          </View>
          {state.tellsPayable && (
            <View style={styles.row}>
              <Text style={blocks.grey}>应付赔偿款</Text>
              <Text style={[blocks.text, styles.number]}>{slip.ext7}</Text>
            </View>
          )}
        </View>
      </SCMHeader>
      <RefreshList
        {...list}
        {...pullForMore}
        onEndReachedThreshold={0.5}
        keyExtractor={(_row, index) => String(index)}
        item={row => <SkuCard row={row} />}
      />
      {state.canConfirm && (
        <StepBar>
          {state.canDispute && slip.deductionStatus === 1 && (
            <ThemedButton radius={false} type="default" size="large" onPress={dispute}>
              我有异议
            </ThemedButton>
          )}
          <ThemedButton radius={false} type="primary" size="large" onPress={confirm}>
            确认
          </ThemedButton>
        </StepBar>
      )}
    </View>
  );
}

/**
 * `head` centres its children, so `line` and `row` need `alignSelf: 'stretch'` to fill the width.
 * `number` takes the free space and pushes the count to the right edge.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 8, paddingHorizontal: 15 },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  kindText: { fontSize: 16, color: appTheme.$color_text_base },
  line: { alignSelf: 'stretch', height: StyleSheet.hairlineWidth, backgroundColor: appTheme.$color_hint },
  row: { alignSelf: 'stretch', flexDirection: 'row', gap: 8 },
  number: { flex: 1 },
  compensation: { fontSize: 12, color: '#FF5500' },
});
