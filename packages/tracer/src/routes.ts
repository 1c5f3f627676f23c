export type Params = Record<string, unknown>;

export interface RouteEntry {
  /** A page without an id is not tracked. */
  pageId?: number;
  url?: string;
  /** Receives a page view's parameters and gives those to report. */
  intercepter?: (params: Params) => Params;
  /** The page makes no automatic page views. */
  passed?: boolean;
}

export type RouteMap = Record<string, RouteEntry>;

export interface RoutePattern extends RouteEntry {
  /** Matches a whole page path and captures its parameters. */
  exp: RegExp;
  /** The names of the captured parameters, in order. */
  parse: string[];
}

const parameter = /:(\w+)/g;
const escaped = (text: string) => text.replace(/[\\^$.*+?()[\]{}|/-]/g, '\\$&');

/** The routes whose name holds parameters, such as "/bill/:id". */
export const patternsOf = (routeMap: RouteMap): RoutePattern[] =>
  Object.entries(routeMap)
    .filter(([path]) => path.search(parameter) >= 0)
    .map(([path, entry]) => ({
      ...entry,
      exp: new RegExp(`^${escaped(path).replace(parameter, '([^/]+?)')}\\/?$`, 'i'),
      parse: [...path.matchAll(parameter)].map(([, name]) => name),
    }));
