import { useEffect, useState } from 'react';
import { getPhoto, isTooLarge, type MediaOptions, type PhotoSource } from './getPhoto';
import { useHoldForms } from './useUploading';

/** In milliseconds: why a picture hasn't come can be read by then. */
const failureTime = 2000;

interface Picking {
  options: MediaOptions;
  /** Uploads the picture of this path, and gives whether the field has it now. */
  upload: (path: string) => Promise<boolean>;
  tellTooLarge: () => unknown;
}

/** Has the user take or choose a picture and uploads it. Forms wait from the choice on, and after a failure until it could be read. */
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
      // Any other failure is the user's change of mind.
      if (isTooLarge(failure)) tellTooLarge();
      setState(isTooLarge(failure) ? 'failed' : undefined);
    }
  }
  return [pick, state === 'uploading'] as const;
}
