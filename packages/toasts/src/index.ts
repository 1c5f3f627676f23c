export { loadingToast, readingTime } from './loadingToast';
export { shortToast } from './shortToast';
