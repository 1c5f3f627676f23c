import { type ReactNode, useEffect, useRef } from 'react';
import { BackHandler, Pressable, StyleSheet, Text, View } from 'react-native';
import { KeyboardAccessoryView } from '../ui/page/KeyboardAccessoryView';
import { color } from '../ui/theme/color';

interface BarProps {
  confirmText?: string;
  disabled?: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/** The grey bar on top of an entry: away with it, or on with it. */
export const EntryBar = ({ confirmText = '确认', disabled = false, onCancel, onConfirm }: BarProps) => (
  <View style={styles.bar}>
    <Pressable accessibilityRole="button" style={styles.button} onPress={onCancel}>
      <Text style={[styles.buttonText, styles.pale]}>取消</Text>
    </Pressable>
    <Pressable accessibilityRole="button" disabled={disabled} style={styles.button} onPress={onConfirm}>
      <Text style={[styles.buttonText, disabled && styles.pale]}>{confirmText}</Text>
    </Pressable>
  </View>
);

interface Props {
  onCancel: () => void;
  onConfirm: () => void;
  children: ReactNode;
}

/** An entry that rides on the keyboard. The phone's back key closes it and leaves the screen open. */
export function EntryPanel({ onCancel, onConfirm, children }: Props) {
  const cancel = useRef(onCancel);
  cancel.current = onCancel;
  useEffect(() => {
    const back = BackHandler.addEventListener('hardwareBackPress', () => {
      cancel.current();
      return true;
    });
    return () => back.remove();
  }, []);
  return (
    <KeyboardAccessoryView style={styles.page} bumperHeight={240}>
      <EntryBar onCancel={onCancel} onConfirm={onConfirm} />
      <View style={styles.content}>{children}</View>
    </KeyboardAccessoryView>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, zIndex: 3 },
  bar: { flexDirection: 'row', justifyContent: 'space-between', backgroundColor: '#F2F2F2' },
  button: { height: 48, justifyContent: 'center', paddingHorizontal: 20 },
  buttonText: { fontSize: 17, color: color.theme },
  pale: { color: '#999999' },
  content: { backgroundColor: '#FFFFFF', padding: 16, paddingBottom: 24 },
});
