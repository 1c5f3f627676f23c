import { devStoreTime, prodStoreTime } from './constants';
import { type EventRecord, tracerContext } from './context';
import { debugLine } from './debug';
import { baseData, fillRiskFromBase, isRiskEvent, readData, riskData, withoutEmpty } from './eventData';
import { commitStore, push, putInFront } from './push';

/** Committed events that the next flush writes to the store, newest commit first. */
let pendingEvents: EventRecord[] = [];
let flushTimer: ReturnType<typeof setTimeout>;
let pushTimer: ReturnType<typeof setTimeout>;

async function extraFields(): Promise<EventRecord> {
  try {
    return ((await tracerContext.settings.promiseParams()) || {}) as EventRecord;
  } catch {
    // The events are sent without the extra fields.
    return {};
  }
}

function commonFields(event: EventRecord) {
  if (!isRiskEvent(event)) return readData(baseData);
  fillRiskFromBase();
  return readData(riskData);
}

async function flush() {
  const taken = pendingEvents;
  pendingEvents = [];
  const stored = await putInFront(taken);
  if (stored.length > tracerContext.settings.pushLimit && tracerContext.bufferCall) push();
}

function resumePush() {
  tracerContext.bufferCall = true;
  push();
}

/** Completes events with the common fields and hands them to the store, which the push empties later. */
export async function commitEvents(events: EventRecord[]): Promise<[]> {
  debugLine('task: commit', '#27ae60');
  if (events.length === 0) return [];
  const extra = await extraFields();
  const committed = events.map(event => withoutEmpty({ ...commonFields(event), ...extra, ...event }));
  pendingEvents = [...committed, ...pendingEvents];
  clearTimeout(flushTimer);
  flushTimer = setTimeout(flush, 0);
  clearTimeout(pushTimer);
  pushTimer = setTimeout(resumePush, tracerContext.settings.isDev ? devStoreTime : prodStoreTime);
  return [];
}

/** Updates fields of events from the last seconds. Fields that an event doesn't have aren't added. */
export async function renewRecent(fields: EventRecord) {
  const now = Date.now();
  const renew = (event: EventRecord) => {
    if (now - Number(event.ts) >= prodStoreTime) return event;
    const held = Object.entries(fields).filter(([name]) => Object.hasOwn(event, name));
    return { ...event, ...Object.fromEntries(held) };
  };
  pendingEvents = pendingEvents.map(renew);
  await commitStore.change(events => events.map(renew));
}
