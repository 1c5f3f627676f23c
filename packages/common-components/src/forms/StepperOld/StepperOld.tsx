/*
 * Shows a number field between a minus and a plus button and keeps the number in state. Typed text
 * is held apart in `typed` until a blur or a button press passes its number to `commit`. That step
 * applies the limits, clears the text and reports the number if it differs from the last one.
 */
import { checkValidNum } from '@zvrn/sumac/kitUtils';
import { type ComponentProps, useState } from 'react';
import { Pressable, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { useDeepMerge } from '../../common/commonHooks';
import { useGivenState } from '../../common/useGivenState';
import { CStyleSheet, Platform, Text, TextInput, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

export interface StepperOldProps
  extends Omit<
    ComponentProps<typeof TextInput>,
    'value' | 'onChange' | 'onChangeText' | 'readOnly' | 'style'
  > {
  value?: number;
  /**
   * The limits apply in `commit`, so a given `value` outside them is shown as it is at first.
   */
  min?: number;
  max?: number;
  step?: number;
  /** The user can change the number only with the buttons. */
  readOnly?: boolean;
  /**
   * Unlike `readOnly`, this turns the buttons off as well.
   */
  disabled?: boolean;
  onChange?: (value: number) => void;
  inputStyle?: StyleProp<Themed<TextStyle>>;
  styles?: { [Part in keyof typeof looks]?: Themed<ViewStyle & TextStyle> };
}

/** A number between two step buttons. `Stepper` is its successor. */
export function StepperOld(props: StepperOldProps) {
  const {
    value: given = 0,
    min = -Infinity,
    max = Infinity,
    step = 1,
    onChange,
    inputStyle,
    ...rest
  } = props;
  // `input` is spread after the field's keyboard settings but before its `value` and handlers, so
  // a caller can replace the former and not the latter.
  const { readOnly = false, disabled = false, styles, ...input } = rest;
  const parts = useDeepMerge<Record<keyof typeof looks, object>>(looks, styles);
  const [value, setValue] = useGivenState(given, () => given);
  /** The field's text until editing ends. */
  const [typed, setTyped] = useState<string>();
  // An empty text is falsy and stands for the last number, not for 0, while the text "0" does give
  // 0.
  const current = typed ? Number(typed) : value;

  // 0.1 + 0.2 gives 0.30000000000000004, which 12 digits reduce to 0.3. The limits come after the
  // rounding, and `max` wins if `min` is above it.
  function commit(wanted: number) {
    // Removes the rounding error that adding fractions leaves behind.
    const next = Math.min(max, Math.max(min, Number(wanted.toPrecision(12))));
    // Must come before the early return: if 7 is typed while the number is already at a `max` of
    // 1, nothing is reported, but the field still has to go back to 1.
    setTyped(undefined);
    if (next === value) return;
    setValue(next);
    onChange?.(next);
  }

  // `by` carries the sign of the step. `isAtEnd` comes from `current`, so typed text counts at
  // once: 7 with a `max` of 1 turns the plus button off before the blur.
  const button = (sign: string, label: string, by: number, isAtEnd: boolean) => {
    const isOff = disabled || isAtEnd;
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityState={{ disabled: isOff }}
        disabled={isOff}
        hitSlop={8}
        onPress={() => commit(current + by)}
      >
        {({ pressed }) => (
          <View
            style={[parts.stepWrap, pressed && parts.highlightStepBorderColor, isOff && parts.stepDisabled]}
          >
            <Text
              style={[
                parts.stepText,
                pressed && parts.highlightStepTextColor,
                isOff && parts.disabledStepTextColor,
              ]}
            >
              {sign}
            </Text>
          </View>
        )}
      </Pressable>
    );
  };

  return (
    <View style={parts.container}>
      {button('−', '减少', -step, current <= min)}
      <TextInput
        keyboardType={Platform.OS === 'android' ? 'numeric' : 'numbers-and-punctuation'}
        returnKeyType="done"
        {...input}
        editable={!disabled && !readOnly}
        value={typed ?? String(value)}
        style={[parts.input, Platform.OS === 'android' && androidInput, inputStyle]}
        onChangeText={text => setTyped(checkValidNum(text))}
        onBlur={event => {
          // The `onBlur` set here replaces the one spread from `input`, so the caller's handler
          // has to be called by hand.
          input.onBlur?.(event);
          // Undefined means that there is no text left to commit, for example after a button
          // press.
          if (typed !== undefined) commit(current);
        }}
      />
      {button('+', '增加', step, current >= max)}
    </View>
  );
}

const androidInput = { top: 6, paddingTop: 0, height: 26 };

/**
 * The keys are also the part names that the `styles` prop accepts, so renaming one changes the
 * component's props.
 */
const looks = CStyleSheet.create({
  container: {
    flex: 1,
    // In a column, `flex: 1` starts at a height of 0 on a phone.
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  input: {
    flexGrow: 1,
    textAlign: 'center',
    paddingHorizontal: 8,
    fontSize: '$font_size_md',
    color: '$text_color',
  },
  stepWrap: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '$border_color',
    borderRadius: '$borderRadius_l',
    backgroundColor: '$container_bg_color',
  },
  stepText: {
    textAlign: 'center',
    fontSize: 20,
    color: '$text_color_sub',
    backgroundColor: 'transparent',
  },
  // Paler than the sign on the button.
  stepDisabled: { borderColor: '$text_color_sub | 26', backgroundColor: '$text_color_sub | 26' },
  disabledStepTextColor: { color: '$text_color_sub' },
  highlightStepTextColor: { color: '$primary_color' },
  highlightStepBorderColor: { borderColor: '$primary_color' },
});
