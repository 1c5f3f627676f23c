import { ModalView } from '@zv/legacy-kit';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { color } from '../theme/color';

interface Props {
  visible: boolean;
  title: string;
  onClose: () => void;
  /** With it, the box ends with 取消 and this button. */
  onConfirm?: () => void;
  confirmText?: string;
  /** Once the box has left the screen. */
  onClosed?: () => void;
  children: ReactNode;
}

interface FootButtonProps {
  text: string;
  isFilled?: boolean;
  onPress: () => void;
}

const FootButton = ({ text, isFilled, onPress }: FootButtonProps) => (
  <Pressable
    accessibilityRole="button"
    style={({ pressed }) => [styles.button, isFilled && styles.filled, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Text style={[styles.buttonText, isFilled && styles.filledText]}>{text}</Text>
  </Pressable>
);

/** A card over the dimmed page, high enough to stay clear of the keyboard. */
export const EntryBox = (props: Props) => {
  const { visible, title, onClose, onConfirm, confirmText = '确定', onClosed, children } = props;
  return (
    <ModalView
      visible={visible}
      maskClosable
      onClose={onClose}
      onAnimationEnd={shown => shown || onClosed?.()}
      wrapStyle={styles.place}
      style={styles.card}
    >
      <View style={styles.titleBar}>
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="关闭"
          style={({ pressed }) => [styles.close, pressed && styles.pressed]}
          onPress={onClose}
        >
          <Svg width={16} height={16} viewBox="0 0 16 16">
            <Path d="M2 2l12 12M14 2 2 14" stroke="#999999" strokeWidth={1.6} strokeLinecap="round" />
          </Svg>
        </Pressable>
      </View>
      {children}
      {onConfirm && (
        <View style={styles.foot}>
          <FootButton text="取消" onPress={onClose} />
          <FootButton text={confirmText} isFilled onPress={onConfirm} />
        </View>
      )}
    </ModalView>
  );
};

const styles = StyleSheet.create({
  place: { paddingTop: '32%', paddingHorizontal: 24 },
  card: { backgroundColor: '#FFFFFF', borderRadius: 8, overflow: 'hidden' },
  titleBar: {
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#E5E5E5',
  },
  title: { fontSize: 17, fontWeight: 'bold', color: '#333333' },
  pressed: { opacity: 0.6 },
  close: {
    position: 'absolute',
    right: 0,
    width: 52,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
  },
  foot: { flexDirection: 'row' },
  button: { flex: 1, height: 52, alignItems: 'center', justifyContent: 'center', backgroundColor: '#F2F2F2' },
  filled: { backgroundColor: color.theme },
  buttonText: { fontSize: 17, color: '#666666' },
  filledText: { color: '#FFFFFF' },
});
