import { CStyleSheet } from '../../primitivesIndex';

/** The named parts of sheets, with and without a header row. */
export const popupStyles = CStyleSheet.create({
  modal: { flex: 1, flexDirection: 'column', justifyContent: 'flex-end' },
  slideDown: { justifyContent: 'flex-start' },
  header: {
    flexDirection: 'row',
    flexGrow: 1,
    height: 44,
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: '$border_color',
  },
  headerItem: { flex: 1, height: 44, justifyContent: 'center' },
  actionText: { color: '$primary_color', fontSize: '$font_size_xl', textAlign: 'center' },
  okText: { textAlign: 'right', paddingRight: 16, color: '$primary_color' },
  dismissText: { textAlign: 'left', paddingLeft: 16, color: '$text_color_sub' },
  title: { color: '$text_color', fontSize: '$font_size_xl', textAlign: 'center' },
});
