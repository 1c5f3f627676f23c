/*
 * Asks for the arrived quantity of one order line in a sheet that the parent opens through a ref.
 * A call of showModal stores the line with a starting text and makes the sheet visible. The field
 * edits that text, and confirming passes the line's id and the text to submit, then hides the
 * sheet. The quantity stays a string all the way.
 */
import { ModalView } from '@zv/legacy-kit';
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { KeyboardAccessoryView } from '../ui/page/KeyboardAccessoryView';
import type { DistributionOrderItem } from './api';
import { EntryBar } from './EntryPanel';
import { QuantityField } from './QuantityField';
import { orderedInPriceUnit } from './quantities';

export interface InputModalHandle {
  showModal: (line: DistributionOrderItem, quantity: string) => void;
}

interface Props {
  ref?: Ref<InputModalHandle>;
  submit: (id: DistributionOrderItem['omcOrderItemId'], quantity: string) => void;
}

/** A sheet that asks for what arrived of one line, with the line's own words above the field. */
export function InputModal({ ref, submit }: Props) {
  const [line, setLine] = useState<DistributionOrderItem>();
  const [visible, setVisible] = useState(false);
  const [text, setText] = useState('');
  // The handle is built once. It uses nothing but state setters, which React keeps stable, so the
  // empty dependency list can't give it old values.
  useImperativeHandle(
    ref,
    () => ({
      showModal(next, quantity) {
        setLine(next);
        // A dash means that nothing has been entered, so the field starts empty; an earlier "12.5"
        // comes back for editing.
        setText(quantity === '-' ? '' : quantity);
        setVisible(true);
      },
    }),
    [],
  );

  // Hides the sheet but keeps line and text; the next showModal replaces both.
  const close = () => setVisible(false);
  function confirm() {
    // The keyboard's submit key also gets here, past the bar's disabled state, so an empty text
    // has to be refused again.
    if (!line || text === '') return;
    submit(line.omcOrderItemId, text);
    close();
    setText('');
  }

  return (
    <ModalView visible={visible} animationType="slide-up" maskClosable onClose={close} style={styles.page}>
      <KeyboardAccessoryView style={styles.page} bumperHeight={240}>
        <EntryBar confirmText="提交" disabled={text === ''} onCancel={close} onConfirm={confirm} />
        {line && (
          <View style={styles.content}>
            <Text style={styles.goods}>
              {line.orderId}-{line.skuName}
            </Text>
            <Text style={styles.ordered}>
              下单量:{orderedInPriceUnit(line)}
              {line.skuPriceUnit}
            </Text>
            <QuantityField value={text} unit={line.skuPriceUnit} onChange={setText} onSubmit={confirm} />
          </View>
        )}
      </KeyboardAccessoryView>
    </ModalView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, pointerEvents: 'box-none' },
  content: { gap: 6, padding: 16, paddingBottom: 24, backgroundColor: '#FFFFFF' },
  goods: { fontSize: 16, lineHeight: 22, color: '#333333' },
  ordered: { fontSize: 14, color: '#666666' },
});
