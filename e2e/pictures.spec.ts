import { dragByFinger } from './drag';
import { expect, test } from './fixtures';
import { tapTwice } from './touch';

const large = '<svg xmlns="http://www.w3.org/2000/svg" width="1000" height="1600"/>';

for (const os of ['android', 'ios']) {
  test(`${os}: a picture at its natural size can be moved both ways`, async ({ page }) => {
    await page.route('**/large.svg', call => call.fulfill({ contentType: 'image/svg+xml', body: large }));
    const breach = JSON.stringify({ id: 1, picPath: 'http://localhost/large.svg' });
    await page.goto(`/?os=${os}&login=13800000001&open=StatisticalFineOrder&params=${breach}`);
    await page.getByLabel('查看图片').click();
    const picture = page.getByTestId('preview');
    await tapTwice(page, picture);
    await expect.poll(async () => (await picture.boundingBox())!.width).toBe(1000);

    const before = (await picture.boundingBox())!;
    const window = page.getByRole('dialog');
    await dragByFinger(page, window, { dx: -150, hold: true });
    await dragByFinger(page, window, { dy: -150, hold: true });
    const after = (await picture.boundingBox())!;
    expect(after.x).toBeLessThan(before.x - 100);
    expect(after.y).toBeLessThan(before.y - 100);
  });
}
