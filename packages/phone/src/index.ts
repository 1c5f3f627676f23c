export { hasNotch, homeBarHeight, iPhoneStatusBarHeight } from './edges';
export { Modal, ShieldedPage, useShieldedClosing } from './Modal';
export { Shield } from './Shield';
export { useBackKey } from './useBackKey';
