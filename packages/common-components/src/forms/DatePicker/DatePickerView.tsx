import { DatePicker } from '@zvrn/sumac/newer';
import { wrapKitControl } from '../../theme/wrapKitControl';

/** Wheels for a date or a time, inside the page. */
export const DatePickerView = wrapKitControl(DatePicker);
