/*
 * Checks both directions between a navigator's tabs and its sections: a press on a tab scrolls to
 * its section, and scrolling selects the matching tab. Mouse and finger take the same path.
 */
import { dragByFinger, dragByMouse } from './drag';
import { expect, test } from './fixtures';

for (const [means, drag] of Object.entries({ mouse: dragByMouse, finger: dragByFinger })) {
  test(`a navigator follows the ${means} through its sections, and its tabs scroll to them`, async ({
    page,
  }) => {
    await page.goto('/gallery?kit=library&name=Navigator');
    const tab = (name: string) => page.getByRole('tab', { name }).first();
    const row = (text: string) => page.getByText(text, { exact: true }).first();
    const isSelected = (name: string) => expect(tab(name)).toHaveAttribute('aria-selected', 'true');
    // Measured once, before any scrolling, so `underBar` relies on the bar staying where it is.
    const bar = (await tab('商品').boundingBox())!;
    const underBar = (text: string) =>
      expect.poll(async () => (await row(text).boundingBox())!.y - bar.y - bar.height).toBeCloseTo(16, 0);

    await tab('参数').click();
    await underBar('参数 1');
    await isSelected('参数');
    // Scrolls back until the previous section reaches the bar.
    await drag(page, row('参数 2'), { dy: 120, hold: true });
    await isSelected('评价');
    // The last section is too short to reach the bar.
    await tab('说明').click();
    await expect(row('说明 2')).toBeInViewport();
    await isSelected('说明');
  });
}
