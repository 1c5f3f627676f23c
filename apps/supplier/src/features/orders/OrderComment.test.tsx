/*
 * Checks the rating screen from loading to closing, with the service for comments mocked. `show`
 * opens it, `rate` and `submit` act as the user, and `steps` records in which order the screen
 * closes and calls back. The tests cover the checks before sending, a refusal, a lost answer and
 * the cases that can only be read.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { orderNodeService } from '../../core/server/orderNodeService';
import { unansweredWords } from '../../ui/useSubmit';
import { OrderComment } from './OrderComment';

jest.mock('../../core/server/orderNodeService', () => ({
  orderNodeService: { fetchComments: jest.fn(), submitComments: jest.fn() },
}));

const { fetchComments, submitComments } = jest.mocked(orderNodeService);
/**
 * The position counts: `ratings` derives `id` and `system_type` from it, so the third name gets
 * 902 and 24.
 */
const names = ['服务态度', '收货效率', '作业专业度', '收货标准公示'];
/** As the server sends them, with fields that the screen doesn't know. */
const ratings = (star_score: number, content = '') =>
  names.map((name, at) => ({ id: 900 + at, system_type: 22 + at, name, star_score, content }));

const steps: string[] = [];
const history = { goBack: () => steps.push('goBack'), setPreventBack() {} } as unknown as History;
const show = async () => {
  const screenOf = (
    <PortalHost>
      <OrderComment history={history} params={{ poId: 7, callback: () => steps.push('callback') }} />
    </PortalHost>
  );
  render(screenOf);
  await act(async () => {});
};
const rate = (...asked: string[]) =>
  asked.forEach(name => void fireEvent.press(screen.getByRole('button', { name: `${name}4分` })));
/**
 * The braces keep the handler's promise from being returned, so `act` doesn't wait for a request
 * that a test leaves pending.
 */
const submit = () =>
  act(async () => {
    fireEvent.press(screen.getByText('提交'));
  });

// `clearAllMocks` keeps implementations, so the successful answer is set again after a test that
// has replaced it. `{}` is enough, since the screen takes any truthy answer as success.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  steps.length = 0;
  submitComments.mockResolvedValue({});
});

test('a rating needs all scores and a text, and is sent with the server’s own fields', async () => {
  fetchComments.mockResolvedValue(ratings(0));
  await show();
  fireEvent.changeText(screen.getByLabelText('评价内容'), '很快');
  // The first aspect stays at 0, so the missing score is reported although the text is there.
  rate(...names.slice(1));
  await submit();
  expect(screen.getByText('请选择评价分数')).toBeTruthy();
  rate(names[0]!);
  fireEvent.changeText(screen.getByLabelText('评价内容'), '  ');
  await submit();
  expect(screen.getByText('请输入评价内容')).toBeTruthy();
  // One character more than the 140 allowed. The text must stay in the field so that the user can
  // shorten it.
  const tooLong = '快'.repeat(141);
  fireEvent.changeText(screen.getByLabelText('评价内容'), tooLong);
  await submit();
  // The `getBy` queries do the checking here: they throw when nothing matches.
  expect([screen.getByText('评价内容最多140字'), screen.getByDisplayValue(tooLong)]).toBeTruthy();
  expect(submitComments).not.toHaveBeenCalled();

  fireEvent.changeText(screen.getByLabelText('评价内容'), '很快');
  await submit();
  // The server's `id`s come back unchanged, and each rating carries the same text.
  expect(submitComments).toHaveBeenCalledWith(7, ratings(4, '很快'));
  expect(steps).toEqual(['goBack', 'callback']);
  // The message lies over the page below, which can be used.
  expect(screen.getByTestId('toast').props.pointerEvents).toBe('none');
});

test('closing the screen asks nothing when the user has entered nothing', async () => {
  fetchComments.mockResolvedValue(ratings(0));
  await show();
  fireEvent.press(screen.getByLabelText('返回'));
  expect(steps).toEqual(['goBack']);
});

test('sending covers the page; after a refusal, closing the screen asks before the text is lost', async () => {
  fetchComments.mockResolvedValue(ratings(0, '很快'));
  await show();
  rate(...names);
  // Replaced by the real `reject` as soon as the promise is made.
  let refuse = (_: unknown) => {};
  submitComments.mockReturnValue(new Promise((_, reject) => (refuse = reject)));
  await submit();
  expect(screen.getByTestId('cover')).toBeTruthy();
  await act(async () => refuse({ ret: 0, error: { message: '订单已评价' } }));
  expect(screen.getByText('订单已评价')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('返回'));
  // The question is open, but nothing has closed yet.
  expect(steps).toEqual([]);
  fireEvent.press(screen.getByText('确定'));
  expect(steps).toEqual(['goBack']);
});

test.each([
  ['has arrived shows, and can’t be sent twice', () => Promise.resolve(ratings(4, '很快')), false],
  ['has not arrived is still there', () => Promise.resolve(ratings(0)), true],
  ['can’t be checked is still there', () => Promise.reject(new Error()), true],
])('after a lost answer a rating that %s', async (_, load, canSend) => {
  // The first load finds an unrated order; `load` answers the later one, which follows the lost
  // answer.
  fetchComments.mockResolvedValueOnce(ratings(0)).mockImplementation(load);
  submitComments.mockRejectedValueOnce({ isUnanswered: true });
  await show();
  fireEvent.changeText(screen.getByLabelText('评价内容'), '很快');
  rate(...names);
  await submit();
  expect(screen.getByText(unansweredWords)).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(4000));
  // Four scores show in all rows of the table, either the server's or the ones the user has kept.
  expect(screen.getAllByText('4分')).toHaveLength(4);
  // `queryByDisplayValue` finds only the text of an input. Once the rating has arrived, the text
  // is plain and the button is gone.
  expect([screen.queryByDisplayValue('很快'), screen.queryByText('提交')].map(Boolean)).toEqual([
    canSend,
    canSend,
  ]);
  if (canSend) await submit();
  expect(submitComments).toHaveBeenCalledTimes(canSend ? 2 : 1);
});

test.each([
  ['a rated order', () => Promise.resolve(ratings(4, '很快')), '很快'],
  ['an order whose ratings didn’t come', () => Promise.reject(new Error()), '加载失败，点击重试'],
])('%s can only be read', async (_, load, text) => {
  fetchComments.mockImplementation(load);
  await show();
  expect(screen.getByText(text, { exact: false })).toBeTruthy();
  expect(screen.queryByText('提交')).toBeNull();
  // The aspects show even without an answer from the server, but their stars can't be pressed.
  expect(screen.getByRole('button', { name: '服务态度1分' })).toBeDisabled();
});
