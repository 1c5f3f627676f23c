/*
 * Draws a search icon, a text field and, while there is text, a button to clear it. Typing and
 * clearing both go through one function that stores the text and reports it. The caller's `value`
 * replaces the stored text only when it differs from the one given before.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native';
import { ClearButton } from '../RemoteIcon/ClearButton';
import { RemoteIcon } from '../RemoteIcon/RemoteIcon';
import { type StyleFactory, type StyleOverrides, useThemedStyles, useTokens } from '../theme';

export interface SearchBarHandle {
  focus: () => void;
}

interface SearchBarProps {
  value?: string;
  placeholder?: string;
  onChange?: (text: string) => void;
  /** The keyboard's search key. */
  onSubmit?: (text: string) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  /** Props of the text field. They override those that the bar sets. */
  inputProps?: TextInputProps;
  ref?: Ref<SearchBarHandle>;
}

/**
 * The text field's zero padding overrides the platform's own, which would take room from the
 * 32-point bar.
 */
const searchBarStyles = (tokens => ({
  wrapper: { paddingVertical: 8, paddingHorizontal: 12 },
  inner: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: tokens.$fill_body,
    borderRadius: tokens.$radius_xs,
    paddingHorizontal: 12,
    height: 32,
  },
  input: { flex: 1, color: tokens.$color_text_base, padding: 0, marginHorizontal: 6, overflow: 'hidden' },
  cancel: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
})) satisfies StyleFactory<string>;

/** A search field that keeps its text and follows a new `value`. */
export function SearchBar({
  value,
  placeholder = '请输入',
  onChange,
  onSubmit,
  style,
  styles,
  inputProps,
  ref,
}: SearchBarProps) {
  const parts = useThemedStyles(searchBarStyles, styles);
  const { $color_hint } = useTokens();
  const field = useRef<TextInput>(null);
  // Callers get `focus` alone, not the text field. The field is looked up at each call, so the
  // empty dependency list is enough.
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus() }), []);

  const [text, setText] = useState(value ?? '');
  const [given, setGiven] = useState(value);
  // Setting state while rendering makes React render again at once, and storing `given` ends the
  // repetition. A parent that keeps passing '' leaves typed text alone; a change from '' to '鸡蛋'
  // replaces it. An undefined `value` counts as empty text.
  if (value !== given) {
    setGiven(value);
    setText(value ?? '');
  }
  // The text is stored here first, so the field works even if the caller never passes the new text
  // back.
  const change = (next: string) => {
    setText(next);
    onChange?.(next);
  };

  return (
    <View style={[parts.wrapper, style]}>
      <View style={parts.inner}>
        <RemoteIcon icon="/icon/new/icon_search" size={14} />
        <TextInput
          ref={field}
          style={parts.input}
          value={text}
          placeholder={placeholder}
          accessibilityLabel={placeholder}
          placeholderTextColor={$color_hint}
          underlineColorAndroid="transparent"
          returnKeyType="search"
          role="searchbox"
          onChangeText={change}
          onSubmitEditing={() => onSubmit?.(text)}
          {...inputProps}
        />
        {text !== '' && <ClearButton style={parts.cancel} onPress={() => change('')} />}
      </View>
    </View>
  );
}
