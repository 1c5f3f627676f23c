/*
 * Follows the FlatPicker of the gallery from the first level to the chosen path. The tests cover
 * moving between levels by tab and by swipe, a long name next to other tabs, and a level whose
 * first request fails. Levels slide in, so the presses that depend on a new level wait until its
 * row is fully in view.
 */
import { dragByFinger, dragByMouse } from './drag';
import { expect, type Locator, test } from './fixtures';

/** Waits until the next level has slid in, because an earlier tap would miss the row. */
async function choose(row: Locator) {
  await expect(row).toBeInViewport({ ratio: 1 });
  await row.click();
}

for (const [os, drag] of Object.entries({ ios: dragByMouse, android: dragByFinger })) {
  test(`the flat picker leads through its levels; its pages follow tabs and swipes on ${os}`, async ({
    page,
  }) => {
    await page.goto(`/gallery?kit=library&name=FlatPicker&os=${os}`);
    await page.getByText('选择品类').click();
    const sheet = page.locator('[aria-modal]');
    const row = (name: string) => sheet.getByRole('button', { name, exact: true });
    const tab = (name: string) => sheet.getByRole('tab', { name, exact: true });
    const chosenTab = sheet.getByRole('tab', { selected: true });

    await row('蔬菜').click();
    await expect(row('叶菜')).toBeInViewport({ ratio: 1 });
    // A swipe to the right returns to the first level, where 鸡蛋 stands beside 蔬菜. The choice of 蔬菜
    // remains, so its tab is selected again.
    await drag(page, row('叶菜'), { dx: 250 });
    await expect(row('鸡蛋')).toBeInViewport({ ratio: 1 });
    await expect(chosenTab).toHaveText('蔬菜');
    await tab('请选择').click();
    await choose(row('叶菜'));
    await expect(row('菠菜')).toBeInViewport({ ratio: 1 });
    // The third level has no choice yet, so its tab carries the placeholder that the second
    // level's tab had before.
    await expect(chosenTab).toHaveText('请选择');
    await row('菠菜').click();
    await row('确定').click();
    await expect(page.getByText('已选：蔬菜 / 叶菜 / 菠菜')).toBeVisible();
    await expect(sheet).toHaveCount(0);
  });
}

test('a long name doesn’t cover the tabs beside it', async ({ page }) => {
  await page.goto('/gallery?kit=library&name=FlatPicker');
  await page.getByText('选择品类').click();
  const sheet = page.locator('[aria-modal]');
  await sheet.getByRole('button', { name: '蔬菜' }).click();
  await choose(sheet.getByRole('button', { name: '净菜' }));
  // Playwright refuses to click a point that another element covers, so this press fails if the
  // long name lies over the tab.
  await sheet.getByRole('tab', { name: '蔬菜' }).click();
  await expect(sheet.getByRole('tab', { selected: true })).toHaveText('蔬菜');
});

test('after a failed request, a press on the previous entry loads the level again', async ({ page }) => {
  await page.goto('/gallery?kit=library&name=FlatPicker');
  await page.getByText('选择城市').click();
  const row = (name: string) => page.getByRole('button', { name, exact: true });
  // The wait starts before the press. Started afterwards, it could miss the message.
  const failure = page.waitForEvent('console', message => message.text().includes('FlatPicker'));
  await row('上海市').click();
  await failure;
  // The picker must be back at the first level before the same entry is pressed again.
  await expect(row('上海市')).toBeInViewport({ ratio: 1 });
  await row('上海市').click();
  await choose(row('闵行区'));
  await row('确定').last().click();
  await expect(page.getByText('已选：上海市 / 闵行区')).toBeVisible();
});
