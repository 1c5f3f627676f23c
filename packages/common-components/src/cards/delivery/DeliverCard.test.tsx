/*
 * Renders the delivery card and its shortage box and checks what the user sees and which handlers
 * are called. The header is checked through the props it receives, the rest through texts, presses
 * and icon counts.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { Header } from '../../layout/Header/Header';
import { DeliverCard } from './DeliverCard';
import { DeliverLackItem } from './DeliverLackItem';

/**
 * Looks the header up anew at each call, so it gives the current props after a `rerender`. The
 * lookup throws if there isn't exactly one header.
 */
const header = () => screen.UNSAFE_getByType(Header).props;

test('the header has default settings; headerConf replaces all of them', () => {
  render(<DeliverCard data={{}} />);
  expect(header()).toMatchObject({ title: '今日配送', arrow: true, arrowText: '查看更多', showLine: true });
  screen.rerender(<DeliverCard data={{ title: '明日配送' }} headerConf={{ arrow: true }} />);
  expect(header()).toMatchObject({ title: '明日配送', arrow: true });
  // `toMatchObject` ignores extra props, so this line is what proves that the default text and
  // line are gone rather than mixed in.
  expect([header().arrowText, header().showLine]).toEqual([undefined, undefined]);
  // With no record at all the card renders nothing, whereas the empty record above still gives a
  // header.
  screen.rerender(<DeliverCard />);
  expect(screen.toJSON()).toBeNull();
});

// The same task is listed twice but `showMoreCount` is 1. That leaves one matching text, which
// `getByText` requires, and brings up the line that leads to all tasks.
test('a press on a part of the card calls the handler in its record', () => {
  const task = { task_type_name_cn: '补货', total_count: 2 };
  const data = {
    onPress: jest.fn(),
    lackInfo: { title: '缺货 3 箱' },
    onLackPress: jest.fn(),
    list: [{ number: 0, statusString: '待装车' }],
    taskInfo: [task, task],
    showMoreCount: 1,
    onTaskPress: jest.fn(),
    onTaskMorePress: jest.fn(),
  };
  render(<DeliverCard data={data} styles={{ itemStyles: { number: { color: 'red' } } }} />);
  for (const text of ['今日配送', '缺货 3 箱', '补货(0/2)', '查看全部任务'])
    fireEvent.press(screen.getByText(text));
  expect(data.onTaskPress.mock.calls).toEqual([[task]]);
  for (const heard of [data.onPress, data.onLackPress, data.onTaskMorePress])
    expect(heard).toHaveBeenCalledTimes(1);
  // The number 0 must appear as text and not be dropped as a falsy value. Its colour shows that
  // `itemStyles` reaches the single status.
  expect(screen.getByText('0')).toHaveStyle({ color: 'red' });
});

// Four tasks are given and three appear, so a `null` count must act like a missing one and not
// like zero.
test('three tasks are shown when the record names no number', () => {
  const taskInfo = ['补货', '签收', '回收', '盘点'].map(task_type_name_cn => ({ task_type_name_cn }));
  render(<DeliverCard data={{ taskInfo, showMoreCount: null }} />);
  expect(screen.getAllByText(/\(0\/0\)/)).toHaveLength(3);
});

test.each([
  [{ title: '缺货' }, 1],
  [{ title: '缺货', arrow: false }, 0],
])('a shortage has an arrow unless the record says no: %j', (data, arrows) => {
  render(<DeliverLackItem data={data} />);
  expect(screen.getByText('缺货')).toBeTruthy();
  expect(screen.UNSAFE_queryAllByType(CommonIcon)).toHaveLength(arrows);
});
