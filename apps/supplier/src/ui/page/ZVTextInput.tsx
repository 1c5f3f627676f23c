import { textInputDefaults } from '@zv/host';
import { TextInput, type TextInputProps } from 'react-native';

/** The platform's text field with the app's defaults. */
export const ZVTextInput = (props: TextInputProps) => (
  <TextInput underlineColorAndroid="transparent" {...textInputDefaults} {...props} />
);
