/*
 * Shows the deposit balance, the agreed amount and the list of movements, all taken from the
 * route's params. It makes no request, so the figures are as old as the object that the opener
 * passed in. The two amounts in the head are formatted here by groupedYuan, whereas each movement
 * brings its texts ready for display.
 */
import { homeBarHeight } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { groupedYuan } from '../../../core/format/decimals';
import { EmptyView } from '../../../ui/EmptyView';
import { NavBar } from '../../../ui/headers/NavBar';
import { blocks } from '../../../ui/theme/blocks';
import { color } from '../../../ui/theme/color';
import type { Deposit, DepositMovement } from '../api';

declare module '@zv/host' {
  interface ScreenParams {
    /**
     * The opener must wrap the deposit twice, as { data: { data: deposit } }. A deposit passed one
     * level higher would not be found.
     */
    MarginBalance: { data?: { data?: Deposit } };
  }
}

/** The deposit and its movements, which the account tab has already loaded. */
export function MarginBalance({ history, params }: ScreenProps<'MarginBalance'>) {
  // If either level is missing, all three are undefined. The list then falls back to [] and shows
  // its EmptyView, and groupedYuan is called with undefined for both amounts.
  const { marginBalance, supEnsureMoney, supEnsureMoneyList } = params.data?.data ?? {};
  return (
    <View style={blocks.page}>
      <NavBar
        leftTitle="  保证金余额(元)"
        LeftExchange
        leftTitleStyle={styles.name}
        leftContainerStyle={styles.left}
        onLeftPress={() => history.goBack()}
      />
      <View style={styles.head}>
        <Text style={styles.balance}>{groupedYuan(marginBalance)}</Text>
        <Text style={styles.agreed}>保证金额度 {groupedYuan(supEnsureMoney)} 元</Text>
      </View>
      <FlatList
        contentContainerStyle={styles.movements}
        data={supEnsureMoneyList ?? []}
        keyExtractor={(_, at) => String(at)}
        renderItem={({ item }) => <Movement {...item} />}
        ListEmptyComponent={<EmptyView style={styles.empty} />}
      />
    </View>
  );
}

/**
 * Receives the movement's fields spread as props. A missing text leaves its place blank but keeps
 * the row.
 */
const Movement = ({ typeStr, uTStr, amountStr }: DepositMovement) => (
  <View style={[styles.movement, blocks.ruleBelow]}>
    <View style={styles.line}>
      <Text style={[blocks.title, styles.kind]}>{typeStr}</Text>
      <Text style={blocks.grey}>{uTStr}</Text>
    </View>
    <Text style={styles.amount}>{amountStr}</Text>
  </View>
);

/**
 * The bottom padding of `movements` is homeBarHeight, which lets the last row scroll clear of the
 * home bar.
 */
const styles = StyleSheet.create({
  left: { flex: 6 },
  name: { fontSize: 18, fontWeight: '600' },
  head: { alignItems: 'center', gap: 6, paddingVertical: 24, backgroundColor: color.theme },
  balance: {
    fontSize: 36,
    lineHeight: 44,
    fontWeight: 'bold',
    fontVariant: ['tabular-nums'],
    color: '#FFFFFF',
  },
  agreed: { fontSize: 13, lineHeight: 18, fontVariant: ['tabular-nums'], color: '#FFFFFF' },
  movements: { paddingBottom: homeBarHeight },
  movement: { gap: 4, paddingHorizontal: 15, paddingVertical: 12, backgroundColor: '#FFFFFF' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  kind: { flex: 1 },
  amount: {
    textAlign: 'right',
    fontSize: 16,
    lineHeight: 22,
    fontWeight: 'bold',
    fontVariant: ['tabular-nums'],
    color: '#383838',
  },
  empty: { marginTop: 60 },
});
