import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History } from '@zv/host';
import { api } from '../../core/server/api';
import type { StockReferenceItem } from './api';
import { StockUp } from './StockUp';
import { StockUpItem } from './StockUpItem';

jest.mock('../../core/server/api', () => ({
  api: {
    listWareHouseCoordsByCity: jest.fn(),
    listReferenceSortType: jest.fn(),
    listSalesBySkuWarehouse: jest.fn(),
  },
}));

const call = (name: keyof typeof api) => jest.mocked(api[name]);
const card = (warehouseName: string): StockReferenceItem => ({
  warehouseName,
  skuDTO: { id: 7, name: '番茄' },
  historyAvgWeight: 1,
  forecastSalesStr: '2斤',
  storedWeightStr: '3斤',
  predictSaleDayNumStr: '4天',
  realTimeSalesStr: '5斤',
});

const show = async () => {
  render(<StockUp history={{} as History} params={{}} />);
  await act(async () => {});
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  call('listWareHouseCoordsByCity').mockResolvedValue([
    { id: 1, name: '一号仓' },
    { id: 2, name: '二号仓' },
  ]);
  call('listReferenceSortType').mockResolvedValue({ ret: 0 });
  call('listSalesBySkuWarehouse').mockResolvedValue({ rows: [card('甲')], type: 2 });
});

test('one list is open at a time, and a choice loads the cards anew', async () => {
  await show();
  const half = (name: string) => screen.getByRole('button', { name });
  fireEvent.press(half('一号仓'));
  expect(screen.getByRole('radio', { name: '一号仓' })).toBeChecked();
  fireEvent.press(half('历史平均销量降序'));
  expect(half('一号仓')).toBeCollapsed();
  expect(half('历史平均销量降序')).toBeExpanded();
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  fireEvent.press(half('历史平均销量降序'));
  expect(screen.queryByRole('radio')).toBeNull();

  fireEvent.press(half('历史平均销量降序'));
  await act(async () => fireEvent.press(screen.getByRole('radio', { name: '历史平均销量升序' })));
  expect(half('历史平均销量升序')).toBeCollapsed();
  expect(call('listSalesBySkuWarehouse').mock.calls).toEqual([
    [{ sortType: 1, warehouseId: 1 }],
    [{ sortType: 2, warehouseId: 1 }],
  ]);
});

test('a slow answer for one warehouse doesn’t replace the cards of the next', async () => {
  await show();
  const answers: ((answer: unknown) => void)[] = [];
  call('listSalesBySkuWarehouse').mockImplementation(
    () => new Promise(resolve => answers.push(resolve)) as never,
  );
  for (const [from, to] of [
    ['一号仓', '二号仓'],
    ['二号仓', '一号仓'],
  ] as const) {
    fireEvent.press(screen.getByRole('button', { name: from }));
    fireEvent.press(screen.getByRole('radio', { name: to }));
  }
  await act(async () => answers[1]!({ rows: [card('新')], type: 2 }));
  await act(async () => answers[0]!({ rows: [card('旧')], type: 1 }));
  expect(screen.getByText('新')).toBeTruthy();
  expect(screen.queryByText('旧')).toBeNull();
  expect(screen.getByRole('button', { name: '一号仓' })).toBeTruthy();
});

test('without warehouses the cards are asked for without one; a refusal empties the list', async () => {
  call('listWareHouseCoordsByCity').mockResolvedValue([]);
  call('listSalesBySkuWarehouse').mockResolvedValue({ ret: 0, error: { msg: '稍后再试' } });
  await show();
  expect(call('listSalesBySkuWarehouse')).toHaveBeenCalledWith({ sortType: 1 });
  expect(screen.getByText('暂无数据')).toBeTruthy();
});

test('when the warehouses don’t come, a tap asks for them and the cards', async () => {
  call('listWareHouseCoordsByCity').mockRejectedValueOnce(new Error());
  await show();
  expect(call('listSalesBySkuWarehouse')).not.toHaveBeenCalled();
  await act(async () => {
    fireEvent.press(screen.getByText('加载失败，点击重试'));
  });
  expect(screen.getByText('甲')).toBeTruthy();
});

test.each([
  ['past sales', true, {}, ['历史平均销量', '实时库存', '预计可售天数']],
  ['the forecast', false, {}, ['预测销量', '实时库存', '实时销量']],
  [
    'a promotion’s quantity above the forecast',
    true,
    { isPromotion: 1, promotionResDTO: { haveReferenceStockWeight: 1, referenceStockWeight: '90斤' } },
    ['备货参考', '预测销量', '实时库存', '实时销量'],
  ],
])('a card shows %s', (_, isFilterShow, more, captions) => {
  render(<StockUpItem item={{ ...card('甲'), ...more }} isFilterShow={isFilterShow} />);
  expect(screen.getAllByText(/销量|库存|天数|参考/).map(({ props }) => props.children)).toEqual(captions);
});
