import { StyleSheet } from 'react-native';
import type { StyleFactory } from '../theme';

/** The picker sheet: a bar over wheels of seven rows, the fourth of which lies in the band. */
export const pickerStyles = (tokens => ({
  container: { position: 'absolute', bottom: 0, left: 0, right: 0, backgroundColor: tokens.$fill_base },
  header: {
    height: 39,
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: tokens.$border_color_secondary,
  },
  headerBtn: { paddingHorizontal: 16, height: 39, justifyContent: 'center' },
  cancel: { fontSize: tokens.$font_size_base, color: tokens.$color_text_third },
  submit: { fontSize: tokens.$font_size_base, color: tokens.$global_base },
  body: { height: 308, flexDirection: 'row', justifyContent: 'center' },
  padding: { height: 132 },
  pickerWrap: { position: 'relative', flex: 1 },
  selector: {
    position: 'absolute',
    top: 132,
    left: 0,
    right: 0,
    height: 44,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: tokens.$border_color_secondary,
  },
  mask: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  pickerRows: { position: 'relative', backgroundColor: 'transparent' },
  row: { height: 44, alignItems: 'center', justifyContent: 'center' },
  rowText: { fontSize: 16, color: tokens.$color_text_base },
})) satisfies StyleFactory<string>;
