/*
 * Builds the cards that show how far a target is reached, for the dashboard and for the detail
 * page. SaleTaskItem and ActivityItem differ only in their heading, a plain title or a task's
 * name, state and dates; both pass their remaining props on to TargetProgress, which draws the bar
 * and the amounts. Nothing here reads a store, so the callers supply every figure.
 */
import dayjs from 'dayjs';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { yuan } from '../../core/format/decimals';
import { StatusTag } from '../../ui/StatusTag';
import { blocks } from '../../ui/theme/blocks';
import type { Progress as Reached, SaleTask } from './api';
import { Progress } from './widgets/Progress';

/** Achievement in percent. Returns can make it negative, but the minus isn't shown. */
const percentOf = (rate: unknown) => `${Math.abs(100 * (Number(rate) || 0)).toFixed(2)}%`;

interface Props extends Reached {
  /** The name of the measure. */
  measure?: string | null;
  /** The measure is a percentage itself. */
  isShare?: boolean;
  /** Hidden while the figures load; their space stays. */
  isHidden?: boolean;
}

/** The bar, and the sum beside its target. */
export function TargetProgress({ sum, target, rate, measure, isShare, isHidden }: Props) {
  // Applies to the sum and the target alike, since both are in the same measure.
  const unit = isShare ? '%' : '';
  // The bar gets the signed rate, the text its absolute value: 0.256 gives 25.6 and "25.60%",
  // while -0.05 gives -5 and "5.00%". A missing rate counts as 0. Hiding works through opacity,
  // which keeps the card's height while figures load.
  return (
    <View style={isHidden && styles.hidden}>
      <Progress progress={100 * (Number(rate) || 0)} style={styles.bar} />
      <View style={styles.figures}>
        <Text style={styles.grey}>{`(已完成${percentOf(rate)})`}</Text>
        <View style={styles.amounts}>
          <Text style={styles.sum}>
            {yuan(sum) + unit}
            <Text style={styles.target}>{`/${yuan(target)}${unit}`}</Text>
          </Text>
          {measure ? <Text style={styles.grey}>{measure}</Text> : null}
        </View>
      </View>
    </View>
  );
}

/**
 * Null, undefined and 0 all give an empty text, so a task without dates shows only the dash
 * between them.
 */
const dateText = (seconds?: number | null) => (seconds ? dayjs.unix(seconds).format('YYYY/MM/DD') : '');

/** A task's name, state and dates. */
export const TaskHead = ({ task }: { task: Partial<SaleTask> }) => (
  <>
    <View style={styles.head}>
      <Text style={styles.name}>{task.activityName}</Text>
      <TaskState endTime={task.endTime} />
    </View>
    <Text style={styles.grey}>{`活动有效期：${dateText(task.beginTime)}-${dateText(task.endTime)}`}</Text>
  </>
);

function TaskState({ endTime }: { endTime?: number | null }) {
  // Without an end there is no telling whether the task is over, so no tag is shown.
  if (!endTime) return null;
  // The end is in seconds and the clock in milliseconds. The comparison is made at render, so a
  // card left open changes its tag only when it renders again.
  const isOver = endTime * 1000 < Date.now();
  return <StatusTag colour={isOver ? '#757575' : '#0071C7'}>{isOver ? '已过期' : '进行中'}</StatusTag>;
}

interface SummaryProps extends Props {
  title: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Without it the card is disabled and has no button role, as on the detail page, where it only
   * displays.
   */
  onPress?: () => void;
}

/** The target of a year or month. */
export const SaleTaskItem = ({ title, style, onPress, ...progress }: SummaryProps) => (
  <Pressable
    disabled={!onPress}
    accessibilityRole={onPress && 'button'}
    style={[styles.card, style]}
    onPress={onPress}
  >
    <Text style={styles.name}>{title}</Text>
    <TargetProgress {...progress} />
  </Pressable>
);

/**
 * The card picks the fields it needs from this by name, so further fields of a summary don't reach
 * TargetProgress.
 */
interface Summary extends Reached {
  modifierName: string;
  activityIndexStr?: string | null;
}

/** The target of the running year or month, on the dashboard. */
export const TargetSummaryCard = ({
  summary: { modifierName, activityIndexStr, sum, target, rate },
  ...card
}: { summary: Summary } & Pick<SummaryProps, 'style' | 'onPress'>) => (
  <SaleTaskItem title={modifierName} measure={activityIndexStr} {...{ sum, target, rate }} {...card} />
);

interface ActivityProps extends Props {
  /**
   * Partial because the selected task can still lack its fields; the heading then leaves out the
   * tag and the dates.
   */
  task: Partial<SaleTask>;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A sales task and its progress. */
export const ActivityItem = ({ task, style, onPress, ...progress }: ActivityProps) => (
  <Pressable
    disabled={!onPress}
    accessibilityRole={onPress && 'button'}
    style={[styles.card, style]}
    onPress={onPress}
  >
    <TaskHead task={task} />
    <TargetProgress {...progress} />
  </Pressable>
);

/**
 * The amounts grow to fill their line, which keeps them at the right edge even when long figures
 * wrap below the percentage.
 */
const styles = StyleSheet.create({
  card: { padding: 16, gap: 6 },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  name: { ...blocks.text, flex: 1 },
  hidden: { opacity: 0 },
  bar: { marginTop: 4, marginBottom: 6 },
  figures: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8 },
  amounts: { flexGrow: 1, alignItems: 'flex-end' },
  grey: { ...blocks.grey, fontSize: 12, lineHeight: 18 },
  target: { fontWeight: '400', color: '#757575' },
  sum: { ...blocks.text, lineHeight: 18, fontWeight: '600', color: '#FA6400' },
});
