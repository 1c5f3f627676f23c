/*
 * Lists the service records that the opening screen hands over for one kind of goods, under a
 * summary of their count and amount. Each row takes its amount from recordAmount and its tag from
 * appealStatus, which both ask isLoss and then businessType. Pressing a row opens the detail
 * screen with the id and the few fields that choose its form, and that screen fetches the rest
 * itself. Nothing here changes the records, so the rows stay as they were passed until new params
 * come.
 */
import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { timeOfSeconds } from '../../../core/format/dates';
import { centsToYuan, numberOf } from '../../../core/format/decimals';
import { Arrow } from '../../../ui/Arrow';
import { EmptyView } from '../../../ui/EmptyView';
import { ZVHeader } from '../../../ui/headers/ZVHeader';
import { StatusTag } from '../../../ui/StatusTag';
import { blocks } from '../../../ui/theme/blocks';
import { color } from '../../../ui/theme/color';
import { whiteHeader } from '../whiteHeader';
import { BILL_STATUS_COLOR_MAP, BILL_STATUS_MAP } from './billStatus';
import { compensation, refund } from './newReceipt';

/** A service receipt as the opening screen passes it. */
export interface ServiceRecord {
  id: number | string;
  /**
   * In seconds, as timeOfSeconds takes it.
   */
  serviceTime?: number;
  /** Shown as it comes. */
  amount?: number | string;
  /** In cents. */
  diffMoney?: number | string;
  /** 2: an adjustment. */
  businessType?: number | string;
  /**
   * Shown for losses with businessType 1. Null and a missing value both mean that no tag is drawn.
   */
  billStatus?: number | null;
  serviceChargeType: number;
  serviceChargeTypeStr?: string;
}

interface Params {
  skuId?: number | string;
  skuName?: string;
  class1Name?: string;
  class2Name?: string;
  /**
   * Belongs to the goods and not to a record, so it is handed on to the detail screen from here.
   */
  priceUnit?: string;
  count?: number;
  /** In cents. */
  amount?: number | string;
  /**
   * Null or missing is accepted: FlatList treats it as an empty list and shows the empty view.
   */
  serviceList?: ServiceRecord[] | null;
}

/**
 * Decides which field holds the amount. A refund with businessType 1 and diffMoney 1250 is shown
 * as 12.5 yuan, while the same record with businessType 2 shows its amount field unchanged.
 */
const isLoss = ({ serviceChargeType }: ServiceRecord) =>
  serviceChargeType === compensation || serviceChargeType === refund;

/** The amount of a record. Losses come in cents, all others as they are shown. */
export const recordAmount = (record: ServiceRecord) =>
  isLoss(record) && Number(record.businessType) !== 2 ? centsToYuan(record.diffMoney) : (record.amount ?? '');

/** The state of a loss's appeal. Other records have none. */
export const appealStatus = (record: ServiceRecord) =>
  isLoss(record) && Number(record.businessType) === 1 ? (record.billStatus ?? undefined) : undefined;

/**
 * The status is compared with undefined and not tested for truth, so that a status of 0 still gets
 * its tag. A status without an entry in the colour map falls back to an empty colour. The sign is
 * read from the amount as displayed, so an amount of -5 turns red whichever field it came from.
 */
function Record({ record, onPress }: { record: ServiceRecord; onPress: () => void }) {
  const amount = recordAmount(record);
  const status = appealStatus(record);
  return (
    <Pressable
      accessibilityRole="button"
      style={({ pressed }) => [blocks.block, styles.record, pressed && blocks.pressed]}
      onPress={onPress}
    >
      <View style={styles.row}>
        <Text style={styles.kind}>{record.serviceChargeTypeStr}</Text>
        <Text style={[blocks.text, styles.wide]}>服务单ID：{record.id}</Text>
        {status !== undefined && (
          <StatusTag isFilled colour={BILL_STATUS_COLOR_MAP[status] ?? ''}>
            {BILL_STATUS_MAP[status]}
          </StatusTag>
        )}
      </View>
      <View style={styles.row}>
        <Text style={[blocks.grey, styles.wide]}>服务时间：{timeOfSeconds(record.serviceTime)}</Text>
        <Text style={[styles.amount, numberOf(amount) < 0 && styles.negative]}>¥{amount}</Text>
        <Arrow size={7} color={color.grayT} />
      </View>
    </Pressable>
  );
}

/**
 * Merges this screen's params into the host's interface, which is how ScreenProps can be asked for
 * them by the screen's name.
 */
declare module '@zv/host' {
  interface ScreenParams {
    NewReceiptServiceList: Params;
  }
}

/** 服务单: what was charged on one kind of goods. It shows its params and loads nothing. */
export const NewReceiptServiceList = ({ history, params }: ScreenProps<'NewReceiptServiceList'>) => (
  <View style={blocks.page}>
    <ZVHeader title="服务单" style={whiteHeader} onPressLeft={() => history.goBack()} />
    <View style={styles.summary}>
      <Text style={[blocks.title, styles.strong]}>
        {params.skuId}-{params.skuName}
      </Text>
      <Text style={[blocks.title, styles.strong]}>
        {params.count}单 | ¥{centsToYuan(params.amount)}
      </Text>
      <Text style={blocks.grey}>
        分类：{params.class1Name}/{params.class2Name}
      </Text>
      <Text style={blocks.grey}>计价单位：{params.priceUnit}</Text>
    </View>
    <FlatList
      data={params.serviceList}
      keyExtractor={({ id }) => String(id)}
      ListEmptyComponent={<EmptyView style={styles.empty} />}
      renderItem={({ item }) => {
        // The record's own time and amount are left behind, as the detail screen fetches the
        // receipt by its id. It does need businessType and serviceChargeType from here, because it
        // picks its head and body by them and not by its answer.
        const { id, businessType, billStatus, serviceChargeType } = item;
        const { priceUnit } = params;
        const shown = { id, priceUnit, businessType, billStatus, serviceChargeType };
        return <Record record={item} onPress={() => history.push('NewReceiptDetailService', shown)} />;
      }}
      contentContainerStyle={styles.rows}
    />
  </View>
);

/**
 * In the row's style array negative comes after amount, so its red replaces the base text colour.
 * The wide style takes the free width of a row and so pushes tag, amount and arrow to the right
 * edge.
 */
const styles = StyleSheet.create({
  summary: {
    gap: 4,
    paddingHorizontal: 15,
    paddingBottom: 14,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: '#FFFFFF',
  },
  strong: { fontWeight: '600', fontVariant: ['tabular-nums'] },
  record: { gap: 6, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wide: { flex: 1 },
  kind: {
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 2,
    fontSize: 11,
    lineHeight: 16,
    borderColor: appTheme.$global_base,
    color: appTheme.$global_base,
  },
  amount: { fontSize: 15, fontVariant: ['tabular-nums'], color: appTheme.$color_text_base },
  negative: { color: color.statusTColorRed },
  empty: { marginTop: 200 },
  rows: { paddingBottom: 20 },
});
