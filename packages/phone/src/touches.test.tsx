import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Layers, Modal } from './index';
import { touchCounts } from './testing';
import { arrived, closed, keepsMistakes, moved, opened, useQuestion, wentBack } from './touches';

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

/** Whether a touch is kept from all others. It isn't taken: on a phone no list would scroll under it. */
function isKept(pageX: number, pageY: number, timestamp: number) {
  const stopPropagation = jest.fn();
  const touch = { nativeEvent: { pageX, pageY, timestamp }, stopPropagation } as never;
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

type Changes = readonly (readonly [after: number, change: () => void])[];

/**
 * Taps at these times, each in its place. Where one does something its changes follow; until the last of them has come others do
 * nothing. Gives the times of those that did.
 */
function tap(taps: readonly number[], changes: Changes, place = (_tap: number) => [100, 500]) {
  const done: number[] = [];
  let coming: [number, () => void][] = [];
  taps.forEach((time, index) => {
    while (coming[0] && coming[0][0] <= time) {
      const [comesAt, change] = coming.shift()!;
      at(comesAt);
      change();
    }
    at(time);
    const [pageX, pageY] = place(index);
    if (isKept(pageX!, pageY!, Date.now())) return;
    // What waits takes no touches, and so the view around all others is asked.
    if (coming.length > 0) keepsMistakes.onStartShouldSetResponder();
    else {
      done.push(time);
      coming = changes.map(([after, change]) => [time + after, change]);
    }
  });
  return done;
}

const every = (pause: number, count = 10) => Array.from({ length: count }, (_, index) => index * pause);
const elsewhere = (index: number) => [100, 500 + 200 * (index % 2)];
const inTheCorner = () => [30, 60];
const wandering = (index: number) => [100, 500 + 6 * index];
const page = () => moved();
const rows = () => moved('rows');
const opens: Changes = [[10, page]];
/** The cover, and the answer that takes it and a row away. */
const sends = (answer: number): Changes => [
  [10, page],
  [answer, rows],
];
/** The same from a sheet, which has gone before the answer. */
const sendsFromSheet = (answer: number): Changes => [[5, closed], ...sends(answer)];
const opensAndLoads = (list: number): Changes => [...opens, [list, arrived]];
const sendsAndLoads = (answer: number, list: number): Changes => [...sends(answer), [answer + list, arrived]];

test.each([
  ['the second of two taps meets nothing that has opened', [0, 100, 200, 570], opens, undefined, [0]],
  ['nor do ten', every(570), opens, undefined, [0]],
  ['who taps there again, later, means it', every(600, 5), opens, undefined, every(600, 5)],
  ['who knows the way goes on at his pace', every(350, 4), [[90, page]], elsewhere, every(350, 4)],
  ['while it moves it takes no touch in another place either', [0, 290], opens, elsewhere, [0]],
  ['what comes late nobody has seen yet', [0, 450, 700], [[260, page]], elsewhere, [0, 700]],
  ['where nothing changes every touch counts', every(80), [], undefined, every(80)],
  ['who goes back page by page means each', every(350, 3), [[60, wentBack]], inTheCorner, every(350, 3)],
  ['what lies under a button that led back is another one', every(350), [[60, wentBack]], undefined, [0]],
  ['so it is where a question came first', every(350), [...opens, [60, wentBack]], inTheCorner, [0]],
  ['ten taps on one row answer one', every(550), sends(50), undefined, [0]],
  ['also of a finger that wanders', every(400), sends(50), wandering, [0]],
  ['and while a slow answer comes', every(850), sends(1200), undefined, [0]],
  ['also at an uneven pace', [0, 550, 1300, 2100, 2700, 3550], sends(1200), undefined, [0]],
  ['who has seen the row go answers the next', every(660, 5), sends(50), undefined, every(660, 5)],
  ['after a slow answer too', every(1800, 5), sends(1200), undefined, every(1800, 5)],
  [
    'what lies under a sheet that has sent is nobody’s answer',
    every(1250),
    sendsFromSheet(50),
    undefined,
    [0],
  ],
  ['also to who has tapped on while it was sent', every(950), sendsFromSheet(1000), undefined, [0]],
  ['nor does a tap elsewhere meanwhile free it', [0, 400, 1150], sendsFromSheet(550), elsewhere, [0]],
  [
    'nor one on words that close with the page',
    every(1000, 3),
    [...sends(50), [1050, closed]],
    undefined,
    [0],
  ],
  ['nor under a page', every(1250), [...sends(50), [60, wentBack]], undefined, [0]],
  ['who has looked for so long means it', every(1350, 3), sendsFromSheet(50), undefined, every(1350, 3)],
  [
    'the words that follow are read at his pace, also where they come before the sheet has gone',
    every(650, 3),
    [...sends(50), [55, opened], [60, closed]],
    undefined,
    every(650, 3),
  ],
  ['rows at two places in turn all count', every(700, 4), sends(150), elsewhere, every(700, 4)],
  [
    'who taps on touches nothing of a list that comes again',
    every(850),
    sendsAndLoads(50, 1500),
    undefined,
    [0],
  ],
  ['nor of one that comes at once', every(850), sendsAndLoads(50, 50), undefined, [0]],
  ['nor of one that he has just opened', every(620), opensAndLoads(60), undefined, [0]],
  ['however long it takes', every(850), opensAndLoads(1500), undefined, [0]],
  ['what arrives stops nobody elsewhere', every(350, 5), [[60, arrived]], elsewhere, every(350, 5)],
  ['nor who turns the pages by their tabs', every(600, 5), opensAndLoads(60), inTheCorner, every(600, 5)],
  ['nor at a button that stays where it is', every(80), [[40, arrived]], undefined, every(80)],
] as const)('%s', (_name, taps, changes, place, expected) => {
  expect(tap(taps, changes, place)).toEqual(expected);
});

test.each([
  ['onTouchMove', 20, 40],
  // The phone's own scrolling takes the finger away.
  ['onTouchCancel', 2, 10],
])('who drags where he has tapped has looked: the next stroke reaches the list (%s)', (told, little, far) => {
  const { [told]: drag } = render(<Layers />).root.props;
  const touch = (pageY: number, timestamp: number) => ({ nativeEvent: { pageX: 50, pageY, timestamp } });
  for (const [distance, isStillKept] of [
    [little, true],
    [far, false],
  ] as const) {
    const start = distance * 1000;
    at(start);
    expect(isKept(50, 300, start)).toBe(false);
    page();
    at(start + 350);
    expect(isKept(50, 300, start + 350)).toBe(true);
    drag(touch(300 - distance, start + 400));
    expect(isKept(50, 300, start + 550)).toBe(isStillKept);
  }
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
  const touch = (timestamp: number) => isKept(50, 50, timestamp);
  expect(touch(1000)).toBe(false);
  // Layers within layers ask about the same touch.
  page();
  expect(touch(1000)).toBe(false);
  at(900);
  expect(touch(1200)).toBe(true);
  expect(touch(1850)).toBe(false);
});

test('the platform’s modal says that it opens and closes, and a question asks for a longer look', () => {
  function Sheet({ visible, isQuestion = false }: { visible: boolean; isQuestion?: boolean }) {
    useQuestion(visible && isQuestion);
    return (
      <Modal visible={visible}>
        <Text>sheet</Text>
      </Modal>
    );
  }
  render(<Sheet visible={false} />);
  for (const [time, visible, isQuestion] of [
    [1000, true, false],
    [2000, false, false],
    [3000, true, true],
  ] as const) {
    at(time);
    expect(touchCounts(300, 300)).toBe(true);
    screen.rerender(<Sheet visible={visible} isQuestion={isQuestion} />);
    expect(touchCounts()).toBe(false);
    at(time + 700);
    expect(touchCounts(300, 300)).toBe(!isQuestion);
    expect(touchCounts()).toBe(true);
  }
});
