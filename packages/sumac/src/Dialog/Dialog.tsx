/*
 * Lets code outside components show, change and hide dialogs. `makeDialog` gives a release its own
 * `Dialog` object, which creates one manager on first use and passes its calls on to it. The
 * manager inherits the bookkeeping of keys and refs and adds `_draw`, which turns a config into a
 * `DialogView` that can be hidden through a ref.
 */
import type { Ref } from 'react';
import type { Release } from '../foundation/release';
import { type HideHandle, WithHideComponent } from '../foundation/wrappers';
import { type OverlayConfig, OverlayManager } from '../OverlayManager/OverlayManager';
import { DialogView, type DialogViewProps } from './DialogView';

/**
 * A field added here has no effect until `_draw` passes it on, because the props are listed there
 * one by one.
 */
export interface DialogConfig
  extends OverlayConfig,
    Pick<
      DialogViewProps,
      | 'title'
      | 'content'
      | 'options'
      | 'optionsDirection'
      | 'onCancel'
      | 'onConfirm'
      | 'showClose'
      | 'mask'
      | 'maskClosable'
      | 'zIndex'
    > {}

const HidableDialog = WithHideComponent(DialogView);

class DialogManager extends OverlayManager<DialogConfig> {
  /**
   * A dialog without its own duration stays until it is hidden.
   */
  protected readonly defaultDuaration = 0;

  constructor(private readonly release: Release) {
    super(release.portals);
  }

  /**
   * `close` is handed over as `onClose`, so the close button and the mask end up in the manager.
   * The release decides whether a tap on the mask closes the dialog only if the config leaves
   * `maskClosable` unset; an explicit false is kept.
   */
  protected _draw(config: DialogConfig, ref: Ref<HideHandle>, close: () => void) {
    return (
      <HidableDialog
        ref={ref}
        visible
        title={config.title}
        content={config.content}
        options={config.options}
        optionsDirection={config.optionsDirection}
        onCancel={config.onCancel}
        onConfirm={config.onConfirm}
        showClose={config.showClose}
        mask={config.mask}
        maskClosable={config.maskClosable ?? this.release.rules.dialogMaskCloses}
        zIndex={config.zIndex}
        onClose={close}
      />
    );
  }
}

/** Makes the `Dialog` of one release, which shows dialogs from code outside components. */
export function makeDialog(release: Release) {
  // `Dialog` is declared further down, which works because this function first runs after
  // `makeDialog` has filled it in.
  const getInstance = (): DialogManager => {
    Dialog.instance ??= new DialogManager(release);
    return Dialog.instance;
  };
  // No member relies on `this`, so one can be passed on alone, as in `onConfirm: Dialog.hideAll`.
  const Dialog = {
    instance: undefined as DialogManager | undefined,
    getInstance,
    /** Returns the dialog's key for `update` and `hide`. */
    show: (config: DialogConfig) => getInstance().show(config),
    /** Changes the given fields of a dialog on screen. */
    update: (key: string, config: DialogConfig): void => void getInstance().show(config, key),
    hide: (key?: string) => getInstance().hide(key),
    hideAll: () => getInstance().hideAll(),
  };
  return Dialog;
}
