import { commitStoreKey, intMap, sendingStoreKey } from './constants';
import { type EventRecord, tracerContext } from './context';
import { debugLine, isDebugging } from './debug';
import { EventStore } from './EventStore';
import { handleQuery, handleResponse } from './messages';
import { TaskPipeline } from './TaskPipeline';

const batchInterval = 200;

/** Events that wait to be sent, newest first. */
export const commitStore = new EventStore(commitStoreKey);

/** Puts events in front of the stored ones, and drops the oldest ones beyond the limit. */
export const putInFront = (events: EventRecord[]) =>
  commitStore.change(stored => [...events, ...stored].slice(0, tracerContext.settings.storeLimit));

/** Events on their way to the collector. They stay on the phone until it has answered: the app may be closed. */
const sendingStore = new EventStore(sendingStoreKey);
let sending: EventRecord[] = [];
const keepSending = () => sendingStore.change(() => sending);

/** Puts events that were being sent when the app was closed back into the store, behind newer ones. */
export async function restoreSending(): Promise<[]> {
  const left = await sendingStore.list();
  if (left.length > 0) {
    await commitStore.change(stored => [...stored, ...left].slice(0, tracerContext.settings.storeLimit));
    await keepSending();
  }
  return [];
}

function normalised(name: string, value: unknown) {
  if (typeof value === 'object' || value === undefined) return value;
  if (!intMap.includes(name)) return String(value);
  return Number.isNaN(Number(value)) ? value : Number(value);
}

/** Converts events to the form in which they are sent, and drops those without an app id. */
function prepared(events: EventRecord[]): EventRecord[] {
  const now = Date.now();
  return events
    .filter(event => event.app_id && event.app_id !== '0')
    .map(event => ({ ...event, ts_offset: now - Number(event.ts) }))
    .map(event =>
      Object.fromEntries(Object.entries(event).map(([name, value]) => [name, normalised(name, value)])),
    );
}

async function loadCommitted(): Promise<EventRecord[]> {
  let events: EventRecord[] = [];
  await commitStore.take(stored => {
    events = prepared(stored);
    sending = [...events, ...sending];
    return keepSending();
  });
  return events;
}

function report(batch: EventRecord[], reply: Uint8Array) {
  const answer = handleResponse(reply);
  // The device token and the user's id must not appear in the console.
  const shown = batch.map(({ tid, passport_id, ...event }) => event);
  debugLine('埋点数据体', '#34495e', shown, JSON.stringify(shown), answer);
  if (answer.result !== 1 || answer.data !== 'success') console.error('埋点请求有误', answer);
}

async function send(batch: EventRecord[]) {
  const { settings, xhr } = tracerContext;
  try {
    if (!tracerContext.bufferCall) throw new Error('还在失败状态');
    const reply = await xhr.fetch({ url: settings.collectorUrl }, handleQuery(batch, settings.autoRisk));
    if (!reply) throw new Error('no result');
    if (isDebugging()) report(batch, reply);
  } catch {
    tracerContext.bufferCall = false;
    await putInFront(batch);
  }
  sending = sending.filter(event => !batch.includes(event));
  await keepSending();
}

function sendBatches(events: EventRecord[]): false {
  const { pushLimit } = tracerContext.settings;
  for (let start = 0; start < events.length; start += pushLimit) {
    const batch = events.slice(start, start + pushLimit);
    setTimeout(() => send(batch), (start / pushLimit) * batchInterval);
  }
  return false;
}

const pushPipeline = new TaskPipeline([loadCommitted, sendBatches]);

export const push = () => pushPipeline.swim([]);
