/*
 * Sizes the parts of the bar from the tokens. The wrappers of title and subtitle are just as high
 * as their font size, which keeps both lines and the gap of 6 compact. The texts inside use
 * `tight` to reach beyond these places, so `titleWrapper` leaves its overflow visible.
 */
import type { PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

/** A phone cuts off letters that don't fit. Negative margins let a text be taller than its place. */
const tight = { marginVertical: -12, textAlignVertical: 'center', includeFontPadding: false } as const;

/**
 * `satisfies` checks the parts but keeps their exact names in the type. The empty `titleEllipsis`
 * adds nothing to the colour that the bar puts before it.
 */
export const navBarStyles = (tokens: Tokens) =>
  ({
    navBarWrapper: {
      flexDirection: 'row',
      alignItems: 'center',
      width: '100%',
      height: tokens.navbar_height,
      paddingHorizontal: tokens.navbar_padding,
    },
    leftWrapper: { flexDirection: 'row', alignItems: 'center' },
    leftTextStyle: { fontSize: tokens.font_size_sm },
    titleWrapper: {
      alignItems: 'center',
      justifyContent: 'center',
      height: tokens.navbar_height,
      paddingVertical: 4,
      overflow: 'visible',
    },
    titleTextWrapper: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: tokens.font_size_xl,
    },
    titleText: { ...tight, fontSize: tokens.font_size_xl },
    titleEllipsis: {},
    subTitleTextWrapper: {
      alignItems: 'center',
      justifyContent: 'center',
      height: tokens.font_size_hint,
      marginTop: 6,
    },
    subTitleText: { ...tight, fontSize: tokens.font_size_hint },
    rightWrapper: { flexDirection: 'row', alignItems: 'center' },
    rightTextStyle: { fontSize: tokens.font_size_sm },
  }) satisfies PartStyles;
