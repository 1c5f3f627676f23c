/*
 * Takes companies through the whole application to become a supplier, screen by screen: basic
 * data, licence, bank account, certificates, and the final message. The first test checks what is
 * kept or dropped on the way back and what the server receives. The second repeats the way on a
 * small phone with a keyboard, where uploads and the final request fail or are slow. The helpers
 * fill one step each and expect its screen to be open already.
 */
import { expect, hasTold, type Locator, type Page, test } from './fixtures';
import { withKeyboard } from './keyboard';
import { tapTwice } from './touch';

// These are the longest tests, with pictures at every step.
test.describe.configure({ timeout: 240_000 });

/**
 * Screens below the current one stay in the page, so the steps search within their own screen.
 */
const screen = (page: Page, route: string) => page.getByTestId(`screen-${route}`);

async function choosePicture(page: Page, field: Locator) {
  await field.click();
  // The previous sheet may still be closing.
  await page.getByRole('button', { name: '从相册选择' }).click();
  await page.getByText('IMG_营业执照.jpg').click();
}

/** Fills the first empty picture field of a step, and waits until its picture is there. */
async function upload(page: Page, step: Locator) {
  const pictures = step.getByLabel('查看图片');
  const before = await pictures.count();
  // A filled field no longer matches this name, so repeated calls move on to the next empty field
  // by themselves.
  await choosePicture(page, step.getByRole('button', { name: /文件大小|上传图片/ }).first());
  // Waiting for the new picture keeps the next call from counting or choosing too early.
  await expect(pictures).toHaveCount(before + 1);
}

async function fill(step: Locator, texts: Record<string, string>) {
  // The names must match exactly, because one label of the first step is the beginning of another.
  for (const [label, text] of Object.entries(texts)) await step.getByLabel(label, { exact: true }).fill(text);
}

const next = (step: Locator) => step.getByRole('button', { name: '下一步' }).click();

async function fillBasicMessage(page: Page) {
  const step = screen(page, 'BasicMessage');
  await step.getByText('请选择公司类型').click();
  await page.getByRole('radio', { name: '批发商' }).click();
  await step.getByText('请选择您计划开展业务的城市').click();
  const cities = screen(page, 'City');
  // A chosen city moves away, so the second tap must not choose the next one.
  for (const city of ['上海', '北京']) await tapTwice(page, cities.getByRole('checkbox', { name: city }));
  // The list shows 北京 first although 上海 was tapped first, so the order isn't that of the taps.
  await expect(cities.getByRole('checkbox', { checked: true })).toHaveText(['北京', '上海']);
  await cities.getByRole('button', { name: '选好了' }).click();
  await fill(step, {
    联系人: '王芳',
    联系电话: '13900001234',
    地址: '新发地市场东区12号',
    泽沃对接人: '周明远',
    泽沃对接人工号: 'ZW0618',
  });
  // Pasted with spaces, as contact lists show it.
  await step.getByLabel('对接人电话').focus();
  // Inserts the whole text in one go, without single key presses, as pasting does.
  await page.keyboard.insertText('139 1111 2222');
  await next(step);
}

const licence = {
  公司名称: '北京鲜达农产品有限公司',
  执照编号: '91110106MA01ABCD2X',
  注册地址: '北京市丰台区',
  注册资本: '120',
};
/**
 * The account number begins with zeros. It must stay a text up to the server, because a number
 * would lose them.
 */
const account = { 账户名称: '北京鲜达农产品有限公司', 账户号码: '0062220000', 开户行号: '103100000026' };

test('a company applies from the login screen; earlier steps keep their values, and the server gets everything', async ({
  page,
}) => {
  await page.goto('/?os=ios');
  await page.getByText('确定', { exact: true }).click();
  await page.getByText('成为供应商').click();
  const landing = screen(page, 'Entry');
  await landing.getByText('《泽沃入驻协议》').click();
  await page.getByRole('button', { name: '我同意' }).click();
  await landing.getByRole('button', { name: '报名入驻' }).click();
  await page.getByPlaceholder('其他手机号').fill('13900001234');
  await page.keyboard.press('Enter');
  await fillBasicMessage(page);

  const license = screen(page, 'License');
  await fill(license, licence);
  // The phone's back key also asks before leaving.
  await page.goBack();
  await page.getByRole('button', { name: '取消' }).click();
  // The question must be gone before the back key is used again, so that the next answer belongs
  // to a new question.
  await expect(page.getByRole('button', { name: '取消' })).toHaveCount(0);
  await expect(license.getByLabel('公司名称')).toHaveValue(licence.公司名称);
  await page.goBack();
  // This time the step is really left. Its values are dropped, as the empty company name below
  // shows, while the step before it keeps its cities.
  await page.getByRole('button', { name: '确定' }).click();
  await expect(license).toHaveCount(0);
  await expect(screen(page, 'BasicMessage').getByText('北京,上海')).toBeVisible();
  await next(screen(page, 'BasicMessage'));
  await expect(license.getByLabel('公司名称')).toHaveValue('');

  await fill(license, licence);
  await upload(page, license);
  await upload(page, license);
  await license.getByText('居民身份证').click();
  await page.getByRole('radio', { name: '护照' }).click();
  await upload(page, license);
  await fill(license, { 法人姓名: '王芳', 证件号码: 'E12345678' });
  // Only the last choice of this name is made. The request must therefore contain an end for the
  // identity document, and no `bizEndTime`.
  await license.getByRole('radio', { name: '固定有效期' }).last().click();
  for (const day of ['开始时间', '结束时间']) {
    await license.getByText(day).click();
    // The day is confirmed as the picker proposes it, which is today. The request is compared with
    // this day later.
    await page.getByText('确定', { exact: true }).click();
    // A picker that is still closing would leave two buttons of this name for the next round.
    await expect(page.getByText('确定', { exact: true })).toHaveCount(0);
  }
  await next(license);

  const permit = screen(page, 'OpeningPremit');
  await upload(page, permit);
  await fill(permit, account);
  await next(permit);

  const certificates = screen(page, 'ManageCertificate');
  await certificates.getByText('请选择经营分类', { exact: true }).click();
  const classes = screen(page, 'ManageCategory');
  const group = classes.getByRole('tab', { name: '蔬菜' });
  await group.click();
  const [left, right] = [
    await group.boundingBox(),
    await classes.getByRole('checkbox').first().boundingBox(),
  ];
  // The right column must be twice as wide as the left one, to within 0.005.
  expect(right!.width / left!.width).toBeCloseTo(2);
  for (const name of ['叶菜类', '净菜与预制配菜']) await classes.getByRole('checkbox', { name }).click();
  await classes.getByRole('button', { name: '选好了' }).click();
  await expect(certificates.getByText('蔬菜(2个二级分类)')).toBeVisible();
  for (const name of ['食品经营许可证', '食品生产许可证']) {
    await expect(certificates.getByText(name)).toBeVisible();
    await upload(page, certificates);
    // A chosen date replaces this text, so the first match belongs to the certificate in hand.
    await certificates.getByText('请选择日期').first().click();
    await page.getByText('确定', { exact: true }).click();
    await expect(page.getByText('确定', { exact: true })).toHaveCount(0);
  }
  // The wait starts before the taps and is awaited after them, or the request could go out
  // unnoticed.
  const sending = page.waitForRequest(request => request.url().endsWith('/node/api/entry'));
  await tapTwice(page, certificates.getByRole('button', { name: '确认提交' }));
  const request = await sending;
  const body = request.postDataJSON();
  // The server gets seconds, while `setHours` returns milliseconds, so midnight of today is
  // divided by 1000.
  const today = new Date().setHours(0, 0, 0, 0) / 1000;
  // Compares the named fields only. The cities, chosen by name, arrive as ids in one text, and the
  // passport as type 1.
  expect(body).toMatchObject({
    cityIds: '110100,110200',
    email: '',
    passportPhone: '13900001234',
    idCardType: 1,
    idCardIsEffective: 0,
    idCardEndTime: today,
    account: '0062220000',
    class1Ids: '1',
  });
  expect(body).not.toHaveProperty('bizEndTime');
  // This field is JSON within JSON, so it has to be parsed separately.
  expect(JSON.parse(body.supplierQualificationBankExtParam)).toMatchObject([
    { type: '1', endTime: today },
    { type: '2', endTime: today },
  ]);
  expect(await (await request.response())?.json()).toMatchObject({ ret: 1 });

  const complete = screen(page, 'SubmitComplete');
  // The middle four digits of the phone number are hidden.
  await expect(complete.getByText('139****1234')).toBeVisible();
  await complete.getByText('确定', { exact: true }).click();
  await expect(complete).toHaveCount(0);
});

test('on a small phone nothing is lost when an upload fails or is slow, or when the server refuses', async ({
  page,
}) => {
  const phone = { width: 320, height: 568 };
  const keyboard = 250;
  await page.setViewportSize(phone);
  // The keyboard is prepared before the page loads, so the page meets it from its first field on.
  await withKeyboard(page, keyboard);
  const params = encodeURIComponent(JSON.stringify({ passportPhone: '13800000001' }));
  await page.goto(`/?login=13800000001&open=BasicMessage&params=${params}`);
  await fillBasicMessage(page);

  const license = screen(page, 'License');
  await fill(license, { ...licence, 法人姓名: '王芳', 证件号码: '11010619800101123X' });
  // This field was filled last, so it still has the focus and the keyboard is open for it.
  const typed = (await license.getByLabel('证件号码').boundingBox())!;
  // The keyboard leaves 568 - 250 = 318 pixels, and the lower edge of the field must not lie below
  // that.
  expect(typed.y + typed.height).toBeLessThanOrEqual(phone.height - keyboard);
  const pictures = license.getByRole('button', { name: /文件大小/ });
  const uploads = '**/api/oss/uploadFile';
  // Only the first upload is broken off. The later ones reach the server.
  await page.route(uploads, route => route.abort(), { times: 1 });
  await choosePicture(page, pictures.first());
  await hasTold(page, '上传失败');
  // The failed picture must count as missing: the step stays, with a message and a mark at the
  // field.
  await next(license);
  await hasTold(page, '请上传营业执照图片');
  await expect(license.getByText('请上传图片')).toBeVisible();
  for (let picture = 0; picture < 3; picture += 1) await upload(page, license);

  let goOn = () => {};
  const released = new Promise<void>(resolve => {
    goOn = resolve;
  });
  // This route stays for the rest of the test. After `goOn` its promise is fulfilled, so later
  // uploads pass without waiting.
  await page.route(uploads, async route => {
    await released;
    await route.continue();
  });
  await choosePicture(page, pictures.first());
  // The step continues after the picture has been uploaded.
  await expect(license.getByRole('button', { name: '图片上传中…' })).toBeDisabled();
  goOn();
  await next(license);

  const permit = screen(page, 'OpeningPremit');
  await upload(page, permit);
  await fill(permit, account);
  await next(permit);

  const certificates = screen(page, 'ManageCertificate');
  await certificates.getByText('请选择经营分类', { exact: true }).click();
  const classes = screen(page, 'ManageCategory');
  await classes.getByRole('tab', { name: '水果' }).click();
  await classes.getByRole('checkbox', { name: '时令鲜果' }).click();
  await classes.getByRole('button', { name: '选好了' }).click();
  const refusal = { ret: 0, error: { code: 500, message: '系统正在维护，请稍后提交' } };
  // Refuses the first attempt only. The second press sends the application again without anything
  // being filled in anew, so the values must have survived the refusal.
  await page.route('**/node/api/entry', route => route.fulfill({ json: refusal }), { times: 1 });
  const submit = certificates.getByRole('button', { name: '确认提交' });
  await submit.click();
  await expect(page.getByText('系统正在维护，请稍后提交')).toBeVisible();
  await page.getByRole('button', { name: '确定' }).click();
  await submit.click();
  await expect(page.getByText('恭喜您提交成功')).toBeVisible();
  // The back key doesn't return to the submitted application.
  await page.goBack();
  // One press of the back key must remove the final message and the certificates step beneath it.
  await expect(screen(page, 'SubmitComplete')).toHaveCount(0);
  await expect(certificates).toHaveCount(0);
});
