import type { EventRecord, StorageAdapter } from '../context';
import type { InitOptions, Tracer } from '../Tracer';
import { type Batch, collected } from './collector';

type Parts = ConstructorParameters<typeof Tracer>[0];

export const collector = { stage: 'https://stage.example', production: 'https://collector.example' };
const taken = new Uint8Array([8, 1, 18, 7, ...new TextEncoder().encode('success')]);

/** A phone whose store outlives the app, and the collector that it reports to. */
export class Phone {
  readonly stored = new Map<string, string>();
  readonly requests: { url: string; at: number; message: Batch }[] = [];
  answer: () => Promise<Uint8Array> = async () => taken;

  private readonly storage: StorageAdapter = {
    save: async (key, value) => void this.stored.set(key, JSON.stringify(value)),
    remove: async key => void this.stored.delete(key),
    load: async key => JSON.parse(this.stored.get(key) ?? 'false'),
  };

  /** Loads the SDK again with fresh modules, as each start of the app does. */
  open(parts: Partial<Parts> = {}) {
    jest.clearAllTimers();
    let sdk!: typeof import('../Tracer');
    jest.isolateModules(() => {
      sdk = require('../Tracer');
    });
    return new sdk.Tracer({
      config: { app_runtime: 'rn' },
      storage: this.storage,
      xhr: {
        fetch: async ({ url }, body) => {
          this.requests.push({ url, at: Date.now(), message: collected(body) });
          return this.answer();
        },
      },
      ...parts,
    });
  }

  openAndInit(options: Partial<InitOptions> = {}, config: EventRecord = { app_id: '13' }) {
    const tracer = this.open();
    tracer.init({ env: 'production', collector, ...options }, config);
    return tracer;
  }

  committed(): EventRecord[] {
    return JSON.parse(this.stored.get('localTracerCommit_') ?? '[]');
  }

  /** The click ids of every batch that reached the collector. */
  get batches() {
    return this.requests.map(({ message }) => message.dot.map(({ spm }) => spm));
  }
}
