/*
 * Checks what `storage` gives back for values written through it, and that a silent host can't
 * hold up a read. Both tests put their own functions into `host.ZVRNStorage`.
 */
import { host } from './modules';
import { storage } from './storage';

test.each([
  [0, '0'],
  [true, 'true'],
  ['abc', 'abc'],
  ['12', '12'],
  ['null', 'null'],
  ['', ''],
  [{}, {}],
  [
    [1, 'a'],
    [1, 'a'],
  ],
  ['{"a":1}', { a: 1 }],
])('%j reads back as %j', async (written, read) => {
  const kept = new Map<string, string>();
  host.ZVRNStorage = {
    setItem: async (key, value) => void kept.set(key, value),
    getItem: async key => kept.get(key) ?? null,
    getItems: async keys => keys.map(key => kept.get(key) ?? null),
  };
  await storage.setItem('key', written);
  expect(await storage.getItem('key')).toEqual(read);
  expect(await storage.getItems(['none', 'key'])).toEqual([null, read]);
  // `encode` throws inside an async function, so the caller sees a rejected promise.
  await expect(storage.setItem('key', undefined)).rejects.toThrow();
});

test('a storage that never answers counts as empty', async () => {
  jest.useFakeTimers();
  host.ZVRNStorage = { ...host.ZVRNStorage, getItem: () => new Promise(() => {}) };
  const kept = storage.getItem('PassportTicketKey');
  // Exactly the time limit of `read`: with less, `kept` would still be pending.
  await jest.advanceTimersByTimeAsync(3000);
  expect(await kept).toBeNull();
  jest.useRealTimers();
});
