import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { color } from './theme/color';

/** A light grey band between the blocks of a screen. */
export const SpacingView = memo(({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[{ height: 14, backgroundColor: color.background }, style]} />
));
