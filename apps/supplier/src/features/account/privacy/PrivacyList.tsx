/*
 * Lists privacy actions in two groups, personal data and agreements, and runs the action of the
 * pressed row. Titles and callbacks come from one table, so the rendering loop treats the rows
 * alike, apart from the waiting state of the data download. That download asks the server for a
 * key, builds an address with it and has the system open it.
 */
import { host, type ScreenProps } from '@zv/host';
import { shortToast } from '@zv/toasts';
import { Fragment } from 'react';
import { Linking, ScrollView, StyleSheet, Text, View } from 'react-native';
import { envConfig, settings } from '../../../core/config/environment';
import { NavBar } from '../../../ui/headers/NavBar';
import { blocks } from '../../../ui/theme/blocks';
import { useIsOpen } from '../../../ui/useIsOpen';
import { useGuarded } from '../../../ui/useSubmit';
import { openRichText } from '../../../ui/web/openRichText';
import { MineCell } from '../MineCell';
import { fetchDownloadKey } from './api';

/**
 * The key goes into a query string, so it is encoded: a&b becomes a%26b, where a bare & would
 * start another parameter.
 */
const downloadAddress = (key: string) =>
  `${envConfig.OLD_BASE_URL}/supplierAccountManage/downloadSupplierInfo?key=${encodeURIComponent(key)}`;

/** The agreements about personal data, and the download of the user's own. */
export function PrivacyList({ history }: ScreenProps) {
  const isOpen = useIsOpen();
  const [download, isWaiting] = useGuarded(async () => {
    try {
      const key = await fetchDownloadKey();
      // Asked after the wait, because the answer can arrive when the user has already left.
      // Without a key nothing is opened.
      if (key && isOpen()) await Linking.openURL(downloadAddress(key));
    } catch {
      // Reached when either the request or the opening of the address throws.
      if (isOpen()) shortToast('获取个人信息失败，请稍后再试', { position: 'center' });
    }
  });

  const agreements = {
    用户协议: 'userAgreement',
    隐私协议: 'privacyPolicy',
    SDK列表: 'sdkList',
    泽链贷协议: 'loanConsent',
    钱包协议: 'walletAgreement',
    泽沃账户注销规则: 'cancellationRules',
  } as const;
  // The order here is the order on screen. The title 个人信息下载 is compared again in the rendering
  // below, so change both together, or the row stops showing that it waits.
  const sections: Record<string, [title: string, run: () => void][]> = {
    个人信息: [['个人信息下载', () => void download()]],
    协议: [
      ...Object.entries(agreements).map(([title, page]): [string, () => void] => [
        title,
        () => openRichText(history, page),
      ]),
      ['隐私政策下载', () => void Linking.openURL(settings.documents.privacyPolicy)],
      ['撤销系统权限', () => host.NativeSupport.openAppSetUp()],
    ],
  };

  return (
    <View style={blocks.page}>
      <NavBar navTitle="隐私管理" onLeftPress={() => history.goBack()} />
      <ScrollView contentContainerStyle={styles.content}>
        {Object.entries(sections).map(([name, entries]) => (
          <Fragment key={name}>
            <Text style={[blocks.grey, styles.section]}>{name}</Text>
            {entries.map(([title, run]) => (
              <MineCell
                key={title}
                title={title}
                isWaiting={title === '个人信息下载' && isWaiting}
                onPress={run}
              />
            ))}
          </Fragment>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingBottom: 24 },
  section: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 6 },
});
