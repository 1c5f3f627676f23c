import { storage } from '@zv/host';
import { moved } from '@zv/phone';
import { useEffect, useLayoutEffect, useState } from 'react';
import { useStore } from '../../core/session/useStore';

/** By supplier: the home is built anew whenever its tab is chosen. */
const rooms = new Map<string, boolean>();

/**
 * Whether there is room for banners above the menu. Until the server answers, the supplier's last answer decides, so that
 * the menu stays in its place. Undefined while the phone still looks that up.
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
    // The menu slides under a finger that aims at it.
    if (hasRoom === !hasBanners) moved();
    setRoom(hasBanners);
    rooms.set(key, hasBanners);
    storage.setItem(key, hasBanners).catch(() => {});
  }, [hasBanners]);

  return hasRoom;
}
