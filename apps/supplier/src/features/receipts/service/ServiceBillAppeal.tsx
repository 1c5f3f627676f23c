/*
 * Asks for a disputed quantity and a reason in a sheet, and sends them as an appeal against one
 * receipt. The owner opens it through the ref, and the stored receipt id doubles as the switch for
 * its visibility. Submitting checks the input, sends it, then emits receiptAppealed; this
 * component hears its own event and closes by it, as it does when the event comes from elsewhere
 * for the same receipt. If the answer is lost, the owner's reload gets the stored id to find out
 * what happened.
 */
import { InputItem } from '@zv/legacy-kit';
import { loadingToast, shortToast } from '@zv/toasts';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { DeviceEventEmitter, Keyboard, Pressable, StyleSheet, Text, type TextInput } from 'react-native';
import { halfWidth } from '../../../core/format/numbers';
import { tracking } from '../../../core/usage/tracking';
import { CountedInput } from '../../../ui/form/CountedInput';
import { EntrySheet } from '../../../ui/overlays/EntrySheet';
import { blocks } from '../../../ui/theme/blocks';
import { color } from '../../../ui/theme/color';
import { useDeviceEvent } from '../../../ui/useDeviceEvent';
import { useSubmit } from '../../../ui/useSubmit';
import { type Appealed, sendAppeal } from './api';
import { type ReceiptAppeal, receiptAppealed } from './appeals';
import { hasEmoji } from './emoji';

export interface ServiceBillAppealHandle {
  /**
   * Of the receipt passed in, the sheet keeps just the bmsItemId.
   */
  showModal: (receipt: Appealed) => void;
  closeModal: () => void;
}

interface Props {
  ref?: Ref<ServiceBillAppealHandle>;
  /** Called once an appeal has been accepted. */
  callback: () => void;
  /** Reloads the receipt after a lost answer, to show whether the appeal arrived. */
  reload?: (appealed: Appealed) => Promise<void>;
}

/**
 * Shared by the input's counter and the check before sending, so the two agree.
 */
const longest = 100;
/**
 * Also the value the form is reset to. Changes spread it into a new object, so it stays empty.
 */
const nothing = { adjustQuality: '', adjustReason: '' };

/**
 * The pattern admits 12, 12. and .5 but refuses -3 and 1e3. Empty text and a lone dot match it
 * too; Number turns them into 0 and NaN, and the second test drops both.
 */
const isQuantity = (text: string) => /^\d*\.?\d*$/.test(text) && Number(text) > 0;

const Label = ({ children }: { children: string }) => (
  <Text style={blocks.text}>
    {children}
    <Text style={styles.required}>*</Text>
  </Text>
);

/** 异常申诉: asks how much of a loss the supplier disputes, and why. */
export function ServiceBillAppeal({ ref, callback, reload }: Props) {
  // Undefined means that the sheet is closed.
  const [appealed, setAppealed] = useState<Appealed>();
  const [typed, setTyped] = useState(nothing);
  const remark = useRef<TextInput>(null);

  // Clears the input as well as the receipt, so the next opening starts with an empty form. It
  // relies on state setters alone, which React keeps stable, so the handle below can hold the
  // first render's copy under an empty dependency list.
  function closeModal() {
    Keyboard.dismiss();
    setAppealed(undefined);
    setTyped(nothing);
  }
  useImperativeHandle(
    ref,
    () => ({
      showModal({ bmsItemId }) {
        tracking.page('ServiceBillAppeal', {});
        setAppealed({ bmsItemId });
      },
      closeModal,
    }),
    [],
  );

  // The appeal has been taken, or has turned out to have arrived although its answer was lost.
  useDeviceEvent(receiptAppealed, ({ bmsItemId }: ReceiptAppeal) => {
    // The event reaches every mounted listener, so the ids are compared: an appeal for another
    // receipt must not close this sheet and discard what was typed.
    if (bmsItemId === appealed?.bmsItemId) closeModal();
  });

  const [submit, busy] = useSubmit(
    async () => {
      // The loose comparison covers both a closed sheet and a receipt whose bmsItemId is null.
      // This and the following checks return before anything is sent, and the sheet stays open
      // with its input.
      if (appealed?.bmsItemId == null) return shortToast('该服务单暂不支持申诉');
      if (!isQuantity(typed.adjustQuality)) return shortToast('请输入报损数量');
      if (!typed.adjustReason) return shortToast('请输入备注');
      // Exactly 100 passes and 101 is refused. The length counts UTF-16 units.
      if (typed.adjustReason.length > longest) return shortToast(`最多输入${longest}字`);
      // A rejected request ends the function here, so no event is emitted, no success is shown and
      // the callback doesn't run.
      await loadingToast.during(sendAppeal({ ...appealed, ...typed }));
      // Carries the id and the new status 0, which lets listeners update their receipt without
      // fetching it.
      const appeal: ReceiptAppeal = { ...appealed, gradeFee: { billStatus: 0 } };
      // Emitting runs the listeners synchronously, so open screens have been told of the appeal
      // and this sheet's closing is under way before the callback leaves the screen or reloads.
      DeviceEventEmitter.emit(receiptAppealed, appeal);
      shortToast('申诉已提交');
      callback();
    },
    { reload: async () => appealed && reload?.(appealed) },
  );

  // A text with an emoji is refused as a whole. The state isn't touched, so the input's value
  // remains the text before that change.
  function changeReason(adjustReason: string) {
    if (hasEmoji(adjustReason)) shortToast('不允许输入表情符号');
    else setTyped(before => ({ ...before, adjustReason }));
  }

  // The quantity is normalised by halfWidth and trimmed on each change, so isQuantity sees the
  // same text that is displayed. The area around the remark passes presses on to its input, and is
  // hidden from screen readers as an element of its own because the input carries the label.
  return (
    <EntrySheet
      visible={appealed !== undefined}
      title="异常申诉"
      confirmText="提交"
      disabled={busy}
      onCancel={closeModal}
      onConfirm={submit}
    >
      <InputItem
        type="number"
        autoFocus
        accessibilityLabel="报损数量"
        placeholder="0"
        border={false}
        style={styles.quantity}
        value={typed.adjustQuality}
        onChange={text => setTyped(before => ({ ...before, adjustQuality: halfWidth(text).trim() }))}
      >
        <Label>报损数量</Label>
      </InputItem>
      <Pressable
        accessible={false}
        style={[styles.remark, blocks.ruleAbove]}
        onPress={() => remark.current?.focus()}
      >
        <Label>备注</Label>
        <CountedInput
          ref={remark}
          accessibilityLabel="备注"
          longest={longest}
          value={typed.adjustReason}
          onChange={changeReason}
        />
      </Pressable>
    </EntrySheet>
  );
}

const styles = StyleSheet.create({
  required: { color: color.statusTColorRed },
  quantity: { marginLeft: 0, gap: 12 },
  remark: { gap: 8, paddingTop: 12 },
});
