import type { Locator, Page } from '@playwright/test';

/**
 * Waits until no element has been added or removed for this time, because a phone ignores touches on new
 * content.
 */
export const rest = (page: Page, time = 600) =>
  page.evaluate(
    time =>
      new Promise<void>(resolve => {
        const finish = () => {
          changes.disconnect();
          resolve();
        };
        let timer = setTimeout(finish, time);
        const changes = new MutationObserver(() => {
          clearTimeout(timer);
          timer = setTimeout(finish, time);
        });
        changes.observe(document.body, { childList: true, subtree: true });
      }),
    time,
  );

const middleOf = async (target: Locator) => {
  const { x, y, width, height } = (await target.boundingBox())!;
  return { x: x + width / 2, y: y + height / 2 };
};

/** A double tap. Its timestamps are 0.1 s apart, however busy the machine is. */
export async function tapTwice(page: Page, target: Locator) {
  await target.click({ trial: true });
  // New content at the place of the last tap takes touches only after a while.
  await rest(page, 1000);
  const place = await middleOf(target);
  const session = await page.context().newCDPSession(page);
  const start = Date.now() / 1000 - 0.2;
  for (const timestamp of [start, start + 0.1]) {
    const touchPoints = [place];
    await session.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp });
    await session.send('Input.dispatchTouchEvent', {
      type: 'touchEnd',
      touchPoints: [],
      timestamp: timestamp + 0.03,
    });
  }
  await session.detach();
}
