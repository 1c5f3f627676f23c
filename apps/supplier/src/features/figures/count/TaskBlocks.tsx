/*
 * Lists sales tasks with their heads and progress bars, cut to the first few until the user asks
 * for the rest. The toggle below the list flips `showMore`, which decides the slice, the label and
 * the arrow together.
 */
import { appTheme } from '@zv/app-theme';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Arrow } from '../../../ui/Arrow';
import { blocks } from '../../../ui/theme/blocks';
import type { SaleTask } from '../api';
import { TaskHead } from '../TargetProgress';
import { ClassicProgress } from '../widgets/Progress';

/**
 * Both the slice and the toggle use this limit. Two tasks are drawn in full without a toggle; a
 * third brings it up.
 */
const shownAtFirst = 2;

/** The first sales tasks. A tap shows the others. */
export function TaskBlocks({ tasks }: { tasks: SaleTask[] }) {
  const [showMore, setShowMore] = useState(false);
  if (tasks.length === 0) return <Text style={styles.empty}>暂无活动，敬请期待</Text>;
  // An undefined end makes `slice` run to the last task. The rate is a fraction, so 0.356 becomes
  // 35.6, and a missing or non-numeric rate counts as 0.
  return (
    <>
      {tasks.slice(0, showMore ? undefined : shownAtFirst).map(task => (
        <View key={task.activityId} style={styles.task}>
          <View style={styles.head}>
            <TaskHead task={task} />
          </View>
          <ClassicProgress
            progress={100 * (Number(task.complateRate) || 0)}
            saleMoney={task.predictSaleMonth}
          />
        </View>
      ))}
      {tasks.length > shownAtFirst ? (
        <Pressable accessibilityRole="button" style={styles.more} onPress={() => setShowMore(!showMore)}>
          <Text style={styles.moreText}>{showMore ? '收起 ' : '查看更多 '}</Text>
          <Arrow size={10} color={appTheme.$color_text_secondary} direction={showMore ? 'top' : 'bottom'} />
        </Pressable>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  empty: { ...blocks.grey, textAlign: 'center', paddingVertical: 12 },
  task: { marginTop: 20 },
  head: { marginHorizontal: 16, gap: 8 },
  more: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  moreText: { fontSize: 14, color: appTheme.$color_text_secondary },
});
