/*
 * Builds the style sheets of the dialog for both releases from one template. A release supplies a
 * `Look` with its colours, font sizes and gaps, and `dialogStyles` combines it with the tokens for
 * the box's measurements. The results are functions of the tokens, so the styles follow whatever
 * theme they are called with.
 */
import { thinLine } from '../foundation/dividers';
import type { Release } from '../foundation/release';
import type { PartStyles } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';

/**
 * Keys of the finished sheet. `PartStyles<Part>` ties the template to these names, so a part added
 * to one has to be added to the other.
 */
type Part =
  | 'dialogWrapper'
  | 'headerStyle'
  | 'contentWrapper'
  | 'contentGapTop'
  | 'contentStyle'
  | 'verticalSeperator'
  | 'horizontalSeperator'
  | 'optionGapTop'
  | 'optionWrapper'
  | 'optionStyle'
  | 'primaryOptionStyle'
  | 'verticalFooterWrapper'
  | 'horizontalFooterWrapper'
  | 'verticalCellWrapper'
  | 'horizontalCellWrapper';

interface Look {
  title: { color: string; fontSize: number };
  content: { color: string; fontSize: number; textAlign: 'left' | 'center' };
  option: { color: string; fontSize: number };
  /**
   * Colour of the separators. Their thickness comes from a token shared by both releases.
   */
  line: string;
  /**
   * Space between title and content; the view applies it only when there is a title.
   */
  contentGap: number;
  /**
   * Space above the line that separates the buttons from the rest.
   */
  optionGap: number;
}

/** The box is built alike in both releases; colours, sizes and gaps differ. */
const dialogStyles =
  (lookOf: (tokens: Tokens) => Look) =>
  (tokens: Tokens): PartStyles<Part> => {
    // The look is worked out anew for the tokens at hand, so a release may take its values from
    // the theme or ignore it.
    const look = lookOf(tokens);
    const line = thinLine(tokens.dialog_seperator_size);
    // `overflow: 'hidden'` cuts the buttons off at the rounded corners. Stacked buttons have the
    // full dialog width but at most 100%, so they shrink with a box that a narrow window has
    // limited. Side by side, the cells share the width through `flex: 1`. In `primaryOptionStyle`
    // the theme colour must follow the spread, or the look's colour would replace it.
    return {
      dialogWrapper: {
        width: tokens.dialog_width,
        paddingTop: tokens.dialog_wrapper_padding_t,
        borderRadius: tokens.dialog_wrapper_radius,
        backgroundColor: '#fff',
        overflow: 'hidden',
      },
      headerStyle: {
        ...look.title,
        marginHorizontal: tokens.dialog_header_margin_h,
        fontWeight: 'bold',
        textAlign: 'center',
      },
      contentWrapper: { marginHorizontal: tokens.dialog_content_margin_h },
      contentGapTop: { marginTop: look.contentGap },
      contentStyle: look.content,
      verticalSeperator: { backgroundColor: look.line, height: line },
      horizontalSeperator: { backgroundColor: look.line, width: line },
      optionGapTop: { marginTop: look.optionGap },
      optionWrapper: { flex: 1, alignItems: 'center', justifyContent: 'center' },
      optionStyle: { ...look.option, fontWeight: 'bold' },
      primaryOptionStyle: { ...look.option, color: tokens.primary_color, fontWeight: 'bold' },
      verticalFooterWrapper: { flexDirection: 'column', width: tokens.dialog_width, maxWidth: '100%' },
      horizontalFooterWrapper: { flexDirection: 'row', height: tokens.dialog_cell_height },
      verticalCellWrapper: {
        flexDirection: 'column',
        width: tokens.dialog_width,
        maxWidth: '100%',
        height: tokens.dialog_cell_height,
      },
      horizontalCellWrapper: { flex: 1, flexDirection: 'row', height: tokens.dialog_cell_height },
    };
  };

/**
 * The older look is fixed and ignores the theme, except that the box's measurements and the
 * primary button's colour still come from tokens. The newer look takes all but its option gap from
 * tokens. The `Record` type demands an entry for each release name.
 */
export const stylesOf: Record<Release['name'], ReturnType<typeof dialogStyles>> = {
  older: dialogStyles(() => ({
    title: { color: '#000', fontSize: 17 },
    content: { color: '#898989', fontSize: 17, textAlign: 'left' },
    option: { color: '#595959', fontSize: 17 },
    line: '#e5e5e5',
    contentGap: 20,
    optionGap: 30,
  })),
  newer: dialogStyles(tokens => ({
    title: { color: tokens.text_color, fontSize: tokens.dialog_title_font_size },
    content: {
      color: tokens.text_color_secondary,
      fontSize: tokens.dialog_content_font_size,
      textAlign: 'center',
    },
    option: { color: tokens.text_color_sub, fontSize: tokens.dialog_option_font_size },
    line: tokens.border_color,
    contentGap: tokens.dialog_content_margin_t,
    optionGap: 20,
  })),
};
