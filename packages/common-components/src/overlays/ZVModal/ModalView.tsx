import { Boundary } from '@zv/boundary';
import { useModalMotion } from '@zv/legacy-kit/useModalMotion';
import { ground, ReaderFocus } from '@zv/phone';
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
  /** Cleared, the modal still shows until it has left. */
  visible?: boolean;
  /** A dialog card in the middle of the window. */
  transparent?: boolean;
  /** A sheet, which `wrapStyle` places. */
  popup?: boolean;
  animationType?: 'fade' | 'slide-up' | 'slide-down';
  /** In milliseconds. */
  animationDuration?: number;
  /** With true once the modal has come, with false once it has gone. */
  onAnimationEnd?: (visible: boolean) => void;
  /** Asked for by the mask and the close mark: the owner clears `visible`. */
  onClose?: () => void;
  maskClosable?: boolean;
  /** Draws a close mark. */
  closable?: boolean;
  title?: ReactNode;
  footer?: readonly Action[];
  /** The buttons stand one below the other, as in a menu. */
  operation?: boolean;
  /** Room that a sheet leaves at the edge it comes from; one from above keeps clear of the status bar. */
  offset?: number;
  /** The mask doesn't dim the page. */
  awaysOpacity?: boolean;
  boxPointerEvents?: ViewProps['pointerEvents'];
  maskPointerEvents?: ViewProps['pointerEvents'];
  /** The card or sheet. */
  style?: Style;
  bodyStyle?: Style;
  maskStyle?: Style;
  wrapStyle?: Style;
  /** Overrides of the parts of `modalStyles`. */
  styles?: object;
  children?: ReactNode;
}

/** A dialog card or an edge sheet over all that it stands in; `Portal` gives it the whole window. */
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
            {/* The owner hears of content that broke as of any other closing. */}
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
      {isDialog && visible && <ReaderFocus on={box} />}
    </View>
  );
}
