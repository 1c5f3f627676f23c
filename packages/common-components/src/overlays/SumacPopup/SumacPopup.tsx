import { Popup } from '@zvrn/sumac/newer';
import { wrapKitControl } from '../../theme/wrapKitControl';

/** The kit's overlay layer. It covers the page only below a `SumacPortalHost`; otherwise it is drawn in place. */
export const SumacPopup = wrapKitControl(Popup);

export default SumacPopup;
