/*
 * Opens a dialog from any code, without a component that owns it. `alert` adds an `AlertDialog` to
 * the portal; the dialog keeps its own `visible` state and hands it to `ModalView`, which animates
 * it. A button or, if allowed, a tap beside the dialog sets that state to false, and after the
 * animation `onGone` takes the dialog out of the portal. The order matters: removal at the press
 * itself would cut off the closing animation.
 */
import { type ReactNode, useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { portal } from '../portal/layers';
import { type StyleFactory, type StyleOverrides, useThemedStyles } from '../theme';
import { ModalView } from './ModalView';

export interface AlertButton {
  text: string;
  style?: StyleProp<TextStyle>;
  onPress?: () => void;
}

export interface AlertOptions {
  /** True: a tap beside the dialog closes it too. */
  cancelable?: boolean;
  /** Overrides of the dialog's parts: `innerContainer`, `header`, `body`, `bodyContent`, … */
  styles?: StyleOverrides;
}

interface AlertDialogProps extends AlertOptions {
  title?: ReactNode;
  message?: ReactNode;
  buttons: AlertButton[];
  /**
   * Called once the dialog is no longer shown, to remove it from the portal.
   */
  onGone: () => void;
}

function AlertDialog({ title, message, buttons, cancelable, styles, onGone }: AlertDialogProps) {
  const parts = useThemedStyles(alertStyles, styles);
  // The box may take 80% of the window's height, 640 of 800 for example. The value follows a
  // rotation of the phone, and `innerContainer` comes later in the style list, so an override
  // there can replace the limit.
  const { height } = useWindowDimensions();
  const [visible, setVisible] = useState(true);
  const close = () => setVisible(false);
  // A ref changes at once, while `visible` keeps its old value until the next render. That is why
  // the second of two quick taps is caught here.
  const isAnswered = useRef(false);
  function answer(onPress?: () => void) {
    // A busy phone can deliver taps on two buttons before the dialog begins to close.
    if (isAnswered.current) return;
    isAnswered.current = true;
    // The dialog is told to close before the button's code runs, so it closes even if that code
    // throws, and the code can open another dialog.
    close();
    onPress?.();
  }
  // Exactly two buttons share a row, with a line between them. One button, or three and more, are
  // stacked, with a line above each but the first.
  const sideBySide = buttons.length === 2;
  // `onAnimationEnd` gets true after the opening, which is ignored, and false after the closing,
  // which calls `onGone`. Without `cancelable` there is no `onClose`, so the back key does nothing
  // to the dialog, yet `ModalView` still listens for it. The containers around the box use
  // `box-none`, so that taps beside it reach the mask below. Closing by the mask or the back key
  // runs no button's code.
  return (
    <ModalView
      visible={visible}
      maskClosable={cancelable}
      onClose={cancelable ? close : undefined}
      onAnimationEnd={shown => shown || onGone()}
      animationDuration={200}
      style={parts.page}
    >
      {/* It must fill the window to find out how much the keyboard covers. */}
      <KeyboardAvoidingView
        behavior={Platform.OS === 'ios' ? 'padding' : undefined}
        style={parts.wrap}
        pointerEvents="box-none"
      >
        <View style={[{ maxHeight: 0.8 * height }, parts.innerContainer]}>
          {title ? <Text style={parts.header}>{title}</Text> : null}
          {message ? (
            <ScrollView
              bounces={false}
              keyboardShouldPersistTaps="handled"
              style={longTexts}
              contentContainerStyle={parts.body}
            >
              {typeof message === 'object' ? message : <Text style={parts.bodyContent}>{message}</Text>}
            </ScrollView>
          ) : null}
          <View style={[parts.footer, sideBySide && parts.footerRow]}>
            {buttons.map(({ text, style, onPress }, index) => (
              <Pressable
                key={index}
                accessibilityRole="button"
                style={({ pressed }) => [
                  parts.button,
                  sideBySide && parts.buttonBeside,
                  index > 0 && (sideBySide ? parts.lineBefore : parts.lineAbove),
                  pressed && parts.buttonPressed,
                ]}
                onPress={() => answer(onPress)}
              >
                <Text style={[parts.buttonText, style]}>{text}</Text>
              </Pressable>
            ))}
          </View>
        </View>
      </KeyboardAvoidingView>
    </ModalView>
  );
}

/** A dialog in the middle of the page. A press on a button closes it and then runs the button's code. */
export function alert(
  title?: ReactNode,
  message?: ReactNode,
  buttons?: AlertButton[] | null,
  options?: AlertOptions,
): void {
  // `onGone` reads `key` only after the closing animation, when the constant has long been set. A
  // missing, null or empty list of buttons becomes one default button; without it a dialog that
  // isn't `cancelable` could not be closed by the user.
  const key: string = portal.add(
    <AlertDialog
      title={title}
      message={message}
      buttons={buttons?.length ? buttons : [{ text: '确定' }]}
      {...options}
      onGone={() => portal.remove(key)}
    />,
  );
}

/** Long texts scroll, so that the buttons stay on the screen. */
const longTexts: ViewStyle = { flexGrow: 0, flexShrink: 1 };

/**
 * Two buttons side by side get 143 points each of the box's 286. `overflow: 'hidden'` clips the
 * background of a pressed button to the rounded corners. The space above the first text is the
 * padding of `innerContainer`, so it stays 20 with or without a title.
 */
const alertStyles = (tokens => ({
  page: { flex: 1, pointerEvents: 'box-none' },
  wrap: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  innerContainer: {
    width: 286,
    backgroundColor: '#FFFFFF',
    borderRadius: 8,
    overflow: 'hidden',
    paddingTop: 20,
  },
  header: {
    color: tokens.$color_text_base,
    fontSize: tokens.$font_size_lg,
    fontWeight: '600',
    textAlign: 'center',
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
  body: { paddingHorizontal: 16, paddingBottom: 20 },
  bodyContent: {
    color: tokens.$color_text_secondary,
    fontSize: tokens.$font_size_base,
    lineHeight: 22,
    textAlign: 'center',
  },
  footer: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: tokens.$border_color_base },
  footerRow: { flexDirection: 'row' },
  button: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
  },
  buttonBeside: { flex: 1 },
  lineBefore: { borderLeftWidth: StyleSheet.hairlineWidth, borderLeftColor: tokens.$border_color_base },
  lineAbove: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: tokens.$border_color_base },
  buttonPressed: { backgroundColor: tokens.$fill_body },
  buttonText: { color: tokens.$global_base, fontSize: tokens.$font_size_md },
})) satisfies StyleFactory<string>;
