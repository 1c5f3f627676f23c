import { stageStoreKey } from './constants';
import { type EventRecord, tracerContext } from './context';
import { EventStore } from './EventStore';
import { withoutEmpty } from './eventData';

const stageStore = new EventStore(stageStoreKey);

/** Holds events back until `init` has run. When there are too many, only the newest are kept. */
export async function stageUntilLoaded(events: EventRecord[]): Promise<EventRecord[] | false> {
  if (tracerContext.loaded) return events;
  const ts = Date.now();
  const staged = events.map(event => withoutEmpty({ ...event, ts }));
  await stageStore.change(earlier => [...earlier, ...staged].slice(-tracerContext.settings.storeLimit));
  return false;
}

export const restoreStaged = () => stageStore.take();
