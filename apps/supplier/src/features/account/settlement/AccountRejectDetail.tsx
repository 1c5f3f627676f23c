/*
 * Shows a rejected change as read-only rows under the reason for the rejection. The whole record
 * arrives in the route's parameters, so the screen sends no request and whoever opens it must pass
 * the record. Rows and pictures take the requested values, and the approval notice appears only if
 * the company name was to change.
 */
import type { ScreenProps } from '@zv/host';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { blocks } from '../../../ui/theme/blocks';
import { AccountRow, DocumentField } from './AccountRows';
import type { SettlementAccountInfo } from './api';
import { BankAccountRows } from './BankAccountRows';

/**
 * Declaration merging adds this route to the host's interface, which gives params its type. The
 * key must match the name in ScreenProps below.
 */
declare module '@zv/host' {
  interface ScreenParams {
    AccountRejectDetail: SettlementAccountInfo;
  }
}

/** The requested change that the platform has rejected. */
export const AccountRejectDetail = ({ history, params }: ScreenProps<'AccountRejectDetail'>) => (
  <View style={blocks.page}>
    <SCMHeader title="驳回记录" onPressLeft={() => history.goBack()} />
    <ScrollView contentContainerStyle={styles.content}>
      <Text style={[blocks.text, styles.reason]}>驳回原因: {params.rejectReason}</Text>
      <View style={styles.card}>
        <AccountRow title="修改城市" value={params.cityIdName ?? ''} />
        <BankAccountRows account={params} isWanted />
        <DocumentField title="开户许可证电子版" value={params.accountPicNew} />
        <DocumentField title="结算信息变更函" value={params.changeLetterPic} />
        {params.accountNameNew !== params.accountName && (
          <DocumentField title="企业名称变更核准通知书" value={params.changeApprovedPic} />
        )}
      </View>
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  reason: { marginTop: 8, marginHorizontal: 16 },
  card: { marginTop: 10, backgroundColor: '#FFFFFF' },
});
