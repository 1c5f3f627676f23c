/*
 * Exercises the app kit of the gallery in a browser: a chart, a ring, a paged list, an uploader, a
 * calendar and a web view, each opened by its name in the address. The tests share no state, since
 * each one loads its own page and then touches what is shown there. Drags come from the two drag
 * helpers. Short messages are awaited through `hasTold`, which also finds those that have already
 * disappeared, and the imported `test` also fails when a page throws an error.
 */
import { dragByFinger, dragByMouse } from './drag';
import { expect, hasTold, test } from './fixtures';

for (const [means, drag] of Object.entries({ mouse: dragByMouse, finger: dragByFinger })) {
  test(`a chart of 1000 points follows the ${means}, and its box stays on the canvas`, async ({ page }) => {
    await page.goto('/gallery?name=Chart&kit=app');
    const canvas = page.getByTestId('1000个报价').getByTestId('chart-touch');
    const box = page.getByText(/^番茄（新发地）: [\d.]+ 元\/斤$/).locator('..');
    const touched = page.getByTestId('touched');
    const dates: string[] = [];
    // Each drag begins at the centre of the canvas, so `dx` is also the distance from there to its
    // end. The outer values come nearest to the sides, where the box would first leave the canvas.
    for (const dx of [-200, -60, 30, 200]) {
      await drag(page, canvas, { dx });
      await expect(box).toBeVisible();
      // A hidden element has no bounding box, so the `!` relies on the box having just been seen.
      const [inner, outer] = [(await box.boundingBox())!, (await canvas.boundingBox())!];
      expect(inner.x).toBeGreaterThanOrEqual(outer.x);
      expect(inner.x + inner.width).toBeLessThanOrEqual(outer.x + outer.width);
      // The box must name the point that the page itself reports, so a box that moves but keeps
      // its old contents fails.
      await expect(box).toContainText((await touched.textContent())!);
      dates.push((await touched.textContent())!);
    }
    expect(dates[0]).toBe('05-17 06:00');
    expect(dates[3]).toBe('06-27 21:00');
    // A chart that stuck to one point for two of the drags would leave fewer than four dates.
    expect(new Set(dates).size).toBe(4);
  });
}

test('a slice of a ring is chosen and described in its middle', async ({ page }) => {
  await page.goto('/gallery?name=Chart&kit=app');
  const ring = page.getByTestId('反馈分类');
  await expect(ring.getByText('全部反馈')).toBeVisible();
  // `force` skips the check that the path itself lies under the pointer at the centre of its
  // bounding box. The second click on the same slice takes the choice back, so the total returns.
  await ring.locator('path').nth(1).click({ force: true });
  await expect(ring.getByText('品质问题')).toBeVisible();
  await ring.locator('path').nth(1).click({ force: true });
  await expect(ring.getByText('全部反馈')).toBeVisible();
});

test('a paged list loads to its end, refreshes, and offers to try again after a failure', async ({
  page,
}) => {
  await page.goto('/gallery?name=RefreshList&kit=app');
  const list = page.getByTestId('stock-in');
  // Scrolls as far as the list reaches now and reports at once whether the end mark is there. Each
  // loaded page makes the list longer, so the function has to be polled: one call only gets to the
  // end of what is loaded.
  const toEnd = async () => {
    await list.evaluate(node => {
      node.scrollTop = node.scrollHeight;
    });
    return page.getByText('已加载全部').isVisible();
  };
  await expect(list.getByText('1', { exact: true })).toBeVisible();
  await expect.poll(toEnd).toBe(true);
  // Exactly one match also rules out a last page that was added twice.
  await expect(list.getByText('50', { exact: true })).toHaveCount(1);

  // The list still stands at its end, where a finger moving down would only scroll it back instead
  // of pulling it.
  await list.evaluate(node => {
    node.scrollTop = 0;
  });
  await dragByFinger(page, list, { dy: 250, hold: true });
  // Only the first page is left instead of all three.
  await expect(page.getByText('已加载全部')).toHaveCount(0);
  await expect(list.getByText('21', { exact: true })).toHaveCount(0);
  await expect(list.getByText('1', { exact: true })).toBeVisible();

  await page.getByText('没有', { exact: true }).click();
  await expect(page.getByText('暂无数据')).toBeVisible();
  await page.getByText('断网', { exact: true }).click();
  // Nothing has ended the simulated failure, so the second attempt fails as well and the offer
  // must still be there.
  await page.getByText('加载失败，点击重试').click();
  await expect(page.getByText('加载失败，点击重试')).toBeVisible();
});

test('a picture goes from the album to the upload server and back onto the screen', async ({ page }) => {
  await page.goto('/gallery?name=Uploader&kit=app');
  const licence = page.getByTestId('licence');
  await licence.getByRole('button').click();
  await page.getByText('从相册选择').click();
  await page.getByText('IMG_营业执照.jpg').click();
  await hasTold(page, '上传成功');
  const picture = licence.getByLabel('查看图片').locator('img');
  // The address must contain the upload path, so a preview of the local file would not pass.
  await expect(picture).toHaveAttribute('src', /\/images\/uploads\//);
  await licence.getByLabel('查看图片').click();
  await page.getByLabel('返回').click();

  const evidence = page.getByTestId('evidence');
  await evidence.getByText('添加图片').click();
  await page.getByText('拍照').click();
  await page.getByText('IMG_到货照片.png').click();
  // One addition gives 3, so the demo starts with two pictures. Deleting one then has to bring the
  // count down to 2.
  await expect(evidence.getByText('申诉图片 3/15')).toBeVisible();
  await evidence.getByLabel('删除图片1').click();
  await expect(evidence.getByText('申诉图片 2/15')).toBeVisible();
});

test('a range of days can be chosen only inside its bounds', async ({ page }) => {
  // Months count from 0, so 4 is May. The time is set before the page loads, so that the calendar
  // already starts with it.
  await page.clock.setFixedTime(new Date(2024, 4, 15, 12));
  await page.goto('/gallery?name=CalendarPopup&kit=app');
  await page.getByText('对账时间').click();
  await page.getByLabel('2024年5月3日').click();
  // An ordinary click would wait for a disabled day to become enabled, hence `force`. The click
  // must have no effect: if it counted, the range would end on the 20th and not on the 10th.
  await page.getByLabel('2024年5月20日').click({ force: true });
  await page.getByLabel('2024年5月10日').click();
  await expect(page.getByText('2024-05-03 至 2024-05-10').first()).toBeVisible();
});

test('the back arrow closes a web page, with or without a title', async ({ page }) => {
  await page.goto('/gallery?name=WebViewLite&kit=app');
  await page.getByTestId('有标题').getByLabel('返回').click();
  await page.getByTestId('没有标题').getByLabel('返回').click();
  // Both arrows report to the same counter, so 2 means that each of them worked.
  await expect(page.getByTestId('left')).toHaveText('返回了2次');
  await expect(page.getByTestId('不是网页').getByText('无法打开此页面')).toBeVisible();
  await expect(page.getByTestId('不是网页').locator('iframe')).toHaveCount(0);
});
