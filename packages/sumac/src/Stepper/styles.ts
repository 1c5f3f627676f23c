/*
 * Builds the stepper's styles from the tokens. Both buttons spread the same base and add the
 * border on their outer side. The two hit slops go to the buttons' `hitSlop`, not into `style`;
 * sideways they reach only outwards, so the wider touch area doesn't cover the field.
 */
import type { PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

/**
 * Leaves out the left and right borders, which differ between the two buttons.
 */
const button = (tokens: Tokens) =>
  ({
    width: tokens.stepper_button_size,
    height: tokens.stepper_button_size,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: tokens.border_color,
    borderTopWidth: 1,
    borderBottomWidth: 1,
  }) as const;

export const stepperStyles = (tokens: Tokens) =>
  ({
    wrapper: { flexDirection: 'row' },
    // The buttons have no border beside the field, since the field has its own.
    minusWrapper: { ...button(tokens), borderLeftWidth: 1 },
    plusWrapper: { ...button(tokens), borderRightWidth: 1 },
    inputWrapper: {
      height: tokens.stepper_button_size,
      width: tokens.stepper_input_width,
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: tokens.border_color,
    },
    input: { width: '100%', padding: 0, fontSize: tokens.font_size, textAlign: 'center' },
    normalText: { color: tokens.text_color },
    disabledText: { color: tokens.text_color_forbidden },
    minusHitSlop: { top: 10, bottom: 10, left: 20 },
    plusHitSlop: { top: 10, bottom: 10, right: 20 },
  }) satisfies PartStyles;
