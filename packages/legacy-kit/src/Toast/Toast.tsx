import { portal } from '../portal/layers';
import { type ToastType, ToastView } from './ToastView';

const mode = 'singleton';
const SHORT = 3;
const LONG = 8;
const nothing = () => {};

type Content = string | null;
type OnClose = (() => void) | null;

/** Shows a toast in place of the last one, and returns its key in the portal. */
function add(
  type: ToastType,
  content?: Content,
  duration = SHORT,
  onClose: OnClose = nothing,
  mask = true,
): string {
  portal.removeByMode(mode);
  const key: string = portal.add(
    <ToastView
      content={content ?? ''}
      type={type}
      duration={duration}
      mask={mask}
      onClose={onClose ?? nothing}
      onAnimationEnd={() => portal.remove(key)}
    />,
    mode,
  );
  return key;
}

const toastOf =
  (type: ToastType) => (content?: Content, duration?: number, onClose?: OnClose, mask?: boolean) =>
    add(type, content, duration, onClose, mask);

/** Short messages above the page. Durations are in seconds; with 0 a toast stays until it is taken away. */
export const Toast = {
  SHORT,
  LONG,
  show: (content?: Content, duration?: number, mask?: boolean) =>
    add('info', content, duration, nothing, mask),
  warning: toastOf('warning'),
  success: toastOf('success'),
  fail: toastOf('fail'),
  loading: toastOf('loading'),
  hide: () => portal.removeByMode(mode),
};
