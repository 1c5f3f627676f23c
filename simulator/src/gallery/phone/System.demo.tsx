/*
 * Offers a button for each of several system features and prints the outcome in one line of text.
 * The alert buttons, the small button and the text field all write to the same answer, so the last
 * one to report wins. The modal has its own state, since it is shown through a prop and not by a
 * call.
 */
import { useState } from 'react';
import {
  Alert,
  Linking,
  Modal,
  Pressable,
  StatusBar,
  StyleSheet,
  Text,
  TextInput,
  ToastAndroid,
  View,
} from 'react-native';
import type { GalleryEntry } from '../entry';

/** Parts that the phone's system draws, and what it does. */
function Demo() {
  const [answer, setAnswer] = useState('none');
  const [modal, setModal] = useState(false);
  // Returns a handler instead of setting the answer at once, so it can be passed on as a callback.
  const say = (text: string) => () => setAnswer(text);
  const buttons = [
    { text: 'Keep', style: 'cancel' as const, onPress: say('kept') },
    { text: 'Delete', onPress: say('deleted') },
  ];
  // The first alert sets no cancelable, so on Android only its buttons close it. The second can
  // also be dismissed by a touch outside or the back button, and then answers dismissed.
  const actions = {
    'firm alert': () => Alert.alert('Delete the order?', 'It cannot be brought back.', buttons),
    'cancelable alert': () =>
      Alert.alert('Delete the order?', undefined, buttons, { cancelable: true, onDismiss: say('dismissed') }),
    toast: () => ToastAndroid.show('Saved', ToastAndroid.SHORT),
    modal: () => setModal(true),
    'light status bar': () => StatusBar.setBarStyle('light-content'),
    // openURL returns a promise, which is dropped here on purpose.
    call: () => void Linking.openURL('tel:4001234567'),
  };
  // The small button's hitSlop also accepts touches up to 20 below it, and its bottom margin of 20
  // keeps that strip clear of the text field. onRequestClose has to reset the state, because the
  // modal has no button of its own.
  return (
    <View style={styles.demo}>
      <Text testID="answer">{`answer: ${answer}`}</Text>
      {Object.entries(actions).map(([name, act]) => (
        <Pressable key={name} accessibilityRole="button" style={styles.button} onPress={act}>
          <Text>{name}</Text>
        </Pressable>
      ))}
      <Pressable
        accessibilityRole="button"
        hitSlop={{ bottom: 20 }}
        style={styles.small}
        onPress={say('hit')}
      >
        <Text>small button</Text>
      </Pressable>
      <TextInput
        style={styles.field}
        placeholder="note"
        onEndEditing={({ nativeEvent }) => setAnswer(`wrote ${nativeEvent.text}`)}
      />
      <Modal visible={modal} transparent animationType="slide" onRequestClose={() => setModal(false)}>
        <View style={styles.modal}>
          <Text>a modal, closed by the back button</Text>
        </View>
      </Modal>
    </View>
  );
}

/**
 * The automatic top margin pushes the modal's content to the bottom of the screen.
 */
const styles = StyleSheet.create({
  demo: { gap: 8 },
  button: { padding: 12, borderRadius: 8, backgroundColor: '#FFFFFF' },
  small: { alignSelf: 'center', marginBottom: 20 },
  field: { padding: 12, borderRadius: 8, backgroundColor: '#FFFFFF' },
  modal: {
    marginTop: 'auto',
    height: 300,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#DDEEE4',
  },
});

export default { name: 'Alert, ToastAndroid, StatusBar, Linking', kit: 'phone', Demo } satisfies GalleryEntry;
