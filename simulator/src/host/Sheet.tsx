/*
 * Provides the bottom sheet and the tappable row from which the host's pages are built. The sheet
 * has no visibility state of its own: a press outside it or the hardware back button calls
 * onClose, and the caller then has to stop rendering it.
 */
import { InFront, Layers } from '@zv/phone';
import { type ReactNode, useEffect, useRef } from 'react';
import { BackHandler, Pressable, StyleSheet, Text, View } from 'react-native';

/** A plain bottom sheet for everything that belongs to the host. */
export function Sheet({
  title,
  onClose,
  children,
}: {
  title: string;
  onClose: () => void;
  children: ReactNode;
}) {
  const close = useRef(onClose);
  // Registers once per mounted sheet, as the empty dependency list keeps later renders from adding
  // further listeners.
  useEffect(() => {
    const back = BackHandler.addEventListener('hardwareBackPress', () => {
      close.current();
      // Marks the back press as handled, so that it doesn't go on to handlers registered earlier
      // or leave the app.
      return true;
    });
    // Without this, a closed sheet would go on swallowing back presses.
    return () => back.remove();
  }, []);
  return (
    <Layers>
      <View style={styles.page} accessibilityViewIsModal>
        <InFront />
        <Pressable style={StyleSheet.absoluteFill} onPress={onClose} accessibilityLabel="关闭" />
        <View style={styles.sheet}>
          <Text style={styles.title}>{title}</Text>
          {children}
        </View>
      </View>
    </Layers>
  );
}

/**
 * A missing or empty note renders nothing, so the row shrinks to its title.
 */
export function SheetRow({ title, note, onPress }: { title: string; note?: string; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" style={styles.row} onPress={onPress}>
      <Text style={styles.rowTitle}>{title}</Text>
      {note ? <Text style={styles.note}>{note}</Text> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  sheet: {
    backgroundColor: '#FFFFFF',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    padding: 20,
    paddingBottom: 36,
  },
  title: { fontSize: 18, fontWeight: '600', color: '#1F2023', marginBottom: 8 },
  row: { paddingVertical: 12, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#E5E5E5' },
  rowTitle: { fontSize: 16, color: '#1F2023' },
  note: { fontSize: 13, color: '#717274', marginTop: 2 },
});
