import { sdkVersion } from './constants';
import type { EventRecord } from './context';
import { riskFields } from './fields';

/** Common data of events: fixed fields, and fields that are read anew at every commit. */
export interface EventData {
  staticData: EventRecord;
  realTimeData: { key: string; value: () => unknown }[];
}

const now = () => ({ key: 'ts', value: () => Date.now() });

export const baseData: EventData = {
  staticData: {
    uid: 0,
    passport_id: 0,
    open_id: '',
    device_id: '',
    sn: '',
    sdk_ver: sdkVersion,
    app_system: '',
    app_runtime: '',
    app_version: '',
    app_id: 0,
    os: '',
    os_version: '',
    ts_offset: 0,
    type: 0,
    event: 1,
    params: '',
    extra: '',
    net: 'unknow',
    mno: '',
    city_id: 0,
    area_id: 0,
    latitude: '0',
    longitude: '0',
  },
  realTimeData: [now()],
};

const riskDefaults: EventRecord = {
  event: 2,
  app_id: 0,
  device_total_memory_size: 0,
  device_available_memory_size: 0,
  ts_offset: 0,
  uid: 0,
  passport_id: 0,
};

export const riskData: EventData = {
  staticData: Object.fromEntries(
    Object.keys(riskFields)
      // `ts` is computed for each event, and `open_id` is only sent when the app sets it.
      .filter(name => !['ts', 'open_id'].includes(name))
      .map(name => [name, riskDefaults[name] ?? '']),
  ),
  realTimeData: [now()],
};

/** Adds configured fields. Functions among them are called at every commit. */
export function mergeInto(data: EventData, config: EventRecord) {
  for (const [key, value] of Object.entries(config)) {
    if (typeof value === 'function') data.realTimeData.push({ key, value: value as () => unknown });
    else data.staticData[key] = value;
  }
}

export const readData = ({ staticData, realTimeData }: EventData): EventRecord => ({
  ...staticData,
  ...Object.fromEntries(realTimeData.map(({ key, value }) => [key, value()])),
});

/** Fills the risk record's empty fields from the data of ordinary events. */
export function fillRiskFromBase() {
  const risk = riskData.staticData;
  for (const key of Object.keys(risk)) {
    if (!risk[key] && baseData.staticData[key]) risk[key] = baseData.staticData[key];
  }
}

export const isRiskEvent = (event: EventRecord) => Number(event.event) === 2;

/** An event without its empty fields. */
export const withoutEmpty = (event: EventRecord): EventRecord =>
  Object.fromEntries(Object.entries(event).filter(([, value]) => Boolean(value)));
