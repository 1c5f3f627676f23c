import { openSheet } from '../../overlays/popups/openSheet';
import { Picker, type PickerProps } from './Picker';

const box = { borderTopLeftRadius: 8, borderTopRightRadius: 8, overflow: 'hidden' } as const;

/** Opens wheels in a bottom sheet. Either `onOk` or, however else it was closed, `onDismiss` runs once. */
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
