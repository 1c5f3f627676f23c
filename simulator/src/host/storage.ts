import type { ZVRNStorage } from '@zv/host';

const prefix = 'supplier:';
const read = (key: string) => localStorage.getItem(prefix + key);

/** The host's key-value store: it survives a reload of the page, as the phone's survives a restart. */
export const keyValueStore: ZVRNStorage = {
  setItem: async (key, value) => localStorage.setItem(prefix + key, value),
  getItem: async key => read(key),
  getItems: async keys => keys.map(read),
};
