import { openSheet } from '../../overlays/popups/openSheet';
import { Picker, type PickerProps } from './Picker';

const box = { borderTopLeftRadius: 8, borderTopRightRadius: 8, overflow: 'hidden' } as const;

/**
 * Opens wheels in a bottom sheet. It calls `onOk` once, or `onDismiss` if the sheet is closed in any other
 * way.
 */
export function popupPicker({ style, onOk, onDismiss, ...picker }: PickerProps): void {
  let report = onDismiss;
  openSheet(
    close => (
      <Picker
        position="none"
        {...picker}
        style={[box, style]}
        onOk={(...chosen) => {
          report = () => onOk?.(...chosen);
          close();
        }}
        onDismiss={close}
      />
    ),
    () => report?.(),
  );
}
