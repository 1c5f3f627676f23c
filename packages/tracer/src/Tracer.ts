import { commitEvents, renewRecent } from './commit';
import {
  type AutoPilot,
  type EventRecord,
  type PageRecord,
  type RequestAdapter,
  type Settings,
  type StorageAdapter,
  tracerContext,
} from './context';
import { debugLine, isDebugging } from './debug';
import { baseData, mergeInto, riskData } from './eventData';
import { type FreeEvent, markTrackData, prepareClick, preparePage, prepareRequest } from './prepare';
import { restoreSending } from './push';
import { type Params, patternsOf } from './routes';
import { restoreStaged, stageUntilLoaded } from './staging';
import { TaskPipeline } from './TaskPipeline';
import { uuid } from './uuid';

type Config = { config: EventRecord };

export interface InitOptions
  extends Partial<
    Pick<
      Settings,
      | 'pushLimit'
      | 'storeLimit'
      | 'autoPilot'
      | 'routeMap'
      | 'routeUrlPrefix'
      | 'routePathName'
      | 'autoRisk'
      | 'showLog'
    >
  > {
  /** Everything but "production" reports to the stage collector. */
  env?: string;
  /** Where the collectors stand. */
  collector: { stage: string; production: string };
}

function applyConfig({ config }: Config): EventRecord[] {
  debugLine('欢迎使用@zv/tracer', '#8e44ad');
  mergeInto(baseData, config);
  tracerContext.loaded = true;
  return [];
}

function startAutoPilot(): false {
  const { app_system, app_runtime } = baseData.staticData;
  if (tracerContext.settings.autoPilot && (app_system === 'web' || app_runtime === 'h5')) {
    tracerContext.autoPilot.init(page => pagePipeline.swim({ ...page, isAuto: true }));
  }
  return false;
}

async function mergeParams({ config }: Config): Promise<[]> {
  mergeInto(baseData, config);
  await renewRecent(
    Object.fromEntries(Object.entries(config).filter(([, value]) => typeof value !== 'function')),
  );
  return [];
}

function mergeRiskParams({ config }: Config): [] {
  mergeInto(riskData, config);
  return [];
}

const initPipeline = new TaskPipeline([
  applyConfig,
  restoreSending,
  restoreStaged,
  commitEvents,
  startAutoPilot,
]);
const paramPipeline = new TaskPipeline(mergeParams);
const riskPipeline = new TaskPipeline(mergeRiskParams);
const markPipeline = new TaskPipeline(markTrackData);
const clickPipeline = new TaskPipeline([prepareClick, stageUntilLoaded, commitEvents]);
const pagePipeline = new TaskPipeline([preparePage, stageUntilLoaded, commitEvents]);
const requestPipeline = new TaskPipeline([prepareRequest, stageUntilLoaded, commitEvents]);

/** Reports usage. Every method returns at once and never throws. */
export class Tracer {
  constructor({
    config,
    xhr,
    storage,
    autoPilot = { init() {} },
  }: {
    /** Fixed fields of every event. */
    config: EventRecord;
    xhr: RequestAdapter;
    storage: StorageAdapter;
    autoPilot?: AutoPilot;
  }) {
    Object.assign(baseData.staticData, config);
    Object.assign(tracerContext, { xhr, storage, autoPilot });
  }

  /** Starts reporting. `config` holds fields of every event; those given as functions are read at each commit. */
  init(
    {
      env = 'stage',
      collector,
      pushLimit = 10,
      storeLimit = 100,
      autoPilot = false,
      routeMap = {},
      routeUrlPrefix = '',
      routePathName = '',
      autoRisk = false,
      showLog = true,
    }: InitOptions,
    config: EventRecord = {},
    promiseParams: Settings['promiseParams'] = () => ({}),
  ) {
    const isDev = env !== 'production';
    tracerContext.settings = {
      isDev,
      collectorUrl: `${isDev ? collector.stage : collector.production}/encryptLog`,
      pushLimit,
      storeLimit,
      autoPilot,
      routeMap,
      routeRegList: patternsOf(routeMap),
      routeUrlPrefix,
      routePathName,
      promiseParams,
      autoRisk,
      showLog,
    };
    initPipeline.swim({ config });
  }

  /** @deprecated Use `updateParam`. */
  addConf(config: EventRecord = {}) {
    this.updateParam(config);
    if (isDebugging()) console.warn('tracer.addConf 方法即将废弃，请尽快替换为tracer.updateParam，参数一致');
  }

  /** Sets fields of all later events, and of the latest ones that already have them. */
  updateParam(config: EventRecord = {}) {
    paramPipeline.swim({ config });
  }

  initRisk(config: EventRecord = {}) {
    riskPipeline.swim({ config });
  }

  requestRisk(config: EventRecord = {}) {
    riskPipeline.swim({ config });
    this.request({ event: '2' });
  }

  /** `track` lists what later events repeat from this click: "spm", or names of its parameters. */
  click(spm = '0.0', params: Params = {}, track: string[] = []) {
    clickPipeline.swim({ spm, params, track });
  }

  /** Adds parameters to every click until the next page view. */
  mark(params: Params = {}) {
    markPipeline.swim({ params });
  }

  /** Changes the current page. With `passed` no page view is reported. */
  page(pagePath: string, params: Params = {}, passed = false) {
    pagePipeline.swim({ pagePath, params, passed } satisfies PageRecord);
  }

  exposure() {
    if (isDebugging()) console.log('曝光');
  }

  request({ spm = '0.0', type = '1', event = '1', page_id = 0, params = {}, extra = {} }: FreeEvent) {
    requestPipeline.swim({ spm, type, event, page_id, params, extra });
  }

  createUUid(): string {
    return uuid.create();
  }
}
