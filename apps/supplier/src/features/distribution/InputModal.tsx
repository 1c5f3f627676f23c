/*
 * Asks for the arrived quantity of one line in a sheet that the parent opens through a ref.
 * showModal sets the line, the starting text and the visibility together, and confirm hands the id
 * and the text to submit before it closes the sheet. The text is passed on as a string, without
 * being turned into a number.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { words } from '../../core/format/words';
import { EntrySheet } from '../../ui/overlays/EntrySheet';
import { blocks } from '../../ui/theme/blocks';
import { useGuarded } from '../../ui/useSubmit';
import type { DistributionOrderItem } from './api';
import { QuantityField } from './QuantityField';
import { orderedInPriceUnit } from './quantities';

export interface InputModalHandle {
  showModal: (line: DistributionOrderItem, quantity: string) => void;
}

interface Props {
  ref?: Ref<InputModalHandle>;
  submit: (id: DistributionOrderItem['omcOrderItemId'], quantity: string) => void;
}

/** A sheet that asks how much of one line has arrived. */
export function InputModal({ ref, submit }: Props) {
  const [line, setLine] = useState<DistributionOrderItem>();
  const [visible, setVisible] = useState(false);
  const [text, setText] = useState('');
  useImperativeHandle(
    ref,
    () => ({
      showModal(next, quantity) {
        setLine(next);
        // "-" means that nothing was entered before, so the field starts empty; "12.5" starts as
        // "12.5" and can be edited.
        setText(quantity === '-' ? '' : quantity);
        setVisible(true);
      },
    }),
    [],
  );

  // Hides the sheet but keeps the line, so its content stays in place until showModal sets
  // another.
  const close = () => setVisible(false);
  const [confirm] = useGuarded(async () => {
    // The keyboard's submit key calls confirm too, so the disabled button alone wouldn't stop an
    // empty text.
    if (!line || text === '') return;
    submit(line.omcOrderItemId, text);
    close();
    setText('');
  });

  return (
    <EntrySheet
      visible={visible}
      confirmText="提交"
      disabled={text === ''}
      onCancel={close}
      onConfirm={confirm}
    >
      {line && (
        <>
          <Text style={blocks.title}>{words`${line.orderId}-${line.skuName}`}</Text>
          <Text style={[blocks.grey, styles.ordered]}>
            {words`下单量:${orderedInPriceUnit(line)}${line.skuPriceUnit}`}
          </Text>
          <QuantityField
            label="到货量"
            placeholder="请输入到货量"
            value={text}
            unit={line.skuPriceUnit}
            onChange={setText}
            onSubmit={confirm}
          />
        </>
      )}
    </EntrySheet>
  );
}

const styles = StyleSheet.create({ ordered: { marginVertical: 6 } });
