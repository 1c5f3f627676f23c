/*
 * Gives an empty view a height, from a name or a number. Names are looked up in the default
 * `theme`, so a `ThemeProvider` does not change them.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { theme } from '../theme';

const heights = {
  xs: theme.$v_spacing_xs,
  sm: theme.$v_spacing_sm,
  md: theme.$v_spacing_md,
  lg: theme.$v_spacing_lg,
  xl: theme.$v_spacing_xl,
};

interface WhiteSpaceProps {
  size?: keyof typeof heights | number;
  style?: StyleProp<ViewStyle>;
}

/** An empty block of one of the kit's heights. */
export const WhiteSpace = ({ size = 'lg', style }: WhiteSpaceProps) => (
  <View style={[{ height: typeof size === 'number' ? size : heights[size] }, style]} />
);
