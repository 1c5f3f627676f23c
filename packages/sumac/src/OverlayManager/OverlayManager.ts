import type { ReactElement, Ref } from 'react';
import type { PortalOperations, PortalRegistry } from '../foundation/portalRegistry';
import type { HideHandle } from '../foundation/wrappers';

export interface OverlayConfig {
  /** Milliseconds until the overlay hides itself; 0 leaves it until it is hidden. */
  duration?: number;
  onShow?: () => void;
  onHide?: () => void;
}

/** The handle of an overlay's view, null until the view is drawn, and the host that draws it. */
interface ComponentRef {
  current: HideHandle | null;
  onAttached?: () => void;
  host: Required<PortalOperations>;
}

interface Entry<Config> {
  componentRef: ComponentRef;
  config: Config;
}

type Register<Config> = (key: string, componentRef: ComponentRef, config: Config) => void;

/** Shows overlays from code outside components. Each overlay has a key. */
export abstract class OverlayManager<Config extends OverlayConfig> {
  readonly componentRefMap = new Map<string, Entry<Config>>();
  /** The duration of overlays that don't set their own. */
  protected abstract readonly defaultDuaration: number;

  constructor(private readonly portals: PortalRegistry) {}

  /** What the overlay looks like; `close` hides it from the inside. */
  protected abstract _draw(config: Config, ref: Ref<HideHandle>, close: () => void): ReactElement;

  /**
   * Shows a new overlay or, with a key, changes the given fields of that overlay. Resolves with the key once
   * the overlay can be hidden, or with undefined when there is no host.
   */
  show(config: Config, key?: string): Promise<string | undefined> {
    return new Promise(resolve => {
      setTimeout(() => {
        const shownKey = this._performShow(config, key, (newKey, componentRef, inForce) => {
          this._registerComponent(newKey, componentRef, inForce);
          if (key) return;
          componentRef.onAttached = () => resolve(newKey);
          inForce.onShow?.();
        });
        if (key || !shownKey) return resolve(shownKey);
        const duration = config.duration ?? this.defaultDuaration;
        if (duration > 0) setTimeout(() => this.hide(shownKey), duration);
      }, 0);
    });
  }

  hide(key?: string): void {
    if (!key) return;
    this._performHide(key, config => {
      config.onHide?.();
      this._unregisterComponent(key);
    });
  }

  hideAll(): void {
    for (const key of [...this.componentRefMap.keys()]) this.hide(key);
  }

  _registerComponent(key: string, componentRef: ComponentRef, config: Config): void {
    this.componentRefMap.set(key, { componentRef, config });
  }

  _unregisterComponent(key: string): void {
    this.componentRefMap.delete(key);
  }

  _performShow(config: Config, key: string | undefined, register: Register<Config>): string | undefined {
    const newestHost = this.portals.PortalRef.current;
    if (!newestHost) return undefined;
    const known = key ? this.componentRefMap.get(key) : undefined;
    const inForce = known ? Object.assign(known.config, config) : config;
    // An overlay stays in its first host, also after a newer host has been mounted.
    const componentRef: ComponentRef = known?.componentRef ?? { current: null, host: newestHost };
    const attach = (handle: HideHandle | null) => {
      componentRef.current = handle;
      if (handle) componentRef.onAttached?.();
    };
    const element = this._draw(inForce, attach, () => this.hide(shownKey));
    // A broken view can't hide itself, and the caller of `show` may still wait for the key.
    const takeAway = () => {
      componentRef.host.unmount(shownKey);
      inForce.onHide?.();
      this._unregisterComponent(shownKey);
      componentRef.onAttached?.();
    };
    if (key) componentRef.host.update(key, element);
    const shownKey: string = key || componentRef.host.mount(element, takeAway);
    register(shownKey, componentRef, inForce);
    return shownKey;
  }

  _performHide(key: string, hidden: (config: Config) => void): void {
    const entry = this.componentRefMap.get(key);
    entry?.componentRef.current?.hide(() => {
      if (!this.portals.PortalRef.current) return;
      entry.componentRef.host.unmount(key);
      hidden(entry.config);
    });
  }
}
