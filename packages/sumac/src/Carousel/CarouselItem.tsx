import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { PressArea } from '../foundation/PressArea';
import { type StyleOverrides, useStyleNew } from '../foundation/styles';

export interface CarouselItemProps {
  children?: ReactNode;
  height?: number;
  /** Without it the page fills its box. */
  width?: number;
  /** Called on a tap, but not when a finger only holds the page. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const itemStyles = () => ({ wrapper: { alignItems: 'center', justifyContent: 'center' } as const });

export function CarouselItem({ children, height, width, onPress, style, styles }: CarouselItemProps) {
  const { wrapper } = useStyleNew(itemStyles, styles);
  return (
    <PressArea
      longestPress={300}
      style={[wrapper, style, { height }, width ? { width } : undefined]}
      onPress={onPress}
    >
      {children}
    </PressArea>
  );
}
