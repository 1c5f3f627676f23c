// The kit's toast is shown in a `SumacPortalHost`, the library's own in a `Portal`.
export { Toast } from '@zvrn/sumac/newer';
export { ToastView } from './ToastView';
