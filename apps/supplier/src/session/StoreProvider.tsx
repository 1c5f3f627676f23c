import { createContext, type ReactNode, useContext } from 'react';
import { type Stores, stores } from './stores';

const StoreContext = createContext<Stores>(stores);

export function StoreProvider({ children }: { children: ReactNode }) {
  return <StoreContext value={stores}>{children}</StoreContext>;
}

/** A store by its name. Screens that read its fields are wrapped in `observer`. */
export const useStore = <Name extends keyof Stores>(name: Name): Stores[Name] =>
  useContext(StoreContext)[name];
