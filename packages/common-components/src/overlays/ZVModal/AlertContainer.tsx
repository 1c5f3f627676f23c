/*
 * Draws a dialog with a title, a text and buttons in a `ModalView`. `useDialog` holds whether it
 * is visible and supplies both the `close` for the modal and the footer built from the actions.
 * The title, `closable`, `style` and `onAnimationEnd` go through to the modal unchanged.
 */
import type { ReactNode } from 'react';
import { CStyleSheet, ScrollView } from '../../primitivesIndex';
import type { Action } from './Footer';
import { Label } from './Label';
import { ModalView, type ModalViewProps } from './ModalView';
import { useDialog } from './useDialog';

export interface AlertContainerProps extends Pick<ModalViewProps, 'closable' | 'onAnimationEnd' | 'style'> {
  title?: ReactNode;
  content?: ReactNode;
  actions: readonly Action[];
  hideFooter?: boolean;
  contentCanScroll?: boolean;
  /**
   * Called at the phone's back key. True closes the dialog, anything else passes the key to the screen below.
   */
  onBackHandler?: () => unknown;
}

export function AlertContainer(props: AlertContainerProps) {
  const { content, actions, hideFooter = false, contentCanScroll = true, onBackHandler, ...rest } = props;
  // Without `onBackHandler`, `useDialog` gets undefined instead of a handler.
  const { visible, close, footerOf } = useDialog(
    onBackHandler &&
      (leave => {
        // A handler that returns nothing counts as false, so the dialog stays open and the press
        // isn't reported as handled.
        const isDone = Boolean(onBackHandler());
        if (isDone) leave();
        return isDone;
      }),
  );
  // Only a string or number gets the text style; an element is shown as it is.
  const shown = <Label style={styles.text}>{content}</Label>;
  return (
    <ModalView
      {...rest}
      transparent
      visible={visible}
      footer={hideFooter ? undefined : footerOf(actions)}
      bodyStyle={styles.body}
      onClose={close}
    >
      {contentCanScroll ? (
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          style={styles.scroll}
          contentContainerStyle={styles.scrolled}
        >
          {shown}
        </ScrollView>
      ) : (
        shown
      )}
    </ModalView>
  );
}

const styles = CStyleSheet.create({
  body: { marginTop: 8, alignItems: 'center', backgroundColor: 'transparent' },
  text: { color: '$text_color_sub' },
  // Long texts scroll, so that the buttons stay on the screen.
  scroll: { flexGrow: 0, flexShrink: 1, alignSelf: 'stretch' },
  scrolled: { alignItems: 'center' },
});
