/*
 * Hands a bar's active name, colours and change handler to its items through a React context, so
 * that each item can tell by name whether it is active.
 */
import { createContext, useContext } from 'react';

interface TabbarRecord {
  activeName?: string;
  activeColor?: string;
  inactiveColor?: string;
  onChange: (name?: string) => void;
}

export const TabbarContext = createContext<TabbarRecord>({ activeName: '', onChange: () => {} });

/** What the bar passes to the item with this name. */
export function useTabbarInject(name?: string) {
  const { activeName, activeColor, inactiveColor, onChange } = useContext(TabbarContext);
  return { activeColor, inactiveColor, active: name === activeName, change: onChange };
}
