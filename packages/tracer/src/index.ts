export type { AutoPilot, EventRecord, PageRecord, RequestAdapter, StorageAdapter } from './context';
export { tracer } from './instance';
export type { FreeEvent } from './prepare';
export type { RouteEntry, RouteMap } from './routes';
export { type InitOptions, Tracer } from './Tracer';
export { TracerProxy, TracerProxy as TouchTick, type TracerProxyProps } from './TracerProxy';
export { TracerStorage } from './TracerStorage';
export { TracerXhr } from './TracerXhr';
