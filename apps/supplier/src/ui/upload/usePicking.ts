import { watchUser } from '@zv/phone';
import { useState } from 'react';
import { useIsOpen } from '../useIsOpen';
import { getPhoto, isTooLarge, type MediaOptions, type PhotoSource } from './getPhoto';
import { useHoldForms } from './useUploading';

/** In milliseconds. By then the camera or the gallery covers the app, and takes all touches. */
const openingTime = 3000;
/** Milliseconds that the phone gets to hand over a picture after the user has returned to the app. */
const handingTime = 30_000;
/** Milliseconds to read why an upload failed. */
const failureTime = 2000;

/**
 * Some hosts don't answer when the user closes the camera. This calls `giveUp` some time after the first touch
 * that shows that the user has returned. The returned function stops it.
 */
function waitForPicture(giveUp: () => void): () => void {
  const askedAt = performance.now();
  let timer: ReturnType<typeof setTimeout>;
  const stopWatching = watchUser(() => {
    if (performance.now() - askedAt < openingTime) return;
    stopWatching();
    timer = setTimeout(giveUp, handingTime);
  });
  return () => {
    stopWatching();
    clearTimeout(timer);
  };
}

/** A choice that brings no picture has no step. */
type Step = 'choosing' | 'uploading' | 'failed' | 'done' | undefined;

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
  /** The user can choose again while the phone still hands over a picture. */
  const [choices, setChoices] = useState<ReadonlyMap<symbol, Step>>(new Map());
  const steps = [...choices.values()].filter(Boolean);
  const isUploading = steps.includes('uploading');
  // The phone hands over one picture after the other: once a later one is there, no earlier one will come.
  const isComing = isUploading || steps.at(-1) === 'choosing';
  useHoldForms(isComing ? '图片上传中…' : steps.includes('failed'));
  const isOpen = useIsOpen();

  async function pick(source: PhotoSource) {
    const choice = Symbol(source);
    const goTo = (step: Step) => setChoices(all => new Map(all).set(choice, step));
    function fail() {
      goTo('failed');
      setTimeout(() => goTo('done'), failureTime);
    }
    goTo('choosing');
    const stopWaiting = waitForPicture(() => goTo(undefined));
    try {
      const path = await getPhoto(source, options).finally(stopWaiting);
      if (!isOpen()) return;
      goTo('uploading');
      if (await upload(path, isOpen)) goTo('done');
      else fail();
    } catch (failure) {
      if (!isOpen()) return;
      // Any other failure means that the user has cancelled.
      if (!isTooLarge(failure)) return goTo(undefined);
      tellTooLarge();
      fail();
    }
  }
  return [pick, isUploading] as const;
}
