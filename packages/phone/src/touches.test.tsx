import { act, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { type HostInstance, Modal as PlatformModal } from 'react-native';
import { InFront, Layers, Modal, useBackKey } from './index';
import { listenToBackKey, thing, touchCounts } from './testing';
import { hideMistakenTouches, restTouches } from './touches';

beforeAll(() => void jest.useFakeTimers());
afterAll(() => void jest.useRealTimers());
// The taps of one test must not affect the next.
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

/** Whether the root view hides a touch from all views inside. */
function isKept(target: unknown, [pageX, pageY]: readonly number[]) {
  const stopPropagation = jest.fn();
  const nativeEvent = { pageX, pageY, timestamp: performance.now() };
  const touch = { target, nativeEvent, stopPropagation } as never;
  const { onStartShouldSetResponderCapture, onTouchStartCapture, onMoveShouldSetResponderCapture } = render(
    <Layers />,
  ).root.props;
  // It never takes the touch itself: on a phone no list could scroll then.
  expect(onStartShouldSetResponderCapture(touch)).toBe(false);
  const times = stopPropagation.mock.calls.length;
  // It also hides the touch from views that only listen, or that ask for the touch when the finger moves.
  onTouchStartCapture(touch);
  expect(onMoveShouldSetResponderCapture(touch)).toBe(false);
  expect(stopPropagation).toHaveBeenCalledTimes(3 * times);
  return times > 0;
}

/** Which element lies there this many milliseconds after a tap that counted. */
type Changes = readonly (readonly [after: number, there: HostInstance])[];

/** Taps at these times, each in its place. Returns the times of the taps that counted. */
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
  ['quick taps on an icon all count', tick, every(80), [], undefined, every(80)],
  ['quick taps on a + all count', thing('+'), every(80), [], undefined, every(80)],
  ['of quick taps on a button with words only the first counts', confirm, every(290), [], undefined, [0]],
  ['taps on a button every 0.31 s all count', confirm, every(310), [], undefined, every(310)],
  ['taps on a button, then its label all count', confirm, every(310), [[10, label]], undefined, every(310)],
  ['taps on a label, then its icon all count', label, every(310), [[10, icon]], undefined, every(310)],
  ['of quick taps on an icon beside words one counts', icon, every(290), [], undefined, [0]],
  ['a new button in its place ignores quick taps', confirm, every(590), [[10, accept]], undefined, [0]],
  ['the next row’s 确认 ignores quick taps', confirm, every(590), [[10, nextConfirm]], undefined, [0]],
  ['a new button ignores a finger that wanders', confirm, every(400), [[10, accept]], wandering, [0]],
  [
    'the next button ignores taps that go on during a slow request',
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
    'a new button ignores the first of several taps that are 0.7 s apart',
    confirm,
    every(700, 5),
    [[10, accept]],
    undefined,
    [0, 1400, 2100, 2800],
  ],
  ['a new button takes a tap after 0.9 s', confirm, every(900), [[10, accept]], undefined, every(900)],
  ['quick taps in different places all count', confirm, every(150), [[10, accept]], elsewhere, every(150)],
  ['taps on each page’s back arrow all count', tick, every(310), [[60, nextTick]], undefined, every(310)],
  ['of quick taps on back arrows only the first counts', tick, every(290), [[60, nextTick]], undefined, [0]],
  [
    'taps every 0.51 s on tabs that slide under the finger all count',
    tab,
    every(510),
    [[60, nextTab]],
    undefined,
    every(510),
  ],
  ['of taps on tabs every 0.49 s only the first counts', tab, every(490), [[60, nextTab]], undefined, [0]],
  ['an icon in a new button with words ignores quick taps', tick, every(590), [[60, pin]], undefined, [0]],
  ['the background of a new sheet ignores quick taps', tick, every(590), [[60, cover]], undefined, [0]],
])('%s', (_name, first, taps, changes, place, expected) => {
  expect(tap(first, taps, changes, place)).toEqual(expected);
});

test.each([
  ['a button whose digits have changed takes the next tap', '还剩59秒', '还剩58秒', true],
  ['a button whose words have changed ignores the next tap', '图片上传中…', '提交', false],
])('%s', (_name, before, after, counts) => {
  const button = thing(before);
  expect(touchCounts(100, 500, button)).toBe(true);
  Object.assign(button, { textContent: after });
  jest.advanceTimersByTime(800);
  expect(touchCounts(100, 500, button)).toBe(counts);
});

test('after a tap beside a button the next one on it counts, unless the button is new', () => {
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

test('after its rows have moved, only that list ignores touches for half a second', () => {
  const list = thing('', [confirm]);
  restTouches(list);
  expect(touchCounts(100, 300, accept)).toBe(true);
  jest.advanceTimersByTime(490);
  expect(touchCounts(100, 500, confirm)).toBe(false);
  jest.advanceTimersByTime(10);
  expect(touchCounts(100, 500, confirm)).toBe(true);
});

test.each([
  ['by itself, the app ignores touches for half a second', 300, false],
  ['after a tap, other places take touches at once', 290, true],
])('when a dialog opens or closes %s', (_how, sinceTap, counts) => {
  const { rerender } = render(<Layers />);
  for (const dialog of [<InFront key="dialog" />, null]) {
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

test.each([
  ['another place takes the next touch', accept, [100, 100], 0, true],
  ['what it has brought under the finger doesn’t', accept, [100, 500], 0, false],
  ['the same button does', confirm, [100, 500], 0, true],
  ['nothing does if it was a drag, because the dialog opened by itself', accept, [100, 100], 30, false],
])('after a slow press %s', (_what, there, place, distance, counts) => {
  const { rerender, root } = render(<Layers />);
  expect(isKept(confirm, [100, 500])).toBe(false);
  root.props.onTouchMove({ nativeEvent: { pageX: 100, pageY: 500 - distance } });
  jest.advanceTimersByTime(800);
  root.props.onTouchEnd({ nativeEvent: { timestamp: performance.now() } });
  rerender(
    <Layers>
      <InFront />
    </Layers>,
  );
  jest.advanceTimersByTime(300);
  expect(isKept(there, place)).toBe(!counts);
});

test('a dialog that the back key has closed leaves the next touch alone', () => {
  const pressBack = listenToBackKey();
  function Dialog({ onClose }: { onClose: () => void }) {
    useBackKey(true, onClose);
    return <InFront />;
  }
  for (const [isPlatformModal, press] of [
    [false, pressBack],
    // Android tells only the modal.
    [true, () => screen.UNSAFE_getByType(PlatformModal).props.onRequestClose()],
  ] as const) {
    function Page() {
      const [isOpen, setOpen] = useState(true);
      const close = () => setOpen(false);
      if (isPlatformModal) return <Modal visible={isOpen} onRequestClose={close} />;
      return isOpen && <Dialog onClose={close} />;
    }
    render(<Page />);
    jest.advanceTimersByTime(2000);
    act(() => void press());
    expect(touchCounts()).toBe(true);
  }
});

test.each([
  ['onTouchMove', 15, 20],
  // Android cancels the touch when a list scrolls.
  ['onTouchCancel', 2, 10],
])('after a drag the next touch in the place of a tap counts (%s)', (told, little, far) => {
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

test('a tap that a busy phone delivers late is judged by the time when the finger came down', () => {
  const touch = (target: HostInstance, timestamp: number) => {
    const stopPropagation = jest.fn();
    const nativeEvent = { pageX: 50, pageY: 50, timestamp };
    hideMistakenTouches.onTouchStartCapture({ target, nativeEvent, stopPropagation } as never);
    return stopPropagation.mock.calls.length === 0;
  };
  expect(touch(confirm, 1000)).toBe(true);
  // `Layers` on a page of other `Layers` ask about the same touch again.
  expect(touch(accept, 1000)).toBe(true);
  jest.advanceTimersByTime(900);
  expect([touch(accept, 1200), touch(accept, 2150)]).toEqual([false, true]);
});

test('a touch counts even if its event names no element', () => {
  for (const target of [null, undefined, 7]) {
    jest.advanceTimersByTime(400);
    expect(isKept(target, [100, 500])).toBe(false);
  }
});
