/*
 * Lets code outside components show, change and hide short messages. Each `Toast` sends its calls
 * through one `ToastManager`, which takes the handling of overlays from `OverlayManager` and adds
 * the drawing and the default duration. The manager is tied to the `portals` of its release, so
 * the two releases do not show each other's toasts.
 */
import type { Ref } from 'react';
import type { Release } from '../foundation/release';
import type { HideHandle } from '../foundation/wrappers';
import type { IconName } from '../Icon/Icon';
import { type OverlayConfig, OverlayManager } from '../OverlayManager/OverlayManager';
import { ToastBubbleView, type ToastPosition, type ToastType } from './ToastBubbleView';

export interface ToastConfig extends OverlayConfig {
  content?: string;
  position?: ToastPosition;
  mask?: boolean;
  icon?: IconName;
  type?: ToastType;
  /** Stacking value of the bubble. */
  zIndex?: number;
}

class ToastManager extends OverlayManager<ToastConfig> {
  protected readonly defaultDuaration = 3000;

  /**
   * The `ref` has to reach the bubble, because its handle is what fades the bubble out. The
   * duration and the callbacks of the config are not passed to the view.
   */
  protected _draw({ content, type, position, mask, icon, zIndex }: ToastConfig, ref: Ref<HideHandle>) {
    return (
      <ToastBubbleView
        ref={ref}
        content={content}
        type={type}
        position={position}
        mask={mask}
        icon={icon}
        style={{ zIndex }}
      />
    );
  }
}

/** Makes the `Toast` of one release, which shows short messages from code outside components. */
export function makeToast(release: Release) {
  // Creates the manager on first use and keeps it on `Toast.instance`, so that a later call can
  // find the toasts of an earlier one. `Toast` is declared further down, which works because this
  // runs only after `makeToast` has assigned it.
  const getInstance = (): ToastManager => {
    Toast.instance ??= new ToastManager(release.portals);
    return Toast.instance;
  };

  /** Returns the key for `update` and `hide`. By default the toast hides itself after 3000 ms. */
  const show = (
    content?: string,
    duration?: number,
    mask?: boolean,
    position?: ToastPosition,
    icon?: IconName,
    type?: ToastType,
    onShow?: () => void,
    onHide?: () => void,
    zIndex?: number,
  ) => getInstance().show({ content, duration, mask, position, icon, type, onShow, onHide, zIndex });

  // Fixes the type and leaves out `onShow` and `onHide`, so `zIndex` is the sixth argument here
  // but the ninth of `show`.
  const ofType =
    (type: ToastType) =>
    (
      content?: string,
      duration?: number,
      mask?: boolean,
      position?: ToastPosition,
      icon?: IconName,
      zIndex?: number,
    ) =>
      show(content, duration, mask, position, icon, type, undefined, undefined, zIndex);

  const Toast = {
    instance: undefined as ToastManager | undefined,
    getInstance,
    show,
    msg: ofType('message'),
    success: ofType('success'),
    fail: ofType('fail'),
    loading: ofType('loading'),
    /** Changes the given fields of a toast on screen. */
    update: (key?: string, config?: ToastConfig) =>
      key && config ? getInstance().show(config, key) : undefined,
    hide: (key?: string) => getInstance().hide(key),
    hideAll: () => getInstance().hideAll(),
  };
  return Toast;
}
