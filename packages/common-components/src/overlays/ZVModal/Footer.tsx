import type { StyleProp, TextStyle } from 'react-native';
import { Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import type { modalStyles } from './modalStyles';

/** One button of a dialog. */
export interface Action {
  text: string;
  style?: StyleProp<Themed<TextStyle>>;
  /** If it returns a promise, the dialog stays open until that is fulfilled. */
  onPress?: () => unknown;
}

interface Props {
  actions: readonly Action[];
  /** Whether the buttons stand one below the other, as in a menu. */
  stacked?: boolean;
  parts: typeof modalStyles;
}

export const Footer = ({ actions, stacked, parts }: Props) => (
  <View style={[parts.footer, stacked ? parts.buttonGroupV : parts.buttonGroupH]}>
    {actions.map(({ text, style, onPress }, index) => (
      <TouchableOpacity
        key={index}
        accessibilityRole="button"
        style={stacked ? parts.buttonWrapV : parts.buttonWrapH}
        onPress={onPress}
      >
        <Text style={[parts.buttonText, stacked && parts.buttonTextOperation, style]}>{text}</Text>
      </TouchableOpacity>
    ))}
  </View>
);
