/*
 * Loads the amount that may be borrowed and the daily rate, and leads on to the application. The
 * button works only after the user has agreed to the consent text and only with an amount above 0,
 * and that amount goes to LoanApply as a route parameter. The contract picker runs beside this and
 * opens the page of an existing contract.
 */
import type { ScreenProps } from '@zv/host';
import { shortToast } from '@zv/toasts';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { numberOf } from '../../core/format/decimals';
import { ActionButton } from '../../ui/ActionButton';
import { Answered } from '../../ui/Answered';
import { NavBar } from '../../ui/headers/NavBar';
import { ImageCheckBox } from '../../ui/ImageCheckBox';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import { useAnswer } from '../../ui/useAnswer';
import { openRichText } from '../../ui/web/openRichText';
import { fetchBalance } from './api';
import { LoanAmount } from './LoanAmount';
import { useContractPicker } from './useContractPicker';

const Term = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.term}>
    <Text style={blocks.grey}>{label}</Text>
    <Text style={blocks.title}>{value}</Text>
  </View>
);

/** The loan's front page: what may be borrowed, at which rate, and the way to the application. */
export function ZelvoSupplyLoan({ history }: ScreenProps) {
  const balance = useAnswer(fetchBalance, []);
  // Kept only in this page, and not passed on to LoanApply, which has its own agreement checkbox.
  const [isAgreed, setAgreed] = useState(false);
  // showsFailure is on only while the balance has no answer, and off once the page has its own
  // content to show.
  const { picker, right } = useContractPicker({
    onChoose: contractNo => history.push('LoanDetail', { contractNo }),
    showsFailure: balance.answer === undefined,
  });
  // Shown as the server writes it, but never below 0.
  const { fiBalance: given, rateOfDay } = balance.answer ?? {};
  // A positive text such as '5000.50' stays as it is, digits included. '-20', '0.00', null and a
  // missing value all become the number 0, which apply relies on.
  const fiBalance = given && numberOf(given) > 0 ? given : 0;

  // Shared by the box and the sentence beside it, so pressing either one changes the consent. The
  // link inside the sentence has its own handler and opens the text instead.
  const toggle = () => setAgreed(before => !before);

  // Consent is checked before the amount, so a user who lacks both sees the message about the
  // agreement first. Each failed check ends with a toast and stays on the page.
  function apply() {
    if (!isAgreed) return shortToast('请阅读并勾选相关协议', { position: 'center' });
    // This test works for texts too, because an amount such as '0.00', which would count as true,
    // has already become the number 0 above.
    if (!fiBalance) return shortToast('您的可借款金额为0,不满足借贷条件!');
    history.push('LoanApply', { fiBalance });
  }

  return (
    <View style={blocks.page}>
      <NavBar navTitle="泽链贷" onLeftPress={() => history.goBack()} {...right} />
      <ScrollView contentContainerStyle={styles.content}>
        <Answered asked={balance}>
          {() => (
            <>
              <LoanAmount caption="可借额度(元)" amount={fiBalance} note="按日计息 随借随还" />
              <View style={[blocks.block, styles.terms]}>
                <Term label="日利率" value={rateOfDay ?? ''} />
                <Term label="还款方式" value="泽沃账期还款" />
              </View>
              <View style={styles.consent}>
                <ImageCheckBox
                  checked={isAgreed}
                  accessibilityLabel="我已经阅读并同意了"
                  containerStyle={styles.box}
                  onChange={toggle}
                />
                <Text style={[blocks.text, styles.words]} onPress={toggle}>
                  我已经阅读并同意了
                  <Text
                    accessibilityRole="link"
                    style={{ color: color.statusTColorBlue }}
                    onPress={() => openRichText(history, 'loanConsent')}
                  >
                    《泽链贷个人信息告知同意函》
                  </Text>
                </Text>
              </View>
              <ActionButton title="立即申请" style={styles.apply} onPress={apply} />
            </>
          )}
        </Answered>
      </ScrollView>
      {picker}
    </View>
  );
}

/**
 * words takes the width beside the checkbox so that the consent sentence wraps, and the padding of
 * box enlarges the area around the small checkbox.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  terms: { flexDirection: 'row', paddingVertical: 14 },
  term: { flex: 1, alignItems: 'center', gap: 4 },
  consent: { flexDirection: 'row', alignItems: 'center', padding: 15 },
  box: { paddingVertical: 12, paddingLeft: 0, paddingRight: 10 },
  words: { flex: 1 },
  apply: { marginHorizontal: 15, marginBottom: 24 },
});
