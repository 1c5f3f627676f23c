import { Boundary } from '@zv/boundary';
import { useModalMotion } from '@zv/legacy-kit/useModalMotion';
import { ground, InFront } from '@zv/phone';
import { type ReactNode, useRef } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  type View as NativeView,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useDeepMerge } from '../../common/commonHooks';
import { StatusBarHeight } from '../../device';
import { View } from '../../primitivesIndex';
import { useTheme } from '../../theme/context';
import { getTransFormedStyle, type Themed } from '../../theme/resolve';
import { CloseMark } from './CloseMark';
import { type Action, Footer } from './Footer';
import { Label } from './Label';
import { modalStyles } from './modalStyles';

type Style = StyleProp<Themed<ViewStyle>>;

export interface ModalViewProps {
  /** When this becomes false, the modal stays visible until its closing animation ends. */
  visible?: boolean;
  /** A dialog card in the middle of the window. */
  transparent?: boolean;
  /** A sheet, which `wrapStyle` places. */
  popup?: boolean;
  animationType?: 'fade' | 'slide-up' | 'slide-down';
  /** In milliseconds. */
  animationDuration?: number;
  /** Called with true after the opening animation, and with false after the closing one. */
  onAnimationEnd?: (visible: boolean) => void;
  /** Called by the mask and the close mark. The caller then sets `visible` to false. */
  onClose?: () => void;
  maskClosable?: boolean;
  /** Draws a close mark. */
  closable?: boolean;
  title?: ReactNode;
  footer?: readonly Action[];
  /** The buttons stand one below the other, as in a menu. */
  operation?: boolean;
  /** The distance between a sheet and its edge. At the top, the default leaves room for the status bar. */
  offset?: number;
  /** The mask doesn't dim the page. */
  awaysOpacity?: boolean;
  boxPointerEvents?: ViewProps['pointerEvents'];
  maskPointerEvents?: ViewProps['pointerEvents'];
  /** The style of the card or sheet. */
  style?: Style;
  bodyStyle?: Style;
  maskStyle?: Style;
  wrapStyle?: Style;
  /** Overrides of the parts of `modalStyles`. */
  styles?: object;
  children?: ReactNode;
}

/** A dialog card or a sheet that covers its parent. Inside a `Portal`, it covers the whole window. */
export function ModalView(props: ModalViewProps) {
  const { visible = false, transparent, popup, animationType, onClose, maskClosable, children } = props;
  const { offset = animationType === 'slide-down' ? StatusBarHeight : 0 } = props;
  const { theme } = useTheme();
  const parts = useDeepMerge(modalStyles, props.styles);
  const motion = useModalMotion(visible, props);
  const box = useRef<NativeView>(null);
  const isDialog = props.maskPointerEvents !== 'none';
  if (!motion.isMounted) return null;

  const maskColour = { backgroundColor: props.awaysOpacity ? 'transparent' : '$mask_color' };
  const sheet = [
    parts.sheet,
    !props.wrapStyle && animationType === 'slide-up' && parts.popupSlideUp,
    animationType === 'slide-down' ? { paddingTop: offset } : { paddingBottom: offset },
  ];
  return (
    <View
      style={[StyleSheet.absoluteFill, parts.container]}
      role={isDialog ? 'dialog' : undefined}
      aria-modal={isDialog && visible}
      pointerEvents={visible ? 'box-none' : 'none'}
    >
      <Animated.View
        pointerEvents={props.maskPointerEvents}
        style={[
          StyleSheet.absoluteFill,
          getTransFormedStyle(theme, [maskColour, props.maskStyle]),
          { opacity: motion.progress },
        ]}
      >
        <Pressable
          testID="modal-mask"
          {...ground(maskClosable ? onClose : undefined)}
          style={parts.maskClosable as ViewStyle}
        />
      </Animated.View>
      <KeyboardAvoidingView
        behavior={Platform.OS === 'ios' ? 'padding' : undefined}
        style={StyleSheet.absoluteFill}
        pointerEvents="box-none"
      >
        <Animated.View
          pointerEvents="box-none"
          style={[getTransFormedStyle(theme, props.wrapStyle ?? parts.wrap), motion.moved]}
        >
          <View
            ref={box}
            collapsable={false}
            style={[popup && sheet, transparent && parts.innerContainer, props.style]}
            pointerEvents={props.boxPointerEvents}
            onLayout={motion.measure}
          >
            <Label style={parts.header}>{props.title}</Label>
            {/* If the content throws an error, the caller is notified as for any other closing. */}
            <Boundary onBroken={onClose}>
              {popup ? children : <View style={[parts.body, props.bodyStyle]}>{children}</View>}
            </Boundary>
            {props.footer?.length ? (
              <Footer actions={props.footer} stacked={props.operation} parts={parts} />
            ) : null}
            {props.closable && (
              <CloseMark wrapStyle={parts.closeWrap} style={parts.close} onPress={onClose} />
            )}
          </View>
        </Animated.View>
      </KeyboardAvoidingView>
      {isDialog && visible && <InFront on={box} />}
    </View>
  );
}
