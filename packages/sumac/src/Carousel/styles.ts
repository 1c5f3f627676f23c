/*
 * Holds the looks of the carousel for two releases. Each look pairs a style factory with the names
 * of the entries to use for an indicator and for the current one, so the component looks styles up
 * by name and needs no branch per release. Both factories share the frame and the colours and
 * differ in the indicators.
 */
import { hexToRgba } from '../foundation/hexToRgba';
import type { PartStyle, PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

/**
 * `satisfies` checks the entries as styles but keeps their exact keys and values for the factories
 * that spread them.
 */
const frame = (tokens: Tokens) =>
  ({
    wrapper: { position: 'relative' },
    indicatorWrapper: {
      position: 'absolute',
      left: 0,
      bottom: tokens.carousel_indicator_bottom_m,
      width: '100%',
      flexDirection: 'row',
      justifyContent: 'center',
    },
  }) satisfies PartStyles;

/**
 * Both are made from one token, so the current indicator differs from the others only in opacity.
 */
const colours = ({ text_color_revert }: Tokens) => ({
  faint: { backgroundColor: hexToRgba(text_color_revert, 0.4) },
  full: { backgroundColor: text_color_revert },
});

const olderStyles = (tokens: Tokens): Record<string, PartStyle> => ({
  ...frame(tokens),
  indicatorItem: {
    width: tokens.carousel_indicator_w,
    height: tokens.carousel_indicator_h,
    ...colours(tokens).faint,
  },
  indicatorItemActive: { width: tokens.carousel_indicator_active_w, ...colours(tokens).full },
});

/**
 * The left and right entries override the centring of `indicatorWrapper`, so they must come after
 * it. The current line gets a new width, the current circle only a new colour.
 */
const newerStyles = (tokens: Tokens): Record<string, PartStyle> => ({
  ...frame(tokens),
  indicatorWrapperLeft: { paddingLeft: 24, justifyContent: 'flex-start' },
  indicatorWrapperRight: { paddingRight: 24, justifyContent: 'flex-end' },
  indicatorItemLine: {
    width: tokens.carousel_indicator_w_l,
    height: tokens.carousel_indicator_h_l,
    ...colours(tokens).faint,
  },
  indicatorItemLineActive: { width: tokens.carousel_indicator_active_w, ...colours(tokens).full },
  indicatorItemCircle: {
    width: tokens.carousel_indicator_w_c,
    height: tokens.carousel_indicator_h_c,
    borderRadius: tokens.carousel_indicator_h_c,
    ...colours(tokens).faint,
  },
  indicatorItemCircleActive: colours(tokens).full,
});

/**
 * These strings must match keys of the factories. The factories return `Record<string,
 * PartStyle>`, so the compiler won't notice a misspelt name; the indicator would just lose its
 * style.
 */
const bars = { item: 'indicatorItem', active: 'indicatorItemActive' };

/** The older release only has bars, always in the middle. */
export const carouselLooks = {
  older: { styles: olderStyles, line: bars, dots: bars },
  newer: {
    styles: newerStyles,
    line: { item: 'indicatorItemLine', active: 'indicatorItemLineActive' },
    dots: { item: 'indicatorItemCircle', active: 'indicatorItemCircleActive' },
  },
};

/**
 * A position without an entry gives undefined, which means the middle.
 */
export const indicatorPlaces: Record<string, string | undefined> = {
  'bottom-left': 'indicatorWrapperLeft',
  'bottom-right': 'indicatorWrapperRight',
};
