import { Toast } from '@zv/legacy-kit';

/** Says what is wrong with what was entered, above a page on which it can be mended meanwhile. Seconds. */
export const tellMistake = (mistake: string, duration?: number) =>
  void Toast.fail(mistake, duration, null, false);
