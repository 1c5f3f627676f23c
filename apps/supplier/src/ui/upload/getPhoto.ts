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
  // A host may give the plain path, which Android neither sends nor shows.
  return path.startsWith('/') ? `file://${path}` : path;
}

/** Whether the host refused a picture for its size; any other failure is the user's change of mind. */
export const isTooLarge = (failure: unknown): boolean =>
  String((failure as { code?: unknown } | undefined)?.code) === '1000';
