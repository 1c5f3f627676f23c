import { textInputDefaults } from '@zv/host';
import { TextInput, type TextInputProps } from 'react-native';

/**
 * React Native's text field with the app's defaults. The placeholder is also its label for screen readers.
 */
export const ZVTextInput = (props: TextInputProps) => (
  <TextInput
    underlineColorAndroid="transparent"
    accessibilityLabel={props.placeholder}
    {...textInputDefaults}
    {...props}
  />
);
