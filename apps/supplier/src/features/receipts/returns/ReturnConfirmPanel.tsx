/*
 * Shows a bottom panel with a yes/no choice and, for a no, a field for the reason. The choice and
 * the text live here, while the parent owns `visible` and `busy` and does the sending. Confirming
 * checks the input first and calls `onConfirm` only if it passes; the panel doesn't close itself
 * then, so the parent can keep it open when sending fails.
 */
import { appTheme, homeBarHeight } from '@zv/app-theme';
import { ModalView } from '@zv/legacy-kit';
import { shortToast } from '@zv/toasts';
import { useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, Text, View } from 'react-native';
import { CountedInput } from '../../../ui/form/CountedInput';
import { ImageCheckBox } from '../../../ui/ImageCheckBox';
import { CloseButton } from '../../../ui/overlays/CloseButton';
import { ThemedButton } from '../../../ui/ThemedButton';
import { color } from '../../../ui/theme/color';
import { useGuarded } from '../../../ui/useSubmit';

/**
 * Shared by the input's counter and the check on confirming, so that both name the same limit.
 * Exactly 100 characters still pass; 101 bring up the toast.
 */
const longest = 100;

interface Props {
  visible: boolean;
  /**
   * Disables the confirm button while the parent is sending.
   */
  busy: boolean;
  onClose: () => void;
  /**
   * `reason` is empty when `isAgreed` is true, because switching back to yes clears it.
   */
  onConfirm: (isAgreed: boolean, reason: string) => void;
}

/** Asks whether the supplier agrees to a return, and if not, why. */
export function ReturnConfirmPanel({ visible, busy, onClose, onConfirm }: Props) {
  // Yes is ticked at first, so agreeing takes a single press.
  const [checked, setChecked] = useState(true);
  const [reason, setReason] = useState('');
  // The field for the reason is empty each time it appears.
  function choose(isAgreed: boolean) {
    // Both are set together: a reason typed for a no must not stay behind a yes, where its field
    // is hidden.
    setChecked(isAgreed);
    setReason('');
  }
  // Also puts the choice back to yes, since the panel's state outlives its closing as long as the
  // parent keeps it mounted. A parent that just sets `visible` to false skips this reset.
  function close() {
    onClose();
    choose(true);
  }
  // The order matters: a no without a reason is stopped first, then a reason that is too long.
  // Either way the panel stays open with its input.
  const [confirm] = useGuarded(async () => {
    if (!checked && !reason) shortToast('请输入不同意退货原因后再进行确认！');
    else if (reason.length > longest) shortToast(`最多输入${longest}字`);
    else onConfirm(checked, reason);
  });
  // The two boxes work as one switch. A tap on either flips `checked`, and the boxes get opposite
  // values, so exactly one is ticked.
  const box = (label: string, isChecked: boolean) => (
    <ImageCheckBox
      label={label}
      checked={isChecked}
      labelStyle={styles.text}
      onChange={() => choose(!checked)}
    />
  );

  return (
    <ModalView visible={visible} maskClosable onClose={close} style={styles.page}>
      <KeyboardAvoidingView behavior="padding" style={[styles.page, styles.foot]}>
        <View style={styles.panel}>
          <Text style={styles.title} accessibilityRole="header">
            是否同意退货
          </Text>
          <CloseButton onPress={close} />
          <ScrollView
            style={styles.scroll}
            contentContainerStyle={styles.choice}
            keyboardShouldPersistTaps="handled"
            bounces={false}
          >
            <View style={styles.boxes}>
              {box('是', checked)}
              {box('否', !checked)}
            </View>
            {!checked && (
              <>
                <Text style={styles.text}>原因：</Text>
                <View style={styles.reason}>
                  <CountedInput
                    accessibilityLabel="原因"
                    placeholder="请输入不同意退货的原因"
                    longest={longest}
                    value={reason}
                    onChange={setReason}
                    style={styles.input}
                  />
                </View>
              </>
            )}
          </ScrollView>
          <ThemedButton radius={false} type="primary" size="large" disabled={busy} onPress={confirm}>
            确认
          </ThemedButton>
        </View>
      </KeyboardAvoidingView>
    </ModalView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, pointerEvents: 'box-none' },
  foot: { justifyContent: 'flex-end', paddingTop: 28 },
  panel: {
    flexShrink: 1,
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: Math.max(16, homeBarHeight),
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: '#FFFFFF',
  },
  title: { lineHeight: 52, textAlign: 'center', fontSize: 17, fontWeight: '600', color: color.fontColor },
  scroll: { flexGrow: 0 },
  // The panel keeps its height when the field for the reason appears.
  choice: { minHeight: 210 },
  boxes: { flexDirection: 'row', justifyContent: 'center', gap: 32 },
  text: { fontSize: 16, color: color.fontColor },
  reason: { marginTop: 8, padding: 10, borderRadius: 4, backgroundColor: appTheme.$group_table },
  input: { height: 66 },
});
