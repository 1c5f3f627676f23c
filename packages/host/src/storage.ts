import { host } from './modules';

const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

/** Records and lists are stored as JSON text, everything else as its plain text. */
function encode(value: unknown): string {
  if (value === undefined || value === null) throw new TypeError('There is no value to store');
  return isRecord(value) ? JSON.stringify(value) : String(value);
}

/** Only records and lists are read from JSON text: "12" and "null" stay texts. */
function decode(stored: string | null | undefined): unknown {
  if (typeof stored !== 'string') return stored;
  try {
    const value: unknown = JSON.parse(stored);
    return isRecord(value) ? value : stored;
  } catch {
    return stored;
  }
}

/** In milliseconds. A storage that takes longer counts as empty, so that the login never waits for it. */
const longest = 3000;

async function read(key: string): Promise<string | null> {
  let timer: ReturnType<typeof setTimeout>;
  const silence = new Promise<null>(resolve => {
    timer = setTimeout(() => resolve(null), longest);
  });
  return Promise.race([host.ZVRNStorage.getItem(key), silence]).finally(() => clearTimeout(timer));
}

/** Keeps small values on the phone between runs. Failures of the host reach the caller. */
export const storage = {
  setItem: async (key: string, value: unknown): Promise<void> => host.ZVRNStorage.setItem(key, encode(value)),
  getItem: async <T = unknown>(key: string): Promise<T> => decode(await read(key)) as T,
  getItems: async (keys: string[]): Promise<unknown[]> => (await host.ZVRNStorage.getItems(keys)).map(decode),
};
