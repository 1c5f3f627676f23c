/*
 * Lays a bar with cancel and confirm, and the caller's input below it, over the screen. It holds
 * no entry and can't close itself: the owner does that by no longer rendering it, which also
 * releases the back key.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';
import { SheetBar } from '../ui/overlays/SheetBar';
import { KeyboardAccessoryView } from '../ui/page/KeyboardAccessoryView';

interface Props {
  title?: string;
  onCancel: () => void;
  onConfirm: () => void;
  children: ReactNode;
}

/** An entry that rides on the keyboard. The phone's back key closes it and leaves the screen open. */
export function EntryPanel({ title, onCancel, onConfirm, children }: Props) {
  // The effect subscribes once, so it reaches the callback through this ref; otherwise it would go
  // on calling the first render's `onCancel`.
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
      <SheetBar title={title} confirmText="确认" onCancel={onCancel} onConfirm={onConfirm} />
      <View style={styles.content}>{children}</View>
    </KeyboardAccessoryView>
  );
}

/**
 * 3 puts it above the merchant bar and its list, which have 2.
 */
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, zIndex: 3 },
  content: { backgroundColor: '#FFFFFF', padding: 16, paddingBottom: 24 },
});
