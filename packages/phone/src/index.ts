export { hasNotch, homeBarHeight, iPhoneStatusBarHeight } from './edges';
export { Modal, ShieldedPage } from './Modal';
export { useBackKey } from './useBackKey';
