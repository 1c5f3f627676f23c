/*
 * Checks `restingOffset` with a table of releases. Each row overrides some fields of a shared
 * default release, adds the snapping props and names the offset at which the content should come
 * to rest.
 */
import { type Release, restingOffset } from './restingOffset';

/**
 * With these lengths, whole pages start at 0, 300, 600 and 900, and no result may exceed 1000.
 */
const release: Release = { offset: 0, velocity: 0, limit: 1000, length: 300, os: 'ios' };

// At velocity 1 the normal rate coasts 0.998 / 0.002 = 499 pixels, so 130 ends at 629. The fast
// rate coasts 0.99 / 0.01 = 99, which gives 229.
test.each([
  ['free, at rest', { offset: 130 }, {}, 130],
  ['free, flung', { offset: 130, velocity: 1 }, {}, 629],
  ['free, flung with fast braking', { offset: 130, velocity: 1 }, { decelerationRate: 'fast' }, 229],
  ['never beyond the end', { offset: 900, velocity: 3 }, {}, 1000],
  ['nearest row', { offset: 130 }, { snapToInterval: 50 }, 150],
  [
    'a row at rest stays in spite of rounding',
    { offset: 150.3, velocity: 0.0001 },
    { snapToInterval: 50 },
    150,
  ],
  ['a flung row list goes on by its momentum', { offset: 110, velocity: -0.1 }, { snapToInterval: 50 }, 50],
  [
    'a flung list stops at the next row with disableIntervalMomentum',
    { offset: 110, velocity: 1 },
    { snapToInterval: 50, disableIntervalMomentum: true },
    150,
  ],
  ['rows aligned in the middle', { offset: 120 }, { snapToInterval: 100, snapToAlignment: 'center' }, 100],
  [
    'rows aligned in the middle on Android, which misses the middle',
    { offset: 120, os: 'android' },
    { snapToInterval: 100, snapToAlignment: 'center' },
    0,
  ],
  ['one page ahead', { offset: 320, velocity: 4 }, { pagingEnabled: true }, 600],
  ['one page back', { offset: 280, velocity: -4 }, { pagingEnabled: true }, 0],
  ['nearest page', { offset: 140 }, { pagingEnabled: true }, 0],
  ['nearest given offset', { offset: 260 }, { snapToOffsets: [0, 100, 400] }, 400],
  ['free beyond the last given offset', { offset: 600 }, { snapToOffsets: [0, 100], snapToEnd: false }, 600],
] as const)('%s', (_name, moved, props, expected) => {
  // With 0 digits, a difference below half a pixel passes, so the rounding in the rate's division
  // doesn't matter.
  expect(restingOffset({ ...release, ...moved }, props as object)).toBeCloseTo(expected, 0);
});
