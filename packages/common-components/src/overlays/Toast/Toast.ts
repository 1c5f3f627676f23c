// The sumac kit's toast shows in a `SumacPortalHost`, the library's own in the `Portal`.
export { Toast } from '@zvrn/sumac/newer';
export { ToastView } from './ToastView';
