import type { Locator, Page } from '@playwright/test';

export interface Pull {
  dx?: number;
  dy?: number;
  /** Holds still before letting go, so that the content doesn't fly on. */
  hold?: boolean;
}

async function centreOf(target: Locator) {
  const box = await target.boundingBox();
  if (!box) throw new Error('nothing to drag there');
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

export async function dragByMouse(page: Page, target: Locator, { dx = 0, dy = 0, hold = false }: Pull) {
  const { x, y } = await centreOf(target);
  await page.mouse.move(x, y);
  await page.mouse.down();
  for (let step = 1; step <= 10; step += 1) await page.mouse.move(x + (dx * step) / 10, y + (dy * step) / 10);
  if (hold) await page.evaluate(() => new Promise(done => setTimeout(done, 120)));
  await page.mouse.up();
}

export async function dragByFinger(page: Page, target: Locator, { dx = 0, dy = 0, hold = false }: Pull) {
  const { x, y } = await centreOf(target);
  const session = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', part?: number) =>
    session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: part === undefined ? [] : [{ x: x + dx * part, y: y + dy * part }],
    });
  await send('touchStart', 0);
  for (let step = 1; step <= 10; step += 1) await send('touchMove', step / 10);
  if (hold) await page.evaluate(() => new Promise(done => setTimeout(done, 120)));
  await send('touchEnd');
}
