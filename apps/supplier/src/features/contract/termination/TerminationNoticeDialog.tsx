/*
 * Shows the notice's sections in a scrolling modal that keeps its own visibility. A parent holds
 * no open flag: it calls the handle's method through the ref, which sets the state here. The close
 * button, the confirm button and the modal's own close request lead back through one function that
 * clears it.
 */
import { ModalView } from '@zv/legacy-kit';
import { Fragment, type Ref, useImperativeHandle, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { ActionButton } from '../../../ui/ActionButton';
import { CloseButton } from '../../../ui/overlays/CloseButton';
import { color } from '../../../ui/theme/color';
import { terminationNotice } from './notice';

/**
 * What a parent gets in its ref. It can open the dialog but has no way to close it or to learn
 * that it was closed.
 */
export interface TerminationNoticeHandle {
  showDialog: () => void;
}

/** Explains what ending the contract means. */
export function TerminationNoticeDialog({ ref }: { ref?: Ref<TerminationNoticeHandle> }) {
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  // The empty dependency list keeps one handle while the component is mounted. That is enough,
  // because the handle uses nothing but the state setter, which React keeps stable.
  useImperativeHandle(ref, () => ({ showDialog: () => setVisible(true) }), []);
  return (
    <ModalView visible={visible} onClose={close} wrapStyle={styles.place} style={styles.body}>
      <Text style={styles.title} accessibilityRole="header">
        供应商解约告知书
      </Text>
      <CloseButton onPress={close} />
      <ScrollView style={styles.notice}>
        {terminationNotice.map(({ title, paragraphs }) => (
          <Fragment key={paragraphs[0]}>
            {title && <Text style={[styles.text, styles.section]}>{title}</Text>}
            {paragraphs.map(paragraph => (
              <Text key={paragraph} style={styles.text}>
                {paragraph}
              </Text>
            ))}
          </Fragment>
        ))}
      </ScrollView>
      <ActionButton title="确定" style={styles.button} onPress={close} />
    </ModalView>
  );
}

/**
 * The body fills what the vertical padding of 80 leaves, and the notice takes the rest between
 * title and button, so long text scrolls inside the box.
 */
const styles = StyleSheet.create({
  place: { paddingVertical: 80, paddingHorizontal: 20 },
  body: { flex: 1, borderRadius: 10, backgroundColor: '#FFFFFF' },
  title: { height: 52, lineHeight: 52, textAlign: 'center', fontSize: 18, color: color.theme },
  notice: { flex: 1, paddingHorizontal: 16 },
  text: { marginBottom: 8, fontSize: 14, lineHeight: 20, color: '#333333' },
  section: { fontWeight: '600' },
  button: { width: 100, alignSelf: 'center', marginVertical: 12 },
});
