import type { BlurEvent, TextInputEndEditingEvent, TextInputProps } from 'react-native';
import { TextInput as WebTextInput } from 'react-native-web';

/** The web toolkit's field, which tells when editing ends. */
export function TextInput({ onEndEditing, onBlur, ...props }: TextInputProps) {
  const endEditing = (event: BlurEvent) => {
    onEndEditing?.(event as unknown as TextInputEndEditingEvent);
    onBlur?.(event);
  };
  return <WebTextInput {...props} onBlur={endEditing} />;
}
