import { storage } from '@zv/host';
import { restTouches } from '@zv/phone';
import { useEffect, useLayoutEffect, useState } from 'react';
import { useStore } from '../../core/session/useStore';

/** By supplier. The home tab is mounted again each time the user opens it, and would forget this. */
const rooms = new Map<string, boolean>();

/**
 * Whether to leave room for banners above the menu. Until the server answers, this is the stored result of
 * the last load, so that the menu doesn't move. Undefined until the phone has read it.
 */
export function useBannerRoom(hasBanners: boolean | undefined): boolean | undefined {
  const key = `homeBanners ${useStore('userInfo').account}`;
  const [hasRoom, setRoom] = useState(rooms.get(key));

  useEffect(() => {
    if (hasRoom !== undefined) return;
    storage
      .getItem(key)
      .catch(() => null)
      .then(kept => setRoom(known => known ?? kept === 'true'));
  }, []);

  useLayoutEffect(() => {
    if (hasBanners === undefined) return;
    // The menu moves while the user may be about to tap it.
    if (hasRoom === !hasBanners) restTouches();
    setRoom(hasBanners);
    rooms.set(key, hasBanners);
    storage.setItem(key, hasBanners).catch(() => {});
  }, [hasBanners]);

  return hasRoom;
}
