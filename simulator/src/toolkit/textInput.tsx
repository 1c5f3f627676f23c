import type { BlurEvent, TextInputEndEditingEvent, TextInputProps } from 'react-native';
import { TextInput as WebTextInput } from 'react-native-web';

/** What phones draw hints in when an app names no colour; the web toolkit takes the text's own. */
const hintColor = '#C7C7CD';

/** A browser's field keeps room for some twenty letters; a phone's is as wide as its text or its row asks. */
const asWideAsNeeded = { minWidth: 0, fieldSizing: 'content' } as object;

/** The web toolkit's field, which tells when editing ends and greys its hint. */
export function TextInput({ onEndEditing, onBlur, placeholderTextColor, style, ...props }: TextInputProps) {
  const endEditing = (event: BlurEvent) => {
    onEndEditing?.(event as unknown as TextInputEndEditingEvent);
    onBlur?.(event);
  };
  return (
    <WebTextInput
      {...props}
      style={[asWideAsNeeded, style]}
      placeholderTextColor={placeholderTextColor ?? hintColor}
      onBlur={endEditing}
    />
  );
}
