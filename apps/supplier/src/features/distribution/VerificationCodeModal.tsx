/*
 * Asks for the code of one line in a box that the parent opens and closes through a ref. There is
 * no confirm button: change stores what is typed and calls checkOmcVerifyCode when the code is
 * complete. The box stays open after that, until the parent calls closeModal or the user closes
 * it.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EntryBox } from '../../ui/overlays/EntryBox';
import { type CodeCheck, codeLength, type DistributionOrderItem } from './api';
import { CodeBoxes } from './CodeBoxes';

export interface VerificationCodeModalHandle {
  showModal: (line: DistributionOrderItem) => void;
  closeModal: () => void;
}

interface Props {
  ref?: Ref<VerificationCodeModalHandle>;
  maxLength: number;
  checkOmcVerifyCode: (check: CodeCheck) => Promise<unknown>;
}

/** Takes the code that a merchant tells the driver, and sends it with its last character. */
export function VerificationCodeModal({ ref, maxLength, checkOmcVerifyCode }: Props) {
  const [text, setText] = useState('');
  const [rowData, setRowData] = useState<DistributionOrderItem>();
  const [isVisible, setIsVisible] = useState(false);

  const closeModal = () => setIsVisible(false);
  useImperativeHandle(
    ref,
    () => ({
      showModal(line) {
        // Without this, the code typed for the line before would still fill the boxes.
        setText('');
        setRowData(line);
        setIsVisible(true);
      },
      closeModal,
    }),
    [],
  );

  function change(code: string) {
    setText(code);
    // With a codeLength of 6, "12345" just fills the boxes and "123456" is sent. Deleting a
    // character and typing it again sends once more.
    if (!rowData || code.length !== codeLength) return;
    // The quantity goes along with the code, as it stood in the line when showModal was called.
    const { omcOrderItemId, distributeWeight } = rowData;
    void checkOmcVerifyCode({ fOmcOrderItem: omcOrderItemId, verifyCode: code, distributeWeight });
  }

  return (
    <EntryBox visible={isVisible} title="请输入验证码" onClose={closeModal}>
      <View style={styles.code}>
        <CodeBoxes code={text} length={maxLength} onChange={change} boxStyle={styles.frame} />
      </View>
    </EntryBox>
  );
}

const styles = StyleSheet.create({
  code: { paddingHorizontal: 16, paddingVertical: 28 },
  frame: { borderWidth: 1, borderColor: '#CCCCCC', borderRadius: 4 },
});
