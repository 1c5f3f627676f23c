/*
 * Shows one statement as a head card, three sums that open to their documents, and the unpaid
 * rest. The statement arrives through the route params, so nothing is requested. The functions
 * from facts turn the statement and its documents into label and value pairs, which Facts prints.
 * Each Section keeps its own open state, so several can be open together.
 */
import type { ScreenProps } from '@zv/host';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { centsToYuan } from '../../core/format/decimals';
import { type Fact, Facts } from '../../ui/Facts';
import { SCMHeader } from '../../ui/headers/SCMHeader';
import { SectionCard } from '../../ui/SectionCard';
import { blocks } from '../../ui/theme/blocks';
import type { AccountStatement } from './api';
import { headFacts, invoiceFacts, paymentFacts, writeOffFacts } from './facts';

/**
 * Takes whole cents and prints yuan: 1999 reads 19.99.
 */
const Amount = ({ cents }: { cents: number }) => <Text style={styles.amount}>{centsToYuan(cents)}</Text>;

interface SectionProps {
  title: string;
  cents: number;
  /**
   * One inner array per document, holding its lines in display order.
   */
  documents: Fact[][];
}

/** A sum. A tap shows the documents behind it. */
function Section({ title, cents, documents }: SectionProps) {
  // Closed at first, so a new screen shows the sums without documents.
  const [isOpen, setOpen] = useState(false);
  // The index can serve as key because the documents come from the params and are not reordered or
  // removed while the screen is open.
  const parts: ReactNode = documents.map((facts, index) => (
    <View key={index} style={styles.document}>
      <Facts isLong facts={facts} />
    </View>
  ));
  // Without documents the card gets false as its child, not an empty array, so there is no body to
  // show even when a tap sets isOpen.
  return (
    <SectionCard
      isRounded
      title={title}
      state={<Amount cents={cents} />}
      isOpen={isOpen}
      onPress={() => setOpen(!isOpen)}
    >
      {documents.length > 0 && parts}
    </SectionCard>
  );
}

/**
 * Types the params of this screen as a whole statement, so whoever opens it must pass the full
 * object, not an id.
 */
declare module '@zv/host' {
  interface ScreenParams {
    ReconciliationDetail: AccountStatement;
  }
}

/** One statement. Its data comes from the list. */
export const ReconciliationDetail = ({ history, params: statement }: ScreenProps<'ReconciliationDetail'>) => (
  <View style={blocks.page}>
    <SCMHeader title="对账单详情" onPressLeft={() => history.goBack()} />
    <ScrollView contentContainerStyle={styles.content}>
      <SectionCard isRounded>
        <Facts isLong facts={headFacts(statement)} />
      </SectionCard>
      <Section
        title="应付"
        cents={statement.requestMoney}
        documents={(statement.rptReqpayInvoices ?? []).map(invoiceFacts)}
      />
      <Section
        title="已付"
        cents={statement.money}
        documents={(statement.rptReqpayHoldRepayList ?? []).map(paymentFacts)}
      />
      <Section
        title="核销"
        cents={statement.balanceMoney}
        documents={(statement.balancePayList ?? []).map(writeOffFacts)}
      />
      <SectionCard isRounded title="未付" state={<Amount cents={statement.unPaidMoney} />} />
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  amount: { fontSize: 16, lineHeight: 22, fontVariant: ['tabular-nums'], color: '#333333' },
  document: { gap: 6, padding: 12, borderRadius: 4, backgroundColor: '#F5F6F7' },
});
