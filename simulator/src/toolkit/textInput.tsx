import type { BlurEvent, TextInputEndEditingEvent, TextInputProps } from 'react-native';
import { TextInput as WebTextInput } from 'react-native-web';

/** What phones draw hints in when an app names no colour; the web toolkit takes the text's own. */
const hintColor = '#C7C7CD';

/** The web toolkit's field, which tells when editing ends and greys its hint. */
export function TextInput({ onEndEditing, onBlur, placeholderTextColor, ...props }: TextInputProps) {
  const endEditing = (event: BlurEvent) => {
    onEndEditing?.(event as unknown as TextInputEndEditingEvent);
    onBlur?.(event);
  };
  return (
    <WebTextInput {...props} placeholderTextColor={placeholderTextColor ?? hintColor} onBlur={endEditing} />
  );
}
