/*
 * Derives the spinner's default look from the tokens. Radius and clipper are half of
 * `loading_size`: at 24, a clipper of 12 by 12 shows one quarter of the ring, which `zIndex` lifts
 * above the background.
 */
import { StyleSheet } from 'react-native';
import type { PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

export const loadingStyles = (tokens: Tokens) =>
  ({
    sizeStyle: { width: tokens.loading_size, height: tokens.loading_size },
    circle: { borderRadius: tokens.loading_size / 2, borderWidth: tokens.loading_indicator_width },
    foreground: { borderColor: tokens.primary_color },
    background: { borderColor: tokens.text_color_hint },
    foregroundWrapper: { ...StyleSheet.absoluteFill, zIndex: 1 },
    foregroundClipper: {
      width: tokens.loading_size / 2,
      height: tokens.loading_size / 2,
      overflow: 'hidden',
    },
  }) satisfies PartStyles;
