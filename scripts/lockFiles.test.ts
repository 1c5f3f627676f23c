/*
 * Lays each row's extra entries over a shared list of installed packages and checks what
 * `areInstalled` answers.
 */
import { areInstalled } from './lockFiles.cjs';

/**
 * The linked package has no version on either side, so `undefined === undefined` lets it pass.
 */
const installed = {
  'node_modules/@zv/phone': { resolved: 'packages/phone', link: true },
  'node_modules/vite': { version: '8.4.5' },
  'packages/phone': { version: '1.0.0' },
};

test.each([
  ['the same', {}, true],
  ['the project itself', { '': { version: '1.0.0' } }, true],
  [
    'a package for another system',
    { 'node_modules/vite-windows': { version: '8.4.5', optional: true } },
    true,
  ],
  ['a missing package', { 'node_modules/dayjs': { version: '1.11.23' } }, false],
  ['another version', { 'node_modules/vite': { version: '8.4.6' } }, false],
])('a lock file that lists %s', (_, more, isThere) => {
  expect(areInstalled({ ...installed, ...more }, installed)).toBe(isThere);
});
