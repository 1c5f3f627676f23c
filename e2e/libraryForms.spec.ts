/*
 * Checks three form elements of the gallery under iOS: a text with a tag in front, an example
 * picture, and an object editor. Each test loads its own page through `open`, so none depends on
 * what another one typed.
 */
import { expect, test } from './fixtures';

const open = (name: string) => `/gallery?kit=library&name=${name}&os=ios`;

test('a tag’s text begins after its label, and backspace in the empty text deselects the tag', async ({
  page,
}) => {
  await page.goto(open('TagInput'));
  const demo = page.getByTestId(/^gallery-/);
  await demo.getByText('分量足', { exact: true }).last().scrollIntoViewIfNeeded();
  const words = demo.getByLabel('品质好', { exact: true });
  await words.click({ position: { x: 5, y: 10 } });
  await page.keyboard.type('新鲜！');
  // The value begins with spaces that make room for the label. The click at the left edge must
  // still put the typed text behind them.
  await expect(words).toHaveValue(/^ +新鲜！番茄很新鲜，客户都说好$/);
  // The spaces don't count: 3 typed characters and the 11 that were there make 14.
  await expect(demo.getByText('14/60')).toBeVisible();
  await words.press('ControlOrMeta+a');
  await words.press('Backspace');
  await expect(demo.getByText('0/60')).toBeVisible();
  // The first Backspace only empties the text. The second one finds nothing to delete and takes
  // the tag away.
  await words.press('Backspace');
  await expect(words).toHaveCount(0);
  await expect(demo.getByPlaceholder('说说这批货')).toBeVisible();
});

test('an example opens full screen at its own picture', async ({ page }) => {
  await page.goto(open('Form'));
  await page.getByLabel('箱内货品').click();
  const pictures = page.getByLabel('关闭图片');
  // The example belongs to the second picture, so the first one must be out of sight.
  await expect(pictures.nth(1)).toBeInViewport({ ratio: 0.9 });
  await expect(pictures.first()).not.toBeInViewport();
  await pictures.nth(1).click();
  await expect(pictures).toHaveCount(0);
});

test('the object editor returns the changes, and stays open for a text that can’t be read', async ({
  page,
}) => {
  await page.goto(open('MultiInput'));
  await page.getByText('编辑番茄').click();
  const sheet = page.getByRole('dialog');
  // An unfinished array can't be parsed, so the confirmation is refused. The grade chosen
  // meanwhile must survive that and appear in the final result.
  await sheet.getByLabel('规格').fill('[5,');
  await sheet.getByText('一级').click();
  await page.getByText('特级').click();
  await sheet.getByText('确认').click();
  await expect(sheet).toBeVisible();
  await sheet.getByLabel('规格').fill('[5]');
  await sheet.getByText('确认').click();
  await expect(page.getByText('"grade":"特级","sizes":[5]')).toBeVisible();
});
