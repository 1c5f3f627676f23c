/*
 * Checks the store against an in-memory `AsyncStorage`: how long a value lives and which failures
 * reach the caller. The fake clock matters because each value is saved with its time.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { TracerStorage } from './TracerStorage';

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest'),
);

const week = 7 * 24 * 60 * 60 * 1000;
const storage = new TracerStorage();

beforeEach(() => jest.useFakeTimers({ now: 1_700_000_000_000 }));
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it('keeps a value for seven days, then removes it', async () => {
  await storage.save('key', [{ a: 1 }]);
  expect(JSON.parse((await AsyncStorage.getItem('key'))!)).toEqual({
    time: 1_700_000_000_000,
    data: [{ a: 1 }],
  });
  // A value exactly one week old is still valid, as the limit is inclusive; one millisecond more
  // makes `load` delete it.
  jest.advanceTimersByTime(week);
  expect(await storage.load('key')).toEqual([{ a: 1 }]);
  jest.advanceTimersByTime(1);
  expect(await storage.load('key')).toBe(false);
  expect(await AsyncStorage.getItem('key')).toBeNull();
});

it('reads nothing from a missing key, a broken value or a broken store', async () => {
  expect(await storage.load('missing')).toBe(false);
  // The cut-off JSON makes `JSON.parse` throw, which `load` turns into `false`.
  await AsyncStorage.setItem('broken', '{"time":');
  expect(await storage.load('broken')).toBe(false);
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValue(new Error('locked'));
  expect(await storage.load('key')).toBe(false);
});

it('ignores a failed write but throws when a removal fails', async () => {
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('full'));
  jest.spyOn(AsyncStorage, 'removeItem').mockRejectedValue(new Error('locked'));
  // A caller can't tell from `save` that the value was lost, whereas `remove` passes the rejection
  // on.
  await expect(storage.save('key', 1)).resolves.toBeUndefined();
  await expect(storage.remove('key')).rejects.toThrow('locked');
});
