/*
 * Builds the looks of the uploader's tiles, hints, video overlay and single delete button from the
 * design tokens. The tiles have no size here, because it depends on props: `Uploader` adds its
 * `box` after these parts.
 */
import { hexToRgba } from '../foundation/hexToRgba';
import type { PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

/**
 * `as const` keeps values such as 'dashed' as literal types. Without it they would widen to
 * `string` and fail the `satisfies` check below.
 */
const addTile = (tokens: Tokens, borderRadius: number) =>
  ({
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: tokens.text_color_hint,
    borderRadius,
  }) as const;

/**
 * The two add tiles differ only in their corner radius. The single delete button is see-through by
 * its background colour and not by `opacity`, which would fade its text as well.
 */
export const uploaderStyles = (tokens: Tokens) =>
  ({
    // The delete buttons of the first row stick out above it.
    wrapper: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: tokens.uploader_delete_button_size / 2 },
    uploaderWrapper: addTile(tokens, tokens.uploader_radius),
    thumbnailWrapper: { flexDirection: 'row', alignItems: 'flex-end' },
    hintText: {
      color: tokens.text_color_secondary,
      fontSize: tokens.font_size_hint,
      marginTop: tokens.uploader_hint_margin_t,
    },
    videoPreview: {
      position: 'absolute',
      top: 0,
      left: 0,
      zIndex: 2,
      alignItems: 'center',
      justifyContent: 'center',
    },
    singleUploaderWrapper: addTile(tokens, tokens.uploader_single_radius),
    singleDeleteButton: {
      position: 'absolute',
      bottom: 8,
      right: 8,
      zIndex: 2,
      height: tokens.uploader_single_delete_height,
      paddingHorizontal: tokens.uploader_single_delete_padding_h,
      borderRadius: tokens.uploader_single_delete_radius,
      backgroundColor: hexToRgba('#000000', 0.5),
      alignItems: 'center',
      justifyContent: 'center',
    },
    singleDeleteButtonText: { fontSize: tokens.font_size_md, color: tokens.text_color_revert },
    singleHintText: {
      color: tokens.text_color_secondary,
      fontSize: tokens.font_size,
      marginTop: tokens.uploader_single_hint_margin_t,
    },
  }) satisfies PartStyles;
