/*
 * Loads the sent feedback page by page and draws each record as a card that can be unfolded. The
 * list holds the id of the open card and hands each card only `isOpen` and a press handler, so
 * opening one closes the one before. A card takes its label and colour from `states` by the
 * record's status.
 */
import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { timeOfSeconds } from '../../core/format/dates';
import { Field } from '../../ui/Field';
import { SCMHeader } from '../../ui/headers/SCMHeader';
import { RefreshList } from '../../ui/lists/RefreshList';
import { pullForMore, usePages } from '../../ui/lists/usePages';
import { SectionCard } from '../../ui/SectionCard';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import { type FeedbackRecord, fetchFeedbackHistory } from './api';

/**
 * The one status with which a card shows the platform's answer.
 */
const handled = 3;
/**
 * Shared by 2 and 4, which look the same to the supplier.
 */
const underWay = { text: '处理中', color: appTheme.$global_base };
/**
 * The type admits `undefined`, so that a lookup with an unknown status has to be guarded.
 */
const states: Record<number, { text: string; color: string } | undefined> = {
  1: { text: '待处理', color: appTheme.$global_important },
  2: underWay,
  [handled]: { text: '已完成', color: color.statusGreen },
  4: underWay,
};

interface Props {
  record: FeedbackRecord;
  isOpen: boolean;
  onPress: () => void;
}

function FeedbackCard({ record, isOpen, onPress }: Props) {
  // A record without a status gets 0, which has no entry in `states`: its label stays empty and
  // nothing throws.
  const { opinion, userSolution, cT, status = 0, remark } = record;
  const state = states[status];
  return (
    <SectionCard
      isOpen={isOpen}
      onPress={onPress}
      title={
        <View style={styles.head}>
          <Text style={blocks.text}>反馈日期：{timeOfSeconds(cT)}</Text>
          <Text style={blocks.text}>
            {'问题状态: '}
            <Text style={{ color: state?.color }}>{state?.text}</Text>
          </Text>
        </View>
      }
    >
      <View style={styles.panel}>
        <Field label="反馈问题: ">{opinion}</Field>
        <Field label="反馈建议: ">{userSolution}</Field>
        {status === handled && <Field label="处理结果: ">{remark}</Field>}
      </View>
    </SectionCard>
  );
}

/** The feedback that the supplier has sent to the head of the platform, with the answers. */
export function FeedBackList({ history }: ScreenProps) {
  const { list } = usePages(fetchFeedbackHistory, [], { endsShort: true });
  // `undefined` means that all cards are folded. Because it is an id and not a position, the same
  // card stays open when more records are added.
  const [unfoldId, setUnfoldId] = useState<number>();
  return (
    <View style={blocks.page}>
      <SCMHeader title="历史记录" onPressLeft={() => history.goBack()} />
      <RefreshList
        {...list}
        {...pullForMore}
        onEndReachedThreshold={0.5}
        keyExtractor={({ id }) => String(id)}
        item={record => (
          <FeedbackCard
            record={record}
            isOpen={record.id === unfoldId}
            onPress={() => setUnfoldId(record.id === unfoldId ? undefined : record.id)}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { gap: 4, paddingVertical: 4 },
  panel: { gap: 8, padding: 12, borderRadius: 4, backgroundColor: '#F8F9FA' },
});
