import { InFront, useBackKey } from '@zv/phone';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Platform,
  type StyleProp,
  TouchableWithoutFeedback,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useAnimate, useMounted, useWindowDimensions } from '../foundation/hooks';
import { usePortal } from '../foundation/portal';
import { useRelease } from '../foundation/release';
import { type StyleOverrides, useStyleNew } from '../foundation/styles';
import { popupStyles } from './styles';

export type PopupPosition = 'center' | 'top' | 'bottom' | 'left' | 'right';

export interface PopupProps {
  visible?: boolean;
  position?: PopupPosition;
  /** Whether the mask is visible. An invisible mask still takes taps. */
  mask?: boolean;
  maskClosable?: boolean;
  /** Length of each opening and closing, in milliseconds. */
  duration?: number;
  contentStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  pointerEvents?: ViewProps['pointerEvents'];
  styles?: StyleOverrides;
  testID?: string;
  onOpen?: () => void;
  onOpened?: () => void;
  /** Called when the mask is tapped. The caller then has to clear `visible`. */
  onClose?: () => void;
  /** Called after the closing animation, before the content is removed. */
  onClosed?: () => void;
  children?: ReactNode;
}

interface Motion {
  fade: Animated.Value;
  slide: Animated.Value;
  width: number;
  height: number;
}

const offset = (value: Animated.Value, from: number) =>
  value.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });

/** Where the content is drawn in the full-screen layer, and how it appears. */
const placements: Record<PopupPosition, { layer?: ViewStyle; content: (motion: Motion) => object }> = {
  center: {
    layer: { justifyContent: 'center' },
    content: ({ fade }) => ({
      opacity: fade,
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
    }),
  },
  left: {
    content: ({ slide, width }) => ({
      alignSelf: 'flex-start',
      transform: [{ translateX: offset(slide, -width) }],
    }),
  },
  right: {
    content: ({ slide, width }) => ({
      alignSelf: 'flex-end',
      transform: [{ translateX: offset(slide, width) }],
    }),
  },
  top: {
    layer: { justifyContent: 'flex-start' },
    content: ({ slide, height }) => ({ transform: [{ translateY: offset(slide, -height) }] }),
  },
  bottom: {
    layer: { justifyContent: 'flex-end' },
    content: ({ slide, height }) => ({ transform: [{ translateY: offset(slide, height) }] }),
  },
};
const unplaced = { layer: undefined, content: () => undefined };
const unseen = { backgroundColor: 'transparent' };

/** A full-screen layer that dims the page and shows its children while `visible` is set. */
export function Popup(props: PopupProps) {
  const { visible = false, position = 'center', mask = true, maskClosable = true, duration = 400 } = props;
  const { rules } = useRelease();
  const styles = useStyleNew(popupStyles, props.styles);
  const window = useWindowDimensions();
  const fade = useAnimate('fade', duration);
  const slide = useAnimate('slide', duration);
  const [rendered, setRendered] = useState(visible);
  const [top, setTop] = useState(0);

  const content = useRef<View>(null);
  const latest = useRef(props);
  latest.current = props;
  const mounted = useMounted();

  // The position where the popup last opened, null while it is hidden.
  const openAt = useRef<PopupPosition | null>(null);
  useEffect(() => {
    const wanted = visible ? position : null;
    if (wanted === openAt.current) return;
    openAt.current = wanted;
    if (visible) {
      props.onOpen?.();
      setRendered(true);
    }
    const runs = position === 'center' ? [fade] : [fade, slide];
    // Deferred, so that the content is drawn before it moves.
    Promise.resolve()
      .then(() => Promise.all(runs.map(({ toggle }) => toggle(visible))))
      .then(() => {
        if (!mounted.current) return;
        if (visible) return latest.current.onOpened?.();
        latest.current.onClosed?.();
        // It stays if it was opened again while it closed.
        if (openAt.current === null) setRendered(false);
      });
  }, [visible, position]);

  // A popup that broke isn't rendered any more, so it must not take the back key.
  useBackKey(visible && rendered, () => props.onClose?.());

  const placement = placements[position] ?? unplaced;
  const below = Math.max(0, top);
  // Android moves the whole page above the keyboard itself.
  const liftsItself = rules.popupAvoidsKeyboard && Platform.OS === 'ios';
  return usePortal(
    rendered ? (
      <View
        style={[styles.wrapper, placement.layer, props.style]}
        // The page can be used while the popup closes.
        pointerEvents={visible ? props.pointerEvents : 'none'}
        testID={props.testID}
        aria-modal
        onAccessibilityEscape={maskClosable ? props.onClose : undefined}
      >
        <TouchableWithoutFeedback
          accessible={false}
          focusable={false}
          disabled={!maskClosable}
          onPress={() => props.onClose?.()}
        >
          <Animated.View
            testID="popup-mask"
            // Invisible by its colour: an iPhone sends no taps to a view with opacity 0.
            style={[styles.modalWrapper, !mask && unseen, { opacity: fade.animateValue.current }]}
          />
        </TouchableWithoutFeedback>
        <Animated.View
          ref={content}
          style={[
            placement.content({
              fade: fade.animateValue.current,
              slide: slide.animateValue.current,
              ...window,
            }),
            props.contentStyle,
          ]}
          onLayout={({ nativeEvent }) => liftsItself && setTop(nativeEvent.layout.y)}
        >
          {rules.popupAvoidsKeyboard ? (
            <KeyboardAvoidingView
              behavior={liftsItself ? 'position' : undefined}
              // This view takes its position in the parent as its position on the screen, and only measures
              // again when its height changes. Adding `top` to its height corrects both.
              style={{ paddingBottom: below, marginBottom: -below }}
              // `top` is negative when the content is taller than the screen.
              keyboardVerticalOffset={Math.min(0, top)}
              pointerEvents="box-none"
            >
              {props.children}
            </KeyboardAvoidingView>
          ) : (
            props.children
          )}
        </Animated.View>
        {visible && <InFront on={content} />}
      </View>
    ) : null,
    () => {
      setRendered(false);
      props.onClose?.();
    },
  );
}
