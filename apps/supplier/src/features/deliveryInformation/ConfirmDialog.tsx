/*
 * Lays out a modal box with a title, a message and a row of buttons of equal width. It holds no
 * state: the parent sets the visibility, and a button's handler has to change it if the press
 * should close the box. Title and message accept plain text, which gets the styles here, or an
 * element, which is shown as given.
 */
import { ModalView } from '@zv/legacy-kit';
import type { ReactNode } from 'react';
import {
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { componentConstants } from '../../ui/page/componentConstants';

/**
 * Shared values, so that the dividing lines and the button text match other parts of the app.
 */
const { COLOR_BORDER, COLOR_SYSTEM, HAIRLINE_WIDTH } = componentConstants;

/**
 * Everything is optional. Without buttons the row is still drawn, but empty.
 */
interface Props {
  visible?: boolean;
  /** A text, or a ready element. */
  title?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  message?: ReactNode;
  /**
   * Applied to a text message; an element brings its own style.
   */
  messageStyle?: StyleProp<TextStyle>;
  /** From left to right. */
  buttons?: { text: string; style?: StyleProp<TextStyle>; onPress?: () => void }[];
  buttonsContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  overlayStyle?: StyleProp<ViewStyle>;
  /**
   * On unless switched off, with a fade of 200 milliseconds.
   */
  useOverlayAnimation?: boolean;
  overlayAnimationDuration?: number;
}

/**
 * React Native allows text only inside a Text, so a string is wrapped. An empty string gives
 * false, which draws nothing and leaves no empty line with a margin. Other content passes through,
 * and the style is then unused.
 */
const words = (content: ReactNode, style: StyleProp<TextStyle>) =>
  typeof content === 'string' ? content !== '' && <Text style={style}>{content}</Text> : content;

/** A question with buttons. Nothing else closes it. */
export function ConfirmDialog(props: Props) {
  // The empty defaults for title and message count as absent, so a dialog may have just one of
  // them.
  const { visible, title = '', titleStyle, message = '', messageStyle, buttons = [] } = props;
  const { useOverlayAnimation = true, overlayAnimationDuration = 200, overlayStyle } = props;
  // Rounds the outer lower corners on Android, so that a pressed button's grey follows the box's
  // radius of 10. With two buttons, index 0 gets the left corner and index 1 the right; a single
  // button gets both. Elsewhere the result is false, which a style list ignores.
  const corner = (at: number) =>
    Platform.OS === 'android' && [at === 0 && styles.first, at === buttons.length - 1 && styles.last];
  // The texts of the buttons serve as keys, so they must differ within one dialog.
  return (
    <ModalView
      visible={visible}
      animationType={useOverlayAnimation ? 'fade' : 'none'}
      animationDuration={overlayAnimationDuration}
      maskStyle={overlayStyle}
      wrapStyle={styles.place}
      style={[styles.box, props.style]}
    >
      <View style={styles.content}>
        {words(title, [styles.title, titleStyle])}
        {words(message, [styles.message, messageStyle])}
      </View>
      <View style={[styles.buttons, props.buttonsContainerStyle]}>
        {buttons.map(({ text, style: textStyle, onPress }, at) => (
          <Pressable
            key={text}
            accessibilityRole="button"
            style={({ pressed }) => [
              styles.button,
              at > 0 && styles.next,
              corner(at),
              pressed && styles.pressed,
            ]}
            onPress={onPress}
          >
            <Text style={[styles.buttonText, textStyle]} numberOfLines={1}>
              {text}
            </Text>
          </Pressable>
        ))}
      </View>
    </ModalView>
  );
}

/**
 * The caller's styles come after these in the lists above, so they win where both set a value. The
 * line between buttons is a left border from the second button on.
 */
const styles = StyleSheet.create({
  place: { alignItems: 'center', justifyContent: 'center' },
  box: { width: 280, borderRadius: 10, backgroundColor: '#FFFFFF' },
  content: { margin: 20 },
  title: { marginBottom: 5, fontSize: 17, fontWeight: 'bold', textAlign: 'center', color: '#000000' },
  message: { lineHeight: 16, textAlign: 'center' },
  buttons: { height: 45, flexDirection: 'row', borderTopWidth: HAIRLINE_WIDTH, borderColor: COLOR_BORDER },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  next: { borderLeftWidth: HAIRLINE_WIDTH, borderColor: COLOR_BORDER },
  first: { borderBottomLeftRadius: 10 },
  last: { borderBottomRightRadius: 10 },
  pressed: { backgroundColor: '#EBEBEB' },
  buttonText: { fontSize: 17, color: COLOR_SYSTEM },
});
