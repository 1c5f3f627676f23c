/*
 * Shows the summary figures as cards, three to a row, each with a count and its change against an
 * earlier period. The block loads nothing itself: the answer arrives in `asked`, and a tap on the
 * link is recorded and then left to the caller. The date above the cards is yesterday's, the last
 * day that the figures cover.
 */
import { appTheme } from '@zv/app-theme';
import { Icon } from '@zvrn/sumac';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { GetDateStr } from '../../core/format/dates';
import { tracking } from '../../core/usage/tracking';
import { Arrow } from '../../ui/Arrow';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import type { Asked } from '../../ui/useAnswer';
import type { ComplaintSummaryItem } from './api';
import { Body, Title } from './Block';

interface Props {
  asked: Asked<ComplaintSummaryItem[]>;
  /**
   * Called after the click has been recorded; the caller decides where the tap leads.
   */
  onMore: () => void;
}

/** The number of complaints, and whether it is rising. */
export const SummaryBlock = ({ asked, onMore }: Props) => (
  <View style={styles.block}>
    <View style={styles.head}>
      <Title
        title="数据概览"
        tips="供应商时间（日、周、月）段内收到用户反馈的全部信息量的总和；统计时间以昨天0点为截止日期。"
      />
      <Pressable
        accessibilityRole="button"
        style={styles.more}
        onPress={() => {
          // Recorded first, so the click is counted before `onMore` navigates.
          tracking.click('n.4034.8300.0');
          onMore();
        }}
      >
        <Text style={blocks.grey}>查看详情</Text>
        <Arrow size={7} color="#757575" />
      </Pressable>
    </View>
    <Text style={[blocks.grey, styles.until]}>截止{GetDateStr(-1)}</Text>
    <Body asked={asked} height={112}>
      {items => (
        <View style={styles.cards}>
          {items.map((item, at) => (
            <Card key={at} item={item} />
          ))}
        </View>
      )}
    </Body>
  </View>
);

/**
 * The count falls back to 0 when it is missing or empty, while the titles are shown as they come.
 */
function Card({ item }: { item: ComplaintSummaryItem }) {
  // The change may be a number, a string or null. '5' gives 5, and parseFloat also accepts
  // trailing text, so '5%' would give 5; null becomes the string 'null' and gives NaN.
  const change = Number.parseFloat(String(item.trendNum));
  // An unchanged figure counts as rising. NaN fails this comparison, so a missing change gets the
  // arrow for a fall.
  const isRising = change >= 0;
  const colour = isRising ? color.statusGreen : '#FE0E0E';
  // The arrow's label says in words what is otherwise told by its shape and colour alone. The
  // change keeps its sign, so a fall of 3 reads -3 beside the arrow, and NaN is shown as 0.
  return (
    <View style={styles.card}>
      <Text style={[blocks.grey, styles.cardTitle]}>{item.title}</Text>
      <Text style={styles.number} numberOfLines={1} adjustsFontSizeToFit>
        {item.num || 0}
      </Text>
      <View style={styles.change}>
        <Text style={styles.changeText}>{item.trendTitle}</Text>
        <View accessible accessibilityLabel={isRising ? '上升' : '下降'}>
          <Icon
            icon={isRising ? 'icon_arrow_up_outlined' : 'icon_arrow_down_outlined'}
            size={10}
            color={colour}
          />
        </View>
        <Text style={[styles.changeText, { color: colour }]}>{change || 0}</Text>
      </View>
    </View>
  );
}

/**
 * A third of the width for each card puts a fourth one on a new line.
 */
const styles = StyleSheet.create({
  block: { backgroundColor: '#FFFFFF' },
  head: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 15 },
  more: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6 },
  until: { paddingHorizontal: 15 },
  cards: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 16, paddingVertical: 8 },
  card: { width: `${100 / 3}%`, alignItems: 'center', gap: 4, paddingVertical: 8 },
  cardTitle: { textAlign: 'center' },
  number: { fontSize: 28, lineHeight: 36, color: appTheme.$color_text_base, fontVariant: ['tabular-nums'] },
  change: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 2 },
  changeText: { fontSize: 12, lineHeight: 17, color: '#757575', fontVariant: ['tabular-nums'] },
});
