import { createContext } from 'react';

interface MenuEntry {
  key: string;
  toggle: (show?: boolean) => void;
}

interface DropMenuRecord {
  /** The menus that are mounted. */
  menus: MenuEntry[];
  /** Told the key of a menu that opens. */
  onShow: (key: string) => void;
  /** Whether they stand side by side, each as wide as the others. */
  isRow?: boolean;
}

/** Links the menus of a group; outside any group a menu closes no other. */
export const DropMenuContext = createContext<DropMenuRecord>({ menus: [], onShow: () => {} });
