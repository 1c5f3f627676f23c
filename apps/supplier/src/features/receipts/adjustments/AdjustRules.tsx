/*
 * Shows the rules for changed prices: fixed texts on what an adjustment is and what its states
 * mean, then a table that is loaded from the server. `useAnswer` fetches the rules, `Answered`
 * hands the answer on, and `Row` draws the head and the loaded rows alike, so that their columns
 * line up.
 */
import { appTheme } from '@zv/app-theme';
import type { ScreenProps } from '@zv/host';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Answered } from '../../../ui/Answered';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { blocks } from '../../../ui/theme/blocks';
import { useAnswer } from '../../../ui/useAnswer';
import { fetchPriceRules } from './api';

const definition =
  '由采购对进行中订单的商品发起的单价调整。发起原因包括：市场行情变动、商品质量与订单不符、报价录入有误、促销活动约定。调整单经供应商确认后生效，或按约定由系统自动确认生效。';

/**
 * Each text is also the React key of its paragraph, so no two may be equal.
 */
const states = [
  '待确认：由采购发起后需要由供应商在48小时内自行确认是否接受价格调整',
  '确认生效：由供应商手动确认生效的价格调整单',
  '系统生效：系统自行确认价格调整单生效，如有异议可联系采购重新发起价格调整',
  '调整失败：由供应商手动确认不接受价格调整的单据',
];

const Heading = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" style={styles.heading}>
    {children}
  </Text>
);

/**
 * Cells are keyed by position, because two cells of a row can hold the same text, for example
 * equal rules for 上调 and 下调.
 */
const Row = ({ cells, isHead }: { cells: ReactNode[]; isHead?: boolean }) => (
  <View style={[styles.row, isHead && styles.head]}>
    {cells.map((cell, at) => (
      <Text key={at} style={styles.cell}>
        {cell}
      </Text>
    ))}
  </View>
);

/** 规则说明: what a changed price is, and how prices may change across the end of a month. */
export function AdjustRules({ history }: ScreenProps) {
  // The answer is mapped only if it is an array. Anything else draws no rows under the head.
  const rules = useAnswer(fetchPriceRules, []);
  return (
    <View style={blocks.page}>
      <SCMHeader title="规则说明" onPressLeft={() => history.goBack()} />
      <ScrollView contentContainerStyle={styles.content}>
        <Heading>价格调整单</Heading>
        <Text style={styles.text}>{definition}</Text>
        <Heading>价格调整单状态说明：</Heading>
        {states.map(state => (
          <Text key={state} style={styles.text}>
            {state}
          </Text>
        ))}
        <Heading>价格调整单跨月调整规则：</Heading>
        <View style={styles.table}>
          <Row isHead cells={['一级分类', '价格上调', '价格下调']} />
          <Answered asked={rules}>
            {answer =>
              Array.isArray(answer) &&
              answer.map(({ fClass1, upStr, downStr }, at) => (
                <Row key={at} cells={[fClass1, upStr, downStr]} />
              ))
            }
          </Answered>
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * Shared by the table and its cells. The table draws the top and left edges and each cell its
 * right and bottom ones, so neighbouring cells don't double a line.
 */
const line = { borderColor: '#e5e5e5' };

/**
 * With `flex: 1` the three cells of a row take equal widths whatever their text, which keeps the
 * columns straight without measuring.
 */
const styles = StyleSheet.create({
  content: { padding: 12, paddingBottom: 32 },
  heading: { marginVertical: 8, fontSize: 16, lineHeight: 22, color: appTheme.$color_text_third },
  text: { marginBottom: 4, fontSize: 14, lineHeight: 21, color: appTheme.$color_text_secondary },
  table: { borderTopWidth: StyleSheet.hairlineWidth, borderLeftWidth: StyleSheet.hairlineWidth, ...line },
  row: { flexDirection: 'row', backgroundColor: '#FFFFFF' },
  head: { backgroundColor: appTheme.$group_table },
  cell: {
    flex: 1,
    paddingVertical: 12,
    paddingHorizontal: 6,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    ...line,
    textAlign: 'center',
    fontSize: 14,
    lineHeight: 20,
    color: appTheme.$color_text_third,
  },
});
