import type { ComponentType } from 'react';
import { NativeModules as webModules } from 'react-native-web';

/** The modules of the native host. The simulator's own host fills it before any bundle loads. */
export const NativeModules: Record<string, unknown> = { ...webModules };

export function registerNativeModule(name: string, module: object): void {
  NativeModules[name] = module;
}

export const TurboModuleRegistry = {
  get: <Module>(name: string) => (NativeModules[name] ?? null) as Module | null,
  getEnforcing<Module>(name: string): Module {
    const module = NativeModules[name];
    if (!module) throw new Error(`The host has no native module ${name}`);
    return module as Module;
  },
};

const views = new Map<string, ComponentType<object>>();

/** Registers a replacement for a native view. */
export const registerNativeComponent = (name: string, view: ComponentType<object>) =>
  void views.set(name, view);

export function requireNativeComponent(name: string): ComponentType<object> {
  const view = views.get(name);
  if (!view) throw new Error(`The host has no native view ${name}`);
  return view;
}
