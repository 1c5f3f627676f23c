/*
 * Checks `positionOf` between, on and outside the nodes, with equal nodes, with a single node and
 * with none.
 */
import { positionOf } from './position';

test.each([
  [150, [100, 200, 300], 37.5],
  [100, [100, 200, 300], 25],
  [50, [100, 200, 300], 0],
  [300, [100, 200, 300], 100],
  [20, [10, 30, 1000], 37.5],
  [200, [100, 200, 200, 300], 60],
  [7, [100], 50],
  [40, [], 40],
  [140, [], 100],
])('%p among the nodes %j stands at %p percent', (value, nodes, percent) => {
  expect(positionOf(value, nodes)).toBeCloseTo(percent);
});
