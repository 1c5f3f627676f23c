/*
 * Renders a fixed list of questions and answers about the loan as a scrolling page. Nothing is
 * loaded and no state is kept: each entry of the array becomes a block with a question row and an
 * answer row, and a closing note follows the last one.
 */
import type { ScreenProps } from '@zv/host';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { NavBar } from '../../ui/headers/NavBar';
import { blocks } from '../../ui/theme/blocks';
import { AnswerSign, QuestionSign } from './pictures';

/**
 * The page shows the entries in this order. The question text is also the React key of its block,
 * so no two entries may have the same question.
 */
const items = [
  {
    question: '如何申请贷款？',
    answer: '您可以在供应商APP中提交贷款申请，由泽恒小贷进行审核。审核通过后，从第二个工作日起开始放款。',
  },
  {
    question: '如何制定利率？',
    answer:
      '利率分两种：有追索权的利率较低，无追索权的利率较高。追索权是指：货物和发票均无争议，而泽沃无力或拒绝付款时，泽恒小贷有权要求您偿还借款；无追索权时，由泽恒小贷自行承担这一损失。',
  },
  {
    question: '具体该怎么去报销呢？把发票交给财务就可以了吗？',
    answer: '您向泽沃送货之后，泽恒小贷会在第二个工作日将货款打入您的账户。',
  },
  {
    question: '如何进行还款？',
    answer: '您送货并开具发票，泽沃审核发票通过后，会将货款支付给泽恒小贷，用于偿还您的借款。',
  },
];

/** What suppliers often ask about the loan. */
export const LoanQuestion = ({ history }: ScreenProps) => (
  <View style={blocks.page}>
    <NavBar navTitle="常见问题" onLeftPress={() => history.goBack()} />
    <ScrollView contentContainerStyle={styles.content}>
      {items.map(({ question, answer }) => (
        <View key={question} style={[styles.item, blocks.ruleBelow]}>
          <View style={styles.row}>
            <QuestionSign />
            <Text style={[blocks.title, styles.words, styles.question]}>{question}</Text>
          </View>
          <View style={styles.row}>
            <AnswerSign />
            <Text style={[blocks.text, styles.words, styles.answer]}>{answer}</Text>
          </View>
        </View>
      ))}
      <Text style={[blocks.grey, styles.end]}>更多疑问，欢迎致电首页联系电话进行咨询！</Text>
    </ScrollView>
  </View>
);

/**
 * flex: 1 in words gives the text the width that is left beside the sign, so long answers wrap
 * inside the row instead of running past its edge.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  item: { gap: 10, padding: 15, backgroundColor: '#FFFFFF' },
  row: { flexDirection: 'row', gap: 10 },
  words: { flex: 1 },
  question: { fontWeight: '600' },
  answer: { color: '#717274' },
  end: { padding: 20, textAlign: 'center' },
});
