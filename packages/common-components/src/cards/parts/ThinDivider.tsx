import type { StyleProp, ViewStyle } from 'react-native';
import { View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

/** An upright line between two texts. */
export const ThinDivider = ({ style }: { style?: StyleProp<Themed<ViewStyle>> }) => (
  <View
    style={[{ width: 0.5, height: 12, marginHorizontal: 6, backgroundColor: '$crm_separate_color1' }, style]}
  />
);
