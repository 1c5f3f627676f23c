import { TracerXhr } from './TracerXhr';

const real = globalThis.XMLHttpRequest;
afterEach(() => {
  globalThis.XMLHttpRequest = real;
});

/** Replaces the platform's request by one that ends with `event`. */
function answerWith(
  status: number,
  response: ArrayBuffer,
  event: 'onload' | 'onerror' | 'ontimeout' = 'onload',
) {
  const sent: Record<string, unknown> = {};
  globalThis.XMLHttpRequest = class {
    status = status;
    response = response;
    open = (method: string, url: string) => Object.assign(sent, { method, url });
    setRequestHeader = (name: string, value: string) => Object.assign(sent, { [name]: value });
    send(this: Record<string, unknown>, body: Uint8Array) {
      Object.assign(sent, { body, read: this.responseType });
      // The platform waits for ever unless it is given a limit.
      if (event !== 'ontimeout' || this.timeout) (this[event] as () => void)();
    }
  } as unknown as typeof XMLHttpRequest;
  return sent;
}

const post = () => new TracerXhr().fetch({ url: 'https://collector.example' }, new Uint8Array([1, 2]));

it('posts bytes and gives the bytes of the reply', async () => {
  const sent = answerWith(200, new Uint8Array([7]).buffer);
  expect(await post()).toEqual(new Uint8Array([7]));
  expect(sent).toEqual({
    method: 'POST',
    url: 'https://collector.example',
    'Content-Type': 'application/x-protobuf',
    body: new Uint8Array([1, 2]),
    read: 'arraybuffer',
  });
});

it('returns a refusal like any other reply, even an empty one', async () => {
  answerWith(400, new ArrayBuffer(0));
  expect(await post()).toEqual(new Uint8Array());
});

it.each([
  ['the collector is in trouble', 503, 'onload'],
  ['there is no connection', 0, 'onerror'],
  ['no reply comes in time', 0, 'ontimeout'],
] as const)('fails when %s', async (_, status, event) => {
  answerWith(status, new ArrayBuffer(0), event);
  await expect(post()).rejects.toThrow('protobuf errors with using logmessage_pb');
});
