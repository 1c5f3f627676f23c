import type { ComponentType } from 'react';

/** One page of the gallery. Every `*.demo.tsx` file under `gallery/` exports one as its default. */
export interface GalleryEntry {
  /** The exported names of the shown components, separated by commas. */
  name: string;
  kit: 'sumac' | 'legacy kit' | 'app' | 'component library' | 'phone';
  /** Shows the component in its types, sizes and states. */
  Demo: ComponentType;
}
