import { hasNotch, homeBarHeight } from '@zv/app-theme';
import { ModalView } from '@zv/legacy-kit';
import type { ComponentProps, ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { barHeight, EntryBar } from './SheetBar';

interface Props extends ComponentProps<typeof EntryBar> {
  visible: boolean;
  /** A short message below the bar. It covers the content, so that the bar's buttons don't move. */
  notice?: ReactNode;
  children: ReactNode;
}

/** A sheet with input fields. It slides up and stays above the keyboard, and its bar is always visible. */
export const EntrySheet = ({ visible, notice, children, ...bar }: Props) => (
  <ModalView
    visible={visible}
    animationType="slide-up"
    maskClosable
    onClose={bar.onCancel}
    style={styles.page}
  >
    {/* Fills the window, since a position measured while the sheet slides in would be wrong. */}
    <KeyboardAvoidingView behavior="padding" style={[styles.page, styles.foot]}>
      <View style={styles.sheet}>
        <EntryBar {...bar} />
        {notice && <View style={styles.notice}>{notice}</View>}
        <ScrollView
          style={styles.scroll}
          contentContainerStyle={styles.content}
          bounces={false}
          keyboardShouldPersistTaps="handled"
        >
          {children}
        </ScrollView>
      </View>
    </KeyboardAvoidingView>
  </ModalView>
);

const styles = StyleSheet.create({
  page: { flex: 1, pointerEvents: 'box-none' },
  foot: { justifyContent: 'flex-end', paddingTop: hasNotch ? 60 : 28 },
  sheet: {
    flexShrink: 1,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
  },
  notice: { position: 'absolute', top: barHeight, left: 0, right: 0, zIndex: 1 },
  scroll: { flexGrow: 0 },
  content: { paddingHorizontal: 16, paddingTop: 14, paddingBottom: Math.max(16, homeBarHeight) },
});
