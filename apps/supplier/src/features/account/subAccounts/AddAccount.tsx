/*
 * Takes a mobile number, asks the server whether that phone may be added, and on a yes pushes the
 * role and city screen with the number in its params. The typed text drives both the hint under
 * the field and the button, and the submit handler tests the same flag again before it sends
 * anything. After a refusal or a failure the user stays here with the number still in the field.
 */
import type { ScreenProps } from '@zv/host';
import { loadingToast, shortToast } from '@zv/toasts';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { withoutBlanks } from '../../../core/format/numbers';
import { inTime } from '../../../core/inTime';
import { ActionButton } from '../../../ui/ActionButton';
import { NavBar } from '../../../ui/headers/NavBar';
import { ZVTextInput } from '../../../ui/page/ZVTextInput';
import { blocks } from '../../../ui/theme/blocks';
import { useSubmit } from '../../../ui/useSubmit';
import { checkPassportPhone } from './api';

/**
 * Exactly eleven digits, the first a 1 and the second 2 to 9: 11000000000 fails on its second
 * digit, and a twelfth digit fails at the end anchor.
 */
const isPhone = (text: string) => /^1[2-9][0-9]{9}$/.test(text);

/** Asks for the phone number of the account to add. */
export function AddAccount({ history }: ScreenProps) {
  const [phone, setPhone] = useState('');
  const isComplete = isPhone(phone);
  const [goOn, busy] = useSubmit(async () => {
    if (!isComplete) return;
    // There are three outcomes: true goes on, false stops here because checkPassportPhone does its
    // own telling, and undefined marks a rejected call, which gets the general message below.
    const isKnown = await loadingToast.during(inTime(checkPassportPhone(phone))).catch(() => undefined);
    if (isKnown === undefined) return shortToast('请求失败，请稍后再试');
    if (isKnown) history.push('SelectRoleAndCity', { accountInfo: { phone }, isAdd: true });
  });
  return (
    <View style={blocks.page}>
      <NavBar navTitle="添加账号" onLeftPress={() => history.goBack()} />
      <ZVTextInput
        style={styles.input}
        placeholder="请输入你要添加的手机号"
        placeholderTextColor="#999999"
        keyboardType="phone-pad"
        autoFocus
        value={phone}
        onChangeText={text => setPhone(withoutBlanks(text))}
      />
      <Text style={styles.tip} accessibilityRole="alert">
        {phone && !isComplete ? '* 请输入正确的手机号' : ''}
      </Text>
      <Text style={[blocks.grey, styles.note]}>手机号必须是泽沃通行证的注册账号</Text>
      <ActionButton title="下一步" incomplete={!isComplete} busy={busy} style={styles.next} onPress={goOn} />
    </View>
  );
}

const styles = StyleSheet.create({
  input: {
    height: 50,
    marginTop: 10,
    paddingHorizontal: 15,
    fontSize: 16,
    color: '#333333',
    backgroundColor: '#FFFFFF',
  },
  tip: { height: 20, marginTop: 8, paddingHorizontal: 15, fontSize: 13, lineHeight: 20, color: '#E5352B' },
  note: { paddingHorizontal: 15 },
  next: { marginHorizontal: 15, marginTop: 24 },
});
