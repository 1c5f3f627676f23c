import { createContext } from 'react';

interface MenuEntry {
  key: string;
  toggle: (show?: boolean) => void;
}

interface DropMenuRecord {
  /** The menus that are mounted. */
  menus: MenuEntry[];
  /** Called with the key of a menu that opens. */
  onShow: (key: string) => void;
  /** Whether the menus are side by side with equal widths. */
  isRow?: boolean;
}

/** Links the menus of a group, since an opened menu closes the others. */
export const DropMenuContext = createContext<DropMenuRecord>({ menus: [], onShow: () => {} });
