/*
 * Fills in the questionnaire of the gallery, in a sheet under iOS and directly on the page under
 * Android. The tests watch when it can be sent, whether it fits on a small phone, and what the
 * page shows as sent. The answers decide which further fields appear, so the order of the presses
 * matters.
 */
import { expect, hasTold, test } from './fixtures';

const address = (os: string) => `/gallery?kit=library&name=AnswerSheetContent&os=${os}`;

test('a questionnaire in a sheet follows the answers by finger, and can be sent when it is complete', async ({
  page,
}) => {
  await page.goto(address('ios'));
  await page.getByRole('button', { name: '带标题' }).click();
  const sheet = page.getByRole('dialog').first();
  await sheet.getByText('部分缺货').click();
  await sheet.getByText('数量不足').click();
  await sheet.getByText('其他').click();
  await sheet.getByLabel('最小值').fill('5.678');
  await sheet.getByLabel('最大值').fill('9');
  const commit = sheet.getByRole('button', { name: '提交' });
  // The option 其他 needs a description, which is still missing here.
  await expect(commit).toBeDisabled();
  await sheet.getByPlaceholder('请说明情况').fill('纸箱湿了');
  // The day is chosen above the sheet, which stays.
  await sheet.getByText('送货太晚').click();
  await sheet.getByText('请选择').click();
  await page.getByText('今日', { exact: true }).click();
  await page.getByText('确认', { exact: true }).click();
  // The chosen day replaces the placeholder, so none may be left before sending.
  await expect(sheet.getByText('请选择')).toHaveCount(0);
  await commit.click();
  await hasTold(page, '感谢您的反馈');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  // The third decimal is cut off, not rounded: 5.678 becomes 5.67. The ids aren't sorted, as 14
  // stands before 12: 其他 was pressed before 送货太晚.
  await expect(page.getByText('"actText":"5.67,9"')).toContainText('"questionOptionIds":[11,14,12]');
});

test('on a small phone a long questionnaire scrolls under its close mark', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await page.goto(address('ios'));
  await page.getByRole('button', { name: '带标题' }).click();
  const sheet = page.getByRole('dialog').first();
  for (const option of ['部分缺货', '数量不足', '送货太晚', '其他']) await sheet.getByText(option).click();
  // With these four options chosen the content is at its longest, and the button must still be
  // completely visible.
  await expect(sheet.getByRole('button', { name: '提交' })).toBeInViewport({ ratio: 1 });
  await sheet.getByLabel('关闭').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a questionnaire on a page removes the answers of hidden questions, by mouse', async ({ page }) => {
  await page.goto(address('android'));
  await page.getByText('全部到齐').click();
  await page.getByRole('textbox').fill('早上六点前送到');
  // Replaces the first answer, and with it the question whose text was just filled in. That text
  // must not be sent.
  await page.getByText('没有送到').click();
  await page.getByText('不清楚').click();
  await page.getByRole('button', { name: '提交' }).click();
  const sent = page.getByText('"q1"');
  await expect(sent).toContainText('"q2"');
  await expect(sent).not.toContainText('早上六点前送到');
});
