import type { History } from '@zv/host';
import { Modal } from '@zv/legacy-kit';
import { loadingToast, shortToast } from '@zv/toasts';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { halfWidth } from '../../../core/format/numbers';
import { tracking } from '../../../core/usage/tracking';
import { Answered } from '../../../ui/Answered';
import { FootButton } from '../../../ui/FootButton';
import { useForm } from '../../../ui/form/useForm';
import { useLeaving } from '../../../ui/form/useLeaving';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { ChoiceSheet } from '../../../ui/overlays/ChoiceSheet';
import { fitted } from '../../../ui/theme/blocks';
import { useUploading } from '../../../ui/upload/useUploading';
import { useAnswer } from '../../../ui/useAnswer';
import { useSubmit } from '../../../ui/useSubmit';
import { AccountRow, DocumentField } from './AccountRows';
import {
  changeOf,
  type Entered,
  type Field,
  isChanged,
  needApprovalNotice,
  needsRegionCode,
  rulesOf,
} from './accountChange';
import { fetchCities, submitAccountInfo } from './api';
import { DocumentRequirements } from './DocumentRequirements';
import { notAsked, useAccountChange } from './useAccountChange';

interface Props {
  history: History;
  /** How the supplier is paid. */
  payWay?: number;
  /** The change has been handed in. */
  reloadData: () => void;
}

const found: [title: string, field: keyof Entered & ('province' | 'city' | 'bankName' | 'bankBranch')][] = [
  ['省份', 'province'],
  ['城市', 'city'],
  ['银行', 'bankName'],
  ['开户行名称', 'bankBranch'],
];

/** Whether the number is to be sent as it stands. */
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
  const { entered, account, change } = draft;
  const isKnown = account.answer !== undefined;
  const loadedName = account.answer?.accountName ?? '';
  const cities = useAnswer(fetchCities, []);
  const [cityVisible, setCityVisible] = useState(false);
  const form = useForm<Field>();
  const leaving = useLeaving(history, { isChanged: () => isChanged(entered, account.answer) });
  const isUploading = useUploading();

  const [submit, busy] = useSubmit(async () => {
    const complete = await draft.complete();
    const mistake = form.check(complete ? rulesOf(complete, loadedName) : [[true, notAsked, 'bankNo']]);
    if (!complete || mistake) return shortToast(mistake ?? '', { duration: 1000 });
    tracking.click('n.4122.8327.0');
    if (needsRegionCode(complete, payWay) && !(await askForRegionCode())) return;
    if (!(await loadingToast.during(submitAccountInfo(changeOf(complete, loadedName))))) return;
    shortToast('信息提交成功', { position: 'center' });
    reloadData();
  });

  return (
    <>
      <SCMHeader title="结算信息" onPressLeft={leaving.askToLeave} />
      <View style={styles.page}>
        <ScrollView {...form.page} contentContainerStyle={styles.content}>
          <View style={styles.card}>
            <AccountRow
              {...form.row('target', '请选择修改的城市')}
              title="修改城市"
              isRequired
              value={entered.target.cityName}
              placeholder="请选择"
              arrow="right"
              onPress={() => setCityVisible(true)}
            />
            <View style={styles.account}>
              <Answered asked={account}>
                {() => (
                  <>
                    <AccountRow
                      place={form.place('bankNo')}
                      errorText={draft.bankNoMistake}
                      title="开户行行号"
                      isRequired
                      editable
                      keyboardType="number-pad"
                      value={entered.bankNo}
                      onChange={text => draft.changeBankNo(halfWidth(text).trim())}
                      onBlur={() => void draft.getBankInfo()}
                    />
                    <AccountRow
                      {...form.row('accountName', '请输入开户企业名称')}
                      title="开户企业名称"
                      isRequired
                      editable
                      value={entered.accountName}
                      onChange={accountName => change({ accountName })}
                    />
                    <AccountRow
                      {...form.row('account', '请输入账号')}
                      title="账号"
                      isRequired
                      editable
                      keyboardType="number-pad"
                      value={entered.account}
                      onChange={text => change({ account: halfWidth(text).replace(/\D/g, '') })}
                    />
                    {found.map(([title, field]) => (
                      <AccountRow
                        key={title}
                        title={title}
                        value={entered[field]}
                        placeholder={draft.isAsking ? '加载中…' : undefined}
                        unEditableStyle={styles.found}
                      />
                    ))}
                  </>
                )}
              </Answered>
            </View>
          </View>
          {account.loads > 0 && (
            <>
              {/* A picture that is still on its way belongs to the city that it was taken for. */}
              <View
                key={entered.target.cityId}
                style={styles.card}
                pointerEvents={isKnown ? undefined : 'none'}
              >
                <DocumentField
                  title="开户许可证电子版"
                  isRequired
                  value={entered.accountPic}
                  onChange={accountPic => change({ accountPic })}
                />
              </View>
              <View ref={form.place('changeLetterPic')} style={styles.card}>
                <DocumentField
                  title="结算信息变更函"
                  isRequired
                  link={<DocumentRequirements />}
                  value={entered.changeLetterPic}
                  onChange={changeLetterPic => change({ changeLetterPic })}
                />
              </View>
            </>
          )}
          {isKnown && needApprovalNotice(entered, loadedName) && (
            <View ref={form.place('changeApprovedPic')} style={styles.card}>
              <DocumentField
                title="企业名称变更核准通知书"
                isRequired
                value={entered.changeApprovedPic}
                onChange={changeApprovedPic => change({ changeApprovedPic })}
              />
            </View>
          )}
        </ScrollView>
      </View>
      <FootButton title="提交" disabled={!isKnown} busy={isUploading || busy} onPress={submit} />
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
          if (cityId !== entered.target.cityId) draft.changeCity({ cityId, cityName, supplierId });
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: 24 },
  // As high as its rows, also before they are there.
  account: { minHeight: 350 },
  card: { marginTop: 10, backgroundColor: '#FFFFFF' },
  found: { lineHeight: 21, ...fitted(15), color: '#757575' },
});
