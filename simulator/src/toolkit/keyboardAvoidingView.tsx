/*
 * Shifts or shrinks its content by the part of its frame that the on-screen keyboard covers.
 * Layout events supply the frame, and keyboard events the keyboard's top edge. Each render derives
 * the overlap from both and turns it into the style for the chosen behavior; until both are known,
 * the overlap is 0.
 */
import { type ReactNode, useEffect, useState } from 'react';
import type { KeyboardAvoidingViewProps, KeyboardEvent, LayoutRectangle } from 'react-native';
import { Keyboard } from './keyboard';
import { View } from './view';

/** Leaves room for an on-screen keyboard. The toolkit's own is a plain view. */
export function KeyboardAvoidingView({
  behavior,
  enabled = true,
  keyboardVerticalOffset = 0,
  contentContainerStyle,
  style,
  onLayout,
  children,
  ...props
}: KeyboardAvoidingViewProps & { children?: ReactNode }) {
  const [frame, setFrame] = useState<LayoutRectangle>();
  const [keyboardTop, setKeyboardTop] = useState<number>();
  useEffect(() => {
    const follow = ({ endCoordinates }: KeyboardEvent) => setKeyboardTop(endCoordinates.screenY);
    // The keyboard may already be up when the view mounts, and then no show event follows.
    const metrics = Keyboard.metrics();
    if (metrics) setKeyboardTop(metrics.screenY);
    const events = [
      Keyboard.addListener('keyboardDidShow', follow),
      Keyboard.addListener('keyboardDidHide', () => setKeyboardTop(undefined)),
    ];
    return () => events.forEach(event => void event.remove());
  }, []);

  // A frame at y 100 with height 700 ends at 800. With the keyboard's top at 500 and an offset of
  // 20, 320 pixels are covered.
  const covered =
    enabled && frame && keyboardTop !== undefined
      ? Math.max(0, frame.y + frame.height - keyboardTop + keyboardVerticalOffset)
      : 0;
  const room = {
    padding: { paddingBottom: covered },
    height: covered > 0 && frame ? { height: frame.height - covered, flex: 0 } : undefined,
    position: undefined,
  };
  return (
    <View
      {...props}
      style={[style, behavior && room[behavior]]}
      onLayout={event => {
        // With "height", the view itself shrinks, so only its first layout gives its full size.
        if (behavior !== 'height' || !frame) setFrame(event.nativeEvent.layout);
        onLayout?.(event);
      }}
    >
      {behavior === 'position' ? (
        <View style={[contentContainerStyle, { bottom: covered }]}>{children}</View>
      ) : (
        children
      )}
    </View>
  );
}
