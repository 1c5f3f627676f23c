/*
 * Lets the user choose a city, enter another account and send it as a change request. The draft
 * holds the loaded account and the typed values, the form checks them against rules rebuilt on
 * each render, and submit joins the two. A submission completes the draft, checks it, may ask
 * about the region code and then sends it, and each of these steps can end it. Only an accepted
 * request reaches reloadData.
 */
import type { History } from '@zv/host';
import { Modal } from '@zv/legacy-kit';
import { Resting } from '@zv/phone';
import { loadingToast, shortToast } from '@zv/toasts';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { tracking } from '../../../core/usage/tracking';
import { Answered } from '../../../ui/Answered';
import { FootButton } from '../../../ui/FootButton';
import { useForm } from '../../../ui/form/useForm';
import { useLeaving } from '../../../ui/form/useLeaving';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { ChoiceSheet } from '../../../ui/overlays/ChoiceSheet';
import { useUploading } from '../../../ui/upload/useUploading';
import { useAnswer } from '../../../ui/useAnswer';
import { useSubmit } from '../../../ui/useSubmit';
import { AccountFields } from './AccountFields';
import { AccountRow } from './AccountRows';
import { changeOf, isChanged, needsRegionCode, rulesOf } from './accountChange';
import { fetchCities, submitAccountInfo } from './api';
import { notAsked, useAccountChange } from './useAccountChange';

interface Props {
  history: History;
  /** How the supplier is paid. */
  payWay?: number;
  /** Called after the change has been submitted. */
  reloadData: () => void;
}

/** Asks whether to send the account number as it is. */
const askForRegionCode = () =>
  new Promise<boolean>(resolve =>
    Modal.alert(
      '提示',
      '中国农业银行的用户开银行承兑汇票时，账号需添加两位地区码，请联系开户行咨询并添加！',
      [
        { text: '去修改', onPress: () => resolve(false) },
        { text: '确定', onPress: () => resolve(true) },
      ],
    ),
  );

/** Requests another account for one city or for all of them. The platform reviews it. */
export function SettlementEdit({ history, payWay, reloadData }: Props) {
  const draft = useAccountChange();
  const { entered, account } = draft;
  // Empty until the account has loaded. Later the typed company name is compared with it.
  const loadedName = account.answer?.accountName ?? '';
  const cities = useAnswer(fetchCities, []);
  const [cityVisible, setCityVisible] = useState(false);
  const form = useForm(rulesOf(entered, loadedName));
  const leaving = useLeaving(history, { isChanged: () => isChanged(entered, account.answer) });
  // An upload that is still running keeps the button busy. Otherwise the change could go out
  // without the new picture.
  const isUploading = useUploading();

  const [submit, busy] = useSubmit(async () => {
    // From here on only this result counts. The closure still holds the entered values of the
    // render that created it, which can be older.
    const complete = await draft.complete();
    // Without a complete draft the real rules have nothing to check, so a single rule puts the
    // notAsked message at the bank number.
    const mistake = form.check(complete ? rulesOf(complete, loadedName) : [[true, notAsked, 'bankNo']]);
    if (!complete || mistake) return shortToast(mistake ?? '', { duration: 1000 });
    tracking.click('n.4122.8327.0');
    // The question comes only after the check has passed. 去修改 resolves to false and ends the
    // submission, with the draft untouched.
    if (needsRegionCode(complete, payWay) && !(await askForRegionCode())) return;
    // Without a truthy answer the form stays open as it is, and the user can submit again.
    if (!(await loadingToast.during(submitAccountInfo(changeOf(complete, loadedName))))) return;
    shortToast('信息提交成功', { position: 'center' });
    reloadData();
  });

  return (
    <>
      <SCMHeader title="结算信息" onPressLeft={leaving.askToLeave} />
      <ScrollView {...form.page} style={styles.page} contentContainerStyle={styles.content}>
        <View style={styles.city}>
          <AccountRow
            {...form.row('target', '请选择修改的城市')}
            title="修改城市"
            isRequired
            value={entered.target.cityName}
            placeholder="请选择"
            arrow="right"
            onPress={() => setCityVisible(true)}
          />
        </View>
        <Answered asked={account}>
          {() => <AccountFields draft={draft} form={form} loadedName={loadedName} />}
        </Answered>
      </ScrollView>
      {/* The account of another city replaces what the user has typed. */}
      <Resting after={account.answer}>
        <FootButton
          title="提交"
          disabled={account.answer === undefined}
          busy={isUploading || busy}
          onPress={submit}
        />
      </Resting>
      <ChoiceSheet
        visible={cityVisible}
        title="修改城市选择"
        asked={cities}
        options={(cities.answer ?? []).map(city => ({ ...city, id: city.cityId, name: city.cityName }))}
        chosen={entered.target.cityId}
        colour="#005EFF"
        maskClosable={false}
        onClose={() => setCityVisible(false)}
        onChoose={({ cityId, cityName, supplierId }) => {
          setCityVisible(false);
          // Choosing the present city again only closes the sheet. Passing it on would replace the
          // typed values for nothing.
          if (cityId !== entered.target.cityId) draft.changeCity({ cityId, cityName, supplierId });
        }}
      />
    </>
  );
}

/**
 * flexGrow lets short content, such as a loading sign, fill the page, while longer content still
 * scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 24 },
  city: { marginTop: 10, backgroundColor: '#FFFFFF' },
});
