import { expect, type Route, test } from './fixtures';
import { rest, tapTwice } from './touch';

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
    // A double tap confirms one bill, and not the next one too.
    await tapTwice(page, bills.getByRole('button', { name: '确认 账单ID 7101501' }));
    await expect(bills.getByText('ID：7101501')).toBeHidden();
    await expect(bills.getByText('ID：7101502')).toBeVisible();

    // Opens the bill of 300 lines on its own page.
    await bills.getByText('ID：7101502').click();
    const detail = page.getByTestId('screen-BillDetail');
    await detail.getByText('20122-牛油果').first().click();
    await expect(detail.getByText('品质扣款(ID:66201)')).toBeVisible();
    await detail.getByRole('button', { name: '有异议' }).click();
    await page.getByPlaceholder('输入异议内容,最多50个字').fill(dispute);
    // Unfinished Chinese input consists of letters, and may be longer than the limit.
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

for (const os of ['android', 'ios']) {
  test(`confirming bills far down a long list brings up the next one each time on ${os}`, async ({
    page,
  }) => {
    let bills = Array.from({ length: 65 }, (_, at) => ({
      id: 1001 + at,
      billTypeStr: '普通账单',
      billType: 1,
    }));
    const confirmed: number[] = [];
    const bodyOf = (call: Route) => call.request().postDataJSON();
    await page.route('**/mapListInfoWithPage', call => {
      const start = (Number(bodyOf(call).page) - 1) * 20;
      return call.fulfill({ json: { ret: 1, data: { rows: bills.slice(start, start + 20) } } });
    });
    await page.route('**/confirmBill', call => {
      const id = Number(bodyOf(call).id);
      confirmed.push(id);
      // In the meantime, a colleague has answered a bill above, and two new ones have arrived.
      const coming = [1, 2].map(at => ({ ...bills[0]!, id: bills[0]!.id - at }));
      bills = [...coming.reverse(), ...bills.filter((bill, at) => bill.id !== id && at !== 3)];
      return call.fulfill({ json: { ret: 1, data: { code: 1 } } });
    });
    await page.goto(`/?os=${os}&login=13800000001&open=BillManager`);
    const confirmOf = (id: number) => page.getByRole('button', { name: `确认 账单ID ${id}` });
    for (const last of [1020, 1040, 1045]) await confirmOf(last).scrollIntoViewIfNeeded();
    // Scrolls until only the buttons of the first bill are visible.
    await confirmOf(1045).evaluate(button => button.scrollIntoView());
    const { x, y, width, height } = (await confirmOf(1045).boundingBox())!;
    for (const id of [1045, 1046, 1047]) {
      // Waits until the user could have read the bill that has moved under the finger.
      await rest(page, 1000);
      await page.touchscreen.tap(x + width / 2, y + height / 2);
      await expect(confirmOf(id)).toBeHidden();
    }
    expect(confirmed).toEqual([1045, 1046, 1047]);
  });
}
