/*
 * Drives the whole screen against faked server answers, and the card on its own. Most tests open
 * the screen through show, press what a user would press, and compare the requests sent for cards
 * or the texts on screen. Answers can be functions, which lets a test hold them back, vary them by
 * call or make them throw.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History } from '@zv/host';
import { answerServers } from '../../core/server/testing';
import { readFacts } from '../../ui/testing';
import type { StockReferenceItem } from './api';
import { StockUp } from './StockUp';
import { StockUpItem } from './StockUpItem';

jest.mock('../../core/server/postMethod');

const places = '/public/listWareHouseCoordsByCity';
const sorts = '/supReferenceToStock/listReferenceSortType';
const cards = '/supReferenceToStock/listSalesBySkuWarehouse';
const warehouses = [
  { id: 1, name: '一号仓' },
  { id: 2, name: '二号仓' },
];

/**
 * Each figure has a different number, so a value under the wrong caption is noticed.
 */
const card = (warehouseName: string): StockReferenceItem => ({
  warehouseName,
  skuDTO: { id: 7, name: '番茄' },
  historyAvgWeight: 1,
  forecastSalesStr: '2斤',
  storedWeightStr: '3斤',
  predictSaleDayNumStr: '4天',
  realTimeSalesStr: '5斤',
});

/** Opens the screen. The returned function gives the requests for cards. */
async function show(answers: Record<string, unknown> = {}) {
  // Later keys win, so a test replaces just the answers it names. The sort orders are refused by
  // default, which leaves the two built-in ones.
  const calls = answerServers({
    [places]: warehouses,
    [sorts]: { ret: 0 },
    [cards]: { rows: [card('甲')], type: 2 },
    ...answers,
  });
  render(<StockUp history={{} as History} params={{}} />);
  // Lets the answers that are already promised arrive before the test goes on.
  await act(async () => {});
  // Filters at the time of the call, so requests sent after show are included. The path is taken
  // out, which leaves the parameters alone to compare.
  return () => calls.filter(({ path }) => path === cards).map(({ path: _, ...sent }) => sent);
}

beforeEach(() => jest.useFakeTimers());

test('one list is open at a time, and a choice loads the cards anew', async () => {
  const asked = await show();
  const half = (name: string) => screen.getByRole('button', { name });
  fireEvent.press(half('一号仓'));
  expect(screen.getByRole('radio', { name: '一号仓' })).toBeChecked();
  expect(readFacts()).toMatchObject({ '7 番茄': '甲' });
  fireEvent.press(half('历史平均销量降序'));
  expect(half('一号仓')).toBeCollapsed();
  expect(half('历史平均销量降序')).toBeExpanded();
  // Two sort orders; a warehouse list left open would make it four.
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  fireEvent.press(half('历史平均销量降序'));
  expect(screen.queryByRole('radio')).toBeNull();

  fireEvent.press(half('历史平均销量降序'));
  await act(async () => fireEvent.press(screen.getByRole('radio', { name: '历史平均销量升序' })));
  expect(half('历史平均销量升序')).toBeCollapsed();
  // The first request uses the first warehouse though nobody picked it; the second changes only
  // the sort order.
  expect(asked()).toEqual([
    { sortType: 1, warehouseId: 1 },
    { sortType: 2, warehouseId: 1 },
  ]);
});

test('a slow answer for one warehouse doesn’t replace the cards of the next', async () => {
  await show();
  const answers: ((answer: unknown) => void)[] = [];
  // Every request stays pending, and its resolver is kept in the order of asking.
  const asked = answerServers({ [cards]: () => new Promise(resolve => answers.push(resolve)) });
  for (const [from, to] of [
    ['一号仓', '二号仓'],
    ['二号仓', '一号仓'],
  ] as const) {
    fireEvent.press(screen.getByRole('button', { name: from }));
    fireEvent.press(screen.getByRole('radio', { name: to }));
  }
  // The warehouses are already loaded, so each choice sends its request at once.
  expect(asked.map(({ warehouseId }) => warehouseId)).toEqual([2, 1]);
  // Answers the second request first, then the outdated one.
  await act(async () => answers[1]!({ rows: [card('新')], type: 2 }));
  // Type 1 would also take the filter away, which the last expectation would notice.
  await act(async () => answers[0]!({ rows: [card('旧')], type: 1 }));
  expect(screen.getByText('新')).toBeTruthy();
  expect(screen.queryByText('旧')).toBeNull();
  expect(screen.getByRole('button', { name: '一号仓' })).toBeTruthy();
});

test('refused warehouses don’t stop the request for cards, and another try loads both', async () => {
  // The first call gets the refusal and the second the list. The cards are refused too, which
  // brings up the retry text.
  const found = [{ ret: 0 }, warehouses];
  const asked = await show({ [places]: () => found.shift(), [cards]: { ret: 0 } });
  await act(async () => fireEvent.press(screen.getByText('加载失败，点击重试')));
  // With no warehouse known the parameter is left out, and the retry fills it in.
  expect(asked()).toEqual([{ sortType: 1 }, { sortType: 1, warehouseId: 1 }]);
});

test('answers that are not lists are ignored, and the built-in sort orders stay', async () => {
  await show({ [places]: {}, [sorts]: {} });
  fireEvent.press(screen.getByRole('button', { name: '历史平均销量降序' }));
  expect(screen.getAllByRole('radio')).toHaveLength(2);
});

test('when the warehouses fail to load, another try loads them and the cards', async () => {
  let isOffline = true;
  const asked = await show({
    [places]() {
      if (isOffline) throw new Error('offline');
      return warehouses;
    },
  });
  // The thrown error ends the load before the cards are asked for.
  expect(asked()).toEqual([]);
  isOffline = false;
  await act(async () => {
    fireEvent.press(screen.getByText('加载失败，点击重试'));
  });
  expect(screen.getByText('甲')).toBeTruthy();
});

test.each([
  ['past sales', true, {}, ['1', '历史平均销量', '3斤', '实时库存', '4天', '预计可售天数']],
  ['the forecast', false, {}, ['2斤', '预测销量', '3斤', '实时库存', '5斤', '实时销量']],
  [
    'a promotion’s quantity above the forecast',
    true,
    { isPromotion: 1, promotionResDTO: { haveReferenceStockWeight: 1, referenceStockWeight: '90斤' } },
    ['90斤', '备货参考', '2斤', '预测销量', '3斤', '实时库存', '5斤', '实时销量'],
  ],
])('a card shows %s', (_, isFilterShow, more, figures) => {
  render(<StockUpItem item={{ ...card('甲'), ...more }} isFilterShow={isFilterShow} />);
  // Matches the figures and their captions but neither the goods nor the warehouse, so the
  // comparison covers the order on the card.
  const texts = screen.getAllByText(/^\d+[斤天]?$|销量|库存|天数|参考/);
  expect(texts.map(({ props }) => String(props.children))).toEqual(figures);
});
