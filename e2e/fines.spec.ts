/*
 * Takes one fine through an appeal, its withdrawal and the final confirmation. The steps build on
 * each other across three screens: the withdrawal has to bring the fine back to 待确认 before it can
 * be confirmed. Messages and the closing of a screen show that a step was accepted.
 */
import { expect, hasTold, test } from './fixtures';

test('a fine is appealed with a picture; the appeal is withdrawn, and the fine confirmed', async ({
  page,
}) => {
  await page.goto('/?os=android&login=13800000001&open=SupplierPunish');
  const fines = page.getByTestId('screen-SupplierPunish');
  // A locator is looked up anew at each use, so after the withdrawal this means whichever matching
  // fine is first by then.
  const first = fines.getByRole('button', { name: /^罚款200元，扣2分/ }).first();
  await expect(first).toContainText('待确认');
  await fines.getByRole('button', { name: '申诉', exact: true }).first().click();

  const appeal = page.getByTestId('screen-Appeal');
  await appeal.getByLabel('申诉原因').fill('高速封路，已提前报备');
  // Without a picture the appeal is refused, but the form keeps the reason, which is not typed
  // again and still appears in the details.
  await appeal.getByRole('button', { name: '提交申诉' }).click();
  await hasTold(page, '必须上传附件');
  await appeal.getByText('添加图片').click();
  await page.getByText('从相册选择').click();
  await page.getByText('IMG_营业执照.jpg').click();
  // The button waits until the picture has been uploaded.
  await appeal.getByRole('button', { name: '提交申诉' }).click();
  await expect(appeal).toBeHidden();

  await expect(fines.getByText('待审核团队审核').first()).toBeVisible();
  await fines.getByRole('button', { name: '申诉详情' }).first().click();
  const detail = page.getByTestId('screen-AppealDetail');
  await expect(detail.getByText('高速封路，已提前报备')).toBeVisible();
  await detail.getByRole('button', { name: '撤销申诉' }).click();
  await expect(detail).toBeHidden();

  await expect(first).toContainText('待确认');
  await fines.getByRole('button', { name: '确认', exact: true }).first().click();
  await page.getByRole('button', { name: '确定' }).click();
  await hasTold(page, '确认成功');
  await expect(fines.getByText('已确认').first()).toBeVisible();
});
