import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { CStyleSheet, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

interface Props {
  disable?: boolean;
  maskColor?: string;
  maskOpacity?: number;
  /** The opacity of the whole content. */
  opacity?: number;
  style?: StyleProp<Themed<ViewStyle>>;
  children?: ReactNode;
}

/** Greys out its content and keeps touches from it. */
export function DisableMask(props: Props) {
  const { disable = true, maskColor, maskOpacity = 0.6, opacity, style, children } = props;
  if (!disable) return children;
  const mask = { backgroundColor: maskColor || '$text_color_hint', opacity: maskOpacity || undefined };
  return (
    <View pointerEvents="none" style={[{ opacity: opacity || undefined }, style]}>
      {children}
      <View style={[CStyleSheet.absoluteFill, mask]} />
    </View>
  );
}
