/*
 * Builds a sheet from `ModalView` and puts a header row above the content. The header's buttons
 * hand their callbacks to `close` from `usePopup`, while the mask goes through `onClose`; after
 * the first press, further presses do nothing.
 */
import type { ReactNode, Ref } from 'react';
import { useDeepMerge } from '../../common/commonHooks';
import { BottomHeight } from '../../device';
import { TouchableHighlight, View } from '../../primitivesIndex';
import { Label } from '../ZVModal/Label';
import { ModalView, type ModalViewProps } from '../ZVModal/ModalView';
import { popupStyles } from './popupStyles';
import { type PopupHandle, usePopup } from './usePopup';

export interface PopupProps
  extends Pick<ModalViewProps, 'animationType' | 'maskClosable' | 'onAnimationEnd' | 'styles'> {
  ref?: Ref<PopupHandle>;
  title?: ReactNode;
  /** Without it the left button can't be pressed. */
  dismissText?: ReactNode;
  okText?: ReactNode;
  /**
   * A string or an element. It is drawn in a label with the same styles as the left button's text.
   */
  content?: ReactNode;
  /** Replaces the whole header row. */
  headerEl?: ReactNode;
  /**
   * Disables the left button but keeps its text visible.
   */
  leftDisable?: boolean;
  onDismiss?: () => void;
  onOk?: () => void;
  onMaskClose?: () => void;
  actionTextActiveOpacity?: number;
  actionTextUnderlayColor?: string;
}

/** A bottom sheet with a header row: cancel, title and confirm. It closes before its callbacks are called. */
export function PopupView(props: PopupProps) {
  // The defaults apply to undefined, so `popup` can pass on options that the caller left out. With
  // no texts at all, the header shows 标题 and 确定 and an empty, disabled left button.
  const { title = '标题', dismissText = '', okText = '确定', content, headerEl, leftDisable = false } = props;
  const { animationType = 'slide-up', maskClosable = true, actionTextUnderlayColor = 'transparent' } = props;
  const parts = useDeepMerge(popupStyles, props.styles);
  const { visible, close, onClose } = usePopup(props.ref, props.onMaskClose);
  // Shared by both header buttons. `headerItem` has `flex: 1` and the title uses it too, so the
  // three columns are equally wide and the title stays centred even beside an empty button.
  const press = {
    accessibilityRole: 'button',
    activeOpacity: props.actionTextActiveOpacity,
    underlayColor: actionTextUnderlayColor,
    style: parts.headerItem,
  } as const;
  // `offset` becomes the bottom padding, which keeps the content clear of the window's lower edge.
  // With "slide-down" it would be the top padding.
  return (
    <ModalView
      popup
      {...{ animationType, maskClosable, visible, onClose }}
      onAnimationEnd={props.onAnimationEnd}
      offset={BottomHeight}
      wrapStyle={parts.modal}
    >
      {headerEl ?? (
        <View style={parts.header}>
          <TouchableHighlight
            {...press}
            disabled={dismissText === '' || leftDisable}
            onPress={() => close(props.onDismiss)}
          >
            <Label style={[parts.actionText, parts.dismissText]}>{dismissText}</Label>
          </TouchableHighlight>
          <View style={parts.headerItem}>
            <Label style={parts.title}>{title}</Label>
          </View>
          <TouchableHighlight {...press} onPress={() => close(props.onOk)}>
            <Label style={[parts.actionText, parts.okText]}>{okText}</Label>
          </TouchableHighlight>
        </View>
      )}
      <Label style={[parts.actionText, parts.dismissText]}>{content}</Label>
    </ModalView>
  );
}
