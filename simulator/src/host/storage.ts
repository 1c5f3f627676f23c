import type { ZVRNStorage } from '@zv/host';

const prefix = 'supplier:';
const read = (key: string) => localStorage.getItem(prefix + key);

/**
 * The host's key-value store. It survives a reload of the page, as a real one survives a restart of the
 * phone.
 */
export const keyValueStore: ZVRNStorage = {
  setItem: async (key, value) => localStorage.setItem(prefix + key, value),
  getItem: async key => read(key),
  getItems: async keys => keys.map(read),
};
