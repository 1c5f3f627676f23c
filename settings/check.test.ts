import { faults, settingsFile } from './check.cjs';

test('a missing or malformed setting is named', () => {
  const { settings } = settingsFile('simulator');
  expect(faults(settings)).toEqual([]);
  const broken = {
    ...settings,
    production: { ...settings.production, SALTS: ['short'] },
    pageServer: undefined,
  };
  expect(faults(broken)).toEqual(['production.SALTS is malformed', 'pageServer is missing']);
  expect(() => settingsFile('nowhere')).toThrow('settings/nowhere.json');
});
