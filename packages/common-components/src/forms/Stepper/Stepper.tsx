import { Stepper as KitStepper } from '@zvrn/sumac/newer';
import { wrapKitControl } from '../../theme/wrapKitControl';

/** The kit's number field. Its colours are the kit's own unless a `Provider` stands above it. */
export const Stepper = wrapKitControl(KitStepper);

export default Stepper;
