/*
 * Shows a titled card in a modal and leaves its visibility to the parent. The cross, the mask and
 * the cancel button all report through `onClose`, and the card goes away only when the parent sets
 * `visible` to false. The confirm button takes a separate path through `useGuarded` and doesn't
 * close the card itself.
 */
import { ModalView } from '@zv/legacy-kit';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { color } from '../theme/color';
import { useGuarded } from '../useSubmit';
import { CloseButton } from './CloseButton';

interface Props {
  visible: boolean;
  title: string;
  onClose: () => void;
  /** Adds the buttons 取消 and `confirmText` at the foot. */
  onConfirm?: () => void;
  /**
   * Has no effect without `onConfirm`, since the foot isn't rendered then.
   */
  confirmText?: string;
  /** Called once the box has left the screen. */
  onClosed?: () => void;
  children: ReactNode;
}

interface FootButtonProps {
  text: string;
  isFilled?: boolean;
  onPress: () => void;
}

const FootButton = ({ text, isFilled, onPress }: FootButtonProps) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [styles.button, isFilled && styles.filled, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Text style={[styles.buttonText, isFilled && styles.filledText]}>{text}</Text>
  </Pressable>
);

/** A card over the dimmed page, high enough to stay clear of the keyboard. */
export const EntryBox = (props: Props) => {
  const { visible, title, onClose, onConfirm, confirmText = '确定', onClosed, children } = props;
  // The hook has to run on every render, so the optional call covers a box without `onConfirm`.
  // `void` drops the callback's result, so a promise it returns isn't awaited.
  const [confirm] = useGuarded(async () => void onConfirm?.());
  // `onAnimationEnd` reports true after opening and false after closing, and only false reaches
  // `onClosed`.
  return (
    <ModalView
      visible={visible}
      maskClosable
      onClose={onClose}
      onAnimationEnd={shown => shown || onClosed?.()}
      wrapStyle={styles.place}
      style={styles.card}
    >
      <View style={styles.titleBar}>
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        <CloseButton onPress={onClose} />
      </View>
      {children}
      {onConfirm && (
        <View style={styles.foot}>
          <FootButton text="取消" onPress={onClose} />
          <FootButton text={confirmText} isFilled onPress={confirm} />
        </View>
      )}
    </ModalView>
  );
};

/**
 * The title bar is as high as the 52 point square of `CloseButton`, which keeps the cross level
 * with the title.
 */
const styles = StyleSheet.create({
  // Not as a padding, whose percentage would refer to the window's width.
  place: { top: '15%', paddingHorizontal: 24 },
  card: { backgroundColor: '#FFFFFF', borderRadius: 8, overflow: 'hidden' },
  titleBar: {
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#E5E5E5',
  },
  title: { fontSize: 17, fontWeight: 'bold', color: '#333333' },
  pressed: { opacity: 0.6 },
  foot: { flexDirection: 'row' },
  button: { flex: 1, height: 52, alignItems: 'center', justifyContent: 'center', backgroundColor: '#F2F2F2' },
  filled: { backgroundColor: color.theme },
  buttonText: { fontSize: 17, color: '#666666' },
  filledText: { color: '#FFFFFF' },
});
