/*
 * Slides a group of buttons and a separate cancel button up from the bottom, over a dark backdrop.
 * It holds no state: the parent decides with `visible` whether it is open and learns through the
 * callbacks what was pressed.
 */
import { Modal } from '@zv/phone';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableHighlight,
  View,
  type ViewStyle,
} from 'react-native';
import { colors } from '../../ui/theme/colors';

interface Props {
  visible: boolean;
  /**
   * The labels are also the React keys, so no two may be equal.
   */
  btnList: string[];
  cancelBtnText: string;
  /**
   * A press doesn't close the sheet; the parent has to set `visible` to false itself.
   */
  onPress: (index: number, label: string) => void;
  /**
   * Called by the cancel button, by a tap on the backdrop and by the phone's back key.
   */
  onClose: () => void;
  /** The background of a pressed button. */
  underlayColor?: string;
  /**
   * This style and the ones below come last in their style arrays, so they win over the defaults.
   */
  btnStyle?: StyleProp<ViewStyle>;
  btnTextStyle?: StyleProp<TextStyle>;
  cancelBtnStyle?: StyleProp<ViewStyle>;
  cancelBtnTextStyle?: StyleProp<TextStyle>;
}

/** A sheet with a group of buttons, and the cancel button below them. */
export function ButtonSheet(props: Props) {
  const { visible, btnList, cancelBtnText, onPress, onClose, underlayColor = '#EEEEEE' } = props;
  // `foot` fills the whole window and lies over the backdrop. With `box-none` it takes no touches
  // itself, so a tap above the buttons still reaches the backdrop and closes the sheet.
  return (
    <Modal visible={visible} transparent statusBarTranslucent animationType="slide" onRequestClose={onClose}>
      <Pressable
        style={[StyleSheet.absoluteFill, styles.backdrop]}
        accessibilityRole="button"
        accessibilityLabel="关闭"
        onPress={onClose}
      />
      <View style={styles.foot} pointerEvents="box-none">
        <View style={styles.group}>
          {btnList.map((label, index) => (
            <TouchableHighlight
              key={label}
              accessibilityRole="button"
              underlayColor={underlayColor}
              style={[styles.button, index > 0 && styles.line, props.btnStyle]}
              onPress={() => onPress(index, label)}
            >
              <Text style={[styles.text, props.btnTextStyle]}>{label}</Text>
            </TouchableHighlight>
          ))}
        </View>
        <TouchableHighlight
          accessibilityRole="button"
          underlayColor={underlayColor}
          style={[styles.group, styles.button, props.cancelBtnStyle]}
          onPress={onClose}
        >
          <Text style={[styles.text, styles.bold, props.cancelBtnTextStyle]}>{cancelBtnText}</Text>
        </TouchableHighlight>
      </View>
    </Modal>
  );
}

/**
 * `overflow: 'hidden'` keeps the colour of a pressed button inside the rounded corners of its
 * group.
 */
const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  foot: { flex: 1, justifyContent: 'flex-end', padding: 10, gap: 8 },
  group: { backgroundColor: '#FFFFFF', borderRadius: 12, overflow: 'hidden' },
  button: { height: 54, alignItems: 'center', justifyContent: 'center' },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.$borderC },
  text: { fontSize: 18, color: '#1779DC' },
  bold: { fontWeight: '600' },
});
