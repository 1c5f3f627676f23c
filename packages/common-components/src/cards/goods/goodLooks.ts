/*
 * Holds the replaceable styles of the goods card's row form, which `Good` merges with those of the
 * caller and shares with its texts. The left margin of the texts is missing here because it
 * depends on the picture.
 */
import { CStyleSheet } from '../../primitivesIndex';

/**
 * Gives the buttons at the right and at the bottom the same size; only the right one adds margins,
 * as `Good` sets the gaps at the bottom itself.
 */
const button = { height: 28, paddingHorizontal: 16, borderRadius: '$borderRadius_s' } as const;

/** The named parts of the goods card. */
export const goodLooks = CStyleSheet.create({
  outBox: { paddingBottom: 14, backgroundColor: '$container_bg_color' },
  timeBox: { marginTop: 16, paddingHorizontal: 16, flexDirection: 'row' },
  textTime: { flex: 1, color: '$text_color_sub', fontSize: '$font_size' },
  textStatus: { color: '$text_color_sub', fontSize: '$font_size' },
  contentBox: { width: '100%', marginTop: 16, flexDirection: 'row' },
  image: { width: 58, height: 58, marginLeft: 16, borderRadius: 8, overflow: 'hidden' },
  contentView: { flex: 1, marginRight: 16 },
  titleView: { flexDirection: 'row', justifyContent: 'space-between' },
  textTitle: { color: '$text_color', fontSize: '$font_size' },
  textDesc: { marginTop: 4, color: '$text_color_sub', fontSize: '$font_size_hint' },
  price: { marginTop: 4 },
  rightButton: { ...button, marginTop: 16, marginRight: 16 },
  bottomBtnsBox: { marginTop: 16, paddingHorizontal: 16, flexDirection: 'row', justifyContent: 'flex-end' },
  bottomBtn: button,
});
