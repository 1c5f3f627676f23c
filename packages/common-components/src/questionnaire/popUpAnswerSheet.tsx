/*
 * Opens an answer sheet, or content of the caller's own, in a popup at the centre or the bottom of
 * the screen. The position selects the base styles, the height limit and the animation; the
 * caller's styles are then merged in, and the same result goes to the popup and to the sheet.
 */
import { createRef, type ReactElement } from 'react';
import { DEVICE_HEIGHT, StatusBarHeight } from '../device';
import { popupSimple } from '../overlays/popups/popupServices';
import type { PopupHandle } from '../overlays/popups/usePopup';
import { mergeStyles } from '../theme/resolve';
import { AnswerSheetContent, type AnswerSheetProps } from './AnswerSheetContent';
import { defaultStyle } from './sheetStyles';

interface Options
  extends Pick<AnswerSheetProps, 'answerList' | 'popupTitle' | 'maxContentHeight' | 'styles'> {
  data?: AnswerSheetProps['data'];
  /** Nothing opens without it. */
  popupType?: 'center' | 'bottom' | (string & {});
  maskClosable?: boolean;
  /** Replaces the sheet. */
  content?: ReactElement;
}

/** Opens a questionnaire above the page. */
export function popUpAnswerSheet(options: Options): void {
  const { data = {}, answerList, popupTitle, popupType, maskClosable = false } = options;
  const { maxContentHeight = DEVICE_HEIGHT / 3 } = options;
  if (popupType !== 'center' && popupType !== 'bottom') return;
  const isCentred = popupType === 'center';
  const styles = mergeStyles(isCentred ? defaultStyle : stylesAtBottom, options.styles);
  // The sheet's element is created before the popup has a handle, so its `onClose` looks the
  // handle up in this ref at the time of the call.
  const ref = createRef<PopupHandle>();
  // With a screen height of 800 and a status bar of 40, a centred sheet gets at most 720 and one
  // at the bottom 760.
  popupSimple({
    ref,
    maskClosable,
    styles,
    // In a sheet that would be higher, the questions scroll, and the close mark stays visible.
    style: { flexShrink: 1, maxHeight: DEVICE_HEIGHT - StatusBarHeight * (isCentred ? 2 : 1) },
    animationType: isCentred ? 'fade' : 'slide-up',
    content: options.content ?? (
      <AnswerSheetContent
        displayForm="dialog"
        {...{ data, answerList, popupTitle, maxContentHeight, styles }}
        onClose={() => ref.current?.onClose()}
      />
    ),
  });
}

const stylesAtBottom = mergeStyles(defaultStyle, { modal: { justifyContent: 'flex-end' } });
