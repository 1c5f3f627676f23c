/*
 * Checks that `worldOf` limits the number of worlds by last use.
 */
import { worldOf } from './World';

test('when there are too many phones, the one unused for longest is forgotten', () => {
  const [unused, used] = [worldOf('unused'), worldOf('used')];
  for (let phone = 0; phone < 200; phone += 1) {
    worldOf(`phone ${phone}`);
    // Moves this phone behind the newest one, so it is never the oldest.
    worldOf('used');
  }
  expect(worldOf('used')).toBe(used);
  expect(worldOf('unused')).not.toBe(unused);
});
