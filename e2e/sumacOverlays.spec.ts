/*
 * Opens the popovers, menus, dialogs, toasts and sheets of the sumac kit and checks where they
 * appear and that they go away. Boxes are measured in the viewport: popovers are compared with
 * their triggers through a table of placements, menus by the edge they share with the trigger.
 * What opens is mostly looked up in the whole page, while the triggers are looked up inside one
 * release. Each layer has to be gone before the next step relies on a free screen.
 */
import { expect, hasTold, type Locator, test } from './fixtures';

/**
 * Adds the far edges and both centres to the box: middle is the horizontal centre, centre the
 * vertical one. A box at x 10 with a width of 40 has its right edge at 50 and its middle at 30.
 */
const boxOf = async (target: Locator) => {
  const { x, y, width, height } = (await target.boundingBox())!;
  return {
    left: x,
    top: y,
    right: x + width,
    bottom: y + height,
    middle: x + width / 2,
    centre: y + height / 2,
  };
};
/**
 * The keys of this type are the sides that the table of placements may name, so a side has to
 * exist in boxOf first.
 */
type Box = Awaited<ReturnType<typeof boxOf>>;

const gap = 8;
/** For each placement, how to measure the gap, and on which side the trigger and the bubble are aligned. */
const placements: Record<string, [(trigger: Box, bubble: Box) => number, keyof Box]> = {
  topLeft: [(trigger, bubble) => trigger.top - bubble.bottom, 'left'],
  top: [(trigger, bubble) => trigger.top - bubble.bottom, 'middle'],
  topRight: [(trigger, bubble) => trigger.top - bubble.bottom, 'right'],
  bottomLeft: [(trigger, bubble) => bubble.top - trigger.bottom, 'left'],
  bottom: [(trigger, bubble) => bubble.top - trigger.bottom, 'middle'],
  bottomRight: [(trigger, bubble) => bubble.top - trigger.bottom, 'right'],
  leftTop: [(trigger, bubble) => trigger.left - bubble.right, 'top'],
  left: [(trigger, bubble) => trigger.left - bubble.right, 'centre'],
  leftBottom: [(trigger, bubble) => trigger.left - bubble.right, 'bottom'],
  rightTop: [(trigger, bubble) => bubble.left - trigger.right, 'top'],
  right: [(trigger, bubble) => bubble.left - trigger.right, 'centre'],
  rightBottom: [(trigger, bubble) => bubble.left - trigger.right, 'bottom'],
};

for (const release of ['older', 'newer']) {
  test(`${release} popovers open beside their triggers, also at the edges of the screen`, async ({
    page,
  }) => {
    await page.goto('/gallery?kit=sumac&name=Popover');
    for (const [placement, [distance, shared]] of Object.entries(placements)) {
      const trigger = page.getByTestId(`release-${release}`).getByText(placement, { exact: true });
      await trigger.click();
      const items = page.getByRole('menuitem');
      await expect(items).toHaveCount(2);
      // Measured after the click, because clicking may scroll the page and move the trigger.
      const [at, first, last] = [await boxOf(trigger), await boxOf(items.first()), await boxOf(items.last())];
      const left = Math.min(first.left, last.left);
      const right = Math.max(first.right, last.right);
      // The bubble is put together from its two items, whether they stand side by side or one
      // below the other. Items from 100 to 160 and from 160 to 220 give 100, 220 and a middle of
      // 160. The top comes from the first item.
      const bubble = {
        ...first,
        left,
        right,
        middle: (left + right) / 2,
        bottom: last.bottom,
        centre: (first.top + last.bottom) / 2,
      };
      // The difference has to stay below half a pixel. The placement is passed as a message, so a
      // failure in the loop names its case.
      expect(distance(at, bubble), placement).toBeCloseTo(gap, 0);
      expect(bubble[shared], placement).toBeCloseTo(at[shared], 0);
      await items.first().click();
      await expect(items).toHaveCount(0);
      // A mask that is still there would catch the click on the next trigger.
      await expect(page.getByTestId('popup-mask')).toHaveCount(0);
    }
  });

  test(`${release} menus slide out of their trigger's edge, one at a time`, async ({ page }) => {
    await page.goto('/gallery?kit=sumac&name=DropMenu');
    const trigger = (name: string) => page.getByTestId(`release-${release}`).getByRole('button', { name });
    const edge = async (text: string, side: 'top' | 'bottom') =>
      Math.round((await boxOf(page.getByRole('radio', { name: text })))[side]);

    await trigger('来源').click();
    // The trigger's edge is read once, the menu's at each poll, until the slide has ended and the
    // two meet.
    await expect.poll(() => edge('全部来源', 'top')).toBe(Math.round((await boxOf(trigger('来源'))).bottom));

    // The next one opens while the first is still moving, and stays.
    await trigger('状态').click();
    await expect(trigger('来源')).toHaveAttribute('aria-expanded', 'false');
    await page.getByRole('radio', { name: '门店订单' }).click();
    await page.getByRole('button', { name: '确定' }).click();
    // The trigger takes the name of the chosen option, so it has to be found by its new name.
    await expect(trigger('门店订单')).toHaveAttribute('aria-expanded', 'false');

    await trigger('向上').click();
    // This menu opens upwards, so it is the lower edge of its last option that has to meet the top
    // of the trigger.
    await expect.poll(() => edge('水产', 'bottom')).toBe(Math.round((await boxOf(trigger('向上'))).top));
    await page.getByTestId('drop-menu-mask').click({ position: { x: 10, y: 10 } });
    await expect(page.getByRole('radio')).toHaveCount(0);
  });

  test(`${release} dialogs, toasts and sheets open and close`, async ({ page }) => {
    const kit = page.getByTestId(`release-${release}`);
    await page.goto('/gallery?kit=sumac&name=Dialog');
    await kit.getByText('确认').click();
    const dialog = page.getByRole('dialog', { name: '服务协议和隐私政策' });
    await expect(dialog).toBeInViewport({ ratio: 1 });
    // On a phone as narrow as the box, the page is still visible beside it.
    await page.setViewportSize({ width: 320, height: 568 });
    await expect.poll(async () => (await dialog.boundingBox())?.x).toBeGreaterThan(10);
    // The size stays with the page for the rest of the test, so it is set back before the next
    // steps.
    await page.setViewportSize({ width: 375, height: 812 });
    await dialog.getByText('取消').click();
    await expect(dialog).toHaveCount(0);

    await page.goto('/gallery?kit=sumac&name=Toast');
    await kit.getByText('提交').click();
    await hasTold(page, '正在提交');
    await hasTold(page, '提交成功');
    await expect(page.getByRole('alert')).toHaveCount(0);

    await page.goto('/gallery?kit=sumac&name=ActionSheet');
    await kit.getByText('长列表').click();
    const lastRow = page.getByRole('button', { name: '20 号仓' });
    // The row has to start outside the viewport. Otherwise the test wouldn't show that a long list
    // can be scrolled to its end.
    await expect(lastRow).not.toBeInViewport();
    await lastRow.scrollIntoViewIfNeeded();
    await lastRow.click();
    await expect(lastRow).toHaveCount(0);
  });
}
