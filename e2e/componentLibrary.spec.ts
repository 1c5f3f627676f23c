/*
 * Tries the sliders, a draggable button and the figures of a store from the library kit, each with
 * the mouse and with a finger. `open` loads a demo and holds the test back until a slider has
 * taken its final place, because a drag that began earlier would start from the wrong position.
 * The tests then judge a drag by the texts and positions it leaves behind.
 */
import { dragByFinger, dragByMouse } from './drag';
import { expect, type Page, test } from './fixtures';

const open = async (page: Page, name: string) => {
  await page.goto(`/gallery?kit=library&name=${name}`);
  // The slider measures its bar after the page has settled. The thumb is then at a fifth of 287 points.
  const centre = async () => {
    const { x, width } = (await page.getByText('20', { exact: true }).boundingBox())!;
    return x + width / 2;
  };
  // The centre should be at 36 + 57.4 = 93.4, and a precision of 0 digits accepts less than half a
  // point of difference.
  await expect.poll(centre).toBeCloseTo(36 + 287 / 5, 0);
};

for (const [means, drag] of Object.entries({ mouse: dragByMouse, finger: dragByFinger })) {
  test(`the thumbs of a slider follow the ${means} and stop at each other`, async ({ page }) => {
    await open(page, 'SeekBar');
    // 250 of 287 points are about 87 units, so the thumb would go from 20 to 107, but the other
    // thumb stops it at 80. The 40 points downwards show that the finger may leave the bar.
    await drag(page, page.getByText('20', { exact: true }), { dx: 250, dy: 40 });
    await expect(page.getByText('80 – 80')).toBeVisible();
    // Both thumbs now read 80, and the last one is the end thumb. Its 200 points would take it to
    // about 150, so it stops at 100.
    await drag(page, page.getByText('80', { exact: true }).last(), { dx: 200 });
    await expect(page.getByText('80 – 100')).toBeVisible();
    // At the end of the bar the start thumb can be taken back.
    await drag(page, page.getByText('80', { exact: true }), { dx: 200 });
    await expect(page.getByText('100 – 100')).toBeVisible();
    // The full length of the bar takes the start thumb from 100 to exactly 0.
    await drag(page, page.getByText('100', { exact: true }).first(), { dx: -287 });
    await expect(page.getByText('0 – 100', { exact: true })).toBeVisible();
  });

  test(`a thumb released by the ${means} snaps to a free step`, async ({ page }) => {
    await open(page, 'StepSeekBar');
    const first = page.getByText('小', { exact: true }).first();
    const place = (await first.boundingBox())!.x;
    // 20 points are too few to reach the next step, so the thumb has to return to the very place
    // measured before.
    await drag(page, first, { dx: 20 });
    await expect(page.getByText('left 0 小')).toBeVisible();
    await expect.poll(async () => (await first.boundingBox())!.x).toBe(place);
    await drag(page, first, { dx: 320 });
    await expect(page.getByText('left 3 特大')).toBeVisible();
    // With a single step, neither thumb moves.
    await drag(page, page.getByText('小', { exact: true }).last(), { dx: 100 });
    await expect(page.getByText('right 0 小')).toBeVisible();
  });

  test(`a button dragged by the ${means} springs to a side; only a tap presses it`, async ({ page }) => {
    await open(page, 'Draggable');
    // The label names the side where the button rests, so after the drag it has to be found by its
    // new text.
    await drag(page, page.getByText('right', { exact: true }), { dx: -170, dy: -40 });
    const button = page.getByText('left', { exact: true });
    const centre = async () => {
      const { x, width } = (await button.boundingBox())!;
      return x + width / 2;
    };
    // The demo's page begins 16 points from the left.
    await expect.poll(centre).toBeCloseTo(16 + 12 + 20, 0);
    // A tap makes it 80 wide.
    await button.click();
    // The left edge stays at 28 while the width grows from 40 to 80, which moves the centre from
    // 48 to 68. The 48 before the tap shows that the drag had not pressed the button.
    await expect.poll(centre).toBeCloseTo(16 + 12 + 40, 0);
  });

  test(`the figures of a store scroll with the ${means}`, async ({ page }) => {
    await page.goto('/gallery?kit=library&name=Store');
    const last = page.getByText('客诉', { exact: true }).first();
    // Without this check, the one after the drag could pass although nothing had scrolled.
    await expect(last).not.toBeInViewport();
    await drag(page, page.getByText('客单价', { exact: true }).first(), { dx: -150 });
    await expect(last).toBeInViewport();
  });
}
