/*
 * Draws a number field between two buttons and leaves the number with the caller. `useNumberText`
 * keeps the text and turns keys and presses into `onChange` calls; the component connects its
 * handlers to the field and the buttons. The field shows that text, whereas the buttons compare
 * `value` with the limits to decide whether they are blocked.
 */
import { type ReactNode, useRef } from 'react';
import {
  type Insets,
  Platform,
  type StyleProp,
  TextInput,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useRelease } from '../foundation/release';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { Icon } from '../Icon/Icon';
import { stepperStyles } from './styles';
import { type StepperChange, useNumberText } from './useNumberText';

export interface StepperProps {
  /**
   * Without it the field starts from 0, moved into the limits, and neither button is blocked by a
   * limit.
   */
  value?: number;
  /**
   * Not called when the resulting number equals `value`; the text is then just formatted again.
   */
  onChange?: (value: number, kind: StepperChange) => void;
  min?: number;
  max?: number;
  step?: number;
  /**
   * The newer release reports the number as formatted to this length; the older one reports it
   * unrounded.
   */
  decimalLength?: number;
  disabled?: boolean;
  /** Milliseconds from the last key until typed text is reported. Only the newer release waits. */
  debounce?: number;
  noInputBorder?: boolean;
  noButtonBorder?: boolean;
  borderRadius?: number;
  /**
   * Replaces the box and the icon inside the button, so `borderRadius` and `noButtonBorder` don't
   * affect it. Presses are still handled around it.
   */
  renderMinus?: (disabled: boolean) => ReactNode;
  renderPlus?: (disabled: boolean) => ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

/** The numeric keyboard of iOS has no minus sign. */
const signedNumbers = Platform.OS === 'ios' ? 'numbers-and-punctuation' : 'numeric';

/**
 * The button styles set single sides, which take precedence over `borderWidth`, so each side must
 * be cleared by name.
 */
const noBorders: ViewStyle = {
  borderTopWidth: 0,
  borderBottomWidth: 0,
  borderLeftWidth: 0,
  borderRightWidth: 0,
};

/** A number between a minus and a plus button. It shows a new number once the caller passes it back. */
export function Stepper({
  value,
  onChange,
  min: ownMin,
  max = 999,
  step = 1,
  decimalLength = 0,
  disabled = false,
  debounce = 500,
  noInputBorder = false,
  noButtonBorder = false,
  borderRadius = 2,
  renderMinus,
  renderPlus,
  style,
  styles: overrides,
}: StepperProps) {
  const { stepper } = useRelease().rules;
  const min = ownMin ?? stepper.min;
  const tokens = useThemeNew();
  const styles = useStyleNew(stepperStyles, overrides);
  const field = useRef<TextInput>(null);
  const number = useNumberText({ value, min, max, decimalLength, debounce, onChange });

  const button = (kind: 'minus' | 'plus') => {
    const isMinus = kind === 'minus';
    // Typed text that isn't reported yet doesn't count here: with `max` 10 and `value` 5, a typed
    // 10 leaves plus enabled, and the press then reports 10, not 11.
    const blocked = disabled || (value !== undefined && (isMinus ? value <= min : value >= max));
    const corners: ViewStyle = isMinus
      ? { borderTopLeftRadius: borderRadius, borderBottomLeftRadius: borderRadius }
      : { borderTopRightRadius: borderRadius, borderBottomRightRadius: borderRadius };
    const render = isMinus ? renderMinus : renderPlus;
    return (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={isMinus ? '减少' : '增加'}
        accessibilityState={{ disabled: blocked }}
        disabled={blocked}
        hitSlop={(isMinus ? styles.minusHitSlop : styles.plusHitSlop) as Insets}
        onPress={() => {
          field.current?.blur();
          number.add(isMinus ? -step : step, kind);
        }}
      >
        {render ? (
          render(blocked)
        ) : (
          <View
            style={[isMinus ? styles.minusWrapper : styles.plusWrapper, corners, noButtonBorder && noBorders]}
          >
            <Icon
              icon={isMinus ? 'icon_minus_outlined' : 'icon_plus_outlined'}
              size={16}
              color={blocked ? tokens.text_color_forbidden : tokens.primary_color}
            />
          </View>
        )}
      </TouchableOpacity>
    );
  };

  // In the older release submitting, ending and blurring each commit the text. Once the caller has
  // passed the number back, a further commit finds it unchanged and reports nothing.
  return (
    <View style={[styles.wrapper, style]}>
      {button('minus')}
      <View style={[styles.inputWrapper, noInputBorder && { borderWidth: 0 }]}>
        <TextInput
          ref={field}
          style={[styles.input, disabled ? styles.disabledText : styles.normalText]}
          editable={!disabled}
          underlineColorAndroid="transparent"
          keyboardType={min < 0 ? signedNumbers : 'numeric'}
          returnKeyType="done"
          value={number.text}
          onChangeText={number.type}
          onSubmitEditing={number.endEditing}
          onEndEditing={number.endEditing}
          onBlur={number.blur}
        />
      </View>
      {button('plus')}
    </View>
  );
}
