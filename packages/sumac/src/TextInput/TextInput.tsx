/*
 * Lays out a form row with a label side and a field side, and turns the row's props into those of
 * `InputCore`, which does the editing. No text is kept here: `value` and `onChange` pass straight
 * through, and the counter reads the same `value`. The type decides much of the layout. A text
 * area is stacked, has its error in the label and its count below the field, and ignores both
 * render functions.
 */
import { type ReactNode, type Ref, useMemo } from 'react';
import {
  type KeyboardTypeOptions,
  type TextInput as PlatformField,
  type StyleProp,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { InputCore, type InputCoreProps } from '../InputCore/InputCore';
import { Label, type LabelContent } from './Label';
import { textInputStyles } from './styles';

export interface TextInputProps extends LabelContent {
  value?: string;
  placeholder?: string;
  /** Stands inside the field's box. */
  inputIcon?: InputCoreProps['prefixIcon'];
  /**
   * Taken as true when left out.
   */
  clearable?: boolean;
  /**
   * Recolours the field and nothing more. The message depends on `errorText` alone, so a caller
   * who wants both sets both.
   */
  error?: boolean;
  /** 'column' puts the label above the field. */
  direction?: 'row' | 'column';
  type?: 'default' | 'password' | 'textarea';
  /**
   * Lets the field take several lines and aligns the row to its top, but does not bring the
   * stacking or the counter of a text area.
   */
  mutiline?: boolean;
  textAlign?: InputCoreProps['textAlign'];
  keyboardType?: KeyboardTypeOptions;
  maxLength?: number;
  /** Counts a text area's characters against `maxLength`. */
  showLimit?: boolean;
  /**
   * Has no effect when `inputInnerStyles` brings its own `inputInnerContent`.
   */
  inputHeight?: number;
  /**
   * Comes after the layout's own `flex` or `alignSelf`, so it can override them.
   */
  inputWrapperStyle?: StyleProp<ViewStyle>;
  /** Replaces whole parts of the field's own looks. */
  inputInnerStyles?: StyleOverrides;
  autoFocus?: boolean;
  /**
   * Takes the place of the whole label, with its icon and subtitle. The title still names the
   * field for accessibility.
   */
  renderPrefix?: () => ReactNode;
  renderSuffix?: () => ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  onChange?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  ref?: Ref<PlatformField>;
}

const stacked: ViewStyle = { flexDirection: 'column', alignItems: 'flex-start' };
const fromTop: ViewStyle = { alignItems: 'flex-start' };
const bare: ViewStyle = { borderWidth: 0 };
const fullWidth: ViewStyle = { width: '100%', paddingLeft: 0 };

/** A form row: a label and the field that it names. */
export function TextInput(props: TextInputProps) {
  const {
    value,
    error = false,
    errorText,
    type = 'default',
    direction = 'row',
    mutiline = false,
    maxLength,
    showLimit = true,
    inputHeight,
    inputInnerStyles,
    renderPrefix,
    renderSuffix,
  } = props;
  const tokens = useThemeNew();
  const styles = useStyleNew(textInputStyles, props.styles);
  const isTextArea = type === 'textarea';
  const isStacked = isTextArea || direction === 'column';

  // The spread comes last, so a part given by the caller replaces the one built here and is not
  // merged with it: an `inputInnerContent` of `{ fontSize: 20 }` drops the margin, height and
  // error colour set above it. The memo returns the same object until an input changes, and an
  // `inputInnerStyles` literal written inside the caller's render is a new input each time.
  const fieldStyles = useMemo<StyleOverrides>(
    () => ({
      inputInnerContent: {
        marginRight: tokens.input_margin_r,
        height: inputHeight,
        fontSize: tokens.font_size_md,
        ...(error && { color: tokens.error_color }),
        ...(isTextArea && { textAlignVertical: 'top' }),
      },
      ...inputInnerStyles,
    }),
    [tokens, inputHeight, error, isTextArea, inputInnerStyles],
  );
  // `undefined` replaces the field's default colours with the platform's.
  const hintColor = error ? tokens.error_color : undefined;
  // The error text has one place for each type, below the field here or beside the title in
  // `Label`, so it is not drawn twice. The counter needs a numeric `maxLength` and uses `length`,
  // which counts UTF-16 units: four Chinese characters of 200 give 4/200, an absent value gives
  // 0/200, and most emoji count as 2 or more.
  return (
    <View style={[styles.wrapper, isStacked && stacked, mutiline && fromTop, props.style]}>
      <View style={styles.prefixWrapper}>
        {renderPrefix && !isTextArea ? (
          renderPrefix()
        ) : (
          <Label
            title={props.title}
            subTitle={props.subTitle}
            require={props.require}
            icon={props.icon}
            iconSize={props.iconSize}
            iconColor={props.iconColor}
            disabled={props.disabled}
            errorText={errorText}
            styles={styles}
            ofTextArea={isTextArea}
          />
        )}
      </View>
      <View
        style={[
          isStacked ? { alignSelf: 'stretch', marginTop: tokens.input_text_margin_t } : { flex: 1 },
          props.inputWrapperStyle,
        ]}
      >
        <InputCore
          ref={props.ref}
          accessibilityLabel={props.title}
          style={[bare, isStacked && fullWidth]}
          styles={fieldStyles}
          value={value}
          onChange={props.onChange}
          onFocus={props.onFocus}
          onBlur={props.onBlur}
          autoFocus={props.autoFocus}
          placeholder={props.placeholder ?? '请输入'}
          clearable={props.clearable ?? true}
          disabled={props.disabled}
          textAlign={props.textAlign}
          maxLength={maxLength}
          keyboardType={props.keyboardType}
          hideIconOnFocus={false}
          prefixIcon={props.inputIcon}
          secureTextEntry={type === 'password'}
          multiline={isTextArea || mutiline}
          placeholderTextColor={hintColor}
          selectionColor={hintColor}
        />
        {!isTextArea && errorText && <Text style={styles.errorTextStyle}>{errorText}</Text>}
        {isTextArea && showLimit && typeof maxLength === 'number' && (
          <Text style={styles.limitTextStyle}>{`${value?.length ?? 0}/${maxLength}`}</Text>
        )}
      </View>
      {renderSuffix && !isTextArea && renderSuffix()}
    </View>
  );
}
