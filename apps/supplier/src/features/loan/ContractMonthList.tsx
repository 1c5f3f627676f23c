import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Answered } from '../../ui/Answered';
import { EmptyView } from '../../ui/EmptyView';
import { RefreshList } from '../../ui/lists/RefreshList';
import { usePages } from '../../ui/lists/usePages';
import { MonthButton } from '../../ui/MonthButton';
import { blocks } from '../../ui/theme/blocks';
import type { Asked } from '../../ui/useAnswer';
import { useToday } from '../../ui/useToday';
import { type DayFigures, type LoanTab, loanTabs } from './loanTabs';

export interface LoanDetailListHandle {
  /** Reloads the list. */
  onHeaderRefresh: () => void;
}

export interface ContractMonthProps {
  ref?: Ref<LoanDetailListHandle>;
  index: LoanTab;
  /** Empty until the contracts have loaded. */
  contractNo: string;
  /** The request for the contracts. Its state shows until there is a contract number. */
  contracts: Asked<unknown>;
  /** Called with the newest day's loan and deposit when a month has loaded, without them while it loads. */
  callbackParent?: (loaned?: string, deposit?: string) => void;
}

type Month = readonly [year: string, month: string];

const monthOf = (day: Date): Month => [String(day.getFullYear()), String(day.getMonth() + 1)];

const Row = ({ day, figures }: DayFigures) => (
  <View style={[styles.row, styles.day, blocks.ruleBelow]}>
    <Text style={[blocks.text, styles.cell]}>{day}</Text>
    {figures.map((figure, at) => (
      <Text key={at} style={[blocks.text, styles.cell, styles.figure]}>
        {figure}
      </Text>
    ))}
  </View>
);

/** A month of a loan contract in one tab; the tab keeps its month. */
export function ContractMonthList({ contractNo, contracts, ...props }: ContractMonthProps) {
  /** A new array for each choice, so that choosing the same month again reloads it. */
  const [chosen, setChosen] = useState<Month>();
  const today = useToday();
  const [year, month] = chosen ?? monthOf(today.now);
  return (
    <View style={blocks.page}>
      <View style={styles.row}>
        <MonthButton
          style={styles.cell}
          min="2016-01-01"
          value={`${year}-${month.padStart(2, '0')}`}
          title={`${year}-${month}`}
          onChange={picked => setChosen(picked.split('-') as [string, string])}
        />
        {loanTabs[props.index].titles.map((title, at) => (
          <Text key={at} style={[blocks.grey, styles.cell, styles.figure]}>
            {title}
          </Text>
        ))}
      </View>
      {contractNo ? (
        <Days {...props} contractNo={contractNo} month={[year, month]} about={chosen ?? today} />
      ) : (
        <Answered asked={contracts}>{() => <EmptyView style={blocks.page} />}</Answered>
      )}
    </View>
  );
}

function Days(props: Omit<ContractMonthProps, 'contracts'> & { month: Month; about: unknown }) {
  const { ref, index, contractNo, about, callbackParent } = props;
  const [year, month] = props.month;
  const { whole, fetch } = loanTabs[index];
  const { list, answer, reload } = usePages(
    page => fetch({ contractNo, year, month }, page),
    [contractNo, about],
    { whole },
  );
  useImperativeHandle(ref, () => ({ onHeaderRefresh: reload }), [reload]);
  useEffect(() => {
    if (!answer) return callbackParent?.();
    const { loanMoneyStr, depositBalanceStr } = answer.newest ?? {};
    callbackParent?.(loanMoneyStr ?? '0', depositBalanceStr ?? '0');
  }, [answer]);
  return <RefreshList {...list} keyExtractor={(_day, at) => String(at)} item={row => <Row {...row} />} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15 },
  day: { minHeight: 44, backgroundColor: '#FFFFFF' },
  cell: { flex: 1 },
  figure: { textAlign: 'right', fontVariant: ['tabular-nums'] },
});
