import { type History, storage } from '@zv/host';
import { DialogView } from '@zvrn/sumac';
import { useState } from 'react';
import { Linking, Platform, StyleSheet, Text, View } from 'react-native';
import { settings } from '../../core/config/environment';
import { color } from '../../ui/theme/color';

/** Stored on the phone, so that the user is asked only once. */
const consentKey = 'WALLET_PRIVACY_AGREE';
const letter = '《账户余额功能相关服务个人信息授权书》';

/** Opens the wallet. The first time it asks for the user's consent. */
export function useWalletConsent(history: History, isShown: boolean) {
  const [isAsked, setAsked] = useState(false);

  async function openWallet(params: object) {
    const consent = await storage.getItem(consentKey).catch(() => null);
    if (Number(consent) === 1) history.push('MyWallet', params);
    else setAsked(true);
  }
  function read() {
    const url = settings.documents.walletConsent;
    // Android's web view can't show a PDF.
    if (Platform.OS === 'android') void Linking.openURL(url);
    else history.push('WebViewLite', { url, title: '授权书' });
  }
  function agree() {
    setAsked(false);
    history.push('MyWallet');
    storage.setItem(consentKey, 1).catch(() => {});
  }

  const consentDialog = (
    // Hidden while the user reads the letter, which opens over the tab.
    <DialogView
      visible={isAsked && isShown}
      title="提醒"
      renderContent={() => <WalletPrivacyPrompt onRead={read} />}
      options={[
        { title: '取消', onPress: () => setAsked(false) },
        { title: '已阅读并同意', titleStyle: styles.agree, onPress: agree },
      ]}
    />
  );
  return { openWallet, consentDialog };
}

const WalletPrivacyPrompt = ({ onRead }: { onRead: () => void }) => (
  <View style={styles.letter}>
    <Text style={[styles.text, styles.title]}>{letter}</Text>
    <Text style={styles.text}>尊敬的客户，您好：</Text>
    <Text style={styles.text}>
      在您使用账户余额相关服务之前，需要授权泽沃收集和使用您的个人信息。请您仔细阅读
      <Text accessibilityRole="link" style={styles.link} onPress={onRead}>
        {letter}
      </Text>
      ，感谢您的理解与支持。
    </Text>
  </View>
);

const styles = StyleSheet.create({
  letter: { gap: 8, paddingVertical: 16 },
  text: { fontSize: 14, lineHeight: 22, color: color.fontColor },
  title: { fontWeight: '600', textAlign: 'center' },
  link: { color: '#1779DC' },
  agree: { color: color.theme },
});
