/*
 * Shows one return from the item handed over by the list, without fetching it again, and lets the
 * supplier answer it. The button at the foot opens the panel, the panel hands its choice to
 * `confirm`, and `confirm` sends it. Once the server has accepted, the new status is announced to
 * the list, the panel closes and the page goes back. Closing the page then also emits the event
 * for a reload.
 */
import type { ScreenProps } from '@zv/host';
import { loadingToast, shortToast } from '@zv/toasts';
import { useEffect, useState } from 'react';
import { DeviceEventEmitter, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { timeOfSeconds } from '../../../core/format/dates';
import { times } from '../../../core/format/decimals';
import { Facts } from '../../../ui/Facts';
import { Field } from '../../../ui/Field';
import { NavBar } from '../../../ui/headers/NavBar';
import { showModal } from '../../../ui/overlays/showModal';
import { ExplanationIcon } from '../../../ui/pictures/lineIcons';
import { SectionCard } from '../../../ui/SectionCard';
import { StepBar } from '../../../ui/StepBar';
import { ThemedButton } from '../../../ui/ThemedButton';
import { blocks } from '../../../ui/theme/blocks';
import { useSubmit } from '../../../ui/useSubmit';
import type { StatusChoice } from '../ReceiptTotalHeader';
import { answerReturn, type ReturnInfo } from './api';
import { ReturnConfirmPanel } from './ReturnConfirmPanel';
import {
  awaitsPurchaser,
  awaitsSupplier,
  ReturnStatusTag,
  refusedByPurchaser,
  refusedBySupplier,
  returnAnswered,
  shipped,
} from './returnStatus';

interface Params {
  /**
   * The button at the foot shows for 1 or for a return that awaits the supplier. With 0 the status
   * alone decides, and the condition yields a boolean, so no stray 0 is rendered.
   */
  item: ReturnInfo;
  /** 1: the user has opened it to answer. */
  isConfirm?: 0 | 1;
  /**
   * The list's filter choices, whose labels take precedence over those of the tags. Without them
   * the tags' labels are used.
   */
  tabTitles?: StatusChoice[];
}

/**
 * Shows the purchaser's reason with one button to dismiss it. The page offers it just for returns
 * in the state `refusedByPurchaser`.
 */
const explain = (reason?: string) =>
  showModal({ title: '', content: reason, btns: [{ text: '我知道了', active: true }] });

/**
 * Adds this screen's params to the host's interface, which is what types `params` below. The key
 * has to match the name that the list passes to `history.push`.
 */
declare module '@zv/host' {
  interface ScreenParams {
    ReturnReceiptDetail: Params;
  }
}

/** 退货单明细: one return, which the supplier agrees to or refuses. */
export function ReturnReceiptDetail({ history, params }: ScreenProps<'ReturnReceiptDetail'>) {
  // `item` is the list's copy from the moment of the tap, so its status doesn't change here after
  // an answer.
  const { item, isConfirm, tabTitles = [] } = params;
  // The expected weight gives the planned sums; the real weight is shown only for a shipped
  // return. With 10 expected, 9 real and a price of 2, the amounts are 20 planned and 18 actual.
  const { status, price, expectWeight, realWeight } = item;
  // The panel stays mounted and is merely shown or hidden, so its input survives a failed attempt.
  const [confirmModalVisible, setConfirmModalVisible] = useState(false);

  // The lists that show returns reload, however this page is closed.
  useEffect(() => () => void DeviceEventEmitter.emit('refresh'), []);

  // `busy` goes to the panel to disable its button while the answer is on its way.
  const [confirm, busy] = useSubmit(async (isAgreed: boolean, reason: string) => {
    // If the server doesn't accept the answer, nothing is announced and the panel stays open with
    // the reason, ready for another try.
    if (!(await loadingToast.during(answerReturn(item.returnNo, isAgreed, reason)))) return;
    // Mirrors what the answer leads to: after a yes the purchaser is next (2), after a no the
    // return is refused by the supplier (7).
    const answered = { ...item, status: isAgreed ? awaitsPurchaser : refusedBySupplier };
    // Sent before going back, so the row already has its new status when the list is seen again,
    // without waiting for the reload.
    DeviceEventEmitter.emit(returnAnswered, answered);
    shortToast('确认成功', { position: 'center' });
    setConfirmModalVisible(false);
    history.goBack();
  });

  // For status 2 the filter says 待采购审批 but the tag 待审批. A cancelled return (0) isn't among the
  // filter's choices and falls back to its tag. The choice 全部 has no value, so it can't match a
  // status.
  const { label, bgColor } = tabTitles.find(({ value }) => value === status) ?? ReturnStatusTag(status);
  return (
    <View style={blocks.page}>
      <NavBar navTitle="退货单明细" onLeftPress={() => history.goBack()} />
      <ScrollView contentContainerStyle={styles.content}>
        <SectionCard>
          <Text style={styles.sum}>退货金额: ￥{times(expectWeight, price)}</Text>
          {status === shipped && <Text style={styles.sum}>实际退货金额: ￥{times(realWeight, price)}</Text>}
          <Text style={styles.sum}>退货数量: {expectWeight}</Text>
          {status === shipped && <Text style={styles.sum}>实际退货数量: {realWeight}</Text>}
          <View style={[styles.facts, blocks.ruleAbove]}>
            <Facts isLong facts={[['退货单ID', item.returnNo]]} />
            <View style={styles.status}>
              <Field isLong label="退货单状态" style={styles.state}>
                <Text style={{ color: bgColor }}>{label}</Text>
              </Field>
              {status === refusedByPurchaser && (
                <Pressable
                  accessibilityRole="button"
                  accessibilityLabel="不通过原因"
                  hitSlop={11}
                  style={styles.reason}
                  onPress={() => explain(item.failReason)}
                >
                  <ExplanationIcon />
                </Pressable>
              )}
            </View>
            <Facts
              isLong
              facts={[
                ['退货时间', timeOfSeconds(item.cT)],
                ['退货原因', item.returnReason],
              ]}
            />
          </View>
        </SectionCard>
        <SectionCard title={<Text style={styles.heading}>采购单详情</Text>}>
          <Facts
            isLong
            facts={[
              ['采购单ID：', item.procurementOrder],
              ['采购单行ID', item.procurementItem],
              ['仓库名称', item.curWareName],
              ['SKUID', item.skuId],
              ['SKU名称', item.skuName],
              ['计价单位', item.priceUnit],
            ]}
          />
        </SectionCard>
      </ScrollView>
      {(isConfirm || status === awaitsSupplier) && (
        <StepBar>
          <ThemedButton
            radius={false}
            type="primary"
            size="large"
            onPress={() => setConfirmModalVisible(true)}
          >
            去确认
          </ThemedButton>
        </StepBar>
      )}
      <ReturnConfirmPanel
        visible={confirmModalVisible}
        busy={busy}
        onClose={() => setConfirmModalVisible(false)}
        onConfirm={confirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 20 },
  sum: { ...blocks.title, fontSize: 16, lineHeight: 24, fontVariant: ['tabular-nums'] },
  facts: { gap: 8, marginTop: 4, paddingTop: 12 },
  status: { flexDirection: 'row', alignItems: 'center' },
  state: { flexShrink: 1 },
  reason: { marginLeft: 8 },
  heading: { fontSize: 20, fontWeight: 'bold', color: '#333333' },
});
