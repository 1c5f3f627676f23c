import { type Ref, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

interface TapViewProps extends ViewProps {
  onPress?: () => void;
  ref?: Ref<View>;
}

const longestTap = 300;

/** A view that reports short touches and gives no pressed look; always a real native view, to be measured. */
export function TapView({ onPress, ...props }: TapViewProps) {
  const startedAt = useRef(0);
  return (
    <View
      collapsable={false}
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
