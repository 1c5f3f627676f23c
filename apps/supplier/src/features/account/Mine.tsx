/*
 * Shows the supplier's account tab: a header with the money, a list of rows and the buttons to
 * switch or leave the account. Data is requested when the tab appears, not when it mounts, and
 * again when a screen returns doRefresh. Taps on rows and header items meet in selectCell, which
 * opens a screen or runs the row's own action. The hooks for the wallet, the cancellation and the
 * end of the contract supply their own dialogs and are told through isShown whether the tab is in
 * front.
 */
import { storage, useLifeCycle } from '@zv/host';
import { Modal } from '@zv/legacy-kit';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { appConfig, envConfig } from '../../core/config/environment';
import { deviceInfo } from '../../core/device/deviceInfo';
import { callPhone, splitNumber } from '../../core/device/phone';
import { handleSessionExpired } from '../../core/session/handleSessionExpired';
import { update } from '../../core/update/update';
import { tracking } from '../../core/usage/tracking';
import { Button } from '../../ui/Button';
import { SceneryBehindClock } from '../../ui/headers/SceneryHeader';
import type { TabPageProps } from '../../ui/tabs/tabPage';
import { useTermination } from '../../ui/termination/useTermination';
import { blocks } from '../../ui/theme/blocks';
import { useIsOpen } from '../../ui/useIsOpen';
import { useGuarded } from '../../ui/useSubmit';
import { fetchPurchaser } from './api';
import { getMineHeaderDefine, type HeaderItem } from './headerItems';
import { MineCell } from './MineCell';
import { MineHeader } from './MineHeader';
import { useCancellation } from './useCancellation';
import { useMineData } from './useMineData';
import { useWalletConsent } from './useWalletConsent';
import { versionAndEnv } from './versionAndEnv';

interface Props extends Pick<TabPageProps, 'ref' | 'history'> {
  /** Missing when this opens as a screen instead of a tab. */
  showCityView?: TabPageProps['showCityView'];
}

/** Opens `screen`, or calls `handleClick`. */
interface Cell extends HeaderItem {
  subtitle?: string;
  isWaiting?: boolean;
  handleClick?: () => void;
  endsGroup?: boolean;
}

/**
 * Asks before it calls. The words are only shown, while phone is what gets dialled: a masked
 * number such as 138****0001 is fit for the dialog but not for the call.
 */
const askToCall = (title: string, words: string, phone: string) =>
  Modal.alert(title, words, [{ text: '取消' }, { text: '确定', onPress: () => void callPhone(phone) }]);

/** The fourth tab: the supplier's account, with links to everything that belongs to it. */
export function Mine({ ref, history, showCityView }: Props) {
  const data = useMineData();
  const { suplierStatus, accountEditStatus, money, servicePhoneNumber } = data;
  // The tab's dialogs wait while another screen covers it.
  const [isShown, setShown] = useState(true);
  // A function, because getPurchase asks it after an await, when the isShown of its own closure
  // may be out of date.
  const isOnTop = useIsOpen(isShown);
  const { openWallet, consentDialog } = useWalletConsent(history, isShown);
  const { askToCancel, cancellationDialog } = useCancellation(history, isShown);
  const termination = useTermination({
    history,
    isShown,
    showProgress: info => history.push('WalkOffStep', info),
  });

  useLifeCycle(ref, {
    // Runs on each return to the tab, so changes made on other screens show up without a
    // doRefresh.
    componentDidAppear() {
      setShown(true);
      data.refresh();
      void data.loadServicePhone();
    },
    componentDidDisappear: () => setShown(false),
    // A screen may close without a result, hence the optional access.
    componentReceiveResult(result: { doRefresh?: boolean }) {
      if (result?.doRefresh) data.refresh();
    },
  });

  // No answer becomes an empty object, which then stops at the missing phone. The number may
  // arrive as a number, such as 13800000001, so it is turned into text before it is split or
  // dialled.
  const [getPurchase, isFinding] = useGuarded(async () => {
    const { name, phone } = (await fetchPurchaser()) ?? {};
    // The user may have left the tab during the request, and the dialog would then open over
    // another screen.
    if (!phone || !isOnTop()) return;
    const number = splitNumber(String(phone));
    askToCall('联系采购', name ? `${name}:${number}` : number, String(phone));
  });

  const [checkVersion] = useGuarded(update);

  // The click is recorded before anything opens. MyWallet takes the way through openWallet, which
  // asks for consent where it is needed; other screens are pushed directly. A screen finds the
  // tapped item under params.data, so a header item's own data lies one level deeper. A row with a
  // screen never runs its handleClick.
  function selectCell(cell: Cell) {
    if (cell.spm) tracking.click(cell.spm);
    const params: object = { data: cell };
    if (cell.screen === 'MyWallet') void openWallet(params);
    else if (cell.screen) history.push(cell.screen, params);
    else cell.handleClick?.();
  }

  // The write is not awaited and its failure is ignored, so storage can't hold up the end of the
  // session.
  function loginOut() {
    storage.setItem('statusSelectKey', 'false').catch(() => {});
    tracking.click('n.4120.8325.0');
    handleSessionExpired();
  }

  // Built anew on each render, because subtitles and spinners follow the current state. The title
  // is also the React key, so two rows must not share one.
  const cells: Cell[] = [
    {
      title: '结算信息',
      spm: 'n.4120.8318.0',
      subtitle: accountEditStatus === 0 ? '结算信息有变更，待确认' : undefined,
      screen: 'Account',
    },
    { title: '账号管理', spm: 'n.4120.8319.0', screen: 'AccountManageScene' },
    {
      title: '终止合同',
      spm: 'n.4120.8320.0',
      isWaiting: termination.isBeginning,
      handleClick: () => void termination.begin(),
    },
    {
      title: '联系采购',
      spm: 'n.4120.8321.0',
      isWaiting: isFinding,
      handleClick: () => void getPurchase(),
    },
    {
      title: '联系客服',
      spm: 'n.4120.8322.0',
      // Needs no request at the tap, unlike the purchaser's row: the number is loaded when the tab
      // appears.
      handleClick: () => askToCall('联系客服', servicePhoneNumber, servicePhoneNumber),
    },
    { title: '公示规则', screen: 'ContractList', endsGroup: true },
    { title: '隐私管理', screen: 'PrivacyList' },
    { title: 'CEO直通车', spm: 'n.4120.8323.0', screen: 'Feedback', endsGroup: true },
    { title: '注销账号', handleClick: askToCancel },
    {
      title: '检查版本',
      spm: 'n.4120.8324.0',
      subtitle: versionAndEnv({
        version: deviceInfo.getVersion(),
        buildNumber: deviceInfo.getBuildNumber(),
        environment: envConfig.ENV_NAME,
        jsVersion: appConfig.jsVersion,
      }),
      handleClick: () => void checkVersion(),
      endsGroup: true,
    },
  ];

  return (
    <View style={blocks.page}>
      <ScrollView contentContainerStyle={styles.content} bounces={false}>
        <MineHeader
          mineHeaderDefine={getMineHeaderDefine(money)}
          suplierStatus={suplierStatus}
          selectCell={selectCell}
        />
        {cells.map(cell => (
          <MineCell key={cell.title} {...cell} onPress={() => selectCell(cell)} />
        ))}
        <Button
          title="切换当前账号"
          style={styles.switchText}
          containerStyle={styles.button}
          onPress={() => showCityView?.()}
        />
        <Button
          title="退出当前账号"
          style={styles.leaveText}
          containerStyle={styles.button}
          onPress={loginOut}
        />
      </ScrollView>
      <SceneryBehindClock />
      {termination.prompt}
      {consentDialog}
      {cancellationDialog}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 16 },
  button: { height: 50, marginBottom: 8, borderRadius: 4, backgroundColor: '#FFFFFF' },
  switchText: { fontSize: 16, color: '#666666' },
  leaveText: { fontSize: 16, color: '#F05353' },
});
