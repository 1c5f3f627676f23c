/*
 * Checks the picture viewer with real touch gestures, on Android and iOS settings. One test opens
 * a picture larger than the screen from a fine's parameters, enlarges it and drags it along both
 * axes; the other spreads two fingers over the first of several pictures. Both measure the
 * bounding box, since the gestures show their effect in position and size.
 */
import { dragByFinger } from './drag';
import { expect, test } from './fixtures';
import { rest, tapTwice } from './touch';

const large = '<svg xmlns="http://www.w3.org/2000/svg" width="1000" height="1600"/>';

for (const os of ['android', 'ios']) {
  test(`${os}: a picture at its natural size can be moved in both directions`, async ({ page }) => {
    await page.route('**/large.svg', call => call.fulfill({ contentType: 'image/svg+xml', body: large }));
    const breach = JSON.stringify({ id: 1, picPath: 'http://localhost/large.svg' });
    await page.goto(`/?os=${os}&login=13800000001&open=StatisticalFineOrder&params=${breach}`);
    await page.getByLabel('查看图片').click();
    const picture = page.getByTestId('preview');
    await tapTwice(page, picture);
    // The double tap has worked once the width equals the 1000 pixels of the SVG, so the drags
    // start from a finished enlargement.
    await expect.poll(async () => (await picture.boundingBox())!.width).toBe(1000);

    const before = (await picture.boundingBox())!;
    const window = page.getByRole('dialog');
    await dragByFinger(page, window, { dx: -150, hold: true });
    await dragByFinger(page, window, { dy: -150, hold: true });
    const after = (await picture.boundingBox())!;
    // Each drag covers 150 pixels; 50 of them may be lost before the picture follows.
    expect(after.x).toBeLessThan(before.x - 100);
    expect(after.y).toBeLessThan(before.y - 100);
  });

  test(`${os}: two fingers enlarge one of several pictures without turning the page`, async ({ page }) => {
    await page.goto(`/gallery?kit=app&name=PicturePreview&os=${os}`);
    await page.getByText('打开').first().click();
    const pictures = page.getByLabel('关闭图片').locator('img');
    await rest(page);
    const session = await page.context().newCDPSession(page);
    // A finger's id is its position in the arguments, so a finger must keep its place from call to
    // call. Without fingers the list is empty, which lifts them all.
    const touch = async (type: 'touchStart' | 'touchMove' | 'touchEnd', ...fingers: number[]) => {
      const touchPoints = fingers.map((x, id) => ({ id, x, y: 400 }));
      await session.send('Input.dispatchTouchEvent', { type, touchPoints });
      await page.evaluate(() => new Promise(requestAnimationFrame));
    };
    await touch('touchStart', 250);
    await touch('touchStart', 250, 300);
    // The left finger moves from 250 to 50 while the right one stays at 300, so their distance
    // grows from 50 to 250 pixels.
    for (let x = 240; x >= 50; x -= 10) await touch('touchMove', x, 300);
    await touch('touchEnd');
    await rest(page);
    expect((await pictures.first().boundingBox())!.width).toBeGreaterThan(2 * 375);
    await expect(pictures.nth(1)).not.toBeInViewport();
  });
}
