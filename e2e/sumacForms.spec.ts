/*
 * Operates the pickers, fields, steppers, checkboxes, switches and popovers of the sumac kit by
 * finger, mouse and keyboard. The results are read from texts that the gallery page writes and
 * from the state of the controls themselves. The tests in the loop cover both releases, and the
 * last test only the newer one. Each test loads its page afresh, so no choice carries over to the
 * next.
 */
import { dragByFinger, dragByMouse } from './drag';
import { expect, test } from './fixtures';

/**
 * Height of a picker row in pixels. Both the length of the drag and the expected scroll position
 * come from it, so it has to match the picker.
 */
const rowHeight = 44;

for (const release of ['older', 'newer']) {
  test.describe(`${release} release`, () => {
    for (const [means, drag] of Object.entries({ mouse: dragByMouse, finger: dragByFinger })) {
      test(`a wheel turned by ${means} settles on a row and updates the next wheel`, async ({ page }) => {
        await page.goto('/gallery?kit=sumac&name=Picker');
        const kit = page.getByTestId(`release-${release}`);
        await kit.getByTestId('pickCol').first().scrollIntoViewIfNeeded();
        // Not quite a row: it has to find its place by itself.
        await drag(page, kit.getByTestId('pickCol').first(), { dy: -rowHeight - 20, hold: true });
        // The second wheel now shows a city of the new province, so its rows were replaced before
        // the result was told. The first wheel has to rest at exactly 2 * 44 = 88, not where the
        // drag let go.
        await expect(kit.getByTestId('chosen')).toHaveText('停在 四川 成都');
        await expect
          .poll(() =>
            kit
              .getByTestId('pickCol')
              .first()
              .evaluate(node => node.scrollTop),
          )
          .toBe(2 * rowHeight);
        await kit.getByTestId('confirm').click();
        await expect(kit.getByTestId('chosen')).toHaveText('完成 四川 成都');
      });
    }

    test('a wheel turned by the mouse wheel settles too', async ({ page }) => {
      await page.goto('/gallery?kit=sumac&name=Picker');
      const kit = page.getByTestId(`release-${release}`);
      await kit.getByTestId('pickCol').last().hover();
      // 30 pixels are less than a row of 44, so the wheel is left between two rows and has to move
      // on to the next one by itself.
      await page.mouse.wheel(0, 30);
      await expect(kit.getByTestId('chosen')).toHaveText('停在 湖南 湘潭');
    });

    test('a field is cleared by its mark', async ({ page }) => {
      await page.goto('/gallery?kit=sumac&name=SearchBar');
      const kit = page.getByTestId(`release-${release}`);
      const field = kit.getByPlaceholder('请输入搜索关键词').first();
      const mark = kit.getByRole('button', { name: '清除' });
      await mark.tap();
      await expect(field).toHaveValue('');
      // The mark exists only while the field has a text. Filling the field again brings it back
      // for the click by mouse.
      await expect(mark).toHaveCount(0);
      await field.fill('白菜');
      await mark.click();
      await expect(field).toHaveValue('');
    });

    test('a typed number is reported within its limits', async ({ page }) => {
      await page.goto('/gallery?kit=sumac&name=Stepper');
      const kit = page.getByTestId(`release-${release}`);
      await kit.getByRole('textbox').first().fill('120');
      await kit.getByRole('textbox').first().press('Enter');
      // The typed 120 is cut to the upper limit of 20. The next press gives 19, so the stepper
      // goes on from the limited number, not from the typed one.
      await expect(kit.getByTestId('last')).toHaveText('input 20');
      await kit.getByRole('button', { name: '减少' }).first().click();
      await expect(kit.getByTestId('last')).toHaveText('minus 19');
    });

    test('wheels, clear marks and popovers answer to the keyboard', async ({ page }) => {
      // A locator is looked up anew at each use, so this one can be made before the first page
      // loads and serves all three pages.
      const kit = page.getByTestId(`release-${release}`);
      await page.goto('/gallery?kit=sumac&name=Picker');
      // The arrow up leads to a later row, with the same result as a drag upwards by about a row.
      await kit.getByRole('slider').first().press('ArrowUp');
      await expect(kit.getByTestId('chosen')).toHaveText('停在 四川 成都');

      await page.goto('/gallery?kit=sumac&name=SearchBar');
      await kit.getByRole('button', { name: '清除' }).press('Enter');
      await expect(kit.getByPlaceholder('请输入搜索关键词').first()).toHaveValue('');

      await page.goto('/gallery?kit=sumac&name=Popover');
      await kit.getByRole('button', { name: 'bottom', exact: true }).press('Enter');
      // The menu is looked up in the whole page rather than inside the release.
      await page.getByRole('menuitem', { name: '编辑' }).press('Enter');
      await expect(page.getByRole('menuitem')).toHaveCount(0);
    });

    test('choices are made with the keyboard', async ({ page }) => {
      await page.goto('/gallery?kit=sumac&name=Checkbox');
      const kit = page.getByTestId(`release-${release}`);
      const banana = kit.getByRole('checkbox', { name: '香蕉' });
      await banana.focus();
      // The key goes to whatever has the focus, so the checkbox has to be focused first.
      await page.keyboard.press('Space');
      await expect(banana).toBeChecked();
      await expect(kit.getByText('已选：苹果、香蕉')).toBeVisible();
    });

    test('a switch slides over and back', async ({ page }) => {
      await page.goto('/gallery?kit=sumac&name=Switch');
      const toggle = page.getByTestId(`release-${release}`).getByTestId('switch');
      await expect(toggle).toBeChecked();
      await toggle.click();
      await expect(toggle).not.toBeChecked();
      // This check is repeated until it holds, so a colour that fades over has time to arrive.
      await expect(toggle).toHaveCSS('background-color', 'rgb(245, 245, 245)');
    });
  });
}

test('a single checkbox can be pressed beside its mark, one of a group only inside its row', async ({
  page,
}) => {
  await page.goto('/gallery?kit=sumac&name=Checkbox');
  const box = (name: string) => page.getByTestId('release-newer').getByRole('checkbox', { name });
  const lone = box('我已阅读并同意');
  // The point lies 10 pixels above the box. Force skips the check that the box itself would
  // receive the tap there.
  await lone.tap({ position: { x: 8, y: -10 }, force: true });
  await expect(lone).not.toBeChecked();
  const { height } = (await box('香蕉').boundingBox())!;
  // Two pixels above the lower edge still belongs to this row. If the next row reached beyond its
  // own edge, it could take the tap.
  await box('香蕉').tap({ position: { x: 8, y: height - 2 } });
  await expect(box('香蕉')).toBeChecked();
  await expect(box('橙子')).not.toBeChecked();
});
