import { type EventRecord, type PageRecord, tracerContext } from './context';
import { debugLine } from './debug';
import type { Params, RouteEntry } from './routes';

/** The current page, as every event reports it. */
export const pageState = { page_id: 0, url: '', referrer: '' };

export const clickState = {
  /** The click that the next page view names as its source. */
  spm: '',
  /** Parameters that every click carries until the next page view. */
  trackData: {} as Params,
};

/** Completes a click id from the right: 8197.0 on page 4101 gives n.4101.8197.0. */
export function formatSpm(id = '0.0'): string {
  const parts = id.split('.');
  if (parts.length > 4 || !/\d/.test(parts[0])) return id;
  const template = ['n', String(pageState.page_id), '0', '0'];
  return [...template.slice(0, 4 - parts.length), ...parts].join('.');
}

function findRoute(pagePath: string): { entry?: RouteEntry; captured?: Params } {
  const { routeMap, routeRegList } = tracerContext.settings;
  if (Object.hasOwn(routeMap, pagePath) && routeMap[pagePath].pageId) return { entry: routeMap[pagePath] };
  for (const entry of routeRegList) {
    const match = entry.exp.exec(pagePath);
    if (match)
      return { entry, captured: Object.fromEntries(entry.parse.map((name, i) => [name, match[i + 1]])) };
  }
  return {};
}

/** Moves to a page and clears the click state, whether or not the page makes an event. */
export function preparePage({
  pagePath,
  params = {},
  isAuto = false,
  passed = false,
}: PageRecord): EventRecord[] {
  debugLine('task: prepare page data', '#2ecc71');
  const { spm } = clickState;
  const { routePathName, routeUrlPrefix } = tracerContext.settings;
  const path = pagePath.startsWith(routePathName) ? pagePath.slice(routePathName.length) : pagePath;
  const { entry, captured } = findRoute(path);
  const given = { ...params, ...captured };
  const reported = entry?.intercepter ? entry.intercepter(given) : given;

  pageState.referrer = pageState.url;
  pageState.page_id = entry?.pageId ?? 0;
  pageState.url = entry?.url ? routeUrlPrefix + entry.url : path;
  clickState.spm = '';
  clickState.trackData = {};

  if (!pageState.page_id || passed || (isAuto && entry?.passed)) return [];
  return [{ spm, type: '1', event: '1', ...pageState, params: reported }];
}

export interface ClickRecord {
  spm?: string;
  params?: Params;
  /** What later events repeat from this click: "spm", or names of its parameters. */
  track?: string[];
}

export function prepareClick({ spm, params = {}, track = [] }: ClickRecord): EventRecord[] {
  const id = formatSpm(spm);
  if (track.length === 0) clickState.spm = '';
  for (const name of track) {
    if (name === 'spm') clickState.spm = id;
    else clickState.trackData[name] = params[name];
  }
  return [{ spm: id, type: '2', event: '1', ...pageState, params: { ...clickState.trackData, ...params } }];
}

export function markTrackData({ params = {} }: { params?: Params }): EventRecord[] {
  Object.assign(clickState.trackData, params);
  return [];
}

export interface FreeEvent {
  spm?: string;
  type?: string | number;
  event?: string | number;
  /** When this is zero or no number, the current page's id is reported. */
  page_id?: string | number;
  params?: Params;
  extra?: Params;
}

export function prepareRequest({ spm, type, event, page_id, params, extra }: FreeEvent): EventRecord[] {
  const page = Number(page_id) ? { ...pageState, page_id } : pageState;
  return [{ spm: formatSpm(spm), type, event, ...page, params, extra }];
}
