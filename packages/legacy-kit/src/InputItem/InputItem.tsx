/*
 * Draws a form row whose field either follows a `value` prop or keeps its own text. Each edit goes
 * through `formatInput`, which groups the digits of cards and phone numbers; the result is stored
 * in state and handed to `onChange` as shown text and bare digits. Since regrouping shifts the
 * blanks, `cursorAfter` supplies a position that is forced on the field until its next selection
 * event. A row that isn't editable shows its value as text or as an element, and can be pressed as
 * a whole.
 */
import { textInputDefaults } from '@zv/host';
import { isValidElement, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type KeyboardTypeOptions,
  Platform,
  Pressable,
  type StyleProp,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { autoHeightStyle } from '../List/autoHeight';
import { ClearButton } from '../RemoteIcon/ClearButton';
import { RemoteIcon } from '../RemoteIcon/RemoteIcon';
import { type StyleOverrides, useThemedStyles, useTokens } from '../theme';
import { cursorAfter, fieldLength, formatInput, type InputType } from './formatInput';
import { inputItemStyles } from './styles';

export interface InputItemHandle {
  focus: () => void;
}

type FieldProps = Omit<
  TextInputProps,
  'value' | 'defaultValue' | 'onChange' | 'onBlur' | 'onFocus' | 'style' | 'children' | 'textAlign'
>;

interface InputItemProps extends FieldProps {
  /** What may be typed, or the name of a keyboard. */
  type?: InputType;
  /** When given, even as undefined, the field shows it. A row that isn't editable can show elements. */
  value?: ReactNode;
  defaultValue?: string | number | null;
  /** Gets the text to show and, for cards and phone numbers, the digits without blanks. */
  onChange?: (text: string, raw: string) => void;
  onBlur?: (value?: ReactNode) => void;
  /**
   * Like `onBlur`, gets the `value` prop as it was passed, not the typed text; without that prop
   * it gets undefined.
   */
  onFocus?: (value?: ReactNode) => void;
  /** Shows a button that clears the field. */
  clear?: boolean;
  arrow?: 'right' | false | (string & {});
  extra?: ReactNode;
  onExtraClick?: () => void;
  error?: boolean;
  onErrorClick?: () => void;
  /** Width of the label in characters. */
  labelNumber?: number;
  textAlign?: 'left' | 'center' | 'right';
  align?: string;
  last?: boolean;
  border?: boolean;
  height?: number;
  /** Top and bottom padding of a row that is as high as its content. */
  autoHeight?: number[];
  unEditableStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  /** A press on a row that is not editable. */
  onPress?: () => void;
  onClick?: () => void;
  /** The label. */
  children?: ReactNode;
  ref?: Ref<InputItemHandle>;
}

const keyboards: Record<string, KeyboardTypeOptions> = {
  number: 'numeric',
  integer: 'numeric',
  bankCard: 'number-pad',
  phone: 'phone-pad',
};
const keyboardNames = new Set(
  'default email-address numeric phone-pad ascii-capable numbers-and-punctuation url number-pad name-phone-pad decimal-pad twitter web-search'.split(
    ' ',
  ),
);
/**
 * The kit's own types are looked up first, then real keyboard names; others, such as 'password',
 * get the default keyboard. A `keyboardType` prop still wins, because the remaining props are
 * spread after this result.
 */
const keyboardOf = (type: string) =>
  keyboards[type] ?? (keyboardNames.has(type) ? (type as KeyboardTypeOptions) : 'default');

/**
 * Only null and undefined become empty, so a value of 0 is shown as "0".
 */
const textOf = (value: unknown) => (value === undefined || value === null ? '' : String(value));

/** A form row: label, text field, and optional parts at its end. */
export function InputItem(props: InputItemProps) {
  const {
    type = 'text',
    value,
    defaultValue,
    editable = true,
    multiline = false,
    clear = false,
    arrow = false,
    onChange,
    onBlur,
    onFocus,
    extra = '',
    onExtraClick,
    error = false,
    onErrorClick,
    labelNumber = 4,
    textAlign = 'left',
    align: _,
    last = false,
    border = true,
    height,
    autoHeight,
    unEditableStyle,
    style,
    styles,
    onPress,
    onClick,
    children,
    maxLength,
    placeholder,
    ref,
    ...field
  } = props;
  const parts = useThemedStyles(inputItemStyles, styles);
  const tokens = useTokens();
  const input = useRef<TextInput>(null);
  // The handle is made once but looks up the field at each call. In a row that isn't editable
  // there is no field, and `focus` does nothing.
  useImperativeHandle(ref, () => ({ focus: () => input.current?.focus() }), []);

  const [typed, setTyped] = useState(textOf(defaultValue));
  // Tests for the prop itself, not for undefined: a parent that passes `value={undefined}` gets an
  // empty field instead of the text typed so far.
  const shown = 'value' in props ? value : typed;
  // Shared by typing and the Android clear button, which passes two empty strings and so skips the
  // formatting.
  const report = (text: string, raw: string) => {
    setTyped(text);
    onChange?.(text, raw);
  };
  /** New blanks in a number would move the cursor to the end. This position holds it until it has moved. */
  const [cursor, setCursor] = useState<number>();
  // `shown` is still the text before the edit here, which `cursorAfter` needs for its comparison.
  // With a phone number, '138 0013' edited to '138 90013' is shown as '138 9001 3' with the cursor
  // at 5. An empty `raw`, as for plain text, sets no position.
  const change = (next: string) => {
    const { text, raw } = formatInput(type, next, maxLength);
    if (raw) setCursor(cursorAfter(textOf(shown), next, text));
    report(text, raw);
  };

  // Later entries win, so the order matters. With `height` 80 and `multiline`, the minimum height
  // first becomes 0, then 80, and `multipleLine` finally sets the height to 'auto': the row starts
  // at 80 and can grow. The caller's `style` comes last.
  const row: StyleProp<ViewStyle> = [
    parts.container,
    (last || !border) && { borderBottomWidth: 0 },
    (height !== undefined || autoHeight) && { height, minHeight: 0 },
    multiline && { minHeight: height ?? 49, paddingVertical: 10 },
    autoHeight && autoHeightStyle(autoHeight),
    multiline && parts.multipleLine,
    style,
  ];
  const content = (
    <>
      {isValidElement(children) ? (
        children
      ) : (
        <Text style={[parts.text, { width: tokens.$font_size_base * labelNumber * 1.05 }]}>{children}</Text>
      )}
      {editable ? (
        <TextInput
          accessibilityLabel={typeof children === 'string' ? children : undefined}
          clearButtonMode={clear ? 'while-editing' : 'never'}
          {...textInputDefaults}
          underlineColorAndroid="transparent"
          keyboardType={keyboardOf(type)}
          {...field}
          ref={input}
          value={textOf(shown)}
          placeholder={placeholder}
          maxLength={fieldLength(type, maxLength)}
          secureTextEntry={type === 'password'}
          multiline={multiline}
          textAlign={textAlign}
          onChangeText={change}
          selection={cursor === undefined ? undefined : { start: cursor, end: cursor }}
          onSelectionChange={() => setCursor(undefined)}
          onBlur={() => onBlur?.(value)}
          onFocus={() => onFocus?.(value)}
          style={[
            parts.input,
            { textAlign },
            error && parts.inputErrorColor,
            multiline && Platform.OS === 'ios' && { marginTop: -5 },
          ]}
        />
      ) : isValidElement(shown) ? (
        shown
      ) : (
        <Text style={[parts.uneditable, { textAlign }, unEditableStyle]}>{textOf(shown) || placeholder}</Text>
      )}
      {Platform.OS === 'android' && clear && editable && textOf(shown) !== '' && (
        <ClearButton hitSlop={10} style={parts.clear} onPress={() => report('', '')} />
      )}
      <Extra extra={extra} style={parts.extra} characterWidth={tokens.$font_size_md} onPress={onExtraClick} />
      {arrow === 'right' && <RemoteIcon icon="/icon/new/icon_grey_arrow_right" style={parts.arrow} />}
      {error && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="错误"
          style={parts.errorIcon}
          onPress={() => onErrorClick?.()}
        />
      )}
    </>
  );

  const press = onClick ?? onPress;
  // An editable row stays a plain view even with a handler, so neither `onClick` nor `onPress` is
  // called for it.
  if (editable || !press) return <View style={row}>{content}</View>;
  return (
    <Pressable accessibilityRole="button" style={row} onPress={() => press()}>
      {content}
    </Pressable>
  );
}

interface ExtraProps {
  extra: ReactNode;
  style: StyleProp<TextStyle>;
  characterWidth: number;
  onPress?: () => void;
}

function Extra({ extra, style, characterWidth, onPress }: ExtraProps) {
  // Zero is not in this list, so a count of 0 is drawn.
  if (extra === '' || extra === undefined || extra === null || typeof extra === 'boolean') return null;
  // A text gets one `characterWidth` for each character: '请选择' is three of them wide. An element
  // keeps its own size.
  const shown = isValidElement(extra) ? (
    extra
  ) : (
    <Text style={[style, { width: textOf(extra).length * characterWidth }]}>{extra}</Text>
  );
  return onPress ? <Pressable onPress={() => onPress()}>{shown}</Pressable> : shown;
}
