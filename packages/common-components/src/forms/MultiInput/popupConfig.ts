import { DeviceEventEmitter } from 'react-native';
import type { Config, Values } from './record';

export const POPUP_CONFIG_KEY = 'POPUP_CONFIG_KEY';

export interface PopupOptions {
  value?: Values;
  config?: Config;
  onConfirmPress?: (result: Record<string, unknown>) => void;
}

/** Opens the editor of every `MultiModal` that is mounted. */
export const popupConfig = (options?: PopupOptions) => {
  DeviceEventEmitter.emit(POPUP_CONFIG_KEY, options);
};
