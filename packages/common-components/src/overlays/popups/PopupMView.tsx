/*
 * Draws a centred card on top of `ModalView` and takes its open state from `usePopup`. Both ways
 * of closing, by the button or by the mask and close mark, call `onAnimationEnd(false)` themselves
 * instead of waiting for the closing animation, so the card disappears at once.
 */
import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { CStyleSheet, TouchableOpacity } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { CloseMark } from '../ZVModal/CloseMark';
import { Label } from '../ZVModal/Label';
import { ModalView, type ModalViewProps } from '../ZVModal/ModalView';
import { type PopupHandle, usePopup } from './usePopup';

type BoxStyle = StyleProp<Themed<ViewStyle>>;
type LabelStyle = StyleProp<Themed<TextStyle>>;

export interface PopupMProps
  extends Pick<ModalViewProps, 'closable' | 'maskStyle' | 'style' | 'onAnimationEnd'> {
  /**
   * Gives the caller a handle whose `onClose` closes the card from outside.
   */
  ref?: Ref<PopupHandle>;
  content?: ReactNode;
  contentWrapStyle?: BoxStyle;
  /** Replaces the "×". */
  closeIcon?: ReactNode;
  /** Added to the box of the close mark. */
  closeWrap?: BoxStyle;
  /** Added to the "×". */
  close?: LabelStyle;
  /** Without it there is no button. */
  buttonText?: ReactNode;
  buttonWrapStyle?: BoxStyle;
  buttonTextStyle?: LabelStyle;
  /**
   * Called for the button alone, not for the mask or the close mark.
   */
  onButtonClick?: () => void;
}

/** A card in the middle with one button and a close mark. It closes without an animation. */
export function PopupMView(props: PopupMProps) {
  // `closable` isn't passed on to `ModalView`, which would draw a second close mark without the
  // caller's icon and styles.
  const { content, buttonText, closable, onAnimationEnd, style } = props;
  const { visible, close, onClose } = usePopup(props.ref, () => onAnimationEnd?.(false));
  // The caller's callback runs before the end is reported, and both run only once `close` calls
  // them back.
  function press() {
    close(() => {
      props.onButtonClick?.();
      onAnimationEnd?.(false);
    });
  }
  // `paddingTop: 0` stands after the caller's style and cancels the 32 that `innerContainer` sets
  // for cards with a title. A `paddingTop` in `style` therefore has no effect.
  return (
    <ModalView
      transparent
      maskClosable
      {...{ visible, onAnimationEnd, onClose }}
      maskStyle={props.maskStyle}
      style={[StyleSheet.flatten(style), { paddingTop: 0 }]}
      bodyStyle={[styles.body, props.contentWrapStyle]}
    >
      <Label style={styles.text}>{content}</Label>
      {buttonText && (
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={8}
          style={[styles.button, props.buttonWrapStyle]}
          onPress={press}
        >
          <Label style={[styles.buttonText, props.buttonTextStyle]}>{buttonText}</Label>
        </TouchableOpacity>
      )}
      {closable && (
        <CloseMark
          icon={props.closeIcon}
          wrapStyle={[styles.closeWrap, props.closeWrap]}
          style={[styles.close, props.close]}
          onPress={onClose}
        />
      )}
    </ModalView>
  );
}

/**
 * A radius of half the height gives round ends: 14 for the button's 28, and 12 for the 24 of the
 * close mark's box.
 */
const styles = CStyleSheet.create({
  body: { marginTop: 8, alignItems: 'center', backgroundColor: 'transparent' },
  text: { color: '$text_color_sub' },
  button: {
    width: 80,
    height: 28,
    borderRadius: 14,
    backgroundColor: '$primary_color',
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { color: '$text_color_revert', fontSize: '$font_size_hint', textAlign: 'center' },
  closeWrap: {
    position: 'absolute',
    top: 16,
    right: 16,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: 'transparent',
  },
  // Grey, so that it is visible on the white card too.
  close: { fontSize: 42, fontWeight: '200', color: '$text_color_hint', lineHeight: 30 },
});
