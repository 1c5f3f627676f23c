/*
 * Visits the tabs and the sending pages of the app under iOS, and collects elements that have no
 * name for a screen reader. Each page is checked only after a text of its own has appeared,
 * because an unfinished page would hide its gaps. Two searches complement each other: axe for
 * elements with a role or a form field, and an own search for other elements that can take the
 * focus.
 */
import AxeBuilder from '@axe-core/playwright';
import { expect, type Page, test } from './fixtures';

/** The tabs, with a text that each shows after loading. */
const tabs: [tab: string, shows: string | RegExp][] = [
  ['首页', '备货参考'],
  ['报价', '当前价格'],
  ['我的', '结算信息'],
  ['订单', '查看商品标准'],
  ['预约送货', '待预约'],
  ['待入库', /送货$/],
];
/** Pages that send something. */
const pages: [route: string, shows: string, params?: object][] = [
  ['DistributionOrder', '出库'],
  ['DeliverySignIn', '签到'],
  ['SearchOrderGoods', '待预约'],
  ['OrderComment', '提交', { poId: 7101014 }],
  ['BillManager', '有异议'],
  ['MarketApply', '提交'],
  ['Feedback', '提交'],
  ['DeliveryInformationEdit', '保存'],
  ['AddAccount', '下一步'],
  ['WalkOff', '确认退场', { pushType: '0' }],
  ['LoanApply', '确认申请', { fiBalance: 1000 }],
  ['BasicMessage', '下一步', { passportPhone: '13800000001' }],
  ['License', '下一步'],
  ['QualificationManagement', '我的资质'],
];

const rules = [
  'button-name',
  'link-name',
  'aria-command-name',
  'aria-toggle-field-name',
  'aria-input-field-name',
  'label',
];

/** Elements that a screen reader stops at but can't name. */
async function nameless(page: Page): Promise<string[]> {
  const { violations } = await new AxeBuilder({ page }).withRules(rules).analyze();
  // The rules don't check focusable elements without a role.
  const stops = await page.locator('[tabindex="0"]').evaluateAll(elements =>
    elements
      .filter(element => !element.ariaLabel && !element.textContent?.trim())
      .filter(element => !element.querySelector('[aria-label]'))
      .map(element => element.outerHTML),
  );
  // Both searches return the HTML of the elements, so a failure shows the places directly.
  return [...violations.flatMap(({ nodes }) => nodes.map(({ html }) => html)), ...stops];
}

test('everything that can be pressed, ticked or filled in has a name', async ({ page }) => {
  // Triples the time limit, because one test goes through all the pages.
  test.slow();
  const found: Record<string, string[]> = {};
  await page.goto('/?os=ios&login=13800000001');
  // The notice lies over the home and has to go before the tabs can be pressed.
  await page.getByText('我知道了').click();
  for (const [tab, shows] of tabs) {
    await page.getByRole('tab', { name: tab, exact: true }).click();
    // Tabs visited earlier may keep their content in the page, so hidden matches are left out.
    await expect(page.getByText(shows).filter({ visible: true }).first()).toBeVisible();
    found[tab] = await nameless(page);
  }
  for (const [route, shows, params = {}] of pages) {
    await page.goto(`/?os=ios&login=13800000001&open=${route}&params=${JSON.stringify(params)}`);
    await expect(page.getByTestId(`screen-${route}`).getByText(shows).first()).toBeVisible();
    found[route] = await nameless(page);
  }
  // Compared once at the end, so a failure lists all pages with gaps and not just the first.
  expect(Object.entries(found).filter(([, places]) => places.length > 0)).toEqual([]);
});
