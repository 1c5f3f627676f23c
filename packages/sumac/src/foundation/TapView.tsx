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
        if (Date.now() - startedAt.current <= longestTap) onPress?.();
        props.onTouchEnd?.(event);
      }}
    />
  );
}
