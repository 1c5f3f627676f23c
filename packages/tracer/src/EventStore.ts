import { type EventRecord, tracerContext } from './context';

/**
 * A list of events in the phone's store. Each step waits for the one before it, so that none overwrites
 * events that another has just added.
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

  /** Replaces the stored list with the result of `change`, and returns it. */
  change(change: (events: EventRecord[]) => EventRecord[]): Promise<EventRecord[]> {
    return this.inTurn(async () => {
      const events = change(await this.read());
      if (events.length > 0) await tracerContext.storage.save(this.key, events);
      else await tracerContext.storage.remove(this.key);
      return events;
    });
  }

  /** Removes all events from the store after `keep` has saved them: the app may be closed at any moment. */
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
