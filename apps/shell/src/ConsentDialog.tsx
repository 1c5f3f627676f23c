import settings from '@supplier/settings';
import { DialogView } from '@zvrn/sumac/single/DialogView';
import { Linking, StyleSheet, Text } from 'react-native';

interface Props {
  onCancel: () => void;
  onConfirm: () => void;
}

/** Asks for consent to the agreement and the privacy policy. It closes only with an answer. */
export const ConsentDialog = ({ onCancel, onConfirm }: Props) => (
  <DialogView
    visible
    title="服务协议和隐私政策"
    renderContent={() => <PrivacyText />}
    options="cancel&confirm"
    maskClosable={false}
    onCancel={onCancel}
    onConfirm={onConfirm}
  />
);

const { pageServer, richTextPages } = settings;
const openPage = (page: keyof typeof richTextPages) =>
  Linking.openURL(`${pageServer}/richText/${richTextPages[page]}`);

const PrivacyText = () => (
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

const styles = StyleSheet.create({
  privacy: { fontSize: 15, lineHeight: 24, color: '#515254', marginTop: 12 },
  link: { color: '#1890FF' },
});
