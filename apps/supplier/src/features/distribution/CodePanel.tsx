/*
 * Asks for a numeric code in an `EntryPanel`: `CodeBoxes` shows and edits the text that is held
 * here, and confirming hands it to `checkVerify`.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { color } from '../../ui/theme/color';
import { CodeBoxes } from './CodeBoxes';
import { EntryPanel } from './EntryPanel';

interface Props {
  onCancel: () => void;
  /**
   * Receives the code as typed so far; its length isn't checked here, so it can be short or empty.
   */
  checkVerify: (code: string) => void;
}

/** Takes the code that a merchant tells the driver. */
export function CodePanel({ onCancel, checkVerify }: Props) {
  const [verifyCode, setVerifyCode] = useState('');
  return (
    <EntryPanel onCancel={onCancel} onConfirm={() => checkVerify(verifyCode)}>
      <Text style={styles.title}>请输入验证码</Text>
      <CodeBoxes code={verifyCode} onChange={setVerifyCode} numeric boxStyle={styles.underline} />
    </EntryPanel>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 12, fontSize: 17, textAlign: 'center', color: color.fontColor },
  underline: { borderBottomWidth: 2, borderBottomColor: '#CCCCCC' },
});
