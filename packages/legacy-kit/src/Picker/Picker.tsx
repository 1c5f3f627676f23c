import { DatePicker, PureDatePicker } from '../DatePicker/DatePicker';
import { PickerMenu } from '../PickerMenu/PickerMenu';
import { withPopup } from '../wrappers/withPopup';
import { PurePicker } from './PurePicker';

/** Opens its wheels in a bottom sheet at a touch on its children. */
export const Picker = Object.assign(withPopup()(PurePicker), {
  Pure: PurePicker,
  DatePicker,
  PureDatePicker,
  Menu: PickerMenu,
});
