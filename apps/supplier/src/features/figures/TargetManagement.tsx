/*
 * Sums up the supplier's targets in one panel: a card for the year, one for the month and one for
 * each of the first tasks. Pressing a card stores the choice in starLens and then opens the detail
 * page, which reads it from there. A placeholder takes the place of the cards only when there is
 * none at all.
 */
import type { History } from '@zv/host';
import { observer } from 'mobx-react-lite';
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from '../../core/session/useStore';
import { Loading } from '../../ui/Loading';
import { TryAgain } from '../../ui/lists/listParts';
import { blocks } from '../../ui/theme/blocks';
import type { SaleTask } from './api';
import { TaskClassPicker } from './ClassPicker';
import type { TargetKind } from './store/targets';
import { ActivityItem, TargetSummaryCard } from './TargetProgress';

/** On the dashboard: the running targets of a class of goods, each leading to its details. */
export const TargetManagement = observer(function TargetManagement({ history }: { history: History }) {
  const starLens = useStore('starLens');
  const { salesTargetYearOverview: year, salesTargetMonthOverview: month } = starLens;
  // Two tasks at most appear here; the detail page offers the whole list in its picker.
  const tasks = starLens.saleTaskList.slice(0, 2);

  // The kind and the task are set before the push, because the page gets no params and would
  // otherwise first render with the previous choice. The task is optional, as a year or month has
  // none, and the selected task then stays as it was.
  function open(kind: TargetKind, task?: SaleTask) {
    starLens.setTargetType(kind);
    if (task) starLens.setSelectedTask(task.activityId);
    history.push('StarLensTarget');
  }

  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <Text style={styles.title}>供应商目标管理</Text>
        {starLens.taskClassification.length > 0 ? <TaskClassPicker /> : null}
      </View>
      {year ? <TargetSummaryCard summary={year} style={styles.card} onPress={() => open(1)} /> : null}
      {month ? <TargetSummaryCard summary={month} style={styles.card} onPress={() => open(2)} /> : null}
      {tasks.map(task => (
        <ActivityItem
          key={task.activityId}
          task={task}
          sum={task.factSaleMonth}
          target={task.predictSaleMonth}
          rate={task.complateRate}
          measure={task.activityIndexStr}
          style={styles.card}
          onPress={() => open(3, task)}
        />
      ))}
      {tasks.length === 0 && !year && !month ? <TasksToCome /> : null}
    </View>
  );
});

/**
 * Rendered only while there is no card, so a failed request for tasks goes unmentioned here when a
 * year or month is shown.
 */
const TasksToCome = observer(function TasksToCome() {
  const { requests, noTasksWords, getSalesTask } = useStore('starLens');
  if (requests.hasFailed('tasks')) return <TryAgain onPress={getSalesTask} />;
  // The spinner and the words share a box of fixed height, so the panel doesn't jump when loading
  // ends.
  return (
    <View style={styles.none}>
      {requests.isRunning('tasks') ? <Loading /> : <Text style={styles.empty}>{noTasksWords}</Text>}
    </View>
  );
});

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 16, paddingBottom: 16, borderRadius: 8, backgroundColor: '#FFFFFF' },
  head: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
  },
  title: { fontSize: 16, color: '#1F2023' },
  card: { marginBottom: 10, padding: 12, borderRadius: 8, backgroundColor: '#F5F6F7' },
  none: { height: 55, justifyContent: 'center' },
  empty: { ...blocks.grey, textAlign: 'center' },
});
