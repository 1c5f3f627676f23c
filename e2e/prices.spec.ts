/*
 * Goes through quoting a price: the daily limit, the correction of refused prices and the sheet's
 * place above a keyboard. Each test signs in by address, opens the 报价 page and then its 报价 tab,
 * and picks the first goods whose button carries the wanted label. The label counts the quotes
 * already given, so it both selects the goods and proves how many quotes arrived.
 */
import { expect, hasTold, test } from './fixtures';
import { withKeyboard } from './keyboard';
import { tapTwice } from './touch';

for (const os of ['android', 'ios']) {
  test(`a price is quoted up to the day’s limit on ${os}`, async ({ page }) => {
    await page.goto(`/?os=${os}&login=13800000001`);
    await page.getByText('我知道了').click();
    await page.getByText('报价', { exact: true }).click();
    await expect(page.getByText('￥3.25', { exact: true })).toBeVisible();
    await page.getByRole('tab', { name: '报价' }).first().click();

    const submit = page.getByRole('button', { name: '提交' });
    for (let given = 0; given < 4; given += 1) {
      // The prices run from 3.5 to 3.8. With 0.05 for transport the first one becomes 3.55, which
      // is why the check below can simply append a 5 to the price.
      const price = `3.${given + 5}`;
      // The first goods of the list.
      await page
        .getByRole('button', { name: `报价${given}/4` })
        .first()
        .click();
      await page.getByRole('textbox', { name: '裸价' }).fill(price);
      await page.getByRole('textbox', { name: '运费' }).fill('0.05');
      // A double tap sends only one quote.
      await tapTwice(page, submit);
      await expect(submit).toBeHidden();
      await expect(page.getByText(`￥${price}5`, { exact: true })).toBeVisible();
    }

    // At 4/4 the tap only brings a message, and the sheet stays closed.
    await page.getByRole('button', { name: '报价4/4' }).first().click();
    await hasTold(page, '报价次数已达上限');
    await expect(submit).toBeHidden();
  });
}

test('a refused price stays in the sheet, where it can be corrected', async ({ page }) => {
  await page.goto('/?login=13800000001');
  await page.getByText('我知道了').click();
  await page.getByText('报价', { exact: true }).click();
  await page.getByRole('tab', { name: '报价' }).first().click();
  await page.getByRole('button', { name: '不限次报价' }).first().click();
  const price = page.getByRole('textbox', { name: '裸价' });
  await price.fill('0');
  const submit = page.getByRole('button', { name: '提交' });
  // A trial click waits until the button is stable and can be clicked, but doesn't click. Without
  // it the place could be measured while the sheet is still moving.
  await submit.click({ trial: true });
  const place = await submit.boundingBox();
  await submit.click();
  await expect(page.getByText('裸价格式不正确, 小数点后面保留两位数字且大于零')).toBeVisible();
  // The button is still in the same place.
  expect(await submit.boundingBox()).toEqual(place);
  // 88 passes the check of the format and meets the next one, against three times the current
  // price. The field must keep the value after that refusal too.
  await price.fill('88');
  await submit.click();
  await hasTold(page, '报价超过当前价格的3倍，请核实后重新提交');
  await expect(price).toHaveValue('88');
  await price.fill('2.2');
  await submit.click();
  await expect(page.getByText('￥2.20', { exact: true })).toBeVisible();
});

test('on a small phone the price sheet is above the keyboard, with its buttons visible', async ({ page }) => {
  const [screen, keyboard] = [568, 216];
  await page.setViewportSize({ width: 320, height: screen });
  await withKeyboard(page, keyboard);
  await page.goto('/?os=ios&login=13800000001');
  await page.getByText('我知道了').click();
  await page.getByText('报价', { exact: true }).click();
  await page.getByRole('tab', { name: '报价' }).first().click();
  await page.getByRole('button', { name: '报价0/4' }).first().click();
  await expect(page.getByRole('textbox', { name: '裸价' })).toBeFocused();

  const [submit, total] = [page.getByRole('button', { name: '提交' }), page.getByText('总价')];
  // Reads the position anew at each call, so it can be polled while the sheet moves.
  const topOf = async (part: typeof total) => (await part.boundingBox())!.y;
  // Waits until the sheet has stopped, with its button near the top.
  await expect.poll(() => topOf(submit)).toBeLessThan(100);
  expect(await topOf(submit)).toBeGreaterThan(20);
  await total.scrollIntoViewIfNeeded();
  // The keyboard leaves 568 - 216 = 352 pixels, and the total must begin within them.
  expect(await topOf(total)).toBeLessThan(screen - keyboard);
});
