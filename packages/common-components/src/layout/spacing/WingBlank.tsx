import type { ComponentProps, ReactNode } from 'react';
import { View } from '../../primitivesIndex';
import type { Token } from '../../theme/resolve';

interface Props {
  size?: number | Token;
  style?: ComponentProps<typeof View>['style'];
  children?: ReactNode;
}

/** Room at the left and the right of its children. */
export const WingBlank = ({ size = 16, style, children }: Props) => (
  <View style={[{ marginLeft: size, marginRight: size }, style]}>{children}</View>
);
