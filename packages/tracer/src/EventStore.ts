import { type EventRecord, tracerContext } from './context';

/**
 * A list of events in the phone's store. Its steps never interleave: each one ends before the next one reads,
 * so that no list is written over events that came in between.
 */
export class EventStore {
  private readonly key: string;
  private lastStep: Promise<unknown> = Promise.resolve();

  constructor(key: string) {
    this.key = key;
  }

  list(): Promise<EventRecord[]> {
    return this.inTurn(() => this.read());
  }

  /** Writes back what `change` makes of the list, and gives it. */
  change(change: (events: EventRecord[]) => EventRecord[]): Promise<EventRecord[]> {
    return this.inTurn(async () => {
      const events = change(await this.read());
      if (events.length > 0) await tracerContext.storage.save(this.key, events);
      else await tracerContext.storage.remove(this.key);
      return events;
    });
  }

  /** Takes all events out of the store, once `keep` has them: the app may be closed at any moment. */
  take(keep?: (events: EventRecord[]) => Promise<unknown>): Promise<EventRecord[]> {
    return this.inTurn(async () => {
      const events = await this.read();
      if (events.length === 0) return events;
      await keep?.(events);
      await tracerContext.storage.remove(this.key);
      return events;
    });
  }

  private async read(): Promise<EventRecord[]> {
    const stored = await tracerContext.storage.load(this.key);
    return Array.isArray(stored) ? stored : [];
  }

  private inTurn<T>(step: () => Promise<T>): Promise<T> {
    const result = this.lastStep.then(step);
    this.lastStep = result.catch(() => {});
    return result;
  }
}
