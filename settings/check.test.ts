/*
 * Checks the settings rules by damaging single values of the simulator's settings, so
 * `settings/simulator.json` must exist and be valid before these tests run.
 */
import { faults, settingsFile } from './check.cjs';

test('a missing or malformed setting is named', () => {
  const { settings } = settingsFile('simulator');
  expect(faults(settings)).toEqual([]);
  const broken = {
    ...settings,
    production: { ...settings.production, SALTS: ['short'] },
    pageServer: undefined,
  };
  // The order is that of the rules in `shape`, not that of the object. A value of `undefined`
  // counts as missing.
  expect(faults(broken)).toEqual(['production.SALTS is malformed', 'pageServer is missing']);
  expect(() => settingsFile('nowhere')).toThrow('settings/nowhere.json');
});

test.each([
  ['https://api.example.com/sapp', true],
  ['http://localhost:5173/sapp', true],
  ['http://127.0.0.1:7001', true],
  ['http://api.example.com/sapp', false],
  ['http://localhost.example.com', false],
  ['http://localhost:80@example.com', false],
  ['api.example.com', false],
])('%s may be a server’s address: %p', (pageServer, isAllowed) => {
  // Only `pageServer` differs from valid settings, so any fault comes from the address under test.
  const { settings } = settingsFile('simulator');
  expect(faults({ ...settings, pageServer })).toEqual(isAllowed ? [] : ['pageServer is malformed']);
});
