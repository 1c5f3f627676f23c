import { measureInWindow } from '@zvrn/sumac/kitUtils';
import { useRef, useState } from 'react';
import { Animated, type View } from 'react-native';
import { DEVICE_HEIGHT, StatusBarHeight } from '../device';

const headerHeight = 44;
/** Room for the buttons and some of the choices. */
const leastPanelHeight = 160;

const roomBelow = (top: number) => DEVICE_HEIGHT * 0.8 - headerHeight - top;
const lowestTop = roomBelow(leastPanelHeight);

/** The place of an open panel and its header: at the screen's top, or where the page's header is. */
export function usePanelPlace(modalMode?: 'fullscreen' | 'drop') {
  const header = useRef<View>(null);
  const [place, setPlace] = useState({ top: 0, left: 0 });
  const [slide] = useState(() => new Animated.Value(0));
  const isDrop = modalMode === 'drop';
  const top = isDrop ? place.top : StatusBarHeight;

  async function drop() {
    const { x, y } = await measureInWindow(header.current).catch(() => ({ x: 0, y: 0 }));
    // Below a bar far down the page there would be no room for the choices.
    setPlace({ top: Math.min(y, lowestTop), left: x });
    slide.setValue(-DEVICE_HEIGHT / 4);
    Animated.timing(slide, { toValue: 0, duration: 250, useNativeDriver: true }).start();
  }

  return {
    header,
    left: place.left,
    maxHeight: roomBelow(top),
    // Android measures a view's place from below the status bar.
    modal: { top, slide, statusBarTranslucent: !isDrop },
    prepare: () => (isDrop ? drop() : undefined),
  };
}
