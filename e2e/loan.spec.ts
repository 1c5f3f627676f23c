/*
 * Takes a supplier through a loan application, from the missing consent to the review, and then
 * checks that the banner on the home leads to that review. The second half opens the app afresh,
 * so it relies on the server knowing the application sent in the first.
 */
import { dragByFinger } from './drag';
import { expect, hasTold, test } from './fixtures';
import { tapTwice } from './touch';

test('a supplier applies for a loan, and the home’s banner then opens its review', async ({ page }) => {
  await page.goto('/?os=ios&login=13800000001&open=ZelvoSupplyLoan');
  const home = page.getByTestId('screen-ZelvoSupplyLoan');
  await expect(home.getByText('286500.75')).toBeVisible();
  const apply = home.getByRole('button', { name: '立即申请' });
  // Without the ticked agreement this press brings only a message. The same button opens the form
  // after the tick.
  await apply.click();
  await hasTold(page, '请阅读并勾选相关协议');
  await home.getByRole('checkbox').click();
  await apply.click();

  const form = page.getByTestId('screen-LoanApply');
  const send = form.getByRole('button', { name: '确认申请' });
  await expect(form.getByText('北京绿源蔬菜配送有限公司')).toBeVisible();
  await form.getByText('请选择从业年数').click();
  await form.getByRole('radio', { name: '3-5年' }).click();
  await form.getByPlaceholder('请输入联系人姓名').fill('王芳');
  // One digit short, so that sending is refused. The other fields keep their values, and only the
  // number is filled in again.
  await form.getByPlaceholder('请输入联系人手机号').fill('1380000000');
  await send.click();
  await expect(form.getByText('请输入正确的手机号')).toBeVisible();
  await form.getByPlaceholder('请输入联系人手机号').fill('13800000000');
  await form.getByText('同意', { exact: true }).click();
  await tapTwice(page, send);
  await expect(page.getByText('申请审核中，请耐心等待')).toBeVisible();

  await page.goto('/?os=ios&login=13800000001');
  await page.getByText('我知道了').click();
  // Scrolls back from the first banner to the last one.
  await dragByFinger(page, page.getByRole('img', { name: '年货节备货指南' }), { dx: 200 });
  const banner = page.getByRole('img', { name: '泽链贷' });
  // A tap on a moving banner only stops it. A tap that was reported late may still have opened the review.
  await expect(async () => {
    // Once the review is open, the banner may be gone. A repeated attempt then skips the press and
    // only looks for the text.
    if (await banner.isVisible()) await banner.click({ timeout: 1000 });
    await expect(page.getByText('申请审核中，请耐心等待')).toBeVisible({ timeout: 2000 });
  }).toPass();
});
