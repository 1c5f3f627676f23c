import { type Ref, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

interface TapViewProps extends ViewProps {
  onPress?: () => void;
  ref?: Ref<View>;
}

const longestTap = 300;

/** What the keyboard and screen readers, which don't touch, can do with a part that reacts to touches. */
export const activation = [{ name: 'activate' }];

/** A view that reports short touches and gives no pressed look; always a real native view, to be measured. */
export function TapView({ onPress, ...props }: TapViewProps) {
  const startedAt = useRef(0);
  const button: ViewProps | undefined = onPress && {
    accessible: true,
    accessibilityRole: 'button',
    accessibilityActions: activation,
    onAccessibilityAction: () => onPress(),
  };
  return (
    <View
      collapsable={false}
      {...button}
      {...props}
      onTouchStart={event => {
        startedAt.current = Date.now();
        props.onTouchStart?.(event);
      }}
      onTouchEnd={event => {
        if (onPress && Date.now() - startedAt.current <= longestTap) {
          // A browser would send a click after the touch, to what has opened under the finger by then.
          event.preventDefault();
          onPress();
        }
        // The next one may begin unheard.
        startedAt.current = 0;
        props.onTouchEnd?.(event);
      }}
    />
  );
}
