import { DEVICE_HEIGHT } from '../../device';
import { openSheet } from '../../overlays/popups/openSheet';
import { PopupCalendarList, type PopupCalendarListProps } from './PopupCalendarList';

export interface PopupCalendarOptions extends Omit<PopupCalendarListProps, 'style'> {
  /** Called once, whichever way the sheet was closed. */
  onClose?: () => void;
}

const sheet = {
  height: DEVICE_HEIGHT * 0.8,
  borderTopLeftRadius: 8,
  borderTopRightRadius: 8,
  overflow: 'hidden',
} as const;

/** Chooses one day or a range of days in a bottom sheet. */
export function popupCalendarList(options: PopupCalendarOptions): void {
  const { onConfirmPress, onPressClose, onClose, ...calendar } = options;
  openSheet(
    close => (
      <PopupCalendarList
        {...calendar}
        style={sheet}
        onConfirmPress={days => {
          onConfirmPress?.(days);
          close();
        }}
        onPressClose={() => {
          onPressClose?.();
          close();
        }}
      />
    ),
    onClose,
  );
}
