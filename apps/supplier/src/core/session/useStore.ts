import { createContext, useContext } from 'react';
import { sessionStores } from './sessionStores';

type SessionStores = typeof sessionStores;

/** The stores that screens can ask for by name. A feature adds its own store beside the store's class. */
export interface Stores extends SessionStores {}

/** The root provides all stores. Without it, as in a test, only the session's stores exist. */
export const StoreContext = createContext(sessionStores as Stores);

/** A store by its name. Screens that read its fields are wrapped in `observer`. */
export const useStore = <Name extends keyof Stores>(name: Name): Stores[Name] =>
  useContext(StoreContext)[name];
