/*
 * Ranks products by their complaints, with a numbered badge, a bar and a dashed line for each. The
 * header reports a new period through `choose`, and the rows come back in `asked`; the only state
 * kept here is whether the list is unfolded.
 */
import { appTheme } from '@zv/app-theme';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Arrow } from '../../ui/Arrow';
import { blocks } from '../../ui/theme/blocks';
import type { Asked } from '../../ui/useAnswer';
import type { ComplaintCount, PeriodCode } from './api';
import { Body, FeedBackPeriodHeader } from './Block';
import { CountRow, largestOf } from './CountRow';
import { DashedDivider } from './DashedDivider';

const shownAtFirst = 5;
/**
 * Used for the padding of the rows and for the width of the divider, which must agree: a window of
 * 375 leaves 375 - 2 * 15 = 345.
 */
const margin = 15;
/**
 * The first three places have their own colours; from the fourth on the index finds nothing and
 * the fallback applies.
 */
const badgeColours = ['#F86504', '#F86504', '#FF9B00'];

interface Props {
  asked: Asked<ComplaintCount[]>;
  choose: (period: PeriodCode) => void;
}

/** The products that drew the most complaints. */
export function RankingBlock({ asked, choose }: Props) {
  const { width } = useWindowDimensions();
  // Nothing here sets it back to false, so the list stays unfolded when another period is chosen,
  // as long as the block stays mounted.
  const [isWhole, setWhole] = useState(false);
  // The largest count is taken from all rows, not just the visible ones, so bars keep their length
  // when the list unfolds. Beside a largest count of 90, a row with 86 shares its space 86 to 4
  // between bar and blank. Ranks follow the order of the answer; nothing is sorted here.
  return (
    <View style={styles.block}>
      <FeedBackPeriodHeader
        title="商品客诉排行"
        tips="供应商时间段内收到用户反馈的全部信息量按照所供商品聚合归类；统计时间以昨天0点为截止日期。"
        onSelected={choose}
      />
      <Body asked={asked} height={270}>
        {rows => (
          <View style={styles.rows}>
            {(isWhole ? rows : rows.slice(0, shownAtFirst)).map((row, at) => (
              <View key={at}>
                <CountRow
                  row={row}
                  largest={largestOf(rows)}
                  colour={appTheme.$global_base}
                  badge={
                    <View style={[styles.badge, { backgroundColor: badgeColours[at] ?? '#9EC3E2' }]}>
                      <Text style={styles.rank}>{at + 1}</Text>
                    </View>
                  }
                />
                <DashedDivider len={50} backgroundColor="#EDEFF0" width={width - 2 * margin} />
              </View>
            ))}
            {!isWhole && rows.length > shownAtFirst && (
              <Pressable accessibilityRole="button" style={styles.more} onPress={() => setWhole(true)}>
                <Text style={blocks.grey}>查看更多</Text>
                <Arrow size={7} color="#757575" direction="bottom" />
              </Pressable>
            )}
          </View>
        )}
      </Body>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 10, backgroundColor: '#FFFFFF' },
  rows: { paddingHorizontal: margin, paddingBottom: 10 },
  badge: { minWidth: 12, height: 12, borderRadius: 6, alignItems: 'center', paddingHorizontal: 2 },
  rank: { fontSize: 9, lineHeight: 12, color: '#FFFFFF' },
  more: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
});
