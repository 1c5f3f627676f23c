import { useEffect, useState } from 'react';
import { useIsOpen } from '../useIsOpen';
import { getPhoto, isTooLarge, type MediaOptions, type PhotoSource } from './getPhoto';
import { useHoldForms } from './useUploading';

/** In milliseconds. Some hosts don't answer when the user closes the camera, so a form waits no longer. */
const choosingTime = 30_000;
/** Milliseconds to read why an upload failed. */
const failureTime = 2000;

interface Picking {
  options: MediaOptions;
  /** Uploads the picture. Returns whether the field has it now. `isOpen` tells whether there is one. */
  upload: (path: string, isOpen: () => boolean) => Promise<boolean>;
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
    if (state !== 'choosing' && state !== 'failed') return;
    // Behind the camera Android's timers stand still, so this one can end just as the picture comes.
    const end = () => setState(now => (now === state ? undefined : now));
    const timer = setTimeout(end, state === 'failed' ? failureTime : choosingTime);
    return () => clearTimeout(timer);
  }, [state]);
  const isOpen = useIsOpen();

  async function pick(source: PhotoSource) {
    setState('choosing');
    try {
      const path = await getPhoto(source, options);
      if (!isOpen()) return;
      setState('uploading');
      setState((await upload(path, isOpen)) ? undefined : 'failed');
    } catch (failure) {
      if (!isOpen()) return;
      // Any other failure means that the user has cancelled.
      if (isTooLarge(failure)) tellTooLarge();
      setState(isTooLarge(failure) ? 'failed' : undefined);
    }
  }
  return [pick, state === 'uploading'] as const;
}
