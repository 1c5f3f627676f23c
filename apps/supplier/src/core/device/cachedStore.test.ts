import AsyncStorage from '@react-native-async-storage/async-storage';
import { initialStorage, loadData, saveData } from './cachedStore';

const kept = new Map<string, string>();
jest.mock('@react-native-async-storage/async-storage', () => ({
  __esModule: true,
  default: { setItem: jest.fn(), getItem: jest.fn(), removeItem: jest.fn() },
}));

beforeEach(() => {
  kept.clear();
  jest.mocked(AsyncStorage.setItem).mockImplementation(async (key, value) => void kept.set(key, value));
  jest.mocked(AsyncStorage.getItem).mockImplementation(async key => kept.get(key) ?? null);
  jest.mocked(AsyncStorage.removeItem).mockImplementation(async key => void kept.delete(key));
});

test('a value of `save` lasts thirty days, a value of `saveData` for ever', async () => {
  jest.useFakeTimers({ now: 0 });
  const store = initialStorage();
  await store.save('direct', [1]);
  saveData('kept', { a: 1 });
  jest.setSystemTime(30 * 86_400_000 - 1);
  expect(await store.load('direct')).toEqual([1]);
  jest.setSystemTime(30 * 86_400_000);
  await expect(store.load('direct')).rejects.toThrow('expired');
  expect(await store.load('kept')).toEqual({ a: 1 });
  expect(initialStorage()).toBe(store);
  jest.useRealTimers();
});

test('changing a loaded list doesn’t change the stored one', async () => {
  const store = initialStorage();
  await store.save('handled', [1]);
  (await store.load<number[]>('handled')).push(2);
  expect(await store.load('handled')).toEqual([1]);
});

test('for a missing value there is a warning and no callback', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const callback = jest.fn();
  loadData('none', callback);
  await new Promise(process.nextTick);
  expect(warn).toHaveBeenCalled();
  expect(callback).not.toHaveBeenCalled();
});
