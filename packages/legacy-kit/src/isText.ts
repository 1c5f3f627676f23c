import type { ReactNode } from 'react';

/** What has to stand in a `Text` to be drawn. */
export const isText = (content: ReactNode): content is string | number =>
  typeof content === 'string' || typeof content === 'number';
