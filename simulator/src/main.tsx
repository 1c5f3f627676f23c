import type { BoundaryProps } from '@zv/boundary';
import { createRoot, type RootOptions } from 'react-dom/client';
import { AppInPhone, switchOn } from './phone/AppInPhone';

/**
 * The page shows only the phone's screen in a narrow window, and inside the frame that a wide window draws.
 */
const narrow = matchMedia('(max-width: 480px)');
const onPhone = window.frameElement !== null || narrow.matches;
const inGallery = location.pathname.startsWith('/gallery');
const demo = new URLSearchParams(location.search).has('name');

const pages = {
  // The code of the app's first screen is part of the page, so that it needs no further request.
  phone: async () => {
    await switchOn();
    return AppInPhone;
  },
  desk: async () => (await import('./phone/Desk')).Desk,
  gallery: async () => (await import('./gallery/Gallery')).Gallery,
  bench: async () => (await import('./bench/BenchPage')).BenchPage,
  demo: async () => (await import('./gallery/DemoInPhone')).DemoInPhone,
};

function choosePage(): keyof typeof pages {
  if (location.pathname.startsWith('/measure')) return 'bench';
  if (inGallery) return onPhone && demo ? 'demo' : 'gallery';
  return onPhone ? 'phone' : 'desk';
}

/** The app shows that a screen has failed. This logs which one, and why. */
const onCaughtError: RootOptions['onCaughtError'] = (error, { errorBoundary, componentStack }) => {
  const { name = 'A layer above the screens' } = (errorBoundary?.props ?? {}) as BoundaryProps;
  console.error(`${name} broke while it was drawn:`, error, componentStack);
};

// Not a top-level `await`: a page's script may import this one, and both would wait for each other.
void pages[choosePage()]().then(Page =>
  createRoot(document.getElementById('root')!, { onCaughtError }).render(<Page />),
);

// Reloads when the window becomes wide, to show the frame and the buttons beside it.
if (onPhone && !window.frameElement) narrow.addEventListener('change', () => location.reload());
