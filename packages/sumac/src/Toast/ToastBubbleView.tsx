/*
 * Draws one toast and runs its fades. The bubble fades in on mount and then calls `onOpen`, while
 * the fade-out is started from outside through the `hide` handle on `ref`. The outer view fills
 * its space, places the bubble and decides by `pointerEvents` whether the screen beneath can be
 * used.
 */
import { useAnnounced } from '@zv/phone';
import { type Ref, useImperativeHandle } from 'react';
import { Animated, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useAnimate, useMount, useWindowDimensions } from '../foundation/hooks';
import { useRelease } from '../foundation/release';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import type { HideHandle } from '../foundation/wrappers';
import { Icon, type IconName } from '../Icon/Icon';
import { Loading } from '../Loading/Loading';
import { stylesOf } from './styles';

export type ToastPosition = 'center' | 'top' | 'bottom';
export type ToastType = 'message' | 'success' | 'fail' | 'loading';

interface ToastBubbleProps {
  content?: string;
  /** Takes every touch, so that the screen beneath cannot be used. */
  mask?: boolean;
  position?: ToastPosition;
  type?: ToastType;
  /** Drawn in place of the type's icon. */
  icon?: IconName;
  onOpen?: () => void;
  /**
   * Goes to the bubble, not to the view around it.
   */
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  ref?: Ref<HideHandle>;
}

/** How far down the window the bubble begins. */
const startsAt: Record<string, number> = { top: 0.2, bottom: 0.7 };
const iconOf: Partial<Record<ToastType, IconName>> = {
  success: 'icon_right_circle_outlined',
  fail: 'icon_wrong_circle_outlined',
};

export function ToastBubbleView(props: ToastBubbleProps) {
  const { content, mask = false, position = 'center', type = 'message', icon } = props;
  const styles = useStyleNew(stylesOf[useRelease().name], props.styles);
  const tokens = useThemeNew();
  const { height } = useWindowDimensions();
  const { animateValue, toggle } = useAnimate('fade', 100);
  useAnnounced(content, { mayBeCut: type === 'loading' });

  // `hide` waits one microtask in the same way, so of two fades asked for in one turn the earlier
  // request starts first.
  useMount(async () => {
    await Promise.resolve();
    await toggle(true);
    props.onOpen?.();
  });
  useImperativeHandle(
    props.ref,
    () => ({
      // Calls back only after the fade has ended, so an owner that removes the bubble in the
      // callback does not cut it short. Each call carries its own callback.
      async hide(callback) {
        await Promise.resolve();
        await toggle(false);
        callback?.();
      },
    }),
    [toggle],
  );

  // False for 'center', where `maskStyle` alone centres the bubble. Otherwise the padding sets
  // where it begins: in a window 800 high, 'top' starts at 160 and 'bottom' at 560.
  const placement = position in startsAt && [
    { paddingTop: startsAt[position] * height },
    position === 'top' ? styles.topLayout : styles.bottomLayout,
  ];
  const iconLook = { size: tokens.toast_icon_size, color: tokens.text_color_revert };
  // The caller's icon wins over the type's. 'message' and 'loading' have no entry in `iconOf`, so
  // without an `icon` the first shows text alone and the second falls through to `Loading`. A
  // loading toast with an `icon` shows that icon and no `Loading`.
  const drawnIcon = icon ?? iconOf[type];
  return (
    <Animated.View
      pointerEvents={mask ? 'auto' : 'none'}
      style={[styles.maskStyle, { opacity: animateValue.current }, placement]}
    >
      <View
        accessible
        accessibilityRole="alert"
        style={[
          styles.baseWrapper,
          type !== 'message' || icon ? styles.iconWrapper : styles.textWrapper,
          props.style,
        ]}
      >
        {drawnIcon ? (
          <Icon icon={drawnIcon} style={styles.iconStyle} {...iconLook} />
        ) : (
          type === 'loading' && (
            <Loading
              size={tokens.toast_icon_size}
              style={styles.iconStyle}
              renderLoading={() => <Icon icon="icon_loading_outlined" {...iconLook} />}
            />
          )
        )}
        {content ? <Text style={styles.textStyle}>{content}</Text> : null}
      </View>
    </Animated.View>
  );
}
