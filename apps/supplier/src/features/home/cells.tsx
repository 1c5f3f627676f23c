/*
 * Turns the server's waiting tasks into cells. `hasCell` and `hasBills` let the page sort them
 * first: bills get `BillCell` with their figures, and the tasks listed in `tasks` get `OtherCell`
 * with fixed texts. Neither cell navigates on its own; they call `cellClick` for a screen or
 * `changeTab` for another tab.
 */
import { Flex } from '@zv/legacy-kit';
import type { ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { yuan } from '../../core/format/decimals';
import { tracking } from '../../core/usage/tracking';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import type { BillTask, PendingTask } from './api';
import { ContractIcon, OrderIcon, SmallBillIcon } from './icons';

type CellClick = (route: string, params?: object) => void;
type ChangeTab = (tabIndex: number, params?: Record<string, unknown>) => void;

interface TaskLook {
  Icon: ComponentType;
  title: string;
  subtitle?: string;
  button: string;
  /**
   * Gets both ways of leaving the page, and each task uses the one it needs.
   */
  act: (cellClick: CellClick, changeTab: ChangeTab) => void;
  clickId: string;
}

/**
 * Keyed by the task's `key` from the server. A new task with a text and one button needs just an
 * entry here, as `hasCell` and `OtherCell` both look it up. Bills are missing on purpose of their
 * shape: they go through `hasBills`.
 */
const tasks: Record<string, TaskLook> = {
  contract: {
    Icon: ContractIcon,
    title: '对公账号有变更',
    subtitle: '确认后，变更内容生效',
    button: '去确认',
    act: cellClick => cellClick('ContractModify'),
    clickId: 'n.4101.8208.0',
  },
  poi: {
    Icon: OrderIcon,
    title: '今日有订单需确认',
    button: '去订单中心',
    // The orders are in another tab and not on a screen of their own, so `cellClick` goes unused.
    act: (_cellClick, changeTab) => changeTab(2, { page: 0 }),
    clickId: 'n.4101.8207.0',
  },
};

/** Whether the page shows a cell for this task. */
export const hasCell = (task: PendingTask) => hasBills(task) || Boolean(task.value && tasks[task.key]);

interface OtherCellProps {
  item: PendingTask;
  cellClick: CellClick;
  changeTab: ChangeTab;
}

/** A task with a text and one button. */
export function OtherCell({ item, cellClick, changeTab }: OtherCellProps) {
  const look = tasks[item.key];
  // The page has already filtered with `hasCell`. This check satisfies the compiler and covers a
  // caller that hasn't.
  if (!look) return null;
  const { Icon, title, subtitle, button, act, clickId } = look;
  return (
    <View style={[styles.cell, styles.row]}>
      <Icon />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      </View>
      <OutlinedButton
        title={button}
        onPress={() => {
          act(cellClick, changeTab);
          tracking.click(clickId);
        }}
      />
    </View>
  );
}

/**
 * A task whose `value` is known to be a bill object, so that `BillCell` can read it without
 * checks.
 */
type BillsTask = PendingTask & { value: BillTask };

/**
 * A missing value, or a `billNum` of 0, means that no bills are waiting, and there is no cell.
 * `hasCell` then finds no entry for bill in `tasks` either and returns false.
 */
export const hasBills = (task: PendingTask): task is BillsTask =>
  task.key === 'bill' && Boolean((task.value as BillTask | undefined)?.billNum);

/** Bills that wait for the supplier's confirmation. */
export function BillCell({ item, cellClick }: { item: BillsTask; cellClick: CellClick }) {
  // The amount may come as text: "10.5" is shown as 10.50.
  const { billNum, billAmount } = item.value;
  return (
    <View style={styles.cell}>
      <View style={styles.heading}>
        <SmallBillIcon />
        <Text style={styles.headingText}>账单</Text>
      </View>
      <View style={styles.figures}>
        <Figure value={String(billNum)} label="待确认账单" />
        <Figure value={yuan(billAmount)} label="账单金额" />
      </View>
      <View style={styles.centred}>
        <OutlinedButton
          title="去确认"
          onPress={() => {
            tracking.click('n.4101.8208.0');
            cellClick('BillManager');
          }}
        />
      </View>
    </View>
  );
}

const Figure = ({ value, label }: { value: string; label: string }) => (
  <View style={styles.figure}>
    <Text style={styles.title}>{value}</Text>
    <Text style={styles.subtitle}>{label}</Text>
  </View>
);

/**
 * The button is 30 high, and the `hitSlop` of 8 on each side asks for a touch height of 46.
 */
const OutlinedButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Flex style={styles.button} justify="center" hitSlop={8} onPress={onPress}>
    <Text style={styles.buttonText}>{title}</Text>
  </Flex>
);

const styles = StyleSheet.create({
  cell: { backgroundColor: '#FFFFFF', marginTop: 10, paddingHorizontal: 15, paddingVertical: 14 },
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, marginHorizontal: 12 },
  title: { fontSize: 17, color: color.fontColor },
  subtitle: { ...blocks.grey, fontSize: 13, marginTop: 4 },
  button: { width: 90, height: 30, borderRadius: 15, borderWidth: 1, borderColor: color.theme },
  buttonText: { fontSize: 13, color: color.theme },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.border,
  },
  headingText: { fontSize: 15, color: color.fontColor, marginLeft: 6 },
  figures: { flexDirection: 'row', paddingVertical: 14 },
  figure: { flex: 1, alignItems: 'center' },
  centred: { alignItems: 'center' },
});
