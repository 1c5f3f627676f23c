/*
 * Renders the countdown against a fake clock that stands at `now`, and checks the text on screen
 * and the order of the callbacks. The table covers what the first render shows for different
 * targets and options. The two tests after it move the clock forward and compare the collected
 * calls in `heard`, which is emptied before each test.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Countdown, type CountdownProps } from './Countdown';

const now = new Date('2026-12-01T08:00:00Z').getTime();
const hour = 3_600_000;
const heard: string[] = [];
/**
 * The props come last, so a case can replace the recording callbacks.
 */
const countdown = (props: CountdownProps) => (
  <Countdown
    onStart={() => heard.push('start')}
    onEnd={() => heard.push('end')}
    onTiming={({ d, h, m, s }) => heard.push([d, h, m, s].join(' '))}
    {...props}
  />
);
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
/**
 * Joins the digits and separators of all boxes; a countdown that renders nothing gives an empty
 * string.
 */
const shown = () =>
  screen
    .queryAllByText(/.*/)
    .map(text => text.props.children)
    .join('');

beforeEach(() => {
  jest.useFakeTimers({ now });
  heard.length = 0;
});
afterEach(() => jest.useRealTimers());

const separators = { d: '天', h: '时', m: '分', s: '秒' };
test.each<[string, CountdownProps, string]>([
  ['milliseconds', { time: now + hour + 61_000 }, '01:01:01'],
  ['seconds in ten digits', { time: String((now + hour + 61_000) / 1000) }, '01:01:01'],
  ['days counted in the hours', { time: now + 25 * hour + 61_000 }, '25:01:01'],
  ['days apart', { time: now + 25 * hour + 61_000, showDays: true, seperate: separators }, '1天01时01分01秒'],
  ['whole days', { time: now + 48 * hour, showDays: true, seperate: separators }, '2天00时00分00秒'],
  ['milliseconds shown', { time: now + 1250, showMillisecond: true }, '00:00:01:250'],
  ['the last second', { time: now + 900 }, ''],
  ['the past', { time: now - 1 }, ''],
  ['the past, with showOnEnd', { time: now - 1, showOnEnd: true }, '00:00:00'],
  ['before startCountTime', { time: now + hour, startCountTime: now + 1000 }, ''],
  ['no target', { time: null }, ''],
  ['a text that is no time', { time: '明天' }, ''],
])('%s', (_name, props, text) => {
  render(countdown(props));
  expect(shown()).toBe(text);
});

// Mounting reports only the start. The ticks at 1000, 2000 and 3000 find 1000, 0 and -1000
// milliseconds left, so the end comes with the second tick and the third still reports zeros. The
// new target then has an hour less the 3 seconds passed.
test('onStart and onEnd are called once for each target, onTiming at every tick', () => {
  render(countdown({ time: now + 2000 }));
  pass(3000);
  expect(heard).toEqual(['start', '0 0 0 1', 'end', '0 0 0 0', '0 0 0 0']);
  heard.length = 0;
  screen.rerender(countdown({ time: now + hour }));
  expect(shown()).toBe('00:59:57');
  pass(1000);
  expect(heard).toEqual(['start', '0 0 59 56']);
  heard.length = 0;
  screen.unmount();
  pass(2000);
  expect(heard).toEqual([]);
});

// The tick at 1000 is before the start and reports zeros. The tick at 2000 is the first one after
// 1500, with 59:58 left.
test('onStart is called at startCountTime', () => {
  render(countdown({ time: now + hour, startCountTime: now + 1500 }));
  pass(1000);
  expect(heard).toEqual(['0 0 0 0']);
  pass(1000);
  expect(heard).toEqual(['0 0 0 0', 'start', '0 0 59 58']);
});
