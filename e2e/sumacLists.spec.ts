/*
 * Drags rows and lists of the sumac kit and chooses ranges in its two calendars. The swipe and
 * refresh tests run for each release with mouse and finger: they note a resting position first,
 * then compare the moved and the returned row with it. Each calendar has its own test, because the
 * older one closes after the second day while the newer one waits for a confirmation.
 */
import { dragByFinger, dragByMouse } from './drag';
import { expect, type Locator, test } from './fixtures';

/**
 * An element without a box gives NaN, which equals no real position, so a poll keeps trying
 * instead of failing with an exception.
 */
const leftOf = async (target: Locator) => Math.round((await target.boundingBox())?.x ?? Number.NaN);
const topOf = async (target: Locator) => Math.round((await target.boundingBox())?.y ?? Number.NaN);

/**
 * Waits until a row is below a certain place while the list shows a text. Runs in the page, because the
 * moment may be too short for the test.
 */
const whileItSays = async (list: Locator, words: string, row: Locator, place: number) =>
  list.evaluate(
    (element, [text, top, node]) =>
      new Promise<void>(resolve => {
        // Looks once per frame, and both conditions have to hold in the same frame. There is no
        // time limit here: if they never do, only the timeout of the test ends the wait.
        const look = () => {
          const isSaid = element.textContent?.includes(text);
          if (isSaid && node!.getBoundingClientRect().top > top) resolve();
          else requestAnimationFrame(look);
        };
        look();
      }),
    [words, place, await row.elementHandle()] as const,
  );

for (const release of ['older', 'newer']) {
  test.describe(`${release} release`, () => {
    for (const [means, drag] of Object.entries({ mouse: dragByMouse, finger: dragByFinger })) {
      test(`a row dragged aside by ${means} opens, and its action closes it`, async ({ page }) => {
        await page.goto('/gallery?kit=sumac&name=SwipeAction');
        const kit = page.getByTestId(`release-${release}`);
        const row = kit.getByText('Drag me to either side');
        const closed = await leftOf(row);
        await drag(page, row, { dx: -170 });
        await expect(kit.getByTestId('swipe-last')).toHaveText('open right');
        // The row rests 150 pixels to the left, although the drag was 170 long, so it settles at a
        // fixed width.
        await expect.poll(() => leftOf(row)).toBe(closed - 150);
        await kit.getByText('Delete').first().click();
        await expect(kit.getByTestId('swipe-last')).toHaveText('closed right');
        await expect.poll(() => leftOf(row)).toBe(closed);
      });

      test(`a list pulled down by ${means} refreshes and comes back`, async ({ page }) => {
        await page.goto('/gallery?kit=sumac&name=PullRefresh');
        const kit = page.getByTestId(`release-${release}`);
        const list = kit.getByTestId('pull-both');
        const first = list.getByText('Row 1', { exact: true });
        await list.scrollIntoViewIfNeeded();
        // Measured after scrolling into view, because that scroll would otherwise count as
        // movement of the row.
        const rest = await topOf(first);
        // Started before the drag and awaited after it. Awaited here, it would block, since
        // nothing has pulled the list yet; started later, it could miss a short refresh.
        const makesRoom = whileItSays(list, 'Refreshing…', first, rest + 40);
        await drag(page, list, { dy: 150 });
        await makesRoom;
        await expect.poll(() => topOf(first)).toBe(rest);
        // After a refresh, the list can still be scrolled.
        await drag(page, list, { dy: -100 });
        // The limit of 60 leaves room for the part of the 100 pixels that passes before the list
        // starts to move.
        await expect.poll(() => topOf(first)).toBeLessThan(rest - 60);
      });
    }
  });
}

test('the older calendar opens at a press, changes its months and closes after a range is chosen', async ({
  page,
}) => {
  await page.goto('/gallery?kit=sumac&name=CalendarAlert');
  const kit = page.getByTestId('release-older');
  await kit.getByText('Choose range').click();
  const months = page.getByText(/^\d{4}年\d\d月$/);
  // The newer calendar on the page shows this month too.
  await expect(months).toHaveCount(2);
  // The month is read from the page rather than computed, so the test works on any date.
  const thisMonth = await months.last().textContent();
  await page.getByLabel('下个月').last().click();
  await expect(months.last()).not.toHaveText(String(thisMonth));
  await page.getByLabel('上个月').last().click();
  await expect(months.last()).toHaveText(String(thisMonth));
  // Later months are added below this one when the list reaches them.
  await page.getByText('18', { exact: true }).nth(1).click();
  // The earlier day is pressed second, yet the result has to begin with it: the calendar puts the
  // two ends in order.
  await page.getByText('11', { exact: true }).nth(1).click();
  await expect(months).toHaveCount(1);
  await expect(kit.getByTestId('older-chosen')).toHaveText(/\/11 – .*\/18$/);
});

test('the newer calendar passes its range to the caller, who closes it', async ({ page }) => {
  await page.goto('/gallery?kit=sumac&name=CalendarAlert');
  const kit = page.getByTestId('release-newer');
  await kit.getByText('Range').click();
  // Lookups inside the popup can't hit the same days and labels elsewhere on the page.
  const sheet = page.getByTestId('popup');
  await sheet.getByLabel('下个月').click();
  await sheet.getByText('12', { exact: true }).click();
  await sheet.getByText('20', { exact: true }).click();
  await sheet.getByText('确认').click();
  await expect(sheet).toHaveCount(0);
  // Only the days are fixed. The month before them depends on the date of the run.
  await expect(kit.getByTestId('newer-chosen')).toHaveText(/\/12 – .*\/20$/);
});
