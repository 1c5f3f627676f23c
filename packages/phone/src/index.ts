export { hasNotch, homeBarHeight, iPhoneStatusBarHeight } from './edges';
export { ground } from './ground';
export { Layer, Layers, Page, useCovering, useIsInLayer } from './layers';
export { Modal } from './Modal';
export { isModalOpen } from './openModals';
export { ReaderFocus } from './ReaderFocus';
export { moved, readyAgain } from './touches';
export { useAnnounced } from './useAnnounced';
export { useBackKey } from './useBackKey';
