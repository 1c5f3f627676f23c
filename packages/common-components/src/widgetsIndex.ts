// What opens above a page or leads through it, for the package's index and for the library's own parts.

export { Portal } from './Portal/Portal';
export { ZVModal } from './ZVModal/ZVModal';
