/*
 * Follows direct sales from the store to their completion, and back from a cancelled code. The app
 * runs in a frame, while the merchant's message appears on the page around it. `openDirectSales`
 * therefore returns the frame for all steps on the phone, and only the message is read from
 * `page`. A line of goods changes tabs with each stage, so the tests prove a step by the line
 * leaving one tab and appearing in another.
 */
import { expect, hasTold, type Page, test } from './fixtures';

// Wide enough to show the page around the phone, where the merchant's code appears.
test.use({ viewport: { width: 1000, height: 900 } });

/** Opens the direct sales from the home tab, after closing its notices. */
async function openDirectSales(page: Page, os: string) {
  await page.goto(`/?os=${os}&login=13800000001`);
  const phone = page.frameLocator('iframe[title="Phone"]');
  await phone.getByRole('button', { name: '我知道了' }).click();
  await phone.getByText('直送', { exact: true }).click();
  return phone;
}

test('a direct sale leaves the store, arrives, and is completed with the merchant’s code', async ({
  page,
}) => {
  const phone = await openDirectSales(page, 'android');
  const button = (name: string) => phone.getByRole('button', { name, exact: true });
  const tab = (name: string) => phone.getByRole('tab', { name, exact: true });
  const code = phone.getByLabel('验证码', { exact: true });
  const tomatoes = phone.getByText('20417300番茄（沙瓤，直径6-8厘米）');

  await button('出库').first().click();
  // A box holds 20, so 18 make 0.90 of one. The order is for 20 as well, which is why 18 leads to
  // the question whether to go on.
  await phone.getByLabel('实际出库量').fill('18');
  await expect(phone.getByText('约 0.90箱')).toBeVisible();
  await button('确定').click();
  await expect(phone.getByText('您输入的出库量和下单量不一致, 是否继续操作出库?')).toBeVisible();
  await button('确定').click();
  await hasTold(phone, '出库量确认成功，请开始配送');

  await tab('配送中').click();
  await expect(tomatoes).toBeVisible();
  await button('输入到货量').first().click();
  // One more than the 20 ordered is refused. The form stays open, so the next amount goes into the
  // same field.
  await phone.getByLabel('到货量', { exact: true }).fill('21');
  await button('确认').click();
  await hasTold(phone, '到货量不能大于下单量');
  await phone.getByLabel('到货量', { exact: true }).fill('20');
  await button('确认').click();
  await phone.getByRole('checkbox').first().click();
  await expect(phone.getByText('已选1')).toBeVisible();
  await button('发送验证码').click();
  await expect(tomatoes).toBeHidden();

  const message = page.getByRole('status');
  await expect(message).toContainText('收货验证码');
  // The code can't be known beforehand, so its six digits are captured from the message.
  const sentCode = /验证码是(\d{6})/.exec(await message.innerText())![1]!;

  await tab('验证中').click();
  await expect(tomatoes).toBeVisible();
  await button('输入验证码').last().click();
  await code.fill('000000');
  await button('确认').click();
  await hasTold(phone, '验证码错误，请重新输入');
  // `clear` also leaves the field focused, which `insertText` needs because it writes to whatever
  // has the focus. A code of 123456 goes in as 123 456 and must still be accepted.
  await code.clear();
  // Pasted with a space, as some messages show the code.
  await page.keyboard.insertText(sentCode.replace(/^.../, '$& '));
  await button('确认').click();
  await hasTold(phone, '校验成功');
  await expect(tomatoes).toBeHidden();

  await tab('已完成').click();
  // This tab puts a space between the number and the name, so `tomatoes` would not match here.
  await phone.getByText('20417300 番茄（沙瓤，直径6-8厘米）').click();
  await expect(phone.getByText('实际到货金额:')).toBeVisible();
  await expect(phone.getByText('65.00 元', { exact: true })).toBeVisible();
});

test('a code is cancelled, and its lines wait for their arrival again', async ({ page }) => {
  const phone = await openDirectSales(page, 'ios');
  await phone.getByRole('tab', { name: '配送中' }).click();
  await phone.getByRole('tab', { name: '验证中' }).click();
  const bananas = phone.getByText('20417846香蕉');
  await expect(bananas).toBeVisible();
  await phone.getByRole('button', { name: '取消验证码' }).click();
  await phone.getByRole('button', { name: '确定' }).click();
  await hasTold(phone, '取消成功');
  await expect(bananas).toBeHidden();
  await phone.getByRole('tab', { name: '待验证' }).click();
  // Being attached is enough here: the line may be in the list without being visible.
  await expect(bananas).toBeAttached();
});
