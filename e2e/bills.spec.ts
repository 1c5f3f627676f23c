import { expect, test } from './fixtures';
import { tapTwice } from './touch';

const dispute = `${'牛油果少记了2箱'.repeat(6)}，`;

for (const os of ['android', 'ios']) {
  test(`a bill is confirmed, another disputed, and the home’s card follows on ${os}`, async ({ page }) => {
    await page.goto(`/?os=${os}&login=13800000001`);
    await page.getByText('我知道了').click();
    const pending = page.getByText('待确认账单').locator('..');
    await expect(pending).toContainText('5');
    await page.getByText('账单', { exact: true }).first().click();

    const bills = page.getByTestId('screen-BillManager');
    const tab = (name: string) => bills.getByRole('tab', { name });
    await expect(bills.getByText('ID：7101501')).toBeVisible();
    // A double tap is one answer, and not the next bill's.
    await tapTwice(page, bills.getByRole('button', { name: '确认 账单ID 7101501' }));
    await expect(bills.getByText('ID：7101501')).toBeHidden();
    await expect(bills.getByText('ID：7101502')).toBeVisible();

    // The one of 300 lines, on its own page.
    await bills.getByText('ID：7101502').click();
    const detail = page.getByTestId('screen-BillDetail');
    await detail.getByText('20122-牛油果').first().click();
    await expect(detail.getByText('品质扣款(ID:66201)')).toBeVisible();
    await detail.getByRole('button', { name: '有异议' }).click();
    await page.getByPlaceholder('输入异议内容,最多50个字').fill(dispute);
    // A word stands there in letters until it is chosen, also where these are too many.
    const keyboard = await page.context().newCDPSession(page);
    for (const text of ['q', 'qin', 'qingheshi'])
      await keyboard.send('Input.imeSetComposition', {
        text,
        selectionStart: text.length,
        selectionEnd: text.length,
      });
    await keyboard.send('Input.insertText', { text: '请' });
    await page.getByText('提交').click();
    await expect(detail).toBeHidden();
    await expect(bills.getByText('ID：7101502')).toBeHidden();

    await tab('待收款').click();
    await expect(bills.getByText('ID：7101501')).toBeVisible();
    await tab('问题账单').click();
    await expect(bills.getByText(`账单异议:${dispute}请`)).toBeVisible();

    await bills.getByRole('button', { name: '返回' }).click();
    await expect(pending).toContainText('3');
  });
}
