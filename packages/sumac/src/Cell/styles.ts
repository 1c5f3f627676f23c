/*
 * Turns design tokens into the style objects that cells are drawn with. `shared` gives the base
 * that `older` and `newer` extend, and `cellLooks` pairs each of the two with its icon colours and
 * a flag. `cellForms` holds what depends on the size, while `cellParts` holds layout that depends
 * on neither size nor release. Whatever reads tokens is a function of them, so the same
 * definitions serve any theme.
 */
import { thinLine } from '../foundation/dividers';
import type { Tokens } from '../foundation/tokens';

/**
 * The left side keeps the width of its content and shrinks when space is short. The right side
 * starts from a width of zero and grows into what is left.
 */
const shared = (tokens: Tokens) =>
  ({
    wrapper: {
      flexDirection: 'row',
      alignItems: 'center',
      width: '100%',
      paddingHorizontal: tokens.cell_padding_horizontal,
      backgroundColor: tokens.text_color_revert,
    },
    leftWrapper: { flexShrink: 1, marginRight: tokens.cell_left_margin_right },
    rightWrapper: { flexGrow: 1, flexShrink: 0, flexBasis: 0, justifyContent: 'center' },
    titleText: { color: tokens.text_color },
    subTitleText: { fontSize: tokens.font_size_hint, color: tokens.text_color_sub },
    valueText: { fontSize: tokens.font_size_sm, color: tokens.text_color_sub },
    subValueText: { fontSize: tokens.font_size_hint, color: tokens.text_color_sub },
  }) as const;

/**
 * Here the value area is a row as wide as its content, while `newer` stretches it over the free
 * space.
 */
const older = (tokens: Tokens) =>
  ({ ...shared(tokens), valueWrapper: { flexDirection: 'row', flexShrink: 1 } }) as const;

const newer = (tokens: Tokens) => {
  // Both texts are taken out so that they can be rebuilt with a line height. Their colour and size
  // stay as in `shared`.
  const { titleText, subTitleText, ...rest } = shared(tokens);
  return {
    ...rest,
    titleText: { ...titleText, lineHeight: tokens.font_size_md_line_height },
    subTitleText: { ...subTitleText, lineHeight: tokens.font_size_hint_line_height },
    valueWrapper: { flex: 1 },
  } as const;
};

/**
 * Takes no tokens, so these icons keep their colour in any theme.
 */
const plainIcon = () => '#333333';

/** The looks that differ between the releases. */
export const cellLooks = {
  older: { styles: older, leftIcon: plainIcon, rightIcon: plainIcon, alignsSubValue: false },
  newer: {
    styles: newer,
    leftIcon: (tokens: Tokens) => tokens.text_color_hint,
    rightIcon: (tokens: Tokens) => tokens.text_color_secondary,
    alignsSubValue: true,
  },
};

/**
 * The first call picks the names of tokens and the second reads their values. So
 * `cellForms.small(tokens)` gives a title width of 86 and the padding stored under
 * `sm_padding_vertical`.
 */
const formWith =
  (
    width: number,
    fontSize: 'font_size_sm' | 'font_size_md',
    paddingVertical: 'sm_padding_vertical' | 'lg_padding_vertical',
  ) =>
  (tokens: Tokens) => ({
    band: { paddingVertical: tokens[paddingVertical] },
    titleWidth: { width },
    titleSize: { fontSize: tokens[fontSize] },
  });

/** The measures of small and large cells, which callers can't override. */
export const cellForms = {
  small: formWith(86, 'font_size_sm', 'sm_padding_vertical'),
  large: formWith(98, 'font_size_md', 'lg_padding_vertical'),
};

/** The layout that all cells share. */
export const cellParts = (tokens: Tokens) =>
  ({
    line: { flexDirection: 'row', alignItems: 'center' },
    shrinks: { flexShrink: 1 },
    /** Limits the title, so that there is room for the value. */
    leavesRoom: { maxWidth: '70%' },
    spread: { justifyContent: 'space-between' },
    packed: { justifyContent: 'flex-end' },
    secondText: { marginTop: tokens.sub_title_top_margin },
    leftIcon: { flexShrink: 0, marginRight: 4, alignSelf: 'center' },
    rightIcon: { flexShrink: 0, marginLeft: 4, alignSelf: 'center' },
    ownLine: { borderBottomWidth: 0.5, borderBottomColor: tokens.border_color },
    lineBelow: {
      height: thinLine(0.5),
      marginHorizontal: tokens.cell_padding_horizontal,
      backgroundColor: tokens.border_color,
    },
    fromEdgeToEdge: { marginHorizontal: 0 },
  }) as const;
