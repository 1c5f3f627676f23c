import { useState } from 'react';
import { useFormSubmit } from '../../ui/upload/runningUploads';

/**
 * For what a page ends with: once the work has given `true`, nothing more is sent while the page leaves. It begins when
 * no picture is on its way.
 */
export function useFinalSubmit(work: () => Promise<boolean | undefined>) {
  const [isDone, setDone] = useState(false);
  const [submit, busy, watch] = useFormSubmit(async () => {
    if (!isDone && (await work())) setDone(true);
  });
  return [submit, busy || isDone, watch] as const;
}
