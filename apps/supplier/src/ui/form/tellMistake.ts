import { Toast } from '@zv/legacy-kit';

/** Shows a mistake in a form for `duration` seconds. The user can correct it meanwhile. */
export const tellMistake = (mistake: string, duration?: number) =>
  void Toast.fail(mistake, duration, null, false);
