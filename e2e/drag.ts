import type { CDPSession, Locator, Page } from '@playwright/test';
import { rest } from './touch';

export interface Pull {
  dx?: number;
  dy?: number;
  /** Holds still before the release, so that the content doesn't scroll on. */
  hold?: boolean;
}

/** Sends a touch or mouse event at a place. `timestamp` is in seconds. */
type Touch = (
  session: CDPSession,
  what: 'down' | 'move' | 'up',
  place: { x: number; y: number; timestamp: number },
) => Promise<unknown>;

/**
 * Drags in ten steps of 16 ms. The events have their own timestamps, so the speed doesn't depend on how busy
 * the machine is.
 */
const dragging =
  (touch: Touch) =>
  async (page: Page, target: Locator, { dx = 0, dy = 0, hold = false }: Pull) => {
    // Waits until the target is there and the page has settled.
    await target.waitFor();
    await rest(page);
    const box = await target.boundingBox();
    if (!box) throw new Error('nothing to drag there');
    const session = await page.context().newCDPSession(page);
    // The timestamps start in the past, so that none is in the future. Before the page's own start, they
    // would count as 0.
    await page.waitForFunction(() => performance.now() > 600);
    const start = Date.now() / 1000 - 0.5;
    const at = (step: number, later = 0) => ({
      x: box.x + box.width / 2 + (dx * step) / 10,
      y: box.y + box.height / 2 + (dy * step) / 10,
      timestamp: start + step * 0.016 + later,
    });
    await touch(session, 'down', at(0));
    for (let step = 1; step <= 10; step += 1) {
      await touch(session, 'move', at(step));
      // The browser merges all moves within one frame.
      await page.evaluate(() => new Promise(requestAnimationFrame));
    }
    await touch(session, 'up', at(10, hold ? 0.3 : 0.001));
    await session.detach();
  };

const mouseEvents = { down: 'mousePressed', move: 'mouseMoved', up: 'mouseReleased' } as const;
const touchEvents = { down: 'touchStart', move: 'touchMove', up: 'touchEnd' } as const;

export const dragByMouse = dragging((session, what, place) =>
  session.send('Input.dispatchMouseEvent', {
    type: mouseEvents[what],
    button: 'left',
    buttons: what === 'up' ? 0 : 1,
    clickCount: 1,
    ...place,
  }),
);

export const dragByFinger = dragging((session, what, { x, y, timestamp }) =>
  session.send('Input.dispatchTouchEvent', {
    type: touchEvents[what],
    touchPoints: what === 'up' ? [] : [{ x, y }],
    timestamp,
  }),
);
