import { appTheme } from '@zv/app-theme';
import { Picker } from '@zv/legacy-kit';
import { StyleSheet, Text, View } from 'react-native';
import { slashed } from '../../core/format/dates';
import { figure } from '../../core/format/words';
import { Arrow } from '../../ui/Arrow';
import { LabelIcon } from '../../ui/pictures/lineIcons';
import { color } from '../../ui/theme/color';
import { colors } from '../../ui/theme/colors';

type Amount = string | number | null;

/** The totals of a list of receipts. Amounts are in yuan. */
export interface ReceiptTotals {
  /** The first and the last day, joined by "~". */
  dateInterval?: string;
  count?: Amount;
  /** Empty for a list without a total. */
  totalPrice?: Amount;
  allocateAmount?: Amount;
  ContractBillAmount?: { prepaid?: Amount; pendingPayments?: Amount };
}

export interface StatusChoice {
  label: string;
  /** Missing for all states. */
  value?: number;
  bgColor?: string;
}

interface Props {
  totalData: ReceiptTotals;
  /** False before the first answer: the figures show as "--". */
  isKnown?: boolean;
  /** Shows how much of the rebates has been allocated. */
  rebate?: boolean;
  /** States to choose from. */
  tabTitles?: readonly StatusChoice[];
  /** The chosen one. */
  curType?: number;
  /** Called with the picker's choice as a list of one. */
  _setCurType?: (values: StatusChoice['value'][]) => void;
}

/** The head of a list of receipts: its days, their number and sum, and, if given, a choice of states. */
export function ReceiptTotalHeader(props: Props) {
  const { totalData, isKnown = true, rebate, tabTitles, curType, _setCurType } = props;
  const { dateInterval = '', count, totalPrice, allocateAmount, ContractBillAmount } = totalData;
  const hasTotal = totalPrice !== '' && totalPrice !== 0;
  const told = (amount?: Amount) => figure(isKnown ? (amount ?? '') : undefined);
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <View style={styles.left}>
          <View style={styles.row}>
            <LabelIcon />
            <Text style={styles.days}>{slashed(dateInterval)}</Text>
          </View>
          <Text style={[styles.sum, !tabTitles && styles.atRight]}>
            {`${told(count ?? 0)}单  `}
            {hasTotal && (
              <>
                {' | '}
                <Text style={styles.money}>￥{told(totalPrice ?? 0)}</Text>
              </>
            )}
            {rebate && `(已分摊¥${told(allocateAmount ?? 0)})`}
          </Text>
        </View>
        {tabTitles && (
          <Picker data={[tabTitles]} value={[curType]} onOk={values => _setCurType?.(values as number[])}>
            <View style={[styles.row, styles.choice]}>
              <Text style={styles.status}>{tabTitles.find(({ value }) => value === curType)?.label}</Text>
              <Arrow size={7} direction="bottom" color={appTheme.$color_text_base} />
            </View>
          </Picker>
        )}
      </View>
      {ContractBillAmount && (
        <Text style={[styles.parts, styles.atRight]}>
          已付{told(ContractBillAmount.prepaid)}元 丨 待付{told(ContractBillAmount.pendingPayments)}元
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    gap: 4,
    paddingHorizontal: 15,
    paddingVertical: 12,
    backgroundColor: '#FFFFFF',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.$borderC,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  left: { flex: 1, gap: 4 },
  days: { fontSize: 13, lineHeight: 18, color: '#757575', fontVariant: ['tabular-nums'] },
  sum: { fontSize: 15, lineHeight: 21, color: color.fontColor, fontVariant: ['tabular-nums'] },
  money: { fontWeight: '600' },
  atRight: { textAlign: 'right' },
  parts: { fontSize: 14, lineHeight: 20, color: '#757575', fontVariant: ['tabular-nums'] },
  choice: { minHeight: 44, paddingLeft: 12 },
  status: { fontSize: 15, color: appTheme.$color_text_base },
});
