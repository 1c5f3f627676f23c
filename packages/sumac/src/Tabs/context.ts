import { createContext } from 'react';

/** What a bar tells its tabs. */
export const TabContext = createContext({
  isScroll: false,
  type: 'line' as 'line' | 'capsule',
  activeIndex: 0,
  capsuleWidth: 96,
  capsuleWidthType: 'block',
  badgeOffset: 10,
});
