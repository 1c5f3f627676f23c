/*
 * Holds the default look of dialogs and sheets as named parts. `ModalView` merges them with the
 * caller's `styles`, so the names of the parts are also the keys by which callers override them,
 * and renaming one breaks those overrides. Values that begin with `$` are names from the theme and
 * must be resolved before a plain React Native view can use them.
 */
import { CStyleSheet } from '../../primitivesIndex';

/**
 * Buttons in a row have this line at their top and right, stacked ones at their top only, so that
 * neighbours are separated by one line and not by two.
 */
const line = CStyleSheet.hairlineWidth;

/** The named parts of dialogs and sheets. */
export const modalStyles = CStyleSheet.create({
  container: { zIndex: 999 },
  wrap: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  popupSlideUp: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  sheet: { backgroundColor: '$container_bg_color' },
  innerContainer: {
    width: 286,
    maxHeight: '80%',
    paddingTop: 32,
    borderRadius: '$borderRadius_m',
    overflow: 'hidden',
    backgroundColor: '$container_bg_color',
  },
  header: {
    fontSize: '$font_size_md',
    color: '$text_color',
    textAlign: 'center',
    paddingHorizontal: 16,
  },
  body: { flexShrink: 1, paddingTop: 0, paddingBottom: 16, paddingHorizontal: 16 },
  footer: { borderBottomLeftRadius: 4, borderBottomRightRadius: 4, overflow: 'hidden' },
  maskClosable: { flex: 1, backgroundColor: 'transparent' },
  closeWrap: { position: 'absolute', top: 16, right: 16 },
  close: { fontSize: 42, fontWeight: '200', color: '$text_color_hint', lineHeight: 30 },
  buttonGroupH: { flexDirection: 'row' },
  buttonGroupV: { flexDirection: 'column' },
  buttonWrapH: {
    height: 48,
    flex: 1,
    justifyContent: 'center',
    borderTopWidth: line,
    borderRightWidth: line,
    borderColor: '$border_color',
    paddingVertical: 11,
  },
  buttonWrapV: { flexGrow: 1, borderTopWidth: line, borderColor: '$border_color', paddingVertical: 11 },
  buttonText: {
    textAlign: 'center',
    color: '$text_color_sub',
    fontSize: '$font_size_md',
    backgroundColor: 'transparent',
  },
  operationContainer: { paddingTop: 0 },
  operationBody: { paddingBottom: 0, paddingHorizontal: 0 },
  buttonTextOperation: { color: '$primary_color', textAlign: 'left', paddingHorizontal: 15 },
});
