import settings from '@supplier/settings';
import { BridgeManager, host, type ScreenProps } from '@zv/host';
import { Flex } from '@zv/legacy-kit';
import { Button, DialogView } from '@zvrn/sumac';
import { useEffect, useRef, useState } from 'react';
import { Linking, Pressable, StyleSheet, Text, View } from 'react-native';
import { Illustration } from './Illustration';
import {
  consent,
  handOverStoredTicket,
  hasConsented,
  logIn,
  openOnboarding,
  startAnalytics,
} from './session';

/** The first screen: asks once for consent and signs the supplier in with the platform's passport. */
export function Welcome({ history }: ScreenProps) {
  const [isPrivacyVisible, setPrivacyVisible] = useState(false);
  const isLoggingIn = useRef(false);

  useEffect(() => {
    BridgeManager.createBridge({ bundleName: 'supplier' })
      .then(() => handOverStoredTicket(history))
      .catch(() => {});
    setTimeout(() => host.SplashScreen?.hide(), 0);
    hasConsented().then(consented => (consented ? startAnalytics() : setPrivacyVisible(true)));
  }, [history]);

  /** The host shows one login page, however often the button is tapped. */
  async function logInOnce() {
    if (isLoggingIn.current) return;
    isLoggingIn.current = true;
    await logIn(history);
    isLoggingIn.current = false;
  }

  return (
    <View style={styles.page}>
      <Text style={styles.title}>泽沃供应商</Text>
      <Text style={styles.line}>一路有你 共创未来</Text>
      <Illustration width={280} height={220} />
      <Flex style={styles.login} justify="center">
        <Button type="primary" size="lg" style={styles.button} onPress={logInOnce}>
          账号 登录
        </Button>
      </Flex>
      <Pressable accessibilityRole="link" hitSlop={12} onPress={() => openOnboarding(history)}>
        <Text style={styles.onboarding}>成为供应商</Text>
      </Pressable>
      <DialogView
        visible={isPrivacyVisible}
        title="服务协议和隐私政策"
        renderContent={() => <PrivacyText />}
        options="cancel&confirm"
        maskClosable={false}
        onCancel={history.quit}
        onConfirm={() => {
          setPrivacyVisible(false);
          consent();
        }}
      />
    </View>
  );
}

const { pageServer, richTextPages } = settings;
const openPage = (page: keyof typeof richTextPages) =>
  Linking.openURL(`${pageServer}/richText/${richTextPages[page]}`);

function PrivacyText() {
  return (
    <Text style={styles.privacy}>
      请您务必审慎阅读、充分理解
      <Text accessibilityRole="link" style={styles.link} onPress={() => openPage('userAgreement')}>
        《用户协议》
      </Text>
      和
      <Text accessibilityRole="link" style={styles.link} onPress={() => openPage('privacyPolicy')}>
        《隐私政策》
      </Text>
      。如您同意，请点击“同意”开始接受我们的服务。
    </Text>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFF',
    paddingHorizontal: 16,
  },
  title: { fontSize: 30, fontWeight: '600', color: '#1F2023' },
  line: { fontSize: 16, color: '#717274', marginTop: 12, marginBottom: 36, letterSpacing: 1 },
  login: { alignSelf: 'stretch', marginTop: 48 },
  button: { flex: 1 },
  onboarding: { fontSize: 14, color: '#717274', marginTop: 24 },
  privacy: { fontSize: 15, lineHeight: 24, color: '#515254', marginTop: 12 },
  link: { color: '#1890FF' },
});
