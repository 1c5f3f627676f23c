import { type Ref, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

interface TapViewProps extends ViewProps {
  onPress?: () => void;
  ref?: Ref<View>;
}

const longestTap = 300;

/** For a view that reacts to touches: the keyboard and screen readers send this action instead. */
export const activation = [{ name: 'activate' }];

/** A view that reports short touches without a pressed look. It is always a native view, to be measured. */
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
          // After the touch a browser would send a click to whatever has just opened under the finger.
          event.preventDefault();
          onPress();
        }
        // This view may miss the start of the next touch.
        startedAt.current = 0;
        props.onTouchEnd?.(event);
      }}
    />
  );
}
