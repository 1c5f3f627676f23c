import { type ComponentRef, type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { BlurEvent, TextInputEndEditingEvent, TextInputProps } from 'react-native';
import { TextInput as WebTextInput } from 'react-native-web';

/** What phones draw hints in when an app names no colour; the web toolkit takes the text's own. */
const hintColor = '#C7C7CD';

/** A browser's field keeps room for some twenty letters, and gives way; a phone's is as wide as its text or its row asks. */
const asWideAsNeeded = { minWidth: 0, flexShrink: 0, fieldSizing: 'content' } as object;

type Field = ComponentRef<typeof WebTextInput>;

/** The web toolkit's field, which tells when editing ends and greys its hint. */
export function TextInput({
  ref,
  autoFocus,
  onEndEditing,
  onBlur,
  placeholderTextColor,
  style,
  ...props
}: TextInputProps & { ref?: Ref<Field> }) {
  const field = useRef<Field>(null);
  useImperativeHandle(ref, () => field.current!, []);
  // A browser scrolls to what it focuses, even to a sheet that is still sliding in; a phone doesn't.
  useLayoutEffect(() => {
    if (autoFocus) (field.current as unknown as HTMLElement).focus({ preventScroll: true });
  }, []);

  const endEditing = (event: BlurEvent) => {
    onEndEditing?.(event as unknown as TextInputEndEditingEvent);
    onBlur?.(event);
  };
  return (
    <WebTextInput
      {...props}
      ref={field}
      style={[asWideAsNeeded, style]}
      placeholderTextColor={placeholderTextColor ?? hintColor}
      onBlur={endEditing}
    />
  );
}
