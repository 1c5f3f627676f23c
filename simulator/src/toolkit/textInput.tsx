import { type ComponentRef, type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import type { BlurEvent, TextInputEndEditingEvent, TextInputProps } from 'react-native';
import { TextInput as WebTextInput } from 'react-native-web';

/** The phones' default colour for placeholders. The web toolkit uses the colour of the text. */
const hintColor = '#C7C7CD';

/**
 * A browser's field has a default width of about twenty letters. A phone's is as wide as its text or its row
 * needs.
 */
const asWideAsNeeded = { minWidth: 0, flexShrink: 0, fieldSizing: 'content' } as object;

type Field = ComponentRef<typeof WebTextInput>;

/** The web toolkit's field, with `onEndEditing` and a grey placeholder. */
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
