import { storage } from '@zv/host';
import { tracer } from '@zv/tracer';
import dayjs from 'dayjs';
import { AppState, type AppStateStatus, Platform } from 'react-native';
import { appConfig, envConfig, settings } from '../config/environment';
import { deviceInfo } from '../device/deviceInfo';
import { getClasslist } from './classList';
import { tracerRouteMap } from './routeMap';

type Params = Record<string, unknown>;

const launchPageId = 4011;
const seconds = () => Math.floor(Date.now() / 1000);

/** Set once the SDK runs. */
let isStarted = false;

/** The login screen asks for consent and keeps it under this key. */
const hasConsent = async () => (await storage.getItem('isPrivacyVisibleStatus').catch(() => null)) === '1';

/** Reports how the app is used. No failure here reaches the user. */
export const tracking = {
  /** Sent with every event. It overrides the event's own parameters. */
  publicParam: {} as Params,
  /** When the app last became active, in seconds since the epoch. */
  activeTime: seconds(),

  /** Reports how long the app was in use when it leaves the foreground. */
  appStateChanged(state: AppStateStatus) {
    if (state === 'active') tracking.activeTime = seconds();
    // The bundle loads while the login screen still asks for consent. Nothing may be tracked before that.
    if (state !== 'inactive' || !isStarted) return;
    tracking.page('LoginPage', {
      sapp_page_source: '',
      sapp_duration: seconds() - tracking.activeTime || 1,
    });
  },

  /** Sets fixed fields of all events, such as `uid`. */
  updateParam(fields: Params) {
    tracer.updateParam(fields);
  },

  setPublicParam(params: Params) {
    tracking.publicParam = { ...tracking.publicParam, ...params };
  },

  resetPublicParam() {
    tracking.publicParam = {};
  },

  /** Adds the supplier's classes of goods to the public parameters. */
  async fetchClassList() {
    // Cleared until the answer comes, so that the last supplier's classes don't count for this one.
    tracking.setPublicParam({ sapp_business_classes: '' });
    const classes = await getClasslist().catch(() => []);
    const names = Array.isArray(classes) ? classes.map(({ name }) => name) : [];
    tracking.setPublicParam({ sapp_business_classes: names.join(',') });
  },

  /** Reports the first launch of a day. */
  async launch() {
    // At the first login the user consented after the app was loaded, so the SDK may not have started.
    await start();
    try {
      const last = await storage.getItem<string | null>('launchDate');
      if (last && dayjs(last).valueOf() >= dayjs().startOf('day').valueOf()) return;
    } catch {
      return;
    }
    storage.setItem('launchDate', dayjs().format('YYYY-MM-DD')).catch(() => {});
    tracer.request({ type: 7, page_id: launchPageId, params: { ...tracking.publicParam } });
  },

  /** Reports a click by its id, as in "n.4101.8197.0"; an id without a page, such as "-", reports nothing. */
  click(spm: string, extra: Params = {}) {
    const page_id = spm?.split('.')[1];
    if (page_id === undefined) return;
    const params = { url: '', ...extra, ...tracking.publicParam };
    tracer.request({ spm, type: 2, event: 1, params, page_id });
  },

  /** Reports a view of one of the pages in `tracerRouteMap`; `passed` only makes it the current page. */
  page(name: string, params: Params = {}, passed = false) {
    tracer.page(name, { ...params, ...tracking.publicParam }, passed);
  },
};

async function start() {
  if (!(await hasConsent()) || isStarted) return;
  isStarted = true;
  tracer.init(
    { env: envConfig.ENV_NAME, routeMap: tracerRouteMap, collector: settings.collector },
    {
      app_name: '供应商',
      app_version: `${deviceInfo.getVersion() ?? ''}-${appConfig.jsVersion}`,
      app_system: Platform.OS,
      device_id: deviceInfo.getDeviceId(),
      os: Platform.OS,
      os_version: deviceInfo.getSystemVersion(),
      app_runtime: 'rn',
      app_id: '13',
      env: envConfig.ENV_NAME,
    },
  );
  tracking.setPublicParam({ sapp_device: deviceInfo.getDeviceName() || 'unknow' });
}

AppState.addEventListener('change', tracking.appStateChanged);
// By then the host has sent the device's facts. The SDK keeps earlier events until it starts.
setTimeout(start, 1000);
