import { Modal } from '@zv/phone';
import type { ReactNode } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { CStyleSheet, TouchableWithoutFeedback, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** Where the header begins, from the screen's top. */
  top: number;
  /** How far the panel has yet to slide. */
  slide: Animated.Value;
  /** Whether `top` counts from above the status bar on Android. */
  statusBarTranslucent: boolean;
  maskStyle?: StyleProp<Themed<ViewStyle>>;
  header: ReactNode;
  children: ReactNode;
}

/** An open panel above the page, under the header. A touch beside it closes it. */
export function PanelModal(props: Props) {
  const { visible, onClose, top, slide } = props;
  return (
    <Modal
      transparent
      statusBarTranslucent={props.statusBarTranslucent}
      visible={visible}
      animationType="fade"
      onRequestClose={onClose}
    >
      <View style={[props.maskStyle, { marginTop: top + 50 }]} />
      <View style={[styles.fill, { paddingTop: top }]}>
        {props.header}
        <View style={styles.window}>
          <Animated.View style={[styles.fill, { transform: [{ translateY: slide }] }]}>
            {props.children}
            <TouchableWithoutFeedback accessibilityRole="button" accessibilityLabel="关闭" onPress={onClose}>
              <View style={styles.fill} />
            </TouchableWithoutFeedback>
          </Animated.View>
        </View>
      </View>
    </Modal>
  );
}

const styles = CStyleSheet.create({
  fill: { flex: 1 },
  window: { flex: 1, overflow: 'hidden' },
});
