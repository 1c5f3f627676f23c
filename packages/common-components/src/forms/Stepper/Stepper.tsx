import { Stepper as KitStepper } from '@zvrn/sumac/newer';
import { wrapKitControl } from '../../theme/wrapKitControl';

/** The kit's number field. It has the kit's own colours, unless it is inside a `Provider`. */
export const Stepper = wrapKitControl(KitStepper);

export default Stepper;
