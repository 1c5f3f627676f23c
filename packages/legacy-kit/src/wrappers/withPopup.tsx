import { useBackKey } from '@zv/phone';
import { type ComponentType, type ReactNode, useState } from 'react';
import { Keyboard, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { ModalView, type ModalViewProps } from '../Modal/ModalView';
import { type StyleFactory, type StyleOverrides, useThemedStyles } from '../theme';

/** What the popup passes to its content, together with its own props. */
export interface PopupContentProps {
  /** `setVisible(false)` closes the sheet. Only the phone's back key can close it too. */
  setVisible?: (visible: boolean) => void;
  okText?: string;
  cancelText?: string;
  styles?: StyleOverrides;
}

interface PopupProps {
  /** The trigger. A touch on it always opens the sheet and never reaches its own controls. */
  children?: ReactNode;
  /** How far around the trigger a touch still counts. */
  hitSlop?: number;
  okText?: string;
  cancelText?: string;
  /** The style of the view that holds the trigger. */
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  onOpen?: () => void;
  onAnimationEnd?: (visible: boolean) => void;
}

/** Turns a component into a bottom sheet that opens at a touch on the popup's children. */
export function withPopup(options: Omit<ModalViewProps, 'visible' | 'style' | 'children'> = {}) {
  return <Props extends object>(Content: ComponentType<Props>) =>
    function Popup({
      children,
      hitSlop = 20,
      okText = '确定',
      cancelText = '取消',
      style,
      styles,
      onOpen,
      onAnimationEnd,
      ...own
    }: PopupProps & Omit<Props, keyof PopupContentProps>) {
      const { container } = useThemedStyles(popupStyles, styles);
      const [visible, setVisible] = useState(false);
      useBackKey(visible, () => setVisible(false));
      const content = { ...own, okText, cancelText, styles, setVisible } as unknown as Props;
      return (
        <View style={style}>
          <Pressable
            accessibilityRole="button"
            hitSlop={hitSlop}
            onPress={() => {
              setVisible(true);
              onOpen?.();
              Keyboard.dismiss();
            }}
          >
            <View pointerEvents="none">{children}</View>
          </Pressable>
          <ModalView
            animationType="slide-up"
            animationDuration={200}
            animateAppear
            maskClosable
            {...options}
            visible={visible}
            onAnimationEnd={onAnimationEnd}
            style={container}
          >
            <Content {...content} />
          </ModalView>
        </View>
      );
    };
}

const popupStyles = (tokens => ({
  container: { position: 'absolute', bottom: 0, left: 0, right: 0, backgroundColor: tokens.$fill_base },
})) satisfies StyleFactory<string>;
