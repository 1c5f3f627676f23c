/*
 * Renders the task cards and checks what a user sees and what the callbacks receive. Shared data
 * feeds the strip of types, while the other cards get small records of their own. The status tests
 * run on a fixed clock, because the time left is counted from now.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { CommonTask } from './CommonTask';
import { TaskQuota } from './TaskQuota';
import { TaskStatus } from './TaskStatus';
import { TaskTips } from './TaskTips';

/**
 * The index serves as the number done, so 收款, the fourth, reads 3/5.
 */
const tasks = ['拜访', '陈列', '盘点', '收款'].map((task_type_name_cn, done) => ({
  task_type_name_cn,
  complete_count: done,
  total_count: 5,
}));

test('with more than three types of tasks, a line leads to the others', () => {
  const onPress = jest.fn();
  const onMorePress = jest.fn();
  render(<TaskTips data={tasks} onPress={onPress} onMorePress={onMorePress} />);
  expect(screen.queryByText(/收款/)).toBeNull();
  fireEvent.press(screen.getByText('陈列(1/5)'));
  fireEvent.press(screen.getByText('查看全部任务'));
  // One call with the item, and one with no arguments at all: the press event isn't passed on.
  expect([onPress.mock.calls, onMorePress.mock.calls]).toEqual([[[tasks[1]]], [[]]]);
  screen.rerender(<TaskTips data={tasks.slice(1)} />);
  expect([screen.getByText('收款(3/5)'), screen.queryByText('查看全部任务')]).toEqual([
    expect.anything(),
    null,
  ]);
});

test.each([[[]], [null], [{ message: '无权限' }]])('no list of tasks, no strip: %j', data => {
  render(<TaskTips data={data as []} />);
  expect(screen.toJSON()).toBeNull();
});

test.each([
  [{}, '已完成0/0'],
  [{ total_count: 2 }, '已完成0/2'],
  [{ total_count: 2, custom_desc: '周五截止' }, '周五截止'],
])('a task shows its progress: %j', (counts, text) => {
  const onPress = jest.fn();
  const item = { ...counts, button_desc: '去完成' };
  render(<CommonTask item={item} onPress={onPress} />);
  fireEvent.press(screen.getByText(text));
  fireEvent.press(screen.getByText('去完成'));
  // The text and the button lead to the same callback, once for each press.
  expect(onPress.mock.calls).toEqual([[item], [item]]);
});

test('figures share the row', () => {
  // Finding the tile by its role works only with onPress, since a tile without it is no button.
  const width = () => StyleSheet.flatten(screen.getByRole('button').props.style).width;
  const tiles = [{ value: 0, label: '待办' }];
  render(<TaskQuota data={tiles} onPress={() => {}} />);
  expect(width()).toBe(`${100 / 3}%`);
  screen.rerender(<TaskQuota data={tiles} lineNumber={4} onPress={() => {}} />);
  expect(width()).toBe('25%');
});

describe('the state of a task', () => {
  const now = new Date('2026-12-21T08:00:00Z');
  beforeEach(() => void jest.useFakeTimers({ now }));
  afterEach(() => void jest.useRealTimers());
  const inSeconds = (seconds: number) => String(now.getTime() / 1000 + seconds);

  // 90,061 seconds are 86,400 + 3,600 + 60 + 1: one day, one hour, one minute and one second. A
  // time five seconds ago leaves the colon with nothing after it.
  test.each([
    [2, inSeconds(90_061), '#FF9600', ' 任务倒计时： 1天01时01分01秒'],
    [2, '', '#FF9600', ' 任务倒计时 '],
    [2, undefined, '#FF9600', ' 任务倒计时 '],
    [2, '周五', '#FF9600', ' 任务倒计时： '],
    ['2', inSeconds(-5), '#FF9600', ' 任务倒计时： '],
    [3, inSeconds(5), '#3072F6', ' 任务已完成 '],
    ['40', null, '#FD615B', ' 任务已超时 '],
    [7, null, '#3072F6', '  '],
  ])('%s until %s', (status, end_at, backgroundColor, text) => {
    render(<TaskStatus status={status} end_at={end_at} to_do_desc="拜访三家门店" />);
    const texts = screen.getAllByText(/.*/).map(({ props }) => props.children);
    // The last text is the description; those before it are the title and the pieces of the
    // countdown, joined.
    expect([texts.slice(0, -1).join(''), texts.at(-1)]).toEqual([text, ' 拜访三家门店 ']);
    expect(StyleSheet.flatten(screen.root.props.style)).toMatchObject({ backgroundColor });
  });
});
