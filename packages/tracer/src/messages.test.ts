import { dotFields, riskFields } from './fields';
import { handleQuery, handleResponse } from './messages';
import { collected, declared } from './testing/collector';

const hex = (bytes: Uint8Array) => Buffer.from(bytes).toString('hex');

it.each([
  ['Dot', dotFields],
  ['Risk', riskFields],
])('knows the fields of %s as the collector does', (message, fields) => {
  expect(Object.entries(fields).map(([name, type], at) => [at + 1, name, type])).toEqual(declared(message));
});

it('writes the standard encoding: fields in ascending order, with zeros and empty texts, without unknown fields', () => {
  const event = {
    spm: 'n.1',
    event: 1,
    ts: 300,
    ts_offset: 0,
    app_id: 13,
    url: '',
    env: 'production',
    tid: undefined,
  };
  //           dot, 17 bytes: event, app_id, spm "n.1", ts 300, ts_offset 0, url ""
  expect(hex(handleQuery(event, false))).toBe(
    '0a11' + '0801' + '180d' + '52036e2e31' + '60ac02' + '6800' + '9a0100',
  );
});

it('sends records as their JSON text and whole numbers of any size', () => {
  const params = { sapp_device: '手机', list: [1] };
  const bytes = handleQuery(
    [{ params, extra: {}, passport_id: 9007199254740991, uid: 'nobody', type: 7.9 }],
    false,
  );
  expect(collected(bytes).dot).toEqual([
    { params: JSON.stringify(params), extra: '{}', passport_id: 9007199254740991, uid: 0, type: 7 },
  ]);
});

it.each([
  ['a risk event', [{ event: '2', uid: 1 }], false, 0, 1],
  ['two of them among others', [{ event: 2 }, { event: 1 }, { event: 2 }], false, 1, 1],
  ['the automatic record', [{ event: 1 }], true, 1, 1],
  ['none', [{ event: 1 }, {}], false, 2, 0],
])('writes risk records: %s', (_, events, autoRisk, dots, risks) => {
  const { dot, risk } = collected(handleQuery(events, autoRisk));
  expect([dot.length, risk.length]).toEqual([dots, risks]);
});

it('writes every field of the risk record, empty ones as the zero of their type', () => {
  const [risk] = collected(handleQuery([], true)).risk;
  expect(Object.keys(risk!)).toHaveLength(64);
  expect(risk).toMatchObject({ event: 2, is_rooted: false, capacity: 0, max_cpu_freq: 0, imei: '' });
});

it('reads the answer, and fails on other bytes', () => {
  expect(handleResponse(new Uint8Array([8, 1, 18, 2, 111, 107]))).toMatchObject({ result: 1, data: 'ok' });
  for (const bytes of [[255], [18, 9, 111], [...Buffer.from('<html>')]])
    expect(() => handleResponse(new Uint8Array(bytes))).toThrow();
});

it('writes and reads texts on an engine without TextDecoder', () => {
  const { TextDecoder } = globalThis;
  Reflect.deleteProperty(globalThis, 'TextDecoder');
  try {
    jest.isolateModules(() => {
      const messages: typeof import('./messages') = require('./messages');
      expect(hex(messages.handleQuery({ tid: '手' }, false))).toBe('0a052a03e6898b');
      expect(messages.handleResponse(new Uint8Array([18, 3, 0xe6, 0x89, 0x8b])).data).toBe('手');
    });
  } finally {
    globalThis.TextDecoder = TextDecoder;
  }
});
