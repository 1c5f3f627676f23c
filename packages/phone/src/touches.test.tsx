import { render } from '@testing-library/react-native';
import type { HostInstance } from 'react-native';
import { Layers } from './index';
import { thing as element, touchCounts } from './testing';
import { keepsMistakes, moved } from './touches';

beforeAll(() => void jest.useFakeTimers());
afterAll(() => void jest.useRealTimers());
// What one test has done lies behind the next.
beforeEach(() => void jest.advanceTimersByTime(10_000));

/** What lies under the finger. */
let there: HostInstance | undefined;
function thing(words: string, parts?: HostInstance[]) {
  const made = element(words, parts);
  return Object.assign(made, { getBoundingClientRect: () => ({ x: made === there ? 80 : 0, y: 0 }) });
}
const label = thing('确认');
const confirm = thing('确认', [label]);
const nextConfirm = thing('确认');
const accept = thing('接受');
const [tick, back, nextBack] = [thing(''), thing(''), thing('')];
const cover = thing('');
const busy = thing('图片上传中…');
const ready = thing('提交', [busy]);
const title = thing('提交');
const around = thing('提交', [title]);
/** Where a touch does nothing. */
const idle: unknown[] = [cover, busy, around];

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

/** What lies there after so many milliseconds, and what has moved with it. */
type Changes = readonly (readonly [after: number, there: HostInstance, what?: Parameters<typeof moved>[0]])[];

/**
 * Taps at these times, each in its place. Where one does something its changes follow. Gives the times of those that did.
 */
function tap(
  first: HostInstance,
  taps: readonly number[],
  changes: Changes,
  place = (_tap: number) => [100, 500],
) {
  const done: number[] = [];
  there = first;
  let now = 0;
  const pass = (time: number) => {
    jest.advanceTimersByTime(time - now);
    now = time;
  };
  let coming: Changes = [];
  taps.forEach((time, index) => {
    while (coming[0] && coming[0][0] <= time) {
      const [comesAt, next, what] = coming[0];
      coming = coming.slice(1);
      pass(comesAt);
      there = next;
      if (what) moved(what);
    }
    pass(time);
    if (isKept(there, place(index))) return;
    if (idle.includes(there)) keepsMistakes.onStartShouldSetResponder();
    else {
      done.push(time);
      coming = changes.map(([after, ...change]) => [time + after, ...change]);
    }
  });
  return done;
}

const every = (pause: number, count = 10) => Array.from({ length: count }, (_, index) => index * pause);
const elsewhere = (index: number) => [100, 500 + 200 * (index % 2)];
const wandering = (index: number) => [100, 500 + 6 * index];
/** The cover, and the answer that brings something else in its place. */
const sends = (answer: number, next = nextConfirm): Changes => [
  [10, cover, 'layer'],
  [answer, next, 'rows'],
];

test.each<
  [string, HostInstance, readonly number[], Changes, typeof elsewhere | undefined, readonly number[]]
>([
  ['a sign takes every tap', tick, every(80), [], undefined, every(80)],
  ['a button with words those of one who knows it', confirm, every(310), [], undefined, every(310)],
  ['but not the second of two', confirm, [0, 150], [], undefined, [0]],
  ['its label is the same thing', confirm, every(310), [[10, label]], undefined, every(310)],
  [
    'who goes back page by page means each',
    back,
    every(350),
    [[60, nextBack, 'back']],
    undefined,
    every(350),
  ],
  ['but nothing of the lowest page', back, every(350), [[60, nextBack, 'page']], undefined, [0]],
  ['ten taps meet nothing that has opened', confirm, every(570), [[10, accept]], undefined, [0]],
  ['who has read it means it', confirm, every(600), [[10, accept]], undefined, every(600)],
  ['another page takes longer', confirm, every(850), [[10, accept, 'page']], undefined, [0]],
  [
    'and says something else in the same words',
    confirm,
    every(850),
    [[10, nextConfirm, 'page']],
    undefined,
    [0],
  ],
  ['as soon as it is read it counts', confirm, every(950), [[10, accept, 'page']], undefined, every(950)],
  [
    'who knows the way goes on at his pace',
    confirm,
    every(350),
    [[90, accept, 'page']],
    elsewhere,
    every(350),
  ],
  ['but nobody aims so soon', confirm, [0, 290], [[10, accept, 'page']], elsewhere, [0]],
  ['nor at what comes late', confirm, [0, 450, 950], [[260, accept, 'layer']], elsewhere, [0, 950]],
  ['ten taps on one row answer one', confirm, every(550), sends(50), undefined, [0]],
  ['also of a finger that wanders', confirm, every(400), sends(50), wandering, [0]],
  ['and while a slow answer comes', confirm, every(850), sends(1200), undefined, [0]],
  ['also at an uneven pace', confirm, [0, 550, 1300, 2100, 2700, 3550], sends(1200), undefined, [0]],
  ['who has seen the row go answers the next', confirm, every(660), sends(50), undefined, every(660)],
  ['after a slow answer too', confirm, every(1800), sends(1200), undefined, every(1800)],
  ['rows at two places in turn all count', confirm, every(700), sends(150), elsewhere, every(700)],
  [
    'what lay under a sheet that has sent is nobody’s answer',
    confirm,
    every(1250),
    sends(50, accept),
    undefined,
    [0],
  ],
  ['nor does a tap elsewhere meanwhile free it', confirm, [0, 400, 1150], sends(550, accept), elsewhere, [0]],
  ['who has looked for so long means it', confirm, every(1350), sends(50, accept), undefined, every(1350)],
  [
    'nor is a list that comes on an empty page',
    confirm,
    every(1000),
    [
      [10, cover, 'page'],
      [1500, accept],
    ],
    undefined,
    [0],
  ],
  [
    'a button that was busy takes the next tap once it is ready',
    confirm,
    every(700, 4),
    [
      [10, busy],
      [1500, ready],
    ],
    undefined,
    [0, 2100],
  ],
  [
    'also who has tapped beside its words',
    confirm,
    every(700, 4),
    [
      [10, around],
      [1500, title],
    ],
    undefined,
    [0, 2100],
  ],
  [
    'but not after something else has come of it',
    confirm,
    every(700, 4),
    [
      [10, busy],
      [1500, ready, 'layer'],
    ],
    undefined,
    [0],
  ],
])('%s', (_name, first, taps, changes, place, expected) => {
  expect(tap(first, taps, changes, place)).toEqual(expected);
});

test('who has missed a button tries again at once, unless something has come there', () => {
  const [name, page] = [thing('还剩59秒'), thing('')];
  for (const [missed, words, isReached] of [
    [name, '还剩58秒', true],
    [page, '确认', false],
  ] as const) {
    jest.advanceTimersByTime(2000);
    there = missed;
    expect(isKept(missed, [100, 500])).toBe(false);
    keepsMistakes.onStartShouldSetResponder();
    jest.advanceTimersByTime(200);
    Object.assign(missed, { textContent: words });
    expect(isKept(confirm, [115, 500])).toBe(!isReached);
  }
});

test('a list that has loaded again holds back its own touches alone', () => {
  const list = thing('', [confirm]);
  moved('list', list);
  expect(isKept(accept, [100, 300])).toBe(false);
  jest.advanceTimersByTime(290);
  expect(isKept(confirm, [100, 500])).toBe(true);
  jest.advanceTimersByTime(10);
  expect(isKept(confirm, [100, 500])).toBe(false);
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
    moved();
    jest.advanceTimersByTime(350);
    expect(isKept(accept, [50, 300])).toBe(true);
    drag({ nativeEvent: { pageX: 50, pageY: 300 - distance } });
    jest.advanceTimersByTime(200);
    expect(isKept(accept, [50, 300])).toBe(isStillKept);
  }
});

test('a question that closes at once doesn’t shorten the time of the rows that have moved', () => {
  moved('rows');
  jest.advanceTimersByTime(250);
  moved();
  jest.advanceTimersByTime(240);
  expect(touchCounts(300, 300)).toBe(false);
  jest.advanceTimersByTime(70);
  expect(touchCounts(300, 300)).toBe(true);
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
  moved();
  expect(touch(confirm, 1000)).toBe(true);
  jest.advanceTimersByTime(900);
  expect([touch(accept, 1200), touch(accept, 2150)]).toEqual([false, true]);
});

test('what gives no element can be touched all the same', () => {
  for (const target of [null, undefined, 7]) {
    jest.advanceTimersByTime(400);
    expect(isKept(target, [100, 500])).toBe(false);
  }
});
