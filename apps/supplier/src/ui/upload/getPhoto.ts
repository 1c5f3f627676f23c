import { host } from '@zv/host';
import { Platform } from 'react-native';

export type PhotoSource = 'camera' | 'gallery';

export interface MediaOptions {
  maxSize?: unknown;
  cropping?: unknown;
  aspectRatio?: unknown;
  limit?: number;
}

/** Takes or chooses a picture; gives its local path. */
export const getPhoto = (source: PhotoSource, options: MediaOptions = {}): Promise<string> =>
  host.ZVRNMedia.getPhoto(source, Platform.OS === 'ios' ? { ...options } : JSON.stringify(options));

/** Whether the host refused a picture for its size; any other failure is the user's change of mind. */
export const isTooLarge = (failure: unknown): boolean =>
  String((failure as { code?: unknown } | undefined)?.code) === '1000';
