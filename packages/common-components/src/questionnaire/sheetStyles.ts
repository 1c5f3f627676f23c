/*
 * Sets the default look of a questionnaire sheet in its different layouts: as a page, in a dialog,
 * and with or without a title. Many parts hold only a few properties and have to be combined:
 * contentQuestionTextStyle gives colour and weight, while its page and dialog counterparts add
 * size and line height. Strings that begin with "$" name theme tokens, so the theme decides the
 * final colour. In the light theme, getTransFormedStyle turns '$primary_color | 0.3' into
 * #3072F64d, because 255 × 0.3 = 76.5 rounds to 77, or 4d. Sums with BottomHeight are worked out
 * once, when the module loads.
 */
import { displayFont } from '../cards/parts/fonts';
import type { NamedParts } from '../common/useNamedParts';
import { BottomHeight } from '../device';
import { CStyleSheet } from '../primitivesIndex';

/**
 * Both button parts spread this first, so a key written after the spread replaces the one here.
 * React Native counts a border as part of the height, so the outlined button stays 44 high like
 * the filled one. All four numbers belong to properties that $sizeScale multiplies: at a scale of
 * 2 the height is 88 and the radius 8. Without "as const", 'center' would widen to string, which
 * React Native's style types don't accept.
 */
const button = {
  height: 44,
  marginTop: 21,
  marginBottom: 10,
  borderRadius: 4,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

/** The named parts of an answer sheet. */
export const defaultStyle = CStyleSheet.create({
  buttonViewStyle: { ...button, backgroundColor: '$primary_color' },
  buttonAggViewStyle: {
    ...button,
    backgroundColor: '$container_bg_color',
    borderWidth: 1,
    borderColor: '$primary_color',
  },
  buttonEnableStyle: { backgroundColor: '$primary_color' },
  buttonDisableStyle: { backgroundColor: '$primary_color | 0.3' },
  buttonTextStyle: { color: '$text_color_revert', fontSize: 16 },
  buttonAggTextStyle: { color: '$primary_color', fontSize: 16 },
  borderStyle: { height: 0.5, marginTop: 16, width: '100%', backgroundColor: '$border_color' },

  header: { height: 55, backgroundColor: '$page_bg_color', alignItems: 'center' },
  titleLeftViewStyle: { flexDirection: 'row', alignItems: 'center' },
  titleLeftTextStyle: { flexShrink: 1, color: '$text_color', fontWeight: 'bold', fontSize: 18 },
  closeViewStyle: {
    flex: 1,
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: 'transparent',
  },
  noTitleCloseViewStyle: { position: 'absolute', top: 0, right: 0, padding: 16, zIndex: 2 },

  contentViewStyle: { flexShrink: 1, paddingBottom: 24, backgroundColor: '$page_bg_color' },
  noTitleContentViewStyle: {
    flexShrink: 1,
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 16 + BottomHeight,
    backgroundColor: '$container_bg_color',
  },
  contentQuestionViewStyle: {
    flexShrink: 1,
    marginHorizontal: 12,
    marginTop: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: '$container_bg_color',
  },
  pageContentViewStyle: {
    paddingHorizontal: 12,
    paddingBottom: 16 + BottomHeight,
    backgroundColor: '$page_bg_color',
  },
  contentDescViewStyle: {
    marginHorizontal: 12,
    height: 48,
    justifyContent: 'center',
    borderRadius: 8,
    overflow: 'hidden',
  },
  contentDescTextStyle: {
    paddingHorizontal: 16,
    color: '#FBECD0',
    fontFamily: displayFont,
    fontWeight: 'bold',
    fontSize: 16,
  },

  pageSelectorViewStyle: {
    padding: 16,
    borderRadius: 8,
    marginTop: 12,
    backgroundColor: '$container_bg_color',
  },
  dialogSelectorViewStyle: {},
  contentSelectorViewStyle: { padding: 0, marginTop: 21 },
  pageContentSelectorViewStyle: { padding: 0, marginTop: 13 },
  contentQuestionTextStyle: { color: '$text_color', fontWeight: 'bold' },
  contentPageQuestionTextStyle: { fontSize: 16, lineHeight: 22 },
  contentDialogQuestionTextStyle: { fontSize: 18, lineHeight: 24 },
  /** Leaves room for the close mark. */
  noTitleContentQuestionTextStyle: {
    textAlignVertical: 'top',
    includeFontPadding: false,
    marginRight: 32,
  },
  contentQuestionTipsTextStyle: { marginTop: 4, color: '$text_color_sub', fontSize: 12, lineHeight: 16 },

  formCard: { paddingLeft: 0, paddingTop: 13 },
  formCardTitle: { fontSize: '$font_size_md', lineHeight: 22 },
  rangeTextInput: {
    width: 64,
    height: 32,
    margin: 8,
    paddingVertical: 0,
    borderRadius: 4,
    color: '$text_color',
    textAlign: 'center',
    fontSize: 14,
    backgroundColor: '$page_bg_color',
  },

  /** The style of the popup that contains the sheet. */
  modal: { height: '100%', flexDirection: 'column', justifyContent: 'center' },
  // Only here so that callers can override it.
  inputWrapperStyle: { padding: 16, backgroundColor: '$page_bg_color', borderRadius: 4 },
  wrapper: { padding: 0 },
});

/**
 * Derived from the object above, so a part that is added, renamed or removed there changes this
 * type as well, and code that names an old part stops compiling.
 */
export type SheetStyles = NamedParts<typeof defaultStyle>;
