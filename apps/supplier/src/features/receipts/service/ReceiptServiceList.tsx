/*
 * Lists the charges of one purchase order on one day, grouped by goods, with one group open at a
 * time. The groups come from a request keyed by feeDay and poId. An appeal can start from a row
 * here or from the detail screen, and both report it through the same device event, which patches
 * the loaded groups without waiting for a request. A failed appeal, an accepted one made here and
 * a pull each load the day again.
 */
import type { ScreenProps } from '@zv/host';
import { useRef, useState } from 'react';
import { type FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { timeOfSeconds } from '../../../core/format/dates';
import { thousandthsToYuan } from '../../../core/format/decimals';
import { ActionButton } from '../../../ui/ActionButton';
import { Arrow } from '../../../ui/Arrow';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { SteadyList } from '../../../ui/lists/SteadyList';
import { useListStates } from '../../../ui/lists/useListStates';
import { StatusTag } from '../../../ui/StatusTag';
import { blocks } from '../../../ui/theme/blocks';
import { color } from '../../../ui/theme/color';
import { useAnswer } from '../../../ui/useAnswer';
import { useDeviceEvent } from '../../../ui/useDeviceEvent';
import { type DayOfOrder, fetchBillsChargesByDay, type SkuReceipts } from './api';
import { appealFailed, findAppeal, type ReceiptAppeal, receiptAppealed, withAppeal } from './appeals';
import { adjustedAmount, isAdjustment, isAppealable, type OlderReceipt } from './olderReceipt';
import { ServiceBillAppeal, type ServiceBillAppealHandle } from './ServiceBillAppeal';

interface Params extends DayOfOrder {
  /**
   * Count, amount and warehouse name are shown in the header as the opening screen passed them.
   * They are not worked out from the loaded groups, so a reload leaves them unchanged.
   */
  totalCount?: number;
  totalAmount?: number | string;
  wareName?: string;
}

interface ReceiptProps {
  receipt: OlderReceipt;
  onOpen: (receipt: OlderReceipt) => void;
  onAppeal: (receipt: OlderReceipt) => void;
}

/**
 * The appeal button lies outside the pressable part, so pressing it doesn't open the receipt as
 * well.
 */
function Receipt({ receipt, onOpen, onAppeal }: ReceiptProps) {
  const isAdjusted = isAdjustment(receipt);
  // An adjustment shows the adjusted amount with a minus sign in front, a charge its own amount
  // converted from thousandths: 12500 stands for 12.5 yuan.
  const amount = isAdjusted ? `-${adjustedAmount(receipt)}` : thousandthsToYuan(receipt.amount);
  return (
    <View style={styles.receipt}>
      <Pressable accessibilityRole="button" onPress={() => onOpen(receipt)}>
        <View style={styles.row}>
          <Text style={[blocks.text, styles.wide]}>服务单ID：{receipt.id}</Text>
          <StatusTag colour="#FF5500">{`${receipt.chargeTypeStr ?? ''}${isAdjusted ? '调整' : ''}`}</StatusTag>
        </View>
        <View style={styles.row}>
          <Text style={[blocks.grey, styles.wide]}>时间：{timeOfSeconds(receipt.cT)}</Text>
          <Text style={[blocks.text, styles.figures]}>¥{amount}</Text>
          <Arrow size={7} color={color.grayT} />
        </View>
      </Pressable>
      {isAppealable(receipt) && (
        <ActionButton title="去申诉" style={styles.appeal} onPress={() => onAppeal(receipt)} />
      )}
    </View>
  );
}

/**
 * The receipt is left out because the group supplies it from its feeList. The two handlers remain
 * and are passed through to the rows.
 */
interface GroupProps extends Omit<ReceiptProps, 'receipt'> {
  group: SkuReceipts;
  isOpen: boolean;
  onToggle: () => void;
}

/**
 * The receipts are mounted only while the group is open. A group without a feeList still unfolds
 * but shows no rows.
 */
const Group = ({ group, isOpen, onToggle, ...props }: GroupProps) => (
  <View style={blocks.block}>
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ expanded: isOpen }}
      style={styles.head}
      onPress={onToggle}
    >
      <Text style={[blocks.title, styles.wide]}>
        {group.skuId}-{group.skuName}
      </Text>
      <Arrow size={7} direction={isOpen ? 'top' : 'bottom'} color={color.grayT} />
    </Pressable>
    {isOpen && group.feeList?.map(receipt => <Receipt key={receipt.id} {...props} receipt={receipt} />)}
  </View>
);

declare module '@zv/host' {
  interface ScreenParams {
    ReceiptServiceList: Params;
  }
}

/** 服务单: what was charged on one purchase order on one day, by goods. */
export function ReceiptServiceList({ history, params }: ScreenProps<'ReceiptServiceList'>) {
  const { feeDay, poId } = params;
  // The skuId of the open group, undefined when all are closed. Since it is an id and not an
  // index, the same goods stay open after a reload.
  const [openSku, setOpenSku] = useState<SkuReceipts['skuId']>();
  const list = useRef<FlatList<SkuReceipts>>(null);
  const appeal = useRef<ServiceBillAppealHandle>(null);
  // Day and order are both the request's arguments and its dependencies, so a change of either
  // asks again.
  const asked = useAnswer(() => fetchBillsChargesByDay({ feeDay, poId }), [feeDay, poId], {
    showsFailure: true,
  });
  // Builds new group and receipt objects instead of changing the old ones, so React sees the
  // difference. Inside this handler appeal means the event's content and hides the ref of the same
  // name.
  useDeviceEvent(receiptAppealed, (appeal: ReceiptAppeal) =>
    asked.change(groups =>
      groups.map(group => ({
        ...group,
        feeList: group.feeList?.map(receipt => withAppeal(receipt, appeal)),
      })),
    ),
  );
  // Here the local receipts can't be patched from a known result, so the whole day is fetched
  // again.
  useDeviceEvent(appealFailed, asked.reload);
  // A pull doesn't send a second request while one is running.
  const pull = async () => {
    // While a request is running the pull ends at once and leaves the result to that request.
    if (!asked.isWaiting) await asked.reload();
  };
  // The guarded pull replaces reload for the list's own states only. The event above and the
  // sheet's callback call asked.reload directly, so they load even while another request is
  // running.
  const states = useListStates({ ...asked, reload: pull }, { contentContainerStyle: styles.rows });
  // After a failure the list gets no rows, though an earlier answer may still be held. extraData
  // carries the open skuId because opening a group leaves data unchanged, and the rows would
  // otherwise not be drawn again. When a receipt is opened, feeDay and poId are spread last, so
  // the values of this screen win over fields of the same name in the receipt.
  return (
    <View style={blocks.page}>
      <SCMHeader title="服务单" onPressLeft={() => history.goBack()}>
        <View style={styles.summary}>
          <View style={styles.row}>
            <Text style={[blocks.text, styles.wide]}>采购单ID:{poId}</Text>
            <Text style={[blocks.text, styles.figures]}>
              {params.totalCount}单 | ¥{params.totalAmount}
            </Text>
          </View>
          <Text style={blocks.grey}>{params.wareName}</Text>
        </View>
      </SCMHeader>
      <SteadyList
        {...states}
        list={list}
        loaded={asked.answer}
        data={asked.hasFailed ? [] : asked.answer}
        extraData={openSku}
        keyExtractor={({ skuId }) => String(skuId)}
        renderItem={({ item }) => (
          <Group
            group={item}
            isOpen={item.skuId === openSku}
            onToggle={() => setOpenSku(item.skuId === openSku ? undefined : item.skuId)}
            onOpen={receipt => history.push('ReceiptDetailService', { ...receipt, feeDay, poId })}
            onAppeal={receipt => appeal.current?.showModal(receipt)}
          />
        )}
      />
      <ServiceBillAppeal ref={appeal} callback={asked.reload} reload={one => findAppeal(params, one)} />
    </View>
  );
}

/**
 * Tabular figures give the digits equal width, so amounts line up from row to row.
 */
const styles = StyleSheet.create({
  summary: { gap: 4, paddingHorizontal: 16 },
  row: { minHeight: 24, flexDirection: 'row', alignItems: 'center', gap: 8 },
  wide: { flex: 1 },
  figures: { fontVariant: ['tabular-nums'] },
  head: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8 },
  receipt: { marginBottom: 10, padding: 10, borderRadius: 6, backgroundColor: '#F5F5F5' },
  appeal: { alignSelf: 'flex-end', marginTop: 6 },
  rows: { paddingBottom: 20 },
});
