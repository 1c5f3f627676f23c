/*
 * Lets the user sign in by tapping a sample account or by typing another phone number. Both ways
 * end in onChoose with a phone number, and the sheet neither signs in nor closes itself: that is
 * left to the caller.
 */
import { useState } from 'react';
import { StyleSheet, Text, TextInput } from 'react-native';
import { purchaserContact } from '../../servers/purchaserContact';
import { Sheet, SheetRow } from './Sheet';

/**
 * Renamed because the component has a state variable called phone.
 */
const { name, code, phone: phoneOfContact } = purchaserContact;

/**
 * The number is the row's key and the value handed to onChoose; the note tells the tester what to
 * expect from that account.
 */
const samples = [
  { phone: '13800000001', note: '一个供应商账号' },
  { phone: '13800000002', note: '两组共五个供应商账号' },
  { phone: '13800000003', note: '服务器拒绝此账号' },
  { phone: '13800000004', note: '业务员，不能修改结算信息' },
  { phone: '13800000005', note: '正在终止合同' },
];

interface PassportSheetProps {
  /**
   * Gets the typed text exactly as it stands when the field is submitted.
   */
  onChoose: (phone: string) => void;
  onCancel: () => void;
}

/** The host's own login page. */
export function PassportSheet({ onChoose, onCancel }: PassportSheetProps) {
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
        accessibilityLabel="其他手机号"
        keyboardType="phone-pad"
      />
      <Text style={styles.contact}>
        {`报名入驻时的泽沃对接人：${name}，工号${code}，电话${phoneOfContact}`}
      </Text>
    </Sheet>
  );
}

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
});
