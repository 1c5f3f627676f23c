/*
 * Shows one changed price from the record passed by the list and sends the supplier's answer.
 * Accepting calls `decide` directly. Refusing first asks for a reason in a dialog and then calls
 * the same `decide`. After an accepted answer the page announces the new state, goes back and
 * shows a toast; after a refused one it stays open and can be answered again.
 */
import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { Modal } from '@zv/legacy-kit';
import { loadingToast, shortToast } from '@zv/toasts';
import { useRef } from 'react';
import { DeviceEventEmitter, StyleSheet, Text, TextInput, View } from 'react-native';
import { BarButton, BottomBar } from '../../../ui/BottomBar';
import { DeadlineText } from '../../../ui/DeadlineText';
import { Facts } from '../../../ui/Facts';
import { SectionCard } from '../../../ui/SectionCard';
import { blocks } from '../../../ui/theme/blocks';
import { useGuarded, useSubmit } from '../../../ui/useSubmit';
import { ReceiptPage } from '../ReceiptPage';
import { decidePrice, type PriceAdjustInfo } from './api';
import { priceDecided, waitsForSupplier } from './PriceAdjustItem';

/**
 * The codes that are sent as the answer. They aren't the states of the record: a sent 1 leads to
 * state 5, and a sent 2 to state 2.
 */
type Decision = 1 | 2;
const accept = 1;
const reject = 2;
/**
 * The state is set here without asking the server, so it has to match what the list's stamps
 * expect: 5 for 生效, 2 for 调整失败.
 */
const results = {
  [accept]: { status: 5, message: '价格调整成功' },
  [reject]: { status: 2, message: '价格调整未生效' },
};

/** `undefined` if the user cancels. The page can't redraw the open dialog, so the field keeps its text. */
const askForReason = (typed: string) =>
  new Promise<string | undefined>(resolve => {
    // Starts with the earlier text, so 确定 without any typing sends that text again and not an
    // empty reason.
    let reason = typed;
    const field = (
      <TextInput
        multiline
        accessibilityLabel="拒绝原因"
        style={styles.reason}
        defaultValue={typed}
        onChangeText={text => {
          reason = text;
        }}
      />
    );
    // The promise is settled by one of the two buttons: 取消 gives `undefined`, 确定 the text, which
    // may be empty.
    Modal.alert('请输入拒绝原因', field, [
      { text: '取消', style: { color: appTheme.$color_text_third }, onPress: () => resolve(undefined) },
      { text: '确定', onPress: () => resolve(reason) },
    ]);
  });

/**
 * Tells the host's types which parameters belong to this screen name, so `ScreenProps` can type
 * `params` here.
 */
declare module '@zv/host' {
  interface ScreenParams {
    ReceiptDetailPriceAdjust: PriceAdjustInfo;
  }
}

/** 调整单详情: a changed price, which the supplier accepts or rejects before its deadline. */
export function ReceiptDetailPriceAdjust({ history, params }: ScreenProps<'ReceiptDetailPriceAdjust'>) {
  // The page can be drawn without parameters. The buttons need a status of 1, so `params.id` is
  // read only when a record is there.
  const info: Partial<PriceAdjustInfo> = params ?? {};

  /** The reason typed last, in case the server refuses the answer. */
  const unheard = useRef('');
  // Both buttons share one `useSubmit`, because the server would also accept a second answer.
  const [decide, busy] = useSubmit(async (decision: Decision, reason?: string) => {
    // A falsy result means that the answer wasn't accepted. Returning here keeps the row's state,
    // the page and the typed reason.
    if (!(await loadingToast.during(decidePrice(params.id, decision, reason)))) return;
    const { status, message } = results[decision];
    // Sent before going back, while the list under this page can already change its row by `id`.
    DeviceEventEmitter.emit(priceDecided, { ...params, status });
    history.goBack('refresh');
    // A toast of the kit would disappear when the list under this page reloads.
    shortToast(message, { duration: 3000 });
  });
  // The guard spans the dialog and the request, so a second tap on 拒绝 can't open another dialog
  // meanwhile.
  const [refuse] = useGuarded(async () => {
    const reason = await askForReason(unheard.current);
    // Compared with `undefined` on purpose: an empty reason is a valid answer and is sent. After a
    // cancel the stored reason stays as it was, so the cancelled text is forgotten.
    if (reason === undefined) return;
    unheard.current = reason;
    await decide(reject, reason);
  });

  const head = (
    <View style={styles.head}>
      <Text style={styles.kind}>【单价调整单】</Text>
      <Text style={styles.price}>{info.priceStr}</Text>
      <Facts
        isApart
        facts={[
          ['调整后金额', info.priceStr],
          ['调整前金额', info.lastPriceStr],
          ['调整额', info.diffPriceStr],
          ['下单量', info.expectWeightStr],
          ['实收量', info.instockWeightStr],
        ]}
      />
      <View style={blocks.ruleBelow} />
      <Facts
        isApart
        facts={[
          ['调整单ID', info.id],
          ['仓库名称 ', info.warehouseName],
          ['业务日期', info.uTStr],
          ['账单日期', info.orderTimeStr],
        ]}
      />
    </View>
  );
  // Depends on the status alone. A deadline that has passed doesn't remove the buttons.
  const foot = info.status === waitsForSupplier && (
    <BottomBar>
      <DeadlineText
        deadline={info.confirmDeadline}
        colour={appTheme.$global_important}
        style={[blocks.grey, styles.deadline]}
      >
        后自动确认
      </DeadlineText>
      <BarButton title="拒绝" colour={appTheme.$global_important} busy={busy} onPress={refuse} />
      <BarButton title="接受" colour={appTheme.$global_base} busy={busy} onPress={() => decide(accept)} />
    </BottomBar>
  );
  return (
    <ReceiptPage title="调整单详情" history={history} head={head} foot={foot}>
      <SectionCard title={info.skuName}>
        <Facts facts={[['调整原因：', info.reason]]} />
        <View style={blocks.ruleBelow} />
        <Facts
          isLong
          facts={[
            ['计价单位：', info.priceUnit],
            ['采购单ID：', info.fProcurementOrder],
            ['采购单行ID：', info.fProcurementItem],
          ]}
        />
      </SectionCard>
    </ReceiptPage>
  );
}

/**
 * `kind` spreads the shared title style first, so its own alignment wins.
 */
const styles = StyleSheet.create({
  head: { gap: 6, paddingHorizontal: 16 },
  kind: { ...blocks.title, textAlign: 'center' },
  price: {
    fontSize: 28,
    lineHeight: 36,
    textAlign: 'center',
    fontVariant: ['tabular-nums'],
    color: appTheme.$global_important,
  },
  deadline: { flex: 1, alignSelf: 'center', paddingLeft: 15 },
  reason: {
    height: 50,
    padding: 6,
    borderWidth: 1,
    borderColor: '#e5e5e5',
    fontSize: 15,
    textAlignVertical: 'top',
  },
});
