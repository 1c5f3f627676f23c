import type { ComponentType } from 'react';

/** One page of the gallery. Every `*.demo.tsx` file under `gallery/` exports one as its default. */
export interface GalleryEntry {
  /** The exported name(s) of what is shown, as developers would search for it. */
  name: string;
  kit: 'sumac' | 'legacy kit' | 'app' | 'component library' | 'phone';
  /** Draws the piece in its types, sizes and states. */
  Demo: ComponentType;
}
