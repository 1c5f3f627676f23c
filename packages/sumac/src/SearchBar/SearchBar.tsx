/*
 * Lays out a search field between an optional left slot and either a right slot or a text button.
 * The field's behaviour lives in `InputCore`: values and callbacks are handed to it unchanged, and
 * the bar keeps no state. What the bar adds is default texts, the look taken from the theme, and a
 * return key that depends on the release.
 */
import { Children, type ReactNode } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useRelease } from '../foundation/release';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { InputCore, type InputCoreProps } from '../InputCore/InputCore';
import { searchBarStyles } from './styles';

/**
 * Picked from the props of `InputCore` so that the types stay in step with it. A prop added here
 * must also be passed on by hand in `SearchBar`.
 */
type FieldProps = Pick<
  InputCoreProps,
  | 'value'
  | 'defaultValue'
  | 'placeholder'
  | 'prefixIcon'
  | 'suffixIcon'
  | 'inputAlign'
  | 'returnKeyType'
  | 'autoFocus'
  | 'disabled'
  | 'clearable'
  | 'onChange'
  | 'onFocus'
  | 'onBlur'
  | 'onSearch'
  | 'onClear'
>;

export interface SearchBarProps extends FieldProps {
  showRightTextButton?: boolean;
  rightText?: string;
  /**
   * Called only for the text button, so it has no effect when `rightSlot` is shown.
   */
  onPressRightTextButton?: () => void;
  leftSlot?: ReactNode;
  /** Replaces the right text. */
  rightSlot?: ReactNode;
  /**
   * Goes to the outer row, after the themed wrapper style, and not to the field.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Reaches the parts named in `searchBarStyles`. The field's own style is built inline from
   * tokens and isn't among them.
   */
  styles?: StyleOverrides;
}

/** A search field with a slot on each side. */
export function SearchBar({
  value,
  defaultValue,
  placeholder = '请输入搜索关键词',
  prefixIcon = 'icon_search_outlined',
  suffixIcon,
  inputAlign = 'left',
  returnKeyType,
  autoFocus,
  disabled,
  clearable,
  onChange,
  onFocus,
  onBlur,
  onSearch,
  onClear,
  showRightTextButton = false,
  rightText = '取消',
  onPressRightTextButton,
  leftSlot,
  rightSlot,
  style,
  styles: overrides,
}: SearchBarProps) {
  const tokens = useThemeNew();
  // Only a fallback: a `returnKeyType` from the caller comes first.
  const { searchReturnKey } = useRelease().rules;
  const styles = useStyleNew(searchBarStyles, overrides);
  // The field takes the width that the sides leave. Its border has the colour of its background,
  // so no outline shows. `Children.toArray` drops null and boolean children and gives keys to the
  // elements of a slot.
  return (
    <View style={[styles.wrapper, style]}>
      {leftSlot && <View style={styles.leftSlotWrapper}>{Children.toArray(leftSlot)}</View>}
      <InputCore
        value={value}
        defaultValue={defaultValue}
        placeholder={placeholder}
        prefixIcon={prefixIcon}
        hideIconOnFocus={false}
        suffixIcon={suffixIcon}
        inputAlign={inputAlign}
        returnKeyType={returnKeyType ?? searchReturnKey}
        autoFocus={autoFocus}
        disabled={disabled}
        clearable={clearable}
        onChange={onChange}
        onFocus={onFocus}
        onBlur={onBlur}
        onSearch={onSearch}
        onClear={onClear}
        style={{
          flex: 1,
          height: tokens.input_height,
          backgroundColor: tokens.page_bg_color,
          borderColor: tokens.page_bg_color,
          borderRadius: tokens.input_radius,
        }}
      />
      {rightSlot ? (
        <View style={styles.rightSlotWrapper}>{Children.toArray(rightSlot)}</View>
      ) : (
        showRightTextButton && (
          <Pressable
            accessibilityRole="button"
            hitSlop={{ top: 12, bottom: 12, left: 8, right: tokens.search_bar_hor_padding }}
            style={styles.rightTextWrapper}
            onPress={() => onPressRightTextButton?.()}
          >
            <Text style={{ fontSize: tokens.font_size_sm, color: tokens.text_color }}>{rightText}</Text>
          </Pressable>
        )
      )}
    </View>
  );
}
