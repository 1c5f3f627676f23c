/*
 * Lays a bar for cancelling and confirming, with the caller's entry below it, over the page. It
 * keeps no state and never closes itself: the parent shows it by mounting and has to remove it.
 * The back key counts as cancelling.
 */
import { InFront } from '@zv/phone';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EntryBar } from '../../ui/overlays/SheetBar';
import { KeyboardAccessoryView } from '../../ui/page/KeyboardAccessoryView';
import { useBackKey } from '../../ui/useBackKey';

interface Props {
  title?: string;
  onCancel: () => void;
  onConfirm: () => void;
  children: ReactNode;
}

/** A panel with an entry, docked on the keyboard. */
export function EntryPanel({ title, onCancel, onConfirm, children }: Props) {
  // Always `true`, since the panel is mounted only while it is open.
  useBackKey(true, onCancel);
  return (
    <>
      <KeyboardAccessoryView style={styles.page} bumperHeight={240}>
        <EntryBar title={title} confirmText="确认" onCancel={onCancel} onConfirm={onConfirm} />
        <View style={styles.content}>{children}</View>
      </KeyboardAccessoryView>
      <InFront />
    </>
  );
}

/**
 * `zIndex` ranks the panel among its siblings, so it belongs beside the content it should cover.
 */
const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, zIndex: 3 },
  content: { backgroundColor: '#FFFFFF', padding: 16, paddingBottom: 24 },
});
