import type { Params, RouteMap, RoutePattern } from './routes';

/** Field names with their values: text, numbers or nested records. */
export type EventRecord = Record<string, unknown>;

export interface RequestAdapter {
  /** Posts the body to the address and returns the reply's bytes; fails when there is no reply. */
  fetch(options: { url: string }, body: Uint8Array<ArrayBuffer>): Promise<Uint8Array>;
}

export interface StorageAdapter {
  save(key: string, value: unknown): Promise<void>;
  remove(key: string): Promise<void>;
  /** Gives the stored value, or false when there is none. */
  load(key: string): Promise<unknown>;
}

export interface PageRecord {
  pagePath: string;
  params?: Params;
  isAuto?: boolean;
  passed?: boolean;
}

/** Reports page views automatically in web runtimes. */
export interface AutoPilot {
  init(onPage: (page: PageRecord) => void): void;
}

export interface Settings {
  isDev: boolean;
  collectorUrl: string;
  /** Events per batch; more stored ones are pushed without waiting. */
  pushLimit: number;
  storeLimit: number;
  autoPilot: boolean;
  routeMap: RouteMap;
  routeRegList: RoutePattern[];
  routeUrlPrefix: string;
  routePathName: string;
  /** Gives fields for every event of a commit. */
  promiseParams: () => unknown;
  autoRisk: boolean;
  showLog: boolean;
}

interface TracerContext {
  /** The adapters are set when the instance is made. */
  xhr: RequestAdapter;
  storage: StorageAdapter;
  autoPilot: AutoPilot;
  settings: Settings;
  /** Whether `init` has run: until then events are staged. */
  loaded: boolean;
  /** Whether sending is allowed: a failed batch forbids it until the next push. */
  bufferCall: boolean;
}

/** Until `init` no page is known and nothing is written to the console. */
const settingsBeforeInit: Settings = {
  isDev: false,
  collectorUrl: '',
  pushLimit: 10,
  storeLimit: 100,
  autoPilot: false,
  routeMap: {},
  routeRegList: [],
  routeUrlPrefix: '',
  routePathName: '',
  promiseParams: () => ({}),
  autoRisk: false,
  showLog: false,
};

/** What all parts of the SDK share. */
export const tracerContext = {
  autoPilot: { init() {} },
  settings: settingsBeforeInit,
  loaded: false,
  bufferCall: true,
} as unknown as TracerContext;
