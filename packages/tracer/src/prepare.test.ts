import { tracerContext } from './context';
import {
  clickState,
  formatSpm,
  markTrackData,
  pageState,
  prepareClick,
  preparePage,
  prepareRequest,
} from './prepare';
import { patternsOf, type RouteMap } from './routes';

const routeMap: RouteMap = {
  Home: { pageId: 4101, url: '/home' },
  Untracked: { url: '/untracked' },
  Plain: { pageId: 7 },
  '/bill/:id/line/:line': { pageId: 8, url: '/bill', intercepter: params => ({ ...params, seen: true }) },
};

beforeEach(() => {
  Object.assign(pageState, { page_id: 0, url: '', referrer: '' });
  Object.assign(clickState, { spm: '', trackData: {} });
  Object.assign(tracerContext.settings, {
    routeMap,
    routeRegList: patternsOf(routeMap),
    routeUrlPrefix: 'https://web.example',
    routePathName: '/app',
  });
});

it.each([
  ['8197.0', 'n.4101.8197.0'],
  ['5', 'n.4101.0.5'],
  ['3.8197.0', 'n.3.8197.0'],
  ['0.0', 'n.4101.0.0'],
  [undefined, 'n.4101.0.0'],
  ['1.2.3.4', '1.2.3.4'],
  ['n.7.8.0', 'n.7.8.0'],
  ['1.2.3.4.5', '1.2.3.4.5'],
  ['-', '-'],
])('completes the click id %p to %p', (id, full) => {
  pageState.page_id = 4101;
  expect(formatSpm(id)).toBe(full);
});

describe('a page view', () => {
  it('names the page before it and the last click that was tracked', () => {
    preparePage({ pagePath: 'Plain' });
    prepareClick({ spm: '9.0', track: ['spm'] });
    const view = { type: '1', event: '1', page_id: 4101, url: 'https://web.example/home' };
    expect(preparePage({ pagePath: '/appHome', params: { a: 1 } })).toEqual([
      { ...view, spm: 'n.7.9.0', referrer: 'Plain', params: { a: 1 } },
    ]);
    expect(preparePage({ pagePath: 'Home' })).toEqual([{ ...view, spm: '', referrer: view.url, params: {} }]);
  });

  it.each(['Untracked', 'Nowhere', 'toString'])('of %p makes no event but moves the page', pagePath => {
    preparePage({ pagePath: 'Home' });
    expect(preparePage({ pagePath })).toEqual([]);
    expect(pageState).toEqual({ page_id: 0, url: pagePath, referrer: 'https://web.example/home' });
  });

  it('is not reported with `passed`, but the page still changes', () => {
    expect(preparePage({ pagePath: 'Home', passed: true })).toEqual([]);
    expect(pageState.page_id).toBe(4101);
  });

  it('reads parameters from the whole path, letters in either case', () => {
    const [view] = preparePage({ pagePath: '/BILL/12/line/a.b/', params: { id: 'old', x: 1 } });
    expect(view).toMatchObject({ page_id: 8, params: { id: '12', line: 'a.b', x: 1, seen: true } });
    expect(preparePage({ pagePath: '/bill/12/line/a/more' })).toEqual([]);
  });
});

describe('a click', () => {
  const paramsOf = (click: Parameters<typeof prepareClick>[0]) => prepareClick(click)[0].params;

  it('carries the parameters of earlier clicks and marks until the next page view', () => {
    prepareClick({ params: { shop: 1, other: 2 }, track: ['shop'] });
    markTrackData({ params: { city: 'A' } });
    expect(paramsOf({ params: { city: 'B' } })).toEqual({ shop: 1, city: 'B' });
    preparePage({ pagePath: 'Nowhere' });
    expect(paramsOf({})).toEqual({});
  });

  it('without a track list clears the tracked click', () => {
    prepareClick({ spm: '9.0', track: ['spm'] });
    prepareClick({ spm: '1.0' });
    expect(preparePage({ pagePath: 'Home' })[0].spm).toBe('');
  });
});

it.each([
  ['4275', '4275'],
  ['0', 4101],
  ['', 4101],
  ['page', 4101],
])('a free event with page id %p reports %p', (page_id, reported) => {
  preparePage({ pagePath: 'Home' });
  const [event] = prepareRequest({ spm: '0.0', type: 7, event: '1', page_id, params: {}, extra: { a: 1 } });
  expect(event).toMatchObject({ page_id: reported, type: 7, spm: 'n.4101.0.0', extra: { a: 1 } });
});
