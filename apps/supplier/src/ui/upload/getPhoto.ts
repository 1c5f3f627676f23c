import { host } from '@zv/host';
import { Platform } from 'react-native';

export type PhotoSource = 'camera' | 'gallery';

export interface MediaOptions {
  maxSize?: unknown;
  cropping?: unknown;
  aspectRatio?: unknown;
  limit?: number;
}

/** Takes or chooses a picture; gives its local address. */
export async function getPhoto(source: PhotoSource, options: MediaOptions = {}): Promise<string> {
  const path = await host.ZVRNMedia.getPhoto(
    source,
    Platform.OS === 'ios' ? { ...options } : JSON.stringify(options),
  );
  // Some hosts return a plain path, which Android can neither upload nor show.
  return path.startsWith('/') ? `file://${path}` : path;
}

/**
 * Whether the host refused a picture because of its size. Any other failure means that the user has
 * cancelled.
 */
export const isTooLarge = (failure: unknown): boolean =>
  String((failure as { code?: unknown } | undefined)?.code) === '1000';
