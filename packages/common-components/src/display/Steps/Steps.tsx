import { Step as KitStep, Steps as KitSteps } from '@zvrn/sumac/newer';
import { wrapKitControl } from '../../theme/wrapKitControl';

/** How far a process has come: each child is a `Step`. */
export const Steps = wrapKitControl(KitSteps);
export const Step = wrapKitControl(KitStep);
