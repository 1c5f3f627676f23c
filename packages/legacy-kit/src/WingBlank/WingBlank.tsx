/*
 * Sets the side margins from a name in the default `theme` or from a number, 0 included. `style`
 * comes last and can override the margin.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { theme } from '../theme';

const margins = { sm: theme.$h_spacing_sm, md: theme.$h_spacing_md, lg: theme.$h_spacing_lg };

interface WingBlankProps {
  size?: keyof typeof margins | number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Its children between two equal side margins. */
export const WingBlank = ({ size = 'lg', style, children }: WingBlankProps) => (
  <View style={[{ marginHorizontal: typeof size === 'number' ? size : margins[size] }, style]}>
    {children}
  </View>
);
