/*
 * Builds the segmented control's styles from theme tokens, with one variant per release that
 * differs only in the token for horizontal padding.
 */
import type { PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

/**
 * Takes the padding token's name first and returns the function that receives the tokens, so both
 * releases share a single definition.
 */
const stylesWith =
  (padding: 'segmented_control_item_padding' | 'segmented_control_item_padding_h') => (tokens: Tokens) =>
    ({
      wrapper: {
        flexDirection: 'row',
        overflow: 'hidden',
        borderRadius: tokens.segmented_control_border_radius,
        borderWidth: tokens.segmented_control_border_w,
        borderColor: tokens.primary_color,
      },
      itemStyle: {
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: tokens.container_bg_color,
        paddingHorizontal: tokens[padding],
      },
      sizeMd: { height: tokens.segmented_control_item_height },
      itemActiveStyle: { backgroundColor: tokens.primary_color },
      itemTextStyle: { color: tokens.primary_color, fontSize: tokens.font_size_sm },
      itemActiveTextStyle: { color: tokens.text_color_revert },
    }) satisfies PartStyles;

/**
 * The keys must match the release names, because `SegmentedControl` looks its styles up by `name`.
 */
export const segmentedControlStyles = {
  older: stylesWith('segmented_control_item_padding_h'),
  newer: stylesWith('segmented_control_item_padding'),
};
