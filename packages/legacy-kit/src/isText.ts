import type { ReactNode } from 'react';

/** Whether React Native can only draw the content inside a `Text`. */
export const isText = (content: ReactNode): content is string | number =>
  typeof content === 'string' || typeof content === 'number';
