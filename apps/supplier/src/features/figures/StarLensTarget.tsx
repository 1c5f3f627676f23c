/*
 * Draws the page for one target, with all its figures taken from the starLens store and none from
 * screen params. The pickers write the chosen kind, measure, date or task back to that store, and
 * because the components are observers, they render again when the values they read change. The
 * summary, the chart and the table each have their own condition, so one can appear without the
 * others; when there are no rows to list, NoTargets decides between loading, retry and an empty
 * view. The table reverses a copy of the rows, which leaves the store's own list in its order.
 */
import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { Picker } from '@zv/legacy-kit';
import dayjs from 'dayjs';
import { observer } from 'mobx-react-lite';
import { useMemo } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { yuan } from '../../core/format/decimals';
import { useStore } from '../../core/session/useStore';
import { Chart } from '../../ui/chart';
import { EmptyView } from '../../ui/EmptyView';
import { SCMHeader } from '../../ui/headers/SCMHeader';
import { LoadingBody, TryAgain } from '../../ui/lists/listParts';
import { blocks } from '../../ui/theme/blocks';
import type { Id } from './api';
import { Opener, TaskClassPicker } from './ClassPicker';
import type { TargetKind, TargetRow } from './store/targets';
import { ActivityItem, SaleTaskItem } from './TargetProgress';
import { leftMarginFor, targetChart } from './targetChart';
import { Card } from './widgets/Card';

/**
 * Gives an empty string when no choice has the value, so a list without the current value leaves
 * the opener blank instead of throwing.
 */
const labelOf = (choices: { value: number; label: string }[], value: number) =>
  choices.find(choice => choice.value === value)?.label ?? '';

/** The progress of a year's, a month's or a task's target: summary, trend and every date. */
export const StarLensTarget = observer(function StarLensTarget({ history }: ScreenProps) {
  // Read through the hook so that the chart gets a new width when the window changes: a window of
  // 390 leaves 370 after the margin on both sides.
  const { width } = useWindowDimensions();
  const starLens = useStore('starLens');
  // isLineType does more than shape the chart: it also marks the figures as percentages, in the
  // progress card and in the table's unit.
  const { targetType, tagSchema, targetDetail, selectedTask, isLineType, salesTaskChartsKeys } = starLens;
  const kind = labelOf(starLens.targetTypes, targetType);
  const measure = labelOf(starLens.tagSchemaEnum, tagSchema);
  // The kinds are codes: 1 is a year, 2 a month and 3 a task.
  const isTask = targetType === 3;
  // A task counts as having a target whatever its figures say. For a year or month the target must
  // be above zero: "1200" passes, while null, "0" and a missing target (NaN after Number) all hide
  // the cards.
  const hasTarget = isTask || Number(targetDetail.target) > 0;
  // The memo compares its dependencies by identity, so keys or details that were changed in place,
  // without a new object, would not by themselves give a new option.
  const option = useMemo(
    () => targetChart(salesTaskChartsKeys, targetDetail, isLineType),
    [salesTaskChartsKeys, targetDetail, isLineType],
  );
  // Shared by the year or month card and the task card. Only an undefined sum hides the figures;
  // null counts as an answer and is shown. The two flags come after the spread, so they win over
  // fields of the same name in the details.
  const progress = { ...targetDetail, isShare: isLineType, isHidden: targetDetail.sum === undefined };

  // The trend needs at least two dates, as one point makes no line. The last branch looks at the
  // target and the rows together, so a year with a target but no dates shows its summary with the
  // empty view beneath it.
  return (
    <View style={blocks.page}>
      <SCMHeader title="供应商目标管理" onPressLeft={() => history.goBack()} containerPaddingBottom={0}>
        <View style={styles.choosers}>
          <View style={styles.chooser}>
            <TaskClassPicker />
          </View>
          <Picker
            data={[starLens.targetTypes]}
            value={[targetType]}
            hitSlop={0}
            style={styles.chooser}
            onOk={([chosen]) => starLens.setTargetType(chosen as TargetKind)}
          >
            <Opener>{kind}</Opener>
          </Picker>
          <Picker
            data={[starLens.tagSchemaEnum]}
            value={[tagSchema]}
            hitSlop={0}
            style={styles.chooser}
            onOk={([chosen]) => starLens.setTagSchema(chosen as number)}
          >
            <Opener>{measure}</Opener>
          </Picker>
        </View>
      </SCMHeader>
      <ScrollView contentContainerStyle={styles.page}>
        {isTask ? <TaskChooser /> : <DateChooser />}
        {!isTask && hasTarget ? (
          <Card noPadding>
            <SaleTaskItem title={kind} {...progress} />
          </Card>
        ) : null}
        {isTask && selectedTask.activityId ? (
          <Card noPadding>
            <ActivityItem task={selectedTask} {...progress} />
          </Card>
        ) : null}
        {hasTarget && salesTaskChartsKeys.length > 1 ? (
          <Card title={`${measure}趋势分析`} noPadding>
            <Chart
              option={option}
              width={width - 2 * margin}
              height={282}
              padding={[10, 60, 40, leftMarginFor(option)]}
            />
          </Card>
        ) : null}
        {hasTarget && starLens.salesTaskProgressList.length > 0 ? (
          <Card title="详情数据" noPadding>
            <ProgressTable rows={starLens.salesTaskProgressList} unit={isLineType ? '%' : ''} />
          </Card>
        ) : (
          <NoTargets />
        )}
      </ScrollView>
    </View>
  );
});

/** Only a task's targets can still be loading while the screen is open. */
const NoTargets = observer(function NoTargets() {
  const starLens = useStore('starLens');
  const { requests, selectedTask } = starLens;
  if (starLens.targetType !== 3) return <EmptyView style={styles.empty} />;
  // Both checks cover the list of tasks and the details of the selected one, since either can hold
  // up this page. The function is handed over without its object, so isRunning and hasFailed must
  // work without a receiver.
  const isAbout = (has: typeof requests.isRunning) => has('tasks') || has('selectedTaskDetail');
  // Asked before the failure, so a request that runs again shows as loading even if it is still
  // marked as failed.
  if (isAbout(requests.isRunning)) return <LoadingBody height={260} />;
  if (isAbout(requests.hasFailed)) {
    // Repeats the step that is missing: the targets of the selected task, or the list of tasks
    // while none is selected.
    const again = () =>
      selectedTask.activityId ? starLens.fetchSalesTargetsList(selectedTask) : starLens.getSalesTask();
    return <TryAgain height={260} onPress={again} />;
  }
  // The store's words are about having no tasks, so they are left out once a task is selected and
  // merely has no rows.
  return (
    <EmptyView text={selectedTask.activityId ? undefined : starLens.noTasksWords} style={styles.empty} />
  );
});

const TaskChooser = observer(function TaskChooser() {
  // setSelectedTask is taken off the store and called on its own, so it has to be bound there.
  const { saleTaskList, selectedTask, setSelectedTask } = useStore('starLens');
  if (saleTaskList.length === 0) return null;
  return (
    <Picker
      data={[saleTaskList]}
      fieldNames={{ label: 'activityName', value: 'activityId' }}
      value={[selectedTask.activityId]}
      hitSlop={0}
      onOk={([chosen]) => setSelectedTask(chosen as Id)}
    >
      <Opener>{selectedTask.activityName}</Opener>
    </Picker>
  );
});

const DateChooser = observer(function DateChooser() {
  const { targetType, selectedTaskYear: year, selectedTaskMonth: month, setTaskDate } = useStore('starLens');
  // Tasks never get here, because the page shows TaskChooser for them; whatever isn't a month is
  // therefore a year.
  const isMonth = targetType === 2;
  // Picking 15 March 2024 passes "2024" and "03" for a month, but "2024" and undefined for a year,
  // where the month has no meaning.
  return (
    <Picker.DatePicker
      mode={isMonth ? 'month' : 'year'}
      minDate="2020-05-01"
      maxDate={dayjs().format('YYYY-MM-DD')}
      value={`${year}-${month}-01`}
      hitSlop={0}
      onOk={(date: Date) =>
        setTaskDate(dayjs(date).format('YYYY'), isMonth ? dayjs(date).format('MM') : undefined, true)
      }
    >
      <Opener>{isMonth ? `${year}年${month}月目标达成` : `${year}年目标达成`}</Opener>
    </Picker.DatePicker>
  );
});

/** Newest first. A date without figures shows "-". */
const ProgressTable = ({ rows, unit }: { rows: TargetRow[]; unit: string }) => (
  <>
    <View style={[styles.row, styles.head]}>
      {['日期', '完成情况', '完成率'].map((title, at) => (
        <Text key={title} style={[styles.headText, at > 0 && styles.figure]}>
          {title}
        </Text>
      ))}
    </View>
    {[...rows].reverse().map(({ date, sum, rate }) => (
      <View key={date} style={[styles.row, blocks.ruleBelow]}>
        <Text style={styles.text}>{date}</Text>
        <Text style={[styles.text, styles.figure]}>{sum == null ? '-' : yuan(sum) + unit}</Text>
        <Text style={[styles.text, styles.figure]}>
          {rate == null ? '-' : `${(100 * Number(rate)).toFixed(2)}%`}
        </Text>
      </View>
    ))}
  </>
);

/**
 * Must stay above the styles, which read it as soon as the module loads. The chart's width
 * subtracts it twice, so page padding and chart change together.
 */
const margin = 10;

const styles = StyleSheet.create({
  choosers: { flexDirection: 'row', paddingHorizontal: 8 },
  chooser: { flex: 1, alignItems: 'center' },
  page: { paddingHorizontal: margin, paddingBottom: 30 },
  empty: { height: 260 },
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16, gap: 8 },
  head: { backgroundColor: appTheme.$fill_body },
  headText: { ...blocks.grey, flex: 1 },
  text: { ...blocks.text, flex: 1 },
  figure: { textAlign: 'right' },
});
