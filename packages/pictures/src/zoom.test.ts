/*
 * Checks `follow` with gestures whose results are known, in a frame 100 wide and 200 high.
 */
import { fitted, follow } from './zoom';

const at = (scale: number, x = 0, y = 0) => ({ scale, x, y });

test.each([
  ['spreading enlarges up to three times', fitted, { spread: 5, dx: 0, dy: 0 }, at(3)],
  ['pinching ends at the frame, back in the middle', at(2, 50, 80), { spread: 0.1, dx: 9, dy: 9 }, at(1)],
  [
    'a finger moves an enlarged picture as far as its edge',
    at(2, 40),
    { spread: 1, dx: 900, dy: -30 },
    at(2, 50, -30),
  ],
  ['a picture that is not enlarged does not move', fitted, { spread: 1, dx: 30, dy: 30 }, fitted],
])('%s', (_, from, gesture, expected) => {
  // At scale 2 a picture may move (2 - 1) * 100 / 2 = 50 sideways, so 40 + 900 ends at 50.
  expect(follow(from, gesture, 100, 200)).toEqual(expected);
});
