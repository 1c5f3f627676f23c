/*
 * Collects the data for a loan application and sends it. The contract facts load first, and the
 * form appears through Answered once they are there. What the user types is kept in one entered
 * object, which feeds the inputs, the rules of the form and the request. Submitting checks the
 * rules, sends the application and, if the server accepts it, opens the page with the
 * application's state. The amount comes from the previous page and can't be edited here.
 */
import type { ScreenProps } from '@zv/host';
import { loadingToast, shortToast } from '@zv/toasts';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { settings } from '../../core/config/environment';
import { withoutBlanks } from '../../core/format/numbers';
import { ActionButton } from '../../ui/ActionButton';
import { Answered } from '../../ui/Answered';
import { ErrorInputItem } from '../../ui/form/ErrorInputItem';
import { useForm } from '../../ui/form/useForm';
import { NavBar } from '../../ui/headers/NavBar';
import { ImageCheckBox } from '../../ui/ImageCheckBox';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import { useAnswer } from '../../ui/useAnswer';
import { useSubmit } from '../../ui/useSubmit';
import { applySupplierLoan, fetchContractInfo } from './api';
import { applicationOf, type Entered, rulesOf } from './application';
import { WorkYears } from './WorkYears';

/**
 * workYears 0 means that nothing is chosen yet, since the options count from 1.
 */
const empty: Entered = { workYears: 0, contactPerson: '', contactPhone: '', isAgreed: false };

/** A row that the user can't change. */
const Given = ({ label, value }: { label: string; value: string }) => (
  <ErrorInputItem editable={false} textAlign="right" unEditableStyle={styles.given} value={value}>
    {label}
  </ErrorInputItem>
);

declare module '@zv/host' {
  interface ScreenParams {
    /**
     * The amount as the loan's front page shows it. That page opens this one only with an amount
     * above 0.
     */
    LoanApply: { fiBalance: number | string };
  }
}

/** The application for a loan of the whole amount that the supplier may borrow. */
export function LoanApply({ history, params }: ScreenProps<'LoanApply'>) {
  // Fetched once for the page, because the dependency list is empty.
  const contract = useAnswer(fetchContractInfo, []);
  const [entered, setEntered] = useState(empty);
  // Merges the part into the newest state rather than into the one of this render, so two changes
  // in quick succession don't undo each other. For example, change({ workYears: 2 }) leaves the
  // contact's name and phone as they were.
  const change = (part: Partial<Entered>) => setEntered(before => ({ ...before, ...part }));
  // An empty object stands in until the answer arrives, because the rules below are worked out on
  // every render, even while the contract is loading.
  const info = contract.answer ?? {};
  // rulesOf and applicationOf both take this pair together with the entered values, so the check
  // and the request work from the same data.
  const given = { amount: params.fiBalance, info };
  const form = useForm(rulesOf(given, entered));

  // The flag that comes with submit disables the button while busy. The function returns true only
  // after the whole way through, and the early exits leave the user on the form with the input
  // kept.
  const [submit, busy] = useSubmit(
    async () => {
      // The check comes before the request, so a form with a mistake shows its message and sends
      // nothing.
      const mistake = form.check();
      if (mistake) return shortToast(mistake);
      // applySupplierLoan gives true only for the server's exact success text. Any other outcome
      // must stop here, or the next page would report a review that never began.
      if (!(await loadingToast.during(applySupplierLoan(applicationOf(given, entered))))) return;
      // AuditStatus treats only 3 as rejected, so status 1 shows the application as under review.
      history.push('AuditStatus', { status: 1 });
      return true;
    },
    { asksAgain: true },
  );

  // The configuration decides where the agreement opens: in the web view if it has a page address,
  // otherwise on the app's own agreement screen. The link leaves the checkbox as it is, so the
  // user still has to tick it.
  function openAgreement() {
    const url = settings.loanAgreementPage;
    if (url) history.push('WebViewLite', { url, title: '泽链贷相关协议' });
    else history.push('agreement');
  }

  return (
    <View style={blocks.page}>
      <NavBar navTitle="借款申请" onLeftPress={() => history.goBack()} />
      <ScrollView {...form.page} contentContainerStyle={styles.content}>
        <Answered asked={contract}>
          {() => (
            <>
              <View style={styles.group}>
                <Given label="借款金额" value={String(params.fiBalance ?? '')} />
              </View>
              <Text style={[blocks.grey, styles.note]}>贷款发放日起，开始计息</Text>
              <View style={styles.group}>
                <Given label="企业名称" value={info.supplierName ?? ''} />
              </View>
              <View style={styles.group}>
                <Given label="供应品类" value={info.fCategory1Str ?? ''} />
                <WorkYears
                  {...form.row('workYears', '请选择从业年数')}
                  value={entered.workYears}
                  onChange={workYears => change({ workYears })}
                />
              </View>
              <View style={styles.group}>
                <ErrorInputItem
                  {...form.row('contactPerson', '请输入联系人姓名')}
                  placeholder="请输入联系人姓名"
                  textAlign="right"
                  value={entered.contactPerson}
                  onChange={contactPerson => change({ contactPerson })}
                >
                  联 系 人
                </ErrorInputItem>
                <ErrorInputItem
                  {...form.row('contactPhone', '请输入正确的手机号')}
                  placeholder="请输入联系人手机号"
                  keyboardType="phone-pad"
                  textAlign="right"
                  value={entered.contactPhone}
                  onChange={text => change({ contactPhone: withoutBlanks(text) })}
                >
                  联系手机
                </ErrorInputItem>
              </View>
              {info.isView ? (
                <View ref={form.place('agreement')} style={styles.agreement}>
                  <ImageCheckBox
                    checked={entered.isAgreed}
                    label="同意"
                    onChange={before => change({ isAgreed: !before })}
                  />
                  <Text accessibilityRole="link" style={[blocks.text, styles.link]} onPress={openAgreement}>
                    泽链贷相关协议
                  </Text>
                </View>
              ) : null}
              <ActionButton title="确认申请" disabled={busy} style={styles.submit} onPress={submit} />
            </>
          )}
        </Answered>
      </ScrollView>
    </View>
  );
}

/**
 * flexGrow lets the content fill the page even when it is short, as it is while the contract facts
 * are loading.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 24 },
  group: { marginTop: 10, backgroundColor: '#FFFFFF' },
  given: { color: color.fontColor },
  note: { paddingHorizontal: 15, paddingTop: 10 },
  agreement: { flexDirection: 'row', alignItems: 'center', marginTop: 8, paddingHorizontal: 5 },
  link: { paddingVertical: 12, color: color.theme },
  submit: { marginHorizontal: 15, marginTop: 16 },
});
