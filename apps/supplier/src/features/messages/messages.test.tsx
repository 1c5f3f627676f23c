/*
 * Tests the Notification screen as a user sees it, with the server's answers given by path. The
 * first test covers loading, a refusal and the next page; the second covers unfolding, the link
 * and marking as read. Both render the screen, let the first load finish inside act, and then
 * check the recorded calls as well as the texts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History } from '@zv/host';
import { FlatList } from 'react-native';
import { answerServers } from '../../core/server/testing';
import { readFacts } from '../../ui/testing';
import { Notification } from './Notification';

jest.mock('../../core/server/postMethod');
beforeEach(() => jest.useFakeTimers());

const message = { content: '正文', publishDateStr: '2026-12-23' };
/**
 * One unread message with a link and one read message without, so a single list covers both
 * branches of the card.
 */
const rows = [
  { ...message, id: 1, title: '未读', url: 'https://a.cn/1', passportId: null },
  { ...message, id: 2, title: '已读', url: '', passportId: 9 },
];

test('after a refusal the user can reload the messages, and the next page loads at the end of the list', async () => {
  let isClosed = true;
  // Page 1 gets the ids 100 to 117 and page 2 the ids 200 to 217. With the two messages above, a
  // page has 2 + 18 = 20 rows, the pageSize that fetchMessages asks for.
  const more = (page: number) => Array.from({ length: 18 }, (_, at) => ({ ...message, id: 100 * page + at }));
  const calls = answerServers({
    '/message/mapListMsgWithPage': ({ page }: { page: number }) =>
      isClosed ? { ret: 0, error: { msg: '系统维护中' } } : { rows: [...rows, ...more(page)] },
  });
  render(<Notification history={{} as History} params={{}} />);
  await act(async () => {});
  // The answer is a function that reads this flag at each call, so the retry succeeds without new
  // answers being set up.
  isClosed = false;
  await act(async () => void fireEvent.press(screen.getByText('加载失败，点击重试')));
  expect(screen.getByText('未读')).toBeTruthy();
  await act(async () => void fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached'));
  // The refused load, the retry of the same page, and then the page after it.
  expect(calls.map(call => call.page)).toEqual([1, 1, 2]);
});

test('a tap unfolds one message; every tap on an unread one marks it read', async () => {
  const history = { push: jest.fn() } as unknown as jest.Mocked<History>;
  const calls = answerServers({
    '/message/mapListMsgWithPage': { rows },
    '/message/batchReadMsg'() {
      // Marking fails each time, which must not disturb the screen: readMsg swallows the error.
      throw new Error('offline');
    },
  });
  render(<Notification history={history} params={{}} />);
  await act(async () => {});
  const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));

  expect(readFacts()).toMatchObject({ 未读: '2026-12-23', '2026-12-23': '正文' });
  await press('未读');
  await press('查看详情');
  expect(history.push).toHaveBeenCalledWith('NotificationDetail', { url: 'https://a.cn/1' });
  await press('已读');
  // The second message is now the open one. It has an empty url, so no link is left on the screen.
  expect(screen.queryByText('查看详情')).toBeNull();
  expect(screen.getAllByRole('button', { expanded: true })).toHaveLength(1);
  await press('未读');
  await press('未读');
  expect(screen.queryAllByRole('button', { expanded: true })).toHaveLength(0);
  const marks = calls.filter(({ path }) => path === '/message/batchReadMsg');
  // Three taps on message 1, of which the last folds it, give three calls. The tap on message 2
  // gives none, because its passportId is 9.
  expect(marks.map(({ msgIds }) => msgIds)).toEqual([1, 1, 1]);
});
