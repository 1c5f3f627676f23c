/*
 * Turns theme tokens into the styles of the sheet's parts, once for each release. What the
 * releases share stands in `sheetStyles`, and what differs comes from a `Look`, which is spread
 * into the shared parts. The components choose a function from `stylesOf` by release name and hand
 * it to `useStyleNew`. The order of the spreads matters throughout: a later value replaces an
 * earlier one.
 */
import { thinLine } from '../foundation/dividers';
import { hexToRgba } from '../foundation/hexToRgba';
import type { Release } from '../foundation/release';
import type { PartStyle, PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

/**
 * Black at an opacity of 0.09, used for the lines between rows and for the one under the header.
 */
const lineColor = hexToRgba('#000000', 0.09);

/** The line between neighbouring rows. */
export const rowLine = { height: thinLine(0.5), backgroundColor: lineColor };

/**
 * The components read the styles by these names. `headerActionHitSlop` is the exception among
 * them: it holds touch margins, not a style.
 */
type Part =
  | 'wrapper'
  | 'headerWrapper'
  | 'headerTitleStyle'
  | 'headerDescStyle'
  | 'headerLeftWrapper'
  | 'headerRightWrapper'
  | 'headerActionHitSlop'
  | 'headerConfirmText'
  | 'headerCancelText'
  | 'contentWrapper'
  | 'cellWrapper'
  | 'cellTitleStyle'
  | 'cellDescStyle'
  | 'footerWrapper'
  | 'footerTitleStyle'
  | 'footerInnerWrapper'
  | 'footerConfirmTitleStyle'
  | 'footerConfirmWrapper';

/**
 * What a release may decide for itself. `title` and `desc` apply to the header and the rows alike;
 * `headerDesc`, `cellTitle` and `cellDesc` are spread after them and so can refine one place only.
 */
interface Look {
  /**
   * Its font size is also used for the header's cancel and confirm texts.
   */
  title: PartStyle;
  desc: PartStyle;
  /**
   * Width of the line under the header.
   */
  headerLine: number;
  headerDesc: PartStyle;
  cellTitle: PartStyle;
  cellDesc: PartStyle;
  content: PartStyle;
  footer: PartStyle;
}

/** Both releases draw the same parts; text weights and gaps differ. */
const sheetStyles =
  (lookOf: (tokens: Tokens) => Look) =>
  (tokens: Tokens): PartStyles<Part> => {
    // The look gets the same tokens, so a release can mix fixed numbers with theme values.
    const look = lookOf(tokens);
    const background = { backgroundColor: tokens.container_bg_color };
    const desc: PartStyle = { color: tokens.text_color_sub, ...look.desc };
    // Header and footer titles set their weight after `look.title`, so they are bold in both
    // releases, while a row's title is bold only if `cellTitle` says so. The header's buttons are
    // positioned absolutely, which keeps the title centred whatever their width.
    return {
      wrapper: {
        backgroundColor: tokens.page_bg_color,
        borderTopLeftRadius: tokens.action_sheet_radius,
        borderTopRightRadius: tokens.action_sheet_radius,
        overflow: 'hidden',
      },
      headerWrapper: {
        ...background,
        minHeight: tokens.action_sheet_header_height,
        alignItems: 'center',
        justifyContent: 'center',
        paddingVertical: tokens.action_sheet_header_padding_v,
        borderBottomWidth: look.headerLine,
        borderBottomColor: lineColor,
      },
      headerTitleStyle: { color: tokens.text_color, ...look.title, fontWeight: 'bold' },
      headerDescStyle: {
        ...desc,
        paddingHorizontal: tokens.action_sheet_header_desc_padding_h,
        ...look.headerDesc,
      },
      headerLeftWrapper: { position: 'absolute', top: 16, left: 16 },
      headerRightWrapper: { position: 'absolute', top: 16, right: 16 },
      headerActionHitSlop: { top: 20, right: 20, bottom: 20, left: 20 },
      headerConfirmText: { color: tokens.primary_color, fontSize: look.title.fontSize },
      headerCancelText: { color: tokens.text_color_secondary, fontSize: look.title.fontSize },
      contentWrapper: { ...background, ...look.content },
      cellWrapper: {
        ...background,
        alignItems: 'center',
        justifyContent: 'center',
        paddingVertical: tokens.action_sheet_cell_padding_v,
      },
      cellTitleStyle: { color: tokens.text_color, ...look.title, ...look.cellTitle },
      cellDescStyle: {
        ...desc,
        paddingHorizontal: tokens.action_sheet_cell_desc_padding_h,
        ...look.cellDesc,
      },
      footerWrapper: { ...background, ...look.footer },
      footerTitleStyle: { color: tokens.text_color, ...look.title, fontWeight: 'bold' },
      footerInnerWrapper: background,
      footerConfirmTitleStyle: { color: tokens.text_color_revert },
      footerConfirmWrapper: { backgroundColor: tokens.primary_color },
    };
  };

/**
 * The gap between rows and footer is made differently. `older` puts a margin under the rows, which
 * is there even without a footer; `newer` puts it above the footer, so it goes when the footer
 * does. A description in `older` has size 14 in both places, but only the header's is bold and 8
 * below the title.
 */
export const stylesOf: Record<Release['name'], ReturnType<typeof sheetStyles>> = {
  older: sheetStyles(tokens => ({
    title: { fontSize: 16, lineHeight: 22 },
    desc: { fontSize: 14, lineHeight: 20 },
    headerLine: tokens.action_sheet_header_sperator,
    headerDesc: { marginTop: 8, fontWeight: 'bold' },
    cellTitle: {},
    cellDesc: {},
    content: { marginBottom: tokens.action_sheet_content_margin_b },
    footer: {},
  })),
  newer: sheetStyles(tokens => ({
    title: { fontSize: tokens.font_size_md, lineHeight: tokens.font_size_md_line_height },
    desc: { fontSize: tokens.font_size_sm, lineHeight: tokens.font_size_sm_line_height },
    headerLine: tokens.action_sheet_header_seperator,
    headerDesc: { marginTop: tokens.action_sheet_header_desc_padding_t },
    cellTitle: { fontWeight: 'bold' },
    cellDesc: { marginTop: tokens.action_sheet_cell_desc_padding_t },
    content: {},
    footer: { marginTop: tokens.action_sheet_footer_margin_t },
  })),
};

/** How many lines of the header's description are shown. */
export const headerDescLines: Record<Release['name'], number | undefined> = { older: undefined, newer: 2 };
