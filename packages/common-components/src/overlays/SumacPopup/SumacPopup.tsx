import { Popup } from '@zvrn/sumac/newer';
import { wrapKitControl } from '../../theme/wrapKitControl';

/**
 * The kit's overlay. It is shown in the `SumacPortalHost` at the app's root, or in place if there is none.
 */
export const SumacPopup = wrapKitControl(Popup);

export default SumacPopup;
