/*
 * Holds the table of button looks, written in theme tokens that are resolved when a button is
 * drawn, and derives from its keys both the type names and which buttons are disabled.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { Themed, Token } from '../../theme/resolve';

/** A button's colours: its ground and border, and `color` for the label. */
export type ButtonColours = Themed<
  Pick<ViewStyle, 'backgroundColor' | 'borderColor' | 'borderWidth'> & Pick<TextStyle, 'color'>
>;

/**
 * Sets no ground, so what lies behind the button shows through unless a look adds one, as
 * `ghost-finished` does.
 */
const outlined = (color: Token): ButtonColours => ({ color, borderColor: color, borderWidth: 1 });
const filled = (backgroundColor: Token, color: Token): ButtonColours => ({
  backgroundColor,
  color,
  borderWidth: 0,
});

/**
 * A key is more than a label: one that contains "disabled" turns touches off by default.
 * `satisfies` checks the colours but keeps the exact keys for `ButtonType`.
 */
export const buttonTypes = {
  normal: filled('$container_bg_color', '$primary_color'),
  primary: filled('$primary_color', '$container_bg_color'),
  disabled: filled('$primary_color | 4D', '$container_bg_color | B3'),
  'disabled-above-colored': filled('$container_bg_color | 4D', '$primary_color | B3'),
  'ghost-primary': outlined('$primary_color'),
  'ghost-primary-disabled': outlined('$primary_color | 4D'),
  'ghost-normal': outlined('$container_bg_color'),
  'ghost-normal-disabled': outlined('$container_bg_color | 4D'),
  finished: { backgroundColor: '$text_color_forbidden', color: '$text_color_revert' },
  'ghost-finished': { ...outlined('$text_color_sub'), backgroundColor: '$container_bg_color' },
} satisfies Record<string, ButtonColours>;

export type ButtonType = keyof typeof buttonTypes;

/** These take no touches unless `disabled` says otherwise. */
export const isDisabledType = (type: ButtonType) => type.includes('disabled');
