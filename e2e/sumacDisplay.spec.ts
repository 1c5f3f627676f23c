/*
 * Drives the tabs, carousel, notice bar, steps and cells of the sumac kit in the gallery page. The
 * tests in the loop run once for each pair of release and system: the address selects the system
 * and component, and a test id narrows the lookups to one release. Anything that slides or scrolls
 * is polled until it has the expected place or state. The two tests after the loop measure layout
 * once, without polling.
 */
import { dragByFinger, dragByMouse } from './drag';
import { expect, type Locator, test } from './fixtures';

/**
 * Rounds to whole pixels, so that fractions left by the layout don't make equal places differ. The
 * left edge counts from the viewport, so two places can be compared only if the page doesn't
 * scroll between the two reads.
 */
const place = (node: Locator) =>
  node.evaluate(element => {
    const { left, width } = element.getBoundingClientRect();
    return { left: Math.round(left), width: Math.round(width) };
  });

/**
 * An instant scroll is over when the call returns. With a smooth one, the next step could measure
 * or drag something that is still moving.
 */
const bringToMiddle = (node: Locator) =>
  node.evaluate(element => element.scrollIntoView({ block: 'center', behavior: 'instant' }));

// The systems report the end of a scroll differently: each release is tried on one of them.
for (const [release, os] of Object.entries({ older: 'android', newer: 'ios' })) {
  test.describe(`${release} release on ${os}`, () => {
    test('tabs and their panes move together', async ({ page }) => {
      await page.goto(`/gallery?os=${os}&kit=sumac&name=Tabs`);
      const kit = page.getByTestId(`release-${release}`);
      const tabs = kit.getByTestId('pager');
      const tab = (name: string) => tabs.getByRole('tab', { name });
      // The underline is found by its position as the last child of the tab list. An element added
      // after it would be measured in its place.
      const underline = tabs.getByRole('tablist').locator('> :last-child');
      /** The phone rounds the width of a text, and so of its line. */
      const liesUnder = (name: string) =>
        expect
          .poll(async () => {
            const [line, text] = [
              await place(underline),
              await place(tab(name).getByText(name, { exact: true })),
            ];
            // The larger of the two differences counts, so one limit covers both place and width.
            // A line at 101 with a width of 58 under a text at 100 with a width of 60 gives 2 and
            // has to wait.
            return Math.max(Math.abs(line.left - text.left), Math.abs(line.width - text.width));
          })
          .toBeLessThanOrEqual(1);

      await bringToMiddle(tabs);
      await liesUnder('概览');
      await tab('用户反馈').click();
      await expect(kit.getByTestId('pressed')).toHaveText('按了 用户反馈');
      const pane = tabs.getByText('用户反馈的内容');
      // The pane is read anew at each poll, but the expected value only once. The pane is in place
      // when it lies 16 pixels inside the left edge of the pager.
      await expect.poll(async () => (await place(pane)).left).toBe((await place(tabs)).left + 16);
      await liesUnder('用户反馈');

      // A drag to the right goes back one page, from the third tab to the second.
      await dragByFinger(page, pane, { dx: 200 });
      await expect(tab('经营效果')).toHaveAttribute('aria-selected', 'true');
      await liesUnder('经营效果');
      // The text still names the tab clicked before: a swipe changes the selection but isn't
      // reported as a press.
      await expect(kit.getByTestId('pressed')).toHaveText('按了 用户反馈');
    });

    test('titles and a carousel keep in step', async ({ page }) => {
      await page.goto(`/gallery?os=${os}&kit=sumac&name=Tabs`);
      const pair = page.getByTestId(`release-${release}`).getByTestId('in step');
      await bringToMiddle(pair);
      const shows = async (name: string) => {
        await expect(pair.getByRole('tab', { name })).toHaveAttribute('aria-selected', 'true');
        // With a ratio of 1, a page that is still partly outside the viewport doesn't count as
        // shown.
        await expect(pair.getByText(`${name}页`)).toBeInViewport({ ratio: 1 });
      };
      await pair.getByRole('tab', { name: '用户反馈' }).click();
      await shows('用户反馈');
      await dragByFinger(page, pair.getByText('用户反馈页'), { dx: 150 });
      await shows('经营效果');
      // The mouse has to turn the page as the finger did. Each drag goes back by one, so the two
      // lead from the last page to the first.
      await dragByMouse(page, pair.getByText('经营效果页'), { dx: 150 });
      await shows('概览');
    });

    test('a strip of tabs brings the pressed one into view', async ({ page }) => {
      // So narrow that the tabs don't fit, even with the narrow boxes of a computer without Chinese letters.
      await page.setViewportSize({ width: 220, height: 568 });
      await page.goto(`/gallery?os=${os}&kit=sumac&name=Tabs`);
      const strip = page.getByTestId(`release-${release}`).getByTestId('strip');
      await strip.getByRole('tab', { name: '部分到货' }).press('Enter');
      const { width } = page.viewportSize()!;
      // A quarter of 220 is 55, so it isn't enough that the tab is visible at the right end: the
      // strip has to scroll it towards its start.
      await expect
        .poll(async () => (await place(strip.getByRole('tab', { name: '部分到货' }))).left)
        .toBeLessThan(0.25 * width);
    });

    test('the underline stays with its tab when a title before it grows', async ({ page }) => {
      await page.goto(`/gallery?os=${os}&kit=sumac&name=Tabs`);
      const strip = page.getByTestId(`release-${release}`).getByTestId('strip');
      const title = strip.getByRole('tab', { name: '待发货' }).getByText('待发货');
      await title.click();
      // The text is changed directly in the DOM, so no press tells the tabs about it. The longer
      // title pushes the selected one to the right, and the underline has to follow.
      await strip.getByText('全部', { exact: true }).evaluate(node => {
        node.textContent = '全部的订单';
      });
      const underline = strip.getByRole('tablist').locator('> :last-child');
      await expect.poll(async () => (await place(underline)).left - (await place(title)).left).toBe(0);
    });

    test('in a single list, scrolling selects the tab', async ({ page }) => {
      await page.goto(`/gallery?os=${os}&kit=sumac&name=Tabs`);
      const spy = page.getByTestId(`release-${release}`).getByTestId('scrollspy');
      const selected = (name: string) =>
        expect(spy.getByRole('tab', { name })).toHaveAttribute('aria-selected', 'true');
      await bringToMiddle(spy);
      await dragByFinger(page, spy.getByText('概览的内容'), { dy: -120, hold: true });
      await selected('经营效果');
      // The last pane is too short to reach the top.
      await spy.getByRole('tab', { name: '用户反馈' }).click();
      // The selection has to follow the press here, although the scroll position alone would still
      // point to an earlier pane.
      await selected('用户反馈');
      await expect(spy.getByText('用户反馈的内容')).toBeInViewport({ ratio: 1 });
      await spy.getByRole('tab', { name: '概览' }).click();
      await selected('概览');
    });

    test('a carousel turns by finger and by code, and a swipe presses nothing', async ({ page }) => {
      await page.goto(`/gallery?os=${os}&kit=sumac&name=Carousel`);
      const kit = page.getByTestId(`release-${release}`);
      const carousel = kit.getByTestId('endless');
      await bringToMiddle(carousel);
      const told = kit.getByTestId('told');
      // A drag to the right on the first page goes back past the beginning, to the last of three
      // pages. Positions are told from 0 but titles count from 1, so 2 belongs to 第 3 页.
      await dragByFinger(page, carousel, { dx: 150 });
      await expect(told).toHaveText('停在 2');
      await expect(kit.getByTestId('pressed')).toHaveText('');
      // The second condition drops matches inside hidden copies. Without it, a page and its copy
      // could both match, and the expectation fails when it finds more than one element.
      const shows = (text: string) =>
        expect(carousel.getByText(text).and(carousel.locator(':not([aria-hidden] *)'))).toBeInViewport({
          ratio: 1,
        });
      await shows('第 3 页');
      // One step forward from position 2 wraps around to 0.
      await kit.getByRole('button', { name: '下一页' }).click();
      await expect(told).toHaveText('停在 0');
      await shows('第 1 页');
      await carousel.tap({ position: { x: 40, y: 40 } });
      await expect(kit.getByTestId('pressed')).toHaveText('按了 0');
      // Copies of the first and last page are hidden from screen readers, so each page is found once.
      await carousel.getByRole('button', { name: '第 2 页' }).press('Enter');
      await expect(kit.getByTestId('pressed')).toHaveText('按了 1');
      // Queries by role skip what is hidden from screen readers, so only the three real pages are
      // counted, not their copies.
      await expect(carousel.getByRole('button')).toHaveCount(3);
    });

    test('notices are shown one after another', async ({ page }) => {
      await page.goto(`/gallery?os=${os}&kit=sumac&name=NoticeBar`);
      const bar = page.getByTestId(`release-${release}`).getByTestId('turning');
      await bringToMiddle(bar);
      // The order starts at the second notice and ends at the first, so the bar also has to get
      // from its last notice back to its beginning.
      for (const text of ['第二条', '第三条', '第一条']) {
        await expect(bar.getByText(text).and(bar.locator(':not([aria-hidden] *)'))).toBeInViewport({
          ratio: 1,
        });
      }
    });
  });
}

test('the lines between steps connect their marks', async ({ page }) => {
  await page.goto('/gallery?kit=sumac&name=Steps');
  const box = async (node: Locator) => (await node.boundingBox())!;
  /** The centres of the marks 1 and 2, and the line between them. */
  const joined = async (steps: Locator) => {
    const [one, two] = await Promise.all(
      ['1', '2'].map(async text => {
        // The number is only the text inside a mark, so the lookup climbs to the parent and takes
        // the centre of that box.
        const { x, y, width, height } = await box(steps.getByText(text, { exact: true }).locator('..'));
        return { x: x + width / 2, y: y + height / 2 };
      }),
    );
    // The line is the last element of the first step.
    const first = steps.locator('> * > *').first();
    return { one: one!, two: two!, line: await box(first.locator('> :last-child')) };
  };

  const row = await joined(page.getByTestId('numbered'));
  // With 0 digits, toBeCloseTo accepts a difference below half a pixel. The line has to run from
  // centre to centre, not from edge to edge.
  expect(row.line.x).toBeCloseTo(row.one.x, 0);
  expect(row.line.x + row.line.width).toBeCloseTo(row.two.x, 0);
  expect(Math.abs(row.line.y - row.one.y)).toBeLessThanOrEqual(1);

  const column = await joined(page.getByTestId('column'));
  expect(column.line.y).toBeCloseTo(column.one.y, 0);
  expect(Math.abs(column.line.y + column.line.height - column.two.y)).toBeLessThanOrEqual(10);
  // Adding 0.5 goes from the left edge of a line one pixel wide to its middle.
  expect(Math.abs(column.line.x + 0.5 - column.one.x)).toBeLessThanOrEqual(0.5);
});

test('a long title of natural width doesn’t make its value wrap', async ({ page }) => {
  await page.goto('/gallery?kit=sumac&name=Cell');
  const values = page.getByText('12.00');
  // Waiting for the count comes first, because all() takes the matches of the moment and doesn't
  // wait. With no match yet, the loop below would check nothing.
  await expect(values).toHaveCount(2);
  for (const value of await values.all()) expect((await value.boundingBox())!.height).toBeLessThan(25);
});
