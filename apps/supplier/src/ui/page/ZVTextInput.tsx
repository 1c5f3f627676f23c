import { textInputDefaults } from '@zv/host';
import { TextInput, type TextInputProps } from 'react-native';

/** The platform's text field with the app's defaults. Its placeholder names it, also when something is typed. */
export const ZVTextInput = (props: TextInputProps) => (
  <TextInput
    underlineColorAndroid="transparent"
    accessibilityLabel={props.placeholder}
    {...textInputDefaults}
    {...props}
  />
);
