import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { type StyleOverrides, useStyleNew } from '../foundation/styles';
import { TapView } from '../foundation/TapView';

export interface CarouselItemProps {
  children?: ReactNode;
  height?: number;
  /** Without it the page fills its box. */
  width?: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

const itemStyles = () => ({ wrapper: { alignItems: 'center', justifyContent: 'center' } as const });

export function CarouselItem({ children, height, width, onPress, style, styles }: CarouselItemProps) {
  const { wrapper } = useStyleNew(itemStyles, styles);
  return (
    <TapView style={[wrapper, style, { height }, width ? { width } : undefined]} onPress={onPress}>
      {children}
    </TapView>
  );
}
