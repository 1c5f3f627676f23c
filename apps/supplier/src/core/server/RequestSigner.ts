import { md5 } from 'js-md5';
import { envConfig } from '../config/environment';

export type Body = Record<string, unknown>;

const isRecord = (value: unknown): value is Body => typeof value === 'object' && value !== null;
const readsAsNumber = (text: string) => !Number.isNaN(Number(text));

/** Signs one body: a digest over its fields, a secret salt and the time, which the server computes again. */
export class RequestSigner {
  private readonly encryDictionary = new Map<string, string[]>();
  /** The body with `sign`, or `undefined` if it holds a value that can't be written as text. */
  readonly sign: Body | undefined;

  constructor(readonly data: Body) {
    try {
      this.sign = this.encrytionParameter(data);
    } catch {
      // The body holds the session token, so nothing of it is logged.
      this.sign = undefined;
    }
  }

  getSign(): Body | undefined {
    return this.sign;
  }

  private encrytionParameter(body: Body): Body {
    const saltIndex = Math.round(Math.random() * 99);
    const time = Date.now();
    const signed: Body = { ...body, salt_index: saltIndex, time_stamp: time };
    // Sorted before names are lower-cased. Names that are whole numbers still come first, as in every
    // JavaScript object.
    const sorted: Body = {};
    for (const name of Object.keys(signed).sort()) {
      if (name !== 'files' && name !== 'file') sorted[name] = signed[name];
    }
    this.encryption(sorted);
    const text = this.appendItem() + envConfig.SALTS[saltIndex];
    this.encryDictionary.clear();
    body.sign = `${md5(text)},${saltIndex},${time}`;
    return body;
  }

  private encryption(record: Body) {
    for (const [name, value] of Object.entries(record)) this.add(name, value);
  }

  private encryptionArrayAndencryKey(list: unknown[], name: string) {
    for (const value of list) this.add(name, value);
  }

  private add(name: string, value: unknown) {
    if (Array.isArray(value)) this.encryptionArrayAndencryKey(value, name);
    else if (isRecord(value)) this.encryption(value);
    else if (value !== null) this.addText(name, textOf(value));
  }

  /** Looks up earlier values by the unchanged name, so a name with capitals keeps only its last value. */
  private addText(name: string, text: string) {
    const earlier = this.encryDictionary.get(name) ?? [];
    this.encryDictionary.set(lowerUnlessNumber(name), [...earlier, text]);
  }

  private appendItem(): string {
    return [...this.encryDictionary]
      .map(([name, texts]) => `${name}=${[...texts].sort().join('-')}`)
      .join('&');
  }
}

const lowerUnlessNumber = (text: string) => (readsAsNumber(text) ? text : text.toLowerCase());

function textOf(value: unknown): string {
  if (typeof value === 'string') return lowerUnlessNumber(value);
  if (typeof value === 'boolean' || (typeof value === 'number' && !Number.isNaN(value))) return String(value);
  throw new TypeError('A value has no text');
}
