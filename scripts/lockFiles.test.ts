import { areInstalled } from './lockFiles.cjs';

const installed = {
  'node_modules/@zv/phone': { resolved: 'packages/phone', link: true },
  'node_modules/vite': { version: '8.4.5' },
  'packages/phone': { version: '1.0.0' },
};

test.each([
  ['the same', {}, true],
  ['the project itself', { '': { version: '1.0.0' } }, true],
  ['what another system needs', { 'node_modules/vite-windows': { version: '8.4.5', optional: true } }, true],
  ['one more', { 'node_modules/dayjs': { version: '1.11.23' } }, false],
  ['another version', { 'node_modules/vite': { version: '8.4.6' } }, false],
])('a lock file that lists %s', (_, more, isThere) => {
  expect(areInstalled({ ...installed, ...more }, installed)).toBe(isThere);
});
