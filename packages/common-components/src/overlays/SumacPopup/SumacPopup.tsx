import { Popup } from '@zvrn/sumac/newer';
import { wrapKitControl } from '../../theme/wrapKitControl';

/** The kit's overlay layer, drawn by the `SumacPortalHost` at the app's root. Where there is none it stands in place. */
export const SumacPopup = wrapKitControl(Popup);

export default SumacPopup;
