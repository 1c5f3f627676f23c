import { render } from '@testing-library/react-native';
import { useState } from 'react';
import type { HostInstance } from 'react-native';
import { Layers, ReaderFocus, useBackKey } from './index';
import { listenToBackKey, thing, touchCounts } from './testing';
import { keepsMistakes, moved } from './touches';

beforeAll(() => void jest.useFakeTimers());
afterAll(() => void jest.useRealTimers());
// What one test has done lies behind the next.
beforeEach(() => void jest.advanceTimersByTime(10_000));

const [label, icon] = [thing('确认'), thing('')];
const confirm = thing('确认', [label, icon]);
const [nextConfirm, accept] = [thing('确认'), thing('接受')];
const [tick, nextTick, cover] = [thing(''), thing(''), thing('')];
Object.assign(cover, { getBoundingClientRect: () => ({ width: 375 }) });
const [tab, nextTab] = [thing('调整单'), thing('返利单')];
thing('调整单返利单', [thing('调整单', [tab]), thing('返利单', [nextTab])]);
const pin = thing('');
thing('北京', [pin]);

/** Whether a touch is kept from all others. It isn't taken: on a phone no list would scroll under it. */
function isKept(target: unknown, [pageX, pageY]: readonly number[]) {
  const stopPropagation = jest.fn();
  const nativeEvent = { pageX, pageY, timestamp: performance.now() };
  const touch = { target, nativeEvent, stopPropagation } as never;
  const { onStartShouldSetResponderCapture, onTouchStartCapture, onMoveShouldSetResponderCapture } = render(
    <Layers />,
  ).root.props;
  expect(onStartShouldSetResponderCapture(touch)).toBe(false);
  const times = stopPropagation.mock.calls.length;
  // Nor do those hear of it who only listen, or ask for it once it moves.
  onTouchStartCapture(touch);
  expect(onMoveShouldSetResponderCapture(touch)).toBe(false);
  expect(stopPropagation).toHaveBeenCalledTimes(3 * times);
  return times > 0;
}

/** What lies there so many milliseconds after a tap that counts. */
type Changes = readonly (readonly [after: number, there: HostInstance])[];

/** Taps at these times, each in its place. Gives the times of those that count. */
function tap(
  first: HostInstance,
  taps: readonly number[],
  changes: Changes,
  place = (_tap: number) => [100, 500],
) {
  const counted: number[] = [];
  let there = first;
  let now = 0;
  let coming: Changes = [];
  taps.forEach((time, index) => {
    jest.advanceTimersByTime(time - now);
    now = time;
    there = coming.findLast(([comesAt]) => comesAt <= time)?.[1] ?? there;
    if (isKept(there, place(index))) return;
    counted.push(time);
    coming = changes.map(([after, next]) => [time + after, next]);
  });
  return counted;
}

const every = (pause: number, count = 10) => Array.from({ length: count }, (_, index) => index * pause);
const elsewhere = (index: number) => [100, 500 + 200 * (index % 2)];
const wandering = (index: number) => [100, 500 + 6 * index];

test.each<
  [string, HostInstance, readonly number[], Changes, typeof elsewhere | undefined, readonly number[]]
>([
  ['a sign takes each tap', tick, every(80), [], undefined, every(80)],
  ['also one that is written', thing('+'), every(80), [], undefined, every(80)],
  ['the second of two taps on words would undo the first', confirm, every(290), [], undefined, [0]],
  ['a later one is meant', confirm, every(310), [], undefined, every(310)],
  ['their label is the same thing', confirm, every(310), [[10, label]], undefined, every(310)],
  ['so is what stands beside it in the button', label, every(310), [[10, icon]], undefined, every(310)],
  ['also on its own', icon, every(290), [], undefined, [0]],
  ['ten taps meet nothing that has opened', confirm, every(590), [[10, accept]], undefined, [0]],
  ['not even in the same words', confirm, every(590), [[10, nextConfirm]], undefined, [0]],
  ['also of a finger that wanders', confirm, every(400), [[10, accept]], wandering, [0]],
  [
    'and where a slow answer comes',
    confirm,
    every(590),
    [
      [10, cover],
      [1200, nextConfirm],
    ],
    undefined,
    [0],
  ],
  [
    'a slower finger waits for one tap',
    confirm,
    every(700, 5),
    [[10, accept]],
    undefined,
    [0, 1400, 2100, 2800],
  ],
  ['who has read it means it', confirm, every(900), [[10, accept]], undefined, every(900)],
  ['who knows the way goes on at his pace', confirm, every(150), [[10, accept]], elsewhere, every(150)],
  ['who goes back page by page means each', tick, every(310), [[60, nextTick]], undefined, every(310)],
  ['but not the second of two taps', tick, every(290), [[60, nextTick]], undefined, [0]],
  [
    'who goes from tab to tab means each that slides there',
    tab,
    every(510),
    [[60, nextTab]],
    undefined,
    every(510),
  ],
  ['but not the second of two taps on one', tab, every(490), [[60, nextTab]], undefined, [0]],
  ['nor the icon of a button with words', tick, every(590), [[60, pin]], undefined, [0]],
  ['nor what closes a sheet that has opened', tick, every(590), [[60, cover]], undefined, [0]],
])('%s', (_name, first, taps, changes, place, expected) => {
  expect(tap(first, taps, changes, place)).toEqual(expected);
});

test.each([
  ['figures count on', '还剩59秒', '还剩58秒', true],
  ['a button that was busy says something else', '图片上传中…', '提交', false],
])('%s', (_name, before, after, counts) => {
  const button = thing(before);
  expect(touchCounts(100, 500, button)).toBe(true);
  Object.assign(button, { textContent: after });
  jest.advanceTimersByTime(800);
  expect(touchCounts(100, 500, button)).toBe(counts);
});

test('who has missed a button tries again, unless something has come there', () => {
  const name = thing('番茄');
  const row = thing('番茄确认', [name, confirm]);
  for (const missed of [name, row]) {
    jest.advanceTimersByTime(2000);
    expect(touchCounts(100, 500, missed)).toBe(true);
    jest.advanceTimersByTime(300);
    expect(touchCounts(115, 500, confirm)).toBe(true);
  }
  jest.advanceTimersByTime(2000);
  touchCounts(100, 500, row);
  jest.advanceTimersByTime(300);
  Object.assign(row, { textContent: '番茄接受' });
  expect(touchCounts(115, 500, accept)).toBe(false);
});

test('rows that slide hold back the touches of their own list alone, for half a second', () => {
  const list = thing('', [confirm]);
  moved(list);
  expect(touchCounts(100, 300, accept)).toBe(true);
  jest.advanceTimersByTime(490);
  expect(touchCounts(100, 500, confirm)).toBe(false);
  jest.advanceTimersByTime(10);
  expect(touchCounts(100, 500, confirm)).toBe(true);
});

test.each([
  ['without a tap', 300, false],
  ['with a tap', 290, true],
])('after a dialog has opened or closed %s, another place takes a touch', (_how, sinceTap, counts) => {
  const { rerender } = render(<Layers />);
  for (const dialog of [<ReaderFocus key="dialog" />, null]) {
    jest.advanceTimersByTime(2000);
    touchCounts(100, 500, confirm);
    jest.advanceTimersByTime(sinceTap);
    rerender(<Layers>{dialog}</Layers>);
    jest.advanceTimersByTime(490);
    expect(touchCounts(100, 100, accept)).toBe(counts);
    jest.advanceTimersByTime(10);
    expect(touchCounts(100, 300, accept)).toBe(true);
  }
});

test('a dialog that the back key has closed leaves the next touch alone', () => {
  const pressBack = listenToBackKey();
  function Page() {
    const [isOpen, setOpen] = useState(true);
    useBackKey(isOpen, () => setOpen(false));
    return <Layers>{isOpen && <ReaderFocus />}</Layers>;
  }
  render(<Page />);
  jest.advanceTimersByTime(2000);
  pressBack();
  expect(touchCounts()).toBe(true);
});

test.each([
  ['onTouchMove', 15, 20],
  // The phone's own scrolling takes the finger away.
  ['onTouchCancel', 2, 10],
])('who drags where he has tapped has looked: the next stroke reaches the list (%s)', (told, little, far) => {
  const { [told]: drag } = render(<Layers />).root.props;
  for (const [distance, isStillKept] of [
    [little, true],
    [far, false],
  ] as const) {
    jest.advanceTimersByTime(2000);
    expect(isKept(confirm, [50, 300])).toBe(false);
    jest.advanceTimersByTime(350);
    expect(isKept(accept, [50, 300])).toBe(true);
    drag({ nativeEvent: { pageX: 50, pageY: 300 - distance } });
    jest.advanceTimersByTime(200);
    expect(isKept(accept, [50, 300])).toBe(isStillKept);
  }
});

test('on a busy phone the second tap waits in line, and is known by when the finger came down', () => {
  const touch = (target: HostInstance, timestamp: number) => {
    const stopPropagation = jest.fn();
    const nativeEvent = { pageX: 50, pageY: 50, timestamp };
    keepsMistakes.onTouchStartCapture({ target, nativeEvent, stopPropagation } as never);
    return stopPropagation.mock.calls.length === 0;
  };
  expect(touch(confirm, 1000)).toBe(true);
  // Layers within layers ask about the same touch.
  expect(touch(accept, 1000)).toBe(true);
  jest.advanceTimersByTime(900);
  expect([touch(accept, 1200), touch(accept, 2150)]).toEqual([false, true]);
});

test('what gives no element can be touched all the same', () => {
  for (const target of [null, undefined, 7]) {
    jest.advanceTimersByTime(400);
    expect(isKept(target, [100, 500])).toBe(false);
  }
});
