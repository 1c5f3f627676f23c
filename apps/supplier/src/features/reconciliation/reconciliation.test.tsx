import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History, LifeCycle } from '@zv/host';
import { Picker, PortalHost } from '@zv/legacy-kit';
import { createRef, type Ref } from 'react';
import { answerServers } from '../../core/server/testing';
import type { AccountStatement } from './api';
import { Reconciliation } from './Reconciliation';
import { ReconciliationDetail } from './ReconciliationDetail';

jest.mock('../../core/server/postMethod');

const paths = { list: '/accountStatement/list', notice: '/accountStatement/noti', cities: '/city/getCity' };
const history = { push: jest.fn(), goBack: jest.fn() } as unknown as History;
const statement: AccountStatement = {
  cityName: '北京',
  requestMoney: 1999,
  money: 1999,
  balanceMoney: 0,
  unPaidMoney: 0,
  payDate: '2026-12-01',
  settlementMethod: 3001,
  settlementMethodName: '银行承兑汇票',
  acceptStatusName: '退票',
};

async function open(answers: object = {}, page?: Ref<LifeCycle>) {
  const calls = answerServers({
    [paths.list]: [statement],
    [paths.notice]: { hasWaitSignNoti: true, hasSignedNoti: true },
    [paths.cities]: { cityList: [{ cityId: 2, cityName: '上海' }] },
    ...answers,
  });
  render(
    <PortalHost>
      <Reconciliation ref={page} history={history} params={{}} />
    </PortalHost>,
  );
  await act(async () => {});
  return () => calls.filter(({ path }) => path === paths.list);
}

beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 23, 10) }));

test('a range of days includes its first and last ones; a chosen city wins over the running request', async () => {
  const answers: ((rows: AccountStatement[]) => void)[] = [];
  const asked = await open({
    [paths.list]: () => new Promise<AccountStatement[]>(resolve => answers.push(resolve)),
  });
  const now = Date.now() / 1000;
  const day = 24 * 60 * 60;
  const payDateSt = +new Date(2026, 10, 23) / 1000;
  expect(asked()[0]).toMatchObject({ payDateSt, payDateEt: now + day, cityId: '', page: 1 });
  expect(screen.getByText(/签收. 您有已签收的承兑汇票/)).toBeTruthy();

  await act(async () => screen.UNSAFE_getByType(Picker).props.onOk([2]));
  expect(asked()[1]).toMatchObject({ cityId: 2, page: 1 });
  await act(async () => answers[1]!([{ ...statement, cityName: '上海市' }]));
  await act(async () => answers[0]!([statement]));
  expect(screen.getByText('上海市')).toBeTruthy();
  expect(screen.queryByText('北京')).toBeNull();
});

test('cities that failed to come are asked for again where they are chosen', async () => {
  let isClosed = true;
  const cityList = [{ cityId: 2, cityName: '上海' }];
  await open({ [paths.cities]: () => (isClosed ? { ret: 0, error: { msg: '系统维护中' } } : { cityList }) });
  isClosed = false;
  await act(async () => void fireEvent.press(screen.getByText('全部')));
  expect(screen.getByText('上海')).toBeTruthy();
});

test('the notice of waiting acceptances goes when another screen covers its own', async () => {
  const page = createRef<LifeCycle>();
  await open({}, page);
  expect(screen.getByText(/您有待签收的承兑汇票/)).toBeTruthy();
  act(() => page.current?.componentDidDisappear?.());
  expect(screen.queryByText(/您有待签收的承兑汇票/)).toBeNull();
});

test('a failure leaves no statement that belongs to nothing', async () => {
  let fails = false;
  const asked = await open({
    [paths.list]() {
      if (fails) throw new Error('offline');
      return Array.from({ length: 50 }, () => statement);
    },
  });
  fails = true;
  const list = screen.getByTestId('statements');
  await act(async () => void fireEvent(list, 'endReached'));
  expect(asked().map(({ page }) => page)).toEqual([1, 2]);
  expect(screen.queryByText('北京')).toBeNull();
  await act(async () => void fireEvent(screen.getByTestId('statements'), 'endReached'));
  expect(asked()).toHaveLength(2);
});

test('a statement’s sums open to their documents, with what these really name', async () => {
  const balancePayList = [{ docId: 5, docMoney: 1999, money: 0, remark: '' }];
  render(<ReconciliationDetail history={history} params={{ ...statement, balancePayList }} />);
  const facts = () => screen.getAllByText(/: ?$/).map(({ props }) => props.children);
  const head = ['城市: ', '付款时间: ', '结算方式: ', '银承票号: ', '日期: ', '票面金额: ', '承兑状态: '];
  expect(facts()).toEqual(head);
  fireEvent.press(screen.getByText('核销'));
  fireEvent.press(screen.getByText('应付'));
  expect(facts()).toEqual([...head, '单据ID: ', '单据金额: ', '核销金额: ']);
});
