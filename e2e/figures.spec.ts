/*
 * Checks the screens that show figures: how they react to a change of city, whether their last row
 * can be scrolled clear of the home bar, and how a swipe moves between groups. Screens are found
 * by their test ids, because one opened on top leaves the earlier ones in place and the same texts
 * occur on several. The first test returns to where it started and compares the figures with those
 * it remembered.
 */
import { dragByFinger } from './drag';
import { expect, test } from './fixtures';

for (const os of ['android', 'ios']) {
  test(`an indicator is opened in one city and then in another on ${os}`, async ({ page }) => {
    await page.goto(`/?os=${os}&login=13800000001&open=StarLens`);
    const dashboard = page.getByTestId('screen-StarLens');
    const detail = page.getByTestId('screen-StatisticalDetail');
    // The name must continue with a digit, so the button is only found once its figure is there.
    const indicator = dashboard.getByRole('button', { name: /^入库数量 \d/ });
    const chooseCity = async (from: string, to: string) => {
      await dashboard.getByRole('button', { name: `城市 ${from}` }).click();
      await page.getByTestId('screen-NewCityDistribution').getByText(to, { exact: true }).click();
      // Waiting for the new name on the button keeps the next step from acting on the city chosen
      // before.
      await expect(dashboard.getByRole('button', { name: `城市 ${to}` })).toBeVisible();
    };

    await expect(indicator).toBeVisible();
    // Kept for two comparisons: the figure has to differ in one city and be the same again for all
    // of them.
    const everywhere = await indicator.textContent();
    await chooseCity('全国', '上海');
    await expect(indicator).not.toHaveText(everywhere!);

    // All figures are for this city, so there is no comparison of cities and no choice of another one.
    await indicator.click();
    await expect(detail.getByText('商品分布')).toBeVisible();
    await expect(detail.getByText('城市分布')).toBeHidden();
    await detail.getByText('更多').click();
    const table = page.getByTestId('screen-StatisticalDetailRank');
    await expect(table.getByText('商品分布')).toBeVisible();
    await table.getByRole('button', { name: '返回' }).click();
    await expect(table).toBeHidden();
    await detail.getByRole('button', { name: '返回' }).click();
    await expect(detail).toBeHidden();

    // The way back is called 全部, and the button then reads so too, although it said 全国 at the
    // start.
    await chooseCity('上海', '全部');
    await expect(indicator).toHaveText(everywhere!);
    await indicator.click();
    await expect(detail.getByText('城市分布')).toBeVisible();
  });
}

const rows = Array.from({ length: 30 }, (_, at) => ({ col0: `番茄${at}`, typeStr: `转账${at}` }));
/**
 * Two of the routes receive the same 30 rows directly, while `StatisticalDetail` gets none and
 * only says which figures it is about.
 */
const longPages = {
  StatisticalDetail: {
    item: { title: '销售金额', reportType: 2 },
    datekeyStr: '2026-12-22',
    periodType: 1,
  },
  StatisticalDetailRank: { title: '商品分布', titles: ['商品'], data: rows },
  MarginBalance: { data: { data: { supEnsureMoneyList: rows } } },
};

for (const [route, params] of Object.entries(longPages)) {
  test(`the last row of ${route} ends above an iPhone’s home bar`, async ({ page }) => {
    const address = `/?os=ios&login=13800000001&open=${route}`;
    await page.goto(`${address}&params=${encodeURIComponent(JSON.stringify(params))}`);
    // The pattern matches any text that isn't empty, so `last()` is the final text of the screen,
    // whatever it says.
    const texts = page.getByTestId(`screen-${route}`).getByText(/./);
    // Scrolls every ancestor of the last text, so the test needn't know which of them scrolls. The
    // browser limits 1e6 to the real end. The result is the lower edge of the text in the window.
    const endOfLast = () =>
      texts.last().evaluate(last => {
        for (let view: Element | null = last; view; view = view.parentElement) view.scrollTop = 1e6;
        return last.getBoundingClientRect().bottom;
      });
    // On a page that is still loading, the last text could be a heading near the top, and the
    // check below would pass for nothing.
    await expect.poll(() => texts.count()).toBeGreaterThan(10);
    // The window is 812 high and the bar takes 34, so the text has to end above 778.
    await expect.poll(endOfLast).toBeLessThan(812 - 34);
  });
}

test('a swipe over the figures shows the next group of them', async ({ page }) => {
  await page.goto('/?os=android&login=13800000001&open=StarLens');
  const dashboard = page.getByTestId('screen-StarLens');
  const tab = (name: string) => dashboard.getByRole('tab', { name });
  await tab('经营效果').click();
  await expect(tab('销售指标')).toHaveAttribute('aria-selected', 'true');
  await dragByFinger(page, dashboard.getByRole('button', { name: '销售金额' }).last(), { dx: -150 });
  await expect(tab('入库指标')).toHaveAttribute('aria-selected', 'true');
  // The swipe changes only the inner group; the outer tab must stay selected.
  await expect(tab('经营效果')).toHaveAttribute('aria-selected', 'true');
});
