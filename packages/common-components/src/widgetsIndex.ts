// What opens above a page or leads through it, for the package's index and for the library's own parts.

export { Countdown } from './Countdown/Countdown';
export { Navigator } from './Navigator/Navigator';
export { Portal } from './Portal/Portal';
export { PushAlert } from './PushAlert/PushAlert';
export { StepperOld as Stepper } from './StepperOld/StepperOld';
export { Tabs } from './Tabs/Tabs';
export { ZVModal } from './ZVModal/ZVModal';
