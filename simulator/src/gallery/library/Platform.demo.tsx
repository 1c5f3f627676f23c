/*
 * Shows what the library passes on from the platform: system facts, clipboard, events, a modal and
 * touch handling. Small components hold the state where a sample needs it, and Action is the
 * button most of them share. The styles are created at the end of the module but read only while
 * rendering, by which time they exist; reading them in a module constant above would throw.
 */
import {
  Clipboard,
  DeviceEventEmitter,
  Dimensions,
  Modal,
  Platform,
  StatusBar,
  StyleSheet,
  Text,
  TextInput,
  TouchableOpacity,
  TouchableWithoutFeedback,
  View,
} from 'common-components';
import { useEffect, useState } from 'react';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';

const Action = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.action} onPress={onPress}>
    <Text style={{ color: '$primary_color' }}>{name}</Text>
  </TouchableOpacity>
);

/**
 * The field has no value prop, so it keeps pasted text by itself and nothing needs to be stored
 * here.
 */
const CopiedNumber = () => (
  <View style={styles.row}>
    <Action name="复制订单号" onPress={() => Clipboard.setString('C202612210832100017')} />
    <TextInput style={styles.field} placeholder="粘贴到这里" />
  </View>
);

/**
 * The button does not touch the count directly. It emits 'arrived', the listener adds the number,
 * and the text follows: two presses give 12, then 24. Both sides must use the same event name.
 */
function Arrivals() {
  const [boxes, setBoxes] = useState(0);
  // The empty dependency list subscribes once per mount. Without remove, a listener would outlive
  // the component, as the emitter is global.
  useEffect(() => {
    // Adds to the previous count, since this closure was made at the first render and would
    // otherwise see 0 for good.
    const listener = DeviceEventEmitter.addListener('arrived', more => setBoxes(before => before + more));
    return () => listener.remove();
  }, []);
  return (
    <View style={styles.row}>
      <Action name="到货 12 箱" onPress={() => DeviceEventEmitter.emit('arrived', 12)} />
      <Text>{`共 ${boxes} 箱`}</Text>
    </View>
  );
}

/**
 * The platform's close request and a press share close. The mask fills the modal and the card lies
 * inside the same touchable, so a press on the card closes it as well.
 */
function Sheet() {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <View style={styles.row}>
      <Action name="打开" onPress={() => setOpen(true)} />
      <Modal visible={isOpen} transparent animationType="fade" onRequestClose={close}>
        <TouchableWithoutFeedback accessibilityLabel="关闭" onPress={close}>
          <View style={styles.mask}>
            <Text style={styles.card}>点任意处关闭</Text>
          </View>
        </TouchableWithoutFeedback>
      </Modal>
    </View>
  );
}

/**
 * The touchable draws nothing itself and takes exactly one child, so the View inside carries the
 * style.
 */
function Presses() {
  const [presses, setPresses] = useState(0);
  return (
    <TouchableWithoutFeedback accessibilityRole="button" onPress={() => setPresses(presses + 1)}>
      <View style={styles.action}>
        <Text>{`按了 ${presses} 次`}</Text>
      </View>
    </TouchableWithoutFeedback>
  );
}

/**
 * Read once when the module loads, so the numbers shown do not follow a later rotation or resize.
 */
const { width, height } = Dimensions.get('window');

const Demo = () => (
  <>
    <Piece name="Platform" about="the system">
      <Text>{`${Platform.OS} ${Platform.Version}`}</Text>
    </Piece>
    <Piece name="Dimensions" about="the window">
      <Text>{`${width} × ${height}`}</Text>
    </Piece>
    <Piece name="StyleSheet" about="the thinnest line">
      <View style={styles.line} />
    </Piece>
    <Piece name="StatusBar" about="its texts, dark or light" style={styles.row}>
      <Action name="深色" onPress={() => StatusBar.setBarStyle('dark-content')} />
      <Action name="浅色" onPress={() => StatusBar.setBarStyle('light-content')} />
    </Piece>
    <Piece name="Clipboard">
      <CopiedNumber />
    </Piece>
    <Piece name="DeviceEventEmitter" about="tells whoever listens">
      <Arrivals />
    </Piece>
    <Piece name="Modal" about="the platform's own">
      <Sheet />
    </Piece>
    <Piece name="TouchableWithoutFeedback" about="looks the same while it is pressed">
      <Presses />
    </Piece>
  </>
);

/**
 * hairlineWidth is the thinnest line the screen can draw. The last two digits of the mask colour
 * are its opacity: hex 99 is 153 of 255, or 60%.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  action: { alignSelf: 'flex-start', padding: 12, borderRadius: 4, backgroundColor: '#FFFFFF' },
  field: { flex: 1, padding: 12, borderRadius: 4, backgroundColor: '#FFFFFF' },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: '#333333' },
  mask: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#00000099' },
  card: { padding: 24, borderRadius: 8, overflow: 'hidden', backgroundColor: '#FFFFFF' },
});

export default {
  name: 'Clipboard, DeviceEventEmitter, Dimensions, Modal, Platform, StatusBar, StyleSheet, TouchableWithoutFeedback',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
