import AsyncStorage from '@react-native-async-storage/async-storage';
import { storeValTime } from './constants';
import type { StorageAdapter } from './context';

/**
 * The default store. It keeps each value with the time when it was saved, in the platform's key-value store,
 * where earlier versions of the app left their events.
 */
export class TracerStorage implements StorageAdapter {
  async save(key: string, value: unknown) {
    try {
      await AsyncStorage.setItem(key, JSON.stringify({ time: Date.now(), data: value }));
    } catch {
      // The events are lost when the store is full or missing, but the app goes on.
    }
  }

  async remove(key: string) {
    await AsyncStorage.removeItem(key);
  }

  async load(key: string): Promise<unknown> {
    try {
      const stored = await AsyncStorage.getItem(key);
      if (!stored) return false;
      const { time, data } = JSON.parse(stored);
      if (Date.now() - time <= storeValTime) return data;
      await this.remove(key);
      return false;
    } catch {
      return false;
    }
  }
}
