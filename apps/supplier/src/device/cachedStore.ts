import AsyncStorage from '@react-native-async-storage/async-storage';

interface Entry {
  value: unknown;
  /** Milliseconds since the epoch; null for a value that never expires. */
  expires: number | null;
}

const capacity = 1000;
const defaultLifetime = 30 * 24 * 60 * 60 * 1000;
const prefix = 'cached:';

/** Small values of the screens, each with a lifetime, in memory and on the phone. */
class CachedStore {
  private readonly memory = new Map<string, Entry>();

  async save(key: string, value: unknown, lifetime: number | null = defaultLifetime): Promise<void> {
    const entry = { value, expires: lifetime === null ? null : Date.now() + lifetime };
    this.remember(key, entry);
    await AsyncStorage.setItem(prefix + key, JSON.stringify(entry));
  }

  /** Fails when there is no value, or when it has expired. */
  async load<T = unknown>(key: string): Promise<T> {
    const entry = this.memory.get(key) ?? (await this.read(key));
    if (!entry) throw new Error(`Nothing is stored under ${key}`);
    if (entry.expires !== null && entry.expires <= Date.now()) {
      this.memory.delete(key);
      await AsyncStorage.removeItem(prefix + key);
      throw new Error(`What was stored under ${key} has expired`);
    }
    return entry.value as T;
  }

  private async read(key: string): Promise<Entry | undefined> {
    const text = await AsyncStorage.getItem(prefix + key);
    if (!text) return undefined;
    const entry: Entry = JSON.parse(text);
    this.remember(key, entry);
    return entry;
  }

  /** The entry untouched for longest leaves the memory; it stays on the phone. */
  private remember(key: string, entry: Entry) {
    this.memory.delete(key);
    this.memory.set(key, entry);
    const [oldest] = this.memory.keys();
    if (this.memory.size > capacity && oldest !== undefined) this.memory.delete(oldest);
  }
}

let store: CachedStore | undefined;

/** The one store that all modules share. */
export function initialStorage(): CachedStore {
  store ??= new CachedStore();
  return store;
}

/** Keeps a value that never expires. */
export function saveData(key: string, data: unknown): void {
  initialStorage()
    .save(key, data, null)
    .catch(() => {});
}

/** Hands a stored value over; without one nothing is called. */
export function loadData<T = unknown>(key: string, callback: (value: T) => void): void {
  initialStorage()
    .load<T>(key)
    .then(callback, (failure: Error) => console.warn(failure.message));
}
