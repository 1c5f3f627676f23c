/*
 * Draws the settlement data read-only, from top to bottom: the banner for the last change, a card
 * of contract terms and a card with the bank account and its licence picture. All of it comes from
 * the single `info` object. The terms are codes that a table turns into words, and the payment row
 * may get an extra beside its value. Control leaves through `history`, to the help page or, with
 * `info` handed on, to the rejection details.
 */
import type { History } from '@zv/host';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Arrow } from '../../../ui/Arrow';
import { blocks } from '../../../ui/theme/blocks';
import { AccountRow, DocumentField } from './AccountRows';
import type { SettlementAccountInfo } from './api';
import { BankAccountRows } from './BankAccountRows';
import { StatusBanner } from './StatusBanner';

type Basics = NonNullable<SettlementAccountInfo['basicInfo']>;

/** The names of the contract's terms by their codes. */
const terms: [title: string, field: keyof Basics, names: Record<number, string>][] = [
  ['性质', 'nature', { 1: '个人', 2: '个体商户', 3: '企业法人' }],
  ['结算方式', 'balanceType', { 1: '以采定结', 2: '以销定结' }],
  ['履约保证金方式', 'ensureMoneyType', { 1: '不收取', 2: '供应商转账', 3: '货款抵扣' }],
  ['支付方式', 'payWay', { 1: '现金', 2: '转账', 3: '支票', 4: '钱包', 5: '承兑汇票' }],
];

interface Props {
  history: History;
  info: SettlementAccountInfo;
}

/** The terms of payment, and the account to which the platform pays. */
export function SettlementView({ history, info }: Props) {
  // With no `basicInfo` the card keeps its four rows, each with an empty value.
  const basics = info.basicInfo ?? {};
  // Keyed by the `payWay` codes of the table above: 4 (钱包) adds the withdrawal hint, 5 (承兑汇票) the
  // link to the guide. Other codes add nothing.
  const notes: Record<number, React.ReactNode> = {
    4: <Text style={blocks.grey}>前往“我的钱包”提现</Text>,
    5: (
      <Pressable
        accessibilityRole="link"
        hitSlop={12}
        style={({ pressed }) => [styles.guide, pressed && styles.pressed]}
        onPress={() => history.push('AccountHelp')}
      >
        <Text style={[blocks.text, styles.link]}>查看操作指南</Text>
        <Arrow direction="right" size={7} />
      </Pressable>
    ),
  };
  // The lookups below use 0 for a missing code. No table has a 0, so the value ends as an empty
  // text, as it does for an unknown code such as 9.
  return (
    <>
      <StatusBanner
        approveStatus={info.approveStatus}
        toRejectDetail={() =>
          history.push('AccountRejectDetail', info, { nativeConfig: { fullScreen: true, isTextBlack: true } })
        }
      />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          {terms.map(([title, field, names]) => (
            <AccountRow
              key={title}
              title={title}
              value={names[basics[field] ?? 0] ?? ''}
              extra={field === 'payWay' ? notes[basics.payWay ?? 0] : undefined}
            />
          ))}
        </View>
        <View style={styles.card}>
          <BankAccountRows account={info} />
          <DocumentField title="开户许可证电子版" value={info.accountPic} />
        </View>
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  card: { marginTop: 10, backgroundColor: '#FFFFFF' },
  guide: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  pressed: { opacity: 0.6 },
  link: { color: '#005EFF' },
});
