/*
 * Tests one shared instance of the tracking module, with the clock, the device, the store and the
 * tracer replaced. The order counts: the first test sees the SDK start, which happens once per
 * loaded module, and the duration test needs it to be running. Public parameters also live on from
 * test to test, so tests that compare them exactly clear them first.
 */
import { storage } from '@zv/host';
import { tracer } from '@zv/tracer';
import { AppState } from 'react-native';
import { settings } from '../config/environment';
import { deviceInfo } from '../device/deviceInfo';
import { getClasslist } from './classList';

jest.mock('./classList', () => ({ getClasslist: jest.fn() }));

/**
 * Months count from 0, so this is noon on 6 May, local time. The dates in the launch cases are the
 * day before, this day and the day after.
 */
const now = new Date(2024, 4, 6, 12).getTime();
const launchDate = { kept: undefined as unknown };
let tracking: typeof import('./tracking').tracking;
let changeAppState: (state: string) => void;

beforeAll(() => {
  jest.useFakeTimers({ now });
  // Keeps the listener that the module registers, so that a test can play a change of state.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener as typeof changeAppState;
    return { remove() {} };
  });
  jest.spyOn(deviceInfo, 'getVersion').mockReturnValue('3.2.1');
  jest.spyOn(deviceInfo, 'getDeviceId').mockReturnValue('phone-1');
  jest.spyOn(tracer, 'init').mockImplementation(() => {});
  // Loaded only now because loading sets the one-second timer, reads the clock and registers the
  // listener; the fakes above have to be in place by then.
  ({ tracking } = require('./tracking'));
});
afterAll(() => jest.useRealTimers());

beforeEach(() => {
  // The duration test moves the clock on, so each test starts from noon again.
  jest.setSystemTime(now);
  jest.spyOn(tracer, 'request').mockReset();
  jest.spyOn(tracer, 'page').mockReset();
  jest
    .spyOn(storage, 'getItem')
    .mockImplementation(async key => (key === 'isPrivacyVisibleStatus' ? '1' : launchDate.kept) as never);
  jest.spyOn(storage, 'setItem').mockImplementation(async (_, value) => {
    launchDate.kept = value;
  });
  launchDate.kept = undefined;
});

it('starts the SDK a second after loading', async () => {
  // 999 ms and then one more pin the start to exactly 1000 ms after loading.
  await jest.advanceTimersByTimeAsync(999);
  expect(tracer.init).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  const [options, fields] = jest.mocked(tracer.init).mock.calls[0];
  expect(options).toMatchObject({ env: 'production', collector: settings.collector });
  expect(options.routeMap?.HomePage).toEqual({ pageId: 4101, url: `${settings.webOrigin}/HomePage` });
  expect(fields).toMatchObject({
    app_version: '3.2.1-4',
    device_id: 'phone-1',
    app_id: '13',
    app_runtime: 'rn',
  });
  // The device's name has no fake here, so the fallback text is expected.
  expect(tracking.publicParam).toEqual({ sapp_device: 'unknow' });
});

it('reports a click with its page; public parameters win, and an id without a page reports nothing', () => {
  tracking.resetPublicParam();
  tracking.setPublicParam({ shop: 'public' });
  tracking.click('n.4101.8197.0', { shop: 'extra', url: '/x' });
  tracking.click('n.4275.8642.0');
  // Splitting "-" or an empty id at the dots gives a single part, so there is no page at index 1.
  tracking.click('-');
  tracking.click('');
  expect(jest.mocked(tracer.request).mock.calls).toEqual([
    [{ spm: 'n.4101.8197.0', type: 2, event: 1, page_id: '4101', params: { url: '/x', shop: 'public' } }],
    [{ spm: 'n.4275.8642.0', type: 2, event: 1, page_id: '4275', params: { url: '', shop: 'public' } }],
  ]);
});

it('reports how long the app was active, one second at least', () => {
  tracking.resetPublicParam();
  const durations = () => jest.mocked(tracer.page).mock.calls.map(([, params]) => params?.sapp_duration);
  // Both changes fall in the same second: the difference is 0 and is reported as 1.
  changeAppState('active');
  changeAppState('inactive');
  // 90.5 seconds are cut to 90. The time still counts from the one 'active' above, and
  // 'background' neither reports nor restarts it.
  jest.setSystemTime(now + 90_500);
  changeAppState('background');
  changeAppState('inactive');
  expect(durations()).toEqual([1, 90]);
  expect(tracer.page).toHaveBeenCalledWith('LoginPage', { sapp_page_source: '', sapp_duration: 90 }, false);
});

it.each([
  [undefined, true],
  ['', true],
  ['2024-05-05', true],
  ['2024-05-06', false],
  ['2024-05-07', false],
])('with the last launch on %p, reports today’s: %p', async (kept, reported) => {
  launchDate.kept = kept;
  // The first call stores today's date and the second one finds it, so two launches make one
  // report at most.
  await tracking.launch();
  await tracking.launch();
  expect(tracer.request).toHaveBeenCalledTimes(reported ? 1 : 0);
  expect(launchDate.kept).toBe(reported ? '2024-05-06' : kept);
});

it('reports no launch when the last one can’t be read', async () => {
  // The consent check fails too, but it takes that for a missing consent; the failed read of the
  // date is what ends the launch.
  jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('no store'));
  await tracking.launch();
  expect(tracer.request).not.toHaveBeenCalled();
});

it.each([
  ['the classes', async () => [{ name: '蔬菜' }, { name: '水果' }], '蔬菜,水果'],
  ['nothing when the answer is no list', async () => undefined, ''],
  ['nothing when the call fails', () => Promise.reject(new Error('offline')), ''],
])('adds %s to the public parameters', async (_, answer, text) => {
  tracking.setPublicParam({ sapp_business_classes: '另一家的肉类' });
  jest.mocked(getClasslist).mockImplementation(answer as never);
  const coming = tracking.fetchClassList();
  // Checked before the answer is awaited: the other supplier's classes have to be gone at once.
  expect(tracking.publicParam.sapp_business_classes).toBe('');
  await coming;
  expect(tracking.publicParam.sapp_business_classes).toBe(text);
});
