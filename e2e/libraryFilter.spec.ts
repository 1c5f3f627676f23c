/*
 * Runs the gallery's Filter page through one scenario, by finger under iOS and by mouse under
 * Android. It narrows the list by category, then sets a slider and scrolls the panel, and reads
 * the outcome from the count of goods and the parameters shown on the page. The steps share a
 * single page load, so each relies on the filters set before it.
 */
import { dragByFinger, dragByMouse } from './drag';
import { expect, test } from './fixtures';

const systems = {
  ios: { means: 'finger', drag: dragByFinger },
  android: { means: 'mouse', drag: dragByMouse },
};

for (const [os, { means, drag }] of Object.entries(systems)) {
  test(`a list follows its filters, by ${means} on ${os}`, async ({ page }) => {
    await page.goto(`/gallery?kit=library&name=Filter&os=${os}`);
    const entry = (name: string) => page.getByRole('button', { name, exact: true }).first();
    const confirm = page.getByText('确认筛选');
    /** Repeats the press, because the bar ignores presses that follow too soon. */
    const open = (name: string) =>
      expect(async () => {
        // The inner wait is short, so that an ignored press is soon followed by another one.
        await entry(name).click();
        await expect(confirm).toBeVisible({ timeout: 500 });
      }).toPass();
    const sent = (params: string) => expect(page.getByText(params)).toBeVisible();
    await expect(page.getByText('共 14 种商品')).toBeVisible();

    await open('品类');
    await page.getByText('蔬菜', { exact: true }).click();
    await page.getByText('水果', { exact: true }).click();
    await confirm.click();
    await expect(page.getByText('共 5 种商品')).toBeVisible();

    // Dragging a slider's thumb doesn't scroll the panel.
    await open('全部区域');
    const title = page.getByText('华北', { exact: true }).last();
    const place = await title.boundingBox();
    // The path also leads 150 upward, so an unchanged title proves that the thumb kept the whole
    // movement to itself.
    await drag(page, page.getByText('60%').first(), { dx: 75, dy: -150 });
    await expect(page.getByText('70%').first()).toBeVisible();
    expect(await title.boundingBox()).toEqual(place);
    await drag(page, title, { dy: -80, hold: true });
    // The scroll may lag behind the finger, so the position is polled. More than 50 of the 80 is
    // enough.
    await expect.poll(async () => (await title.boundingBox())!.y).toBeLessThan(place!.y - 50);
    await confirm.click();
    await sent('"rate0":["70","100"]');
  });
}
