/*
 * Turns the theme's tokens into the styles of InputCore's row, text field and prefix icon.
 */
import type { PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

/**
 * The field fills the spare width by default; InputCore replaces its `flexGrow` and `flexBasis` to
 * fit the text while centred.
 */
export const inputStyles = (tokens: Tokens) =>
  ({
    inputWrapper: {
      position: 'relative',
      flexDirection: 'row',
      alignItems: 'center',
      borderWidth: tokens.input_border_width,
      paddingLeft: tokens.input_padding_left,
    },
    inputInnerContent: {
      flexGrow: 1,
      flexShrink: 1,
      flexBasis: 0,
      fontSize: tokens.font_size_sm,
      textAlignVertical: 'center',
      marginRight: tokens.input_inner_margin_right,
      paddingVertical: tokens.input_inner_padding_vertical,
      paddingLeft: 0,
    },
    searchIconWrapper: { marginRight: tokens.prefix_icon_margin_right },
  }) satisfies PartStyles;
