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
  /** Stored as JSON, so that a caller who changes a loaded list doesn't change the cached one. */
  private readonly memory = new Map<string, string>();

  async save(key: string, value: unknown, lifetime: number | null = defaultLifetime): Promise<void> {
    const entry: Entry = { value, expires: lifetime === null ? null : Date.now() + lifetime };
    const text = JSON.stringify(entry);
    this.remember(key, text);
    await AsyncStorage.setItem(prefix + key, text);
  }

  /** Fails when there is no value, or when it has expired. */
  async load<T = unknown>(key: string): Promise<T> {
    const stored = this.memory.has(key) ? null : await AsyncStorage.getItem(prefix + key);
    // A value that was saved during the read is newer than the one read.
    const text = this.memory.get(key) ?? stored;
    if (!text) throw new Error(`Nothing is stored under ${key}`);
    const { value, expires }: Entry = JSON.parse(text);
    if (expires !== null && expires <= Date.now()) {
      this.memory.delete(key);
      await AsyncStorage.removeItem(prefix + key);
      throw new Error(`What was stored under ${key} has expired`);
    }
    this.remember(key, text);
    return value as T;
  }

  /** When the memory is full, the least recently used entry leaves it. It stays on the phone. */
  private remember(key: string, text: string) {
    this.memory.delete(key);
    this.memory.set(key, text);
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

/** Calls back with the stored value. Without one it only logs a warning. */
export function loadData<T = unknown>(key: string, callback: (value: T) => void): void {
  initialStorage()
    .load<T>(key)
    .then(callback, (failure: Error) => console.warn(failure.message));
}
