import type { ComponentProps } from 'react';
import { View } from '../../primitivesIndex';
import type { Token } from '../../theme/resolve';

interface Props {
  size?: number | Token;
  style?: ComponentProps<typeof View>['style'];
}

/** Vertical room between two elements. */
export const WhiteSpace = ({ size = 16, style }: Props) => <View style={[{ height: size }, style]} />;
