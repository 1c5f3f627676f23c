/*
 * Walks through a supplier's account pages in a browser: changing the settlement account, applying
 * to leave cities, and removing a colleague's account. Each test logs in through the address of
 * the start page and then acts as a user would. The first two share the way to 我的 and the picture
 * upload, and find their buttons within one screen's test id.
 */
import { dragByFinger } from './drag';
import { expect, hasTold, type Locator, type Page, test } from './fixtures';
import { rest, tapTwice } from './touch';

/**
 * Playwright refuses to click when several elements match. Searching within one screen keeps equal
 * buttons of other screens, such as 提交 or 返回, out of the result.
 */
const screen = (page: Page, route: string) => page.getByTestId(`screen-${route}`);

async function openMine(page: Page) {
  await page.goto('/?os=ios&login=13800000001');
  await page.getByText('我知道了').click();
  await page.getByText('我的', { exact: true }).click();
}

/** Fills the empty picture field of a form from the phone's album. */
async function upload(page: Page, form: Locator) {
  await form.getByRole('button', { name: '上传图片' }).click();
  await page.getByText('从相册选择').click();
  await page.getByText('IMG_营业执照.jpg').click();
  await hasTold(page, '上传成功');
  // Waits until the message has gone, so that it can't be taken for the answer to a later step.
  await expect(page.getByText('上传成功')).toBeHidden();
}

test('a new settlement account is entered, checked and submitted for review', async ({ page }) => {
  await openMine(page);
  await expect(page.getByText('结算信息有变更，待确认')).toBeVisible();
  // Without `exact`, this would also match the notice 结算信息有变更，待确认, which is on the page at this
  // moment.
  await page.getByText('结算信息', { exact: true }).click();

  const account = screen(page, 'Account');
  await expect(account.getByText('0200001009014493725')).toBeVisible();
  await account.getByRole('button', { name: '编辑' }).click();
  await page.getByRole('button', { name: '确定' }).click();

  const submit = account.getByRole('button', { name: '提交' });
  await account.getByLabel('账号', { exact: true }).fill('6228480010012345678');
  await account.getByLabel('开户行行号').fill('103100000026');
  // A tap right after typing waits until the branch of this number is loaded.
  await submit.click();
  // The first submit is refused because the letter is still missing. The form stays open, and the
  // same button is used again after the upload.
  await hasTold(page, '请上传结算信息变更函');
  await expect(account.getByText('中国农业银行股份有限公司北京丰台支行')).toBeVisible();
  await upload(page, account);
  await submit.click();
  await expect(page.getByText('账号需添加两位地区码')).toBeVisible();
  await page.getByRole('button', { name: '确定' }).click();

  await expect(account.getByText('您更改的结算信息正在审核中，请耐心等待')).toBeVisible();
  await expect(account.getByRole('button', { name: '编辑' })).toBeHidden();
  await account.getByRole('button', { name: '返回' }).click();
  await expect(page.getByText('结算信息有变更，待确认')).toBeHidden();
});

test('a supplier applies to leave two cities, and follows the progress', async ({ page }) => {
  await openMine(page);
  await page.getByText('终止合同').click();
  await page.getByText('我知道了，下一步').click();

  const letter = screen(page, 'WalkOffDetails');
  await letter.getByRole('checkbox', { name: '上海' }).click();
  await letter.getByRole('checkbox', { name: '北京' }).click();
  await upload(page, letter);
  await letter.getByRole('button', { name: '提交' }).click();

  const request = screen(page, 'WalkOff');
  await request.getByText('销量差').click();
  await request.getByText('我已阅读并同意').click();
  // The double tap stands for an impatient user. The progress page must still list two entries in
  // the end, as two cities were chosen.
  await tapTwice(page, request.getByRole('button', { name: '确认退场' }));
  await hasTold(page, '提交退场申请成功');
  await expect(request).toBeHidden();

  await page.getByText('终止合同').click();
  const progress = screen(page, 'WalkOffStep');
  await expect(progress.getByText('审批中')).toHaveCount(2);
});

for (const os of ['android', 'ios']) {
  test(`a colleague’s account is swiped open and removed on ${os}`, async ({ page }) => {
    await page.goto(`/?os=${os}&login=13800000001&open=AccountManageScene`);
    const accounts = screen(page, 'AccountManageScene');
    const buttons = accounts.getByRole('button', { name: '删除' });
    await expect(buttons.first()).toBeAttached();
    // `count()` doesn't wait for anything, so the check above must first have seen a button.
    // Otherwise the count could be 0 and the last check would expect -1.
    const count = await buttons.count();
    // A thumb moves in a slight curve, which also scrolls the list.
    await dragByFinger(page, buttons.first().locator('../..'), { dx: -120, dy: 30, hold: true });
    await buttons.first().click();
    await rest(page);
    await page.getByText('确定', { exact: true }).click();
    // This check repeats until the list has shrunk, so it also covers the time that the removal
    // takes.
    await expect(buttons).toHaveCount(count - 1);
  });
}
