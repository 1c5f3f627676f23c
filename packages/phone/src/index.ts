export { hasNotch, homeBarHeight, iPhoneStatusBarHeight } from './edges';
export { ground } from './ground';
export { Layer, Layers, Page, useCovering } from './layers';
export { Modal } from './Modal';
export { isModalOpen } from './openModals';
export { Shield } from './Shield';
export { ShieldedPage, shieldPage, useShieldedClosing } from './ShieldedPage';
export { useAnnounced } from './useAnnounced';
export { useBackKey } from './useBackKey';
