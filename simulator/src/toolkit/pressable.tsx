/*
 * Wraps a web button so that it accepts hitSlop and can be kept out of the keyboard's focus order.
 * The slop is an invisible child that reaches beyond the button's edges, so touches on it bubble
 * up to the button.
 */
import type { ComponentType, ReactNode } from 'react';
import type { Insets, PressableProps, PressableStateCallbackType } from 'react-native';
import { View, Pressable as WebPressable } from 'react-native-web';

/** The area around a button that also takes its touches. */
function Slop({ around }: { around: Insets | number }) {
  const {
    top = 0,
    left = 0,
    bottom = 0,
    right = 0,
  } = typeof around === 'number' ? { top: around, left: around, bottom: around, right: around } : around;
  // Negative offsets push the edges outwards: a slop of 10 lets a button 40 pixels wide take
  // touches over 60.
  return <View style={{ position: 'absolute', top: -top, left: -left, bottom: -bottom, right: -right }} />;
}

/**
 * The web toolkit's button ignores `hitSlop`, and the keyboard can focus it even with `focusable={false}`.
 */
export function withHitSlop<Button>(web: Button): Button {
  const Web = web as ComponentType<Omit<PressableProps, 'hitSlop'>>;
  const PhoneButton = ({ hitSlop, children, ...given }: PressableProps) => {
    // The given props come last, so a caller's own tabIndex wins over -1.
    const props: PressableProps = given.focusable === false ? { tabIndex: -1, ...given } : given;
    if (!hitSlop) return <Web {...props}>{children}</Web>;
    const within = (content: ReactNode) => (
      <>
        <Slop around={hitSlop} />
        {content}
      </>
    );
    // Children given as a function need the button's state, so the slop is added to their result
    // at each call.
    const drawn =
      typeof children === 'function'
        ? (state: PressableStateCallbackType) => within(children(state))
        : within(children);
    return <Web {...props}>{drawn}</Web>;
  };
  return PhoneButton as Button;
}

export const Pressable = withHitSlop(WebPressable);
