/*
 * Draws the screen of the lock-goods plans: a bar that leads back, and below it a LockGoodsList
 * for each of three plan states.
 */
import type { ScreenProps } from '@zv/host';
import { StyleSheet, View } from 'react-native';
import { NavBar } from '../../ui/headers/NavBar';
import { ScrollableTabView } from '../../ui/tabs/ScrollableTabView';
import { LockGoodsList, type PlanStatus } from './LockGoodsList';

/**
 * The tabs in the order they are shown. PlanStatus comes from the keys in LockGoodsList, so a
 * status without an entry there doesn't compile.
 */
const tabs: { label: string; status: PlanStatus }[] = [
  { label: '执行中', status: 'InExecution' },
  { label: '异常关闭', status: 'Abnormal' },
  { label: '已完成', status: 'Completed' },
];

/** The plans that fix a quantity and a price of one kind of goods for some weeks. */
export const LockGoods = ({ history }: ScreenProps) => (
  <View style={styles.page}>
    <NavBar navTitle="锁货单据" onLeftPress={() => history.goBack()} />
    <ScrollableTabView
      pages={tabs.map(({ label, status }) => ({ label, content: <LockGoodsList status={status} /> }))}
      drawnAhead={tabs.length}
    />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFFFFF' } });
