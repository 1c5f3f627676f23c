// Widgets that the package's index exports.

export { Countdown } from './display/Countdown/Countdown';
export { StepperOld as Stepper } from './forms/StepperOld/StepperOld';
export { Navigator } from './navigation/Navigator/Navigator';
export { Tabs } from './navigation/Tabs/Tabs';
export { Portal } from './overlays/Portal/Portal';
export { PushAlert } from './overlays/PushAlert/PushAlert';
export { ZVModal } from './ZVModal';
