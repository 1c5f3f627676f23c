import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Layers, Modal } from './index';
import { touchCounts } from './testing';
import { moved } from './touches';

const start = 1_800_000_000_000;
let times = 0;

beforeEach(() => {
  jest.useFakeTimers();
  // What one test has done lies behind the next.
  times += 1;
  jest.setSystemTime(start + times * 100_000);
});
afterEach(() => jest.useRealTimers());

const at = (time: number) => jest.setSystemTime(start + times * 100_000 + time);

/** Taps at these times. What a tap that is taken brings comes `after` it. Gives the times of those taken. */
function tap(
  taps: readonly number[],
  after: number,
  bring: () => void,
  place = (_tap: number) => [100, 100],
) {
  const taken: number[] = [];
  let comesAt = Number.POSITIVE_INFINITY;
  taps.forEach((time, index) => {
    if (comesAt <= time) {
      at(comesAt);
      bring();
      comesAt = Number.POSITIVE_INFINITY;
    }
    at(time);
    const [x, y] = place(index);
    if (!touchCounts(x, y)) return;
    taken.push(time);
    comesAt = Math.min(comesAt, time + after);
  });
  return taken;
}

const elsewhere = (index: number) => [100, 100 + 200 * (index % 2)];
const page = () => moved();
const rows = () => moved('rows');

test.each([
  ['the second of two meets nothing that has opened', [0, 100, 200, 590], 10, page, undefined, [0]],
  ['ten taps in a row meet nothing either', [0, 340, 680, 1020, 1360, 1700], 60, page, undefined, [0]],
  ['who taps there again, later, means it', [0, 610, 1220], 10, page, undefined, [0, 610, 1220]],
  [
    'another place can be touched once it stands still',
    [0, 350, 700, 900],
    10,
    page,
    elsewhere,
    [0, 350, 700],
  ],
  ['who knows the way goes on at his pace', [0, 350, 700], 90, page, elsewhere, [0, 350, 700]],
  ['what comes late nobody has seen yet', [0, 450, 700], 200, page, elsewhere, [0, 700]],
  ['where nothing changes every touch counts', [0, 80, 160, 240], 1e6, page, undefined, [0, 80, 160, 240]],
  ['ten taps on one row answer one', [0, 400, 800, 1200, 1600, 2000, 2400, 2800], 150, rows, undefined, [0]],
  ['who pauses goes on with the next row', [0, 400, 1000, 1600], 150, rows, undefined, [0, 1600]],
  ['rows at two places in turn all count', [0, 700, 1400, 2100], 150, rows, elsewhere, [0, 700, 1400, 2100]],
  [
    'who goes on tapping while a slow answer comes doesn’t touch the next row',
    [0, 700, 1400, 1900, 2300],
    1500,
    rows,
    undefined,
    [0, 700, 1400],
  ],
] as const)('%s', (_name, taps, after, bring, place, expected) => {
  expect(tap(taps, after, bring, place as never)).toEqual(expected);
});

test('a question that closes at once doesn’t shorten the time of the rows that have moved', () => {
  rows();
  at(250);
  page();
  at(490);
  expect(touchCounts(300, 300)).toBe(false);
  at(560);
  expect(touchCounts(300, 300)).toBe(true);
});

test('a phone whose clock is set back can still be used', () => {
  page();
  rows();
  at(-3_600_000);
  expect(touchCounts()).toBe(true);
});

test('on a busy phone the second tap waits in line, and is known by when the finger came down', () => {
  const { onStartShouldSetResponderCapture: keeps, onTouchStartCapture: hears } = render(<Layers />).root
    .props;
  const stopPropagation = jest.fn();
  function touch(timestamp: number) {
    const event = { nativeEvent: { pageX: 50, pageY: 50, timestamp }, stopPropagation };
    const isKept = keeps(event);
    // Nor do those hear of it who only listen.
    hears(event);
    expect(stopPropagation.mock.calls.splice(0)).toHaveLength(isKept ? 1 : 0);
    return isKept;
  }
  expect(touch(1000)).toBe(false);
  // Layers within layers ask about the same touch.
  page();
  expect(touch(1000)).toBe(false);
  at(900);
  expect(touch(1200)).toBe(true);
  expect(touch(1700)).toBe(false);
});

test('the platform’s modal says that it opens and closes', () => {
  const modal = (visible: boolean) => (
    <Modal visible={visible}>
      <Text>sheet</Text>
    </Modal>
  );
  render(modal(false));
  expect(touchCounts()).toBe(true);
  for (const [time, visible] of [
    [1000, true],
    [2000, false],
  ] as const) {
    at(time);
    screen.rerender(modal(visible));
    expect(touchCounts()).toBe(false);
    at(time + 700);
    expect(touchCounts()).toBe(true);
  }
});
