import { createContext } from 'react';

/** What a bar passes to its tabs. */
export const TabContext = createContext({
  isScroll: false,
  type: 'line' as 'line' | 'capsule',
  activeIndex: 0,
  capsuleWidth: 96,
  capsuleWidthType: 'block',
  badgeOffset: 10,
});
