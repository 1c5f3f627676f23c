/*
 * Shows one of two states of a loan application, chosen from the route parameters alone without
 * asking the server for the status. A rejected application gets its reason and a button back to
 * the loan's front page, and any other status shows as under review. The contract picker adds its
 * own props to the navigation bar and opens the chosen contract's page.
 */
import type { ScreenProps } from '@zv/host';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ActionButton } from '../../ui/ActionButton';
import { NavBar } from '../../ui/headers/NavBar';
import type { SupplierLoan } from '../../ui/menus/loanRoute';
import { blocks } from '../../ui/theme/blocks';
import { RejectedPicture, ReviewPicture } from './pictures';
import { useContractPicker } from './useContractPicker';

const rejected = 3;

interface Params {
  status?: number;
  supplierLoan?: SupplierLoan | null;
}

declare module '@zv/host' {
  interface ScreenParams {
    AuditStatus: Params;
  }
}

/** Where the supplier's application stands: under review, or rejected and why. */
export function AuditStatus({ history, params }: ScreenProps<'AuditStatus'>) {
  const { supplierLoan } = params;
  // A status given directly wins over the one in supplierLoan, so LoanApply can pass just status 1
  // after a submission. Number also takes a text such as '3'. With neither given the result is
  // NaN, which counts as under review.
  const isRejected = Number(params.status ?? supplierLoan?.status) === rejected;
  const { picker, right } = useContractPicker({
    onChoose: contractNo => history.push('LoanDetail', { contractNo }),
    showsFailure: false,
  });
  return (
    <View style={blocks.page}>
      <NavBar navTitle="泽链贷" onLeftPress={() => history.goBack()} {...right} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.state}>
          {isRejected ? <RejectedPicture /> : <ReviewPicture />}
          <Text style={[blocks.title, styles.words]}>
            {isRejected ? `驳回原因:${supplierLoan?.resultRemark ?? ''}` : '申请审核中，请耐心等待'}
          </Text>
        </View>
        {isRejected && <ActionButton title="重新申请" onPress={() => history.push('ZelvoSupplyLoan')} />}
      </ScrollView>
      {picker}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center', gap: 36, padding: 15 },
  state: { alignItems: 'center', gap: 36 },
  words: { textAlign: 'center' },
});
