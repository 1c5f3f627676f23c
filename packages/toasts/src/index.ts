export { loadingToast } from './loadingToast';
export { shortToast } from './shortToast';
