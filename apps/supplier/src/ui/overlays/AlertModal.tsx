/*
 * Shows a notice that its parent controls by calls instead of props. `showModal` stores the texts
 * and makes the modal visible; the button, the modal's own close request and the parent's
 * `closeModal` all end in the same state change.
 */
import { Modal } from '@zv/phone';
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

export interface AlertModalHandle {
  /**
   * Calling it while a notice is open replaces the texts; notices are not queued.
   */
  showModal: (title: string, description: string) => void;
  closeModal: () => void;
}

/** A notice with one button. Its parent opens it through the `ref`. */
export function AlertModal({ ref }: { ref?: Ref<AlertModalHandle> }) {
  const [shown, setShown] = useState(false);
  // Kept apart from `shown`, so closing does not clear the texts and the box is not emptied while
  // it slides away.
  const [notice, setNotice] = useState({ title: '', description: '' });
  const closeModal = () => setShown(false);
  // The empty dependency list gives the parent one handle for as long as the component is mounted.
  // That works because both functions use only state setters, which React keeps stable; one that
  // read `shown` or `notice` would keep seeing the first render's values.
  useImperativeHandle(
    ref,
    () => ({
      showModal(title, description) {
        setNotice({ title, description });
        setShown(true);
      },
      closeModal,
    }),
    [],
  );
  return (
    <Modal visible={shown} transparent statusBarTranslucent animationType="slide" onRequestClose={closeModal}>
      <View style={styles.backdrop}>
        <View style={styles.box} accessibilityRole="alert">
          <Text style={styles.title}>{notice.title}</Text>
          <Text style={styles.description}>{notice.description}</Text>
          <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={closeModal}>
            <Text style={styles.buttonText}>我知道了</Text>
          </TouchableOpacity>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', paddingTop: 300, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  box: { width: '70%', borderRadius: 5, backgroundColor: 'white', alignItems: 'center' },
  title: { marginTop: 32, fontSize: 16, lineHeight: 22, color: '#383838' },
  description: {
    marginTop: 16,
    marginHorizontal: 16,
    fontSize: 14,
    lineHeight: 17,
    color: '#757575',
  },
  button: {
    alignSelf: 'stretch',
    alignItems: 'center',
    marginTop: 24,
    paddingVertical: 11,
    borderTopWidth: 1,
    borderTopColor: '#d8d8d8',
  },
  buttonText: { fontSize: 15, color: '#1890FF' },
});
