import { type ReactNode, type Ref, useState } from 'react';
import {
  TextInput as PlatformField,
  type TextInputProps as PlatformFieldProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { activation } from '../foundation/TapView';
import { Icon, type IconName } from '../Icon/Icon';
import { inputStyles } from './styles';

export interface InputCoreProps
  extends Omit<PlatformFieldProps, 'onChange' | 'onFocus' | 'onBlur' | 'style' | 'textAlign'> {
  prefixIcon?: IconName | (() => ReactNode);
  /** The prefix icon is only shown when this is false. */
  hideIconOnFocus?: boolean;
  suffixIcon?: IconName;
  /** Shows a clear button while there is a `value`. */
  clearable?: boolean;
  /** Centred only while the field is empty and out of focus. */
  inputAlign?: 'left' | 'center';
  textAlign?: 'left' | 'center' | 'right';
  disabled?: boolean;
  onChange?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  /** Called at the return key. */
  onSearch?: (text: string) => void;
  /** Called before `onChange` gets the empty text. The caller then has to clear `value`. */
  onClear?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  ref?: Ref<PlatformField>;
}

const centred: ViewStyle = { justifyContent: 'center' };
const asWideAsItsText = { flexGrow: 0, flexBasis: 'auto' } as const;
const aroundClear = { top: 8, bottom: 8, left: 8, right: 8 };

/** The text field of the search bar and the form row. Other props are passed to the platform's field. */
export function InputCore({
  value,
  defaultValue,
  placeholder,
  // Screen readers need a name also when the placeholder is hidden.
  accessibilityLabel = placeholder,
  prefixIcon,
  hideIconOnFocus = true,
  suffixIcon = 'icon_wrong_circle_filled',
  clearable = false,
  inputAlign,
  textAlign = 'left',
  multiline = false,
  maxLength,
  disabled = false,
  autoFocus = false,
  caretHidden = false,
  onChange,
  onFocus,
  onBlur,
  onSearch,
  onClear,
  style,
  styles: overrides,
  ref,
  ...field
}: InputCoreProps) {
  const tokens = useThemeNew();
  const styles = useStyleNew(inputStyles, overrides);
  const [align, setAlign] = useState(inputAlign);
  const isCentred = align === 'center';

  const clear = () => {
    onClear?.();
    onChange?.('');
  };
  return (
    <View style={[styles.inputWrapper, isCentred && centred, style]}>
      {!hideIconOnFocus && prefixIcon && (
        <View style={styles.searchIconWrapper}>
          {typeof prefixIcon === 'function' ? (
            prefixIcon()
          ) : (
            <Icon icon={prefixIcon} size={tokens.prefix_icon_size} color={tokens.text_color_sub} />
          )}
        </View>
      )}
      <PlatformField
        ref={ref}
        style={[styles.inputInnerContent, isCentred && asWideAsItsText]}
        autoCapitalize="none"
        value={value}
        defaultValue={defaultValue}
        placeholder={placeholder}
        accessibilityLabel={accessibilityLabel}
        placeholderTextColor={tokens.text_color_hint}
        multiline={multiline}
        maxLength={maxLength}
        editable={!disabled}
        autoFocus={autoFocus}
        textAlign={textAlign}
        caretHidden={caretHidden}
        onChangeText={onChange}
        onFocus={() => {
          setAlign('left');
          onFocus?.();
        }}
        onBlur={() => {
          if (!value) setAlign(inputAlign);
          onBlur?.();
        }}
        onSubmitEditing={event => onSearch?.(event.nativeEvent.text)}
        {...field}
      />
      {clearable && !disabled && typeof value === 'string' && value !== '' && (
        // Reacts to the touch itself: the first press would only close the keyboard.
        <View
          accessible
          accessibilityRole="button"
          accessibilityLabel="清除"
          accessibilityActions={activation}
          onAccessibilityAction={clear}
          hitSlop={aroundClear}
          onTouchStart={clear}
          style={{ marginRight: tokens.clear_icon_right_position }}
        >
          <Icon icon={suffixIcon} size={tokens.suffix_icon_size} color={tokens.text_color_sub} />
        </View>
      )}
    </View>
  );
}
