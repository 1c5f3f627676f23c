import { useEffect, useState } from 'react';
import { getPhoto, isTooLarge, type MediaOptions, type PhotoSource } from './getPhoto';
import { useHoldForms } from './useUploading';

/** Milliseconds to read why an upload failed. */
const failureTime = 2000;

interface Picking {
  options: MediaOptions;
  /** Uploads the picture. Returns whether the field has it now. */
  upload: (path: string) => Promise<boolean>;
  tellTooLarge: () => unknown;
}

/**
 * Lets the user take or choose a picture, and uploads it. The form can't be sent meanwhile, nor right after a
 * failure.
 */
export function usePicking({ options, upload, tellTooLarge }: Picking) {
  const [state, setState] = useState<'choosing' | 'uploading' | 'failed'>();
  useHoldForms(state === 'failed' || (state !== undefined && '图片上传中…'));
  useEffect(() => {
    if (state !== 'failed') return;
    const timer = setTimeout(() => setState(undefined), failureTime);
    return () => clearTimeout(timer);
  }, [state]);

  async function pick(source: PhotoSource) {
    setState('choosing');
    try {
      const path = await getPhoto(source, options);
      setState('uploading');
      setState((await upload(path)) ? undefined : 'failed');
    } catch (failure) {
      // Any other failure means that the user has cancelled.
      if (isTooLarge(failure)) tellTooLarge();
      setState(isTooLarge(failure) ? 'failed' : undefined);
    }
  }
  return [pick, state === 'uploading'] as const;
}
