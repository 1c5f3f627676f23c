import type { ZVLogin } from '@zv/host';
import { useState } from 'react';
import { ActivityIndicator, Platform, StyleSheet, Text, TextInput, View } from 'react-native';
import { purchaserContact } from '../../servers/purchaserContact';
import { setOverlay } from './overlays';
import { Sheet, SheetRow } from './Sheet';

interface Passport {
  phone: string;
  ticket: string;
  supplierId?: number;
}

export async function signIn(phone: string): Promise<Passport> {
  const answer = await fetch('/host/login', { method: 'POST', body: JSON.stringify({ phone }) });
  return answer.json();
}

const { name, code, phone: phoneOfContact } = purchaserContact;

const samples = [
  { phone: '13800000001', note: '一个供应商账号' },
  { phone: '13800000002', note: '两组共五个供应商账号' },
  { phone: '13800000003', note: '服务器拒绝此账号' },
  { phone: '13800000004', note: '业务员，不能修改结算信息' },
  { phone: '13800000005', note: '正在终止合同' },
];

function LoginSheet({ onChoose, onCancel }: { onChoose: (phone: string) => void; onCancel: () => void }) {
  const [phone, setPhone] = useState('');
  return (
    <Sheet title="通行证登录" onClose={onCancel}>
      {samples.map(sample => (
        <SheetRow
          key={sample.phone}
          title={sample.phone}
          note={sample.note}
          onPress={() => onChoose(sample.phone)}
        />
      ))}
      <TextInput
        style={styles.field}
        value={phone}
        onChangeText={setPhone}
        onSubmitEditing={() => onChoose(phone)}
        placeholder="其他手机号"
        keyboardType="phone-pad"
      />
      <Text style={styles.contact}>
        {`报名入驻时的泽沃对接人：${name}，工号${code}，电话${phoneOfContact}`}
      </Text>
    </Sheet>
  );
}

/** The host's passport login, its loading indicator and its toast. */
export const login: ZVLogin = {
  login: () =>
    new Promise((resolve, reject) => {
      const close = () => setOverlay('login', null);
      const choose = async (phone: string) => {
        close();
        const { ticket } = await signIn(phone);
        // Each platform's host hands the passport over in its own form.
        const data = { ticket, phone };
        resolve({ data: Platform.OS === 'android' ? JSON.stringify(data) : data });
      };
      const cancel = () => {
        close();
        reject(Object.assign(new Error('用户取消'), { code: 'cancel' }));
      };
      setOverlay(
        'login',
        <LoginSheet onChoose={phone => void choose(phone).catch(reject)} onCancel={cancel} />,
      );
    }),
  quitLog: () => setOverlay('login', null),
  showLoading: () =>
    setOverlay(
      'loading',
      <View style={styles.loading} pointerEvents="none" testID="host-loading">
        <ActivityIndicator size="large" color="#0DAF52" />
      </View>,
    ),
  dismissLoading: () => setOverlay('loading', null),
  showToast(message) {
    setOverlay(
      'toast',
      <View style={styles.toastPlace} pointerEvents="none">
        <Text style={styles.toast}>{message}</Text>
      </View>,
    );
    setTimeout(() => setOverlay('toast', null), 2500);
  },
};

const styles = StyleSheet.create({
  contact: { fontSize: 13, lineHeight: 18, color: '#717274', marginTop: 12 },
  field: {
    borderWidth: 1,
    borderColor: '#E5E5E5',
    borderRadius: 6,
    height: 44,
    paddingHorizontal: 12,
    marginTop: 8,
  },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  toastPlace: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: 72,
    paddingHorizontal: 32,
  },
  toast: {
    color: '#FFFFFF',
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
    borderRadius: 20,
    overflow: 'hidden',
    paddingHorizontal: 18,
    paddingVertical: 10,
  },
});
