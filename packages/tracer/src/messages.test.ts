import { fromBinary, toJson } from '@bufbuild/protobuf';
import { DaqSchema } from './generated/daq_pb';
import { handleQuery, handleResponse } from './messages';

const hex = (bytes: Uint8Array) => Buffer.from(bytes).toString('hex');
const decoded = (bytes: Uint8Array) => toJson(DaqSchema, fromBinary(DaqSchema, bytes));

it('writes the standard encoding: fields ascending, zero and empty text included, the unknown dropped', () => {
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
  expect(decoded(bytes)).toEqual({
    dot: [{ params: JSON.stringify(params), extra: '{}', passportId: '9007199254740991', uid: 0, type: 7 }],
  });
});

it.each([
  ['a risk event', [{ event: '2', uid: 1 }], false, 0, 1],
  ['two of them among others', [{ event: 2 }, { event: 1 }, { event: 2 }], false, 1, 1],
  ['the automatic record', [{ event: 1 }], true, 1, 1],
  ['none', [{ event: 1 }, {}], false, 2, 0],
])('writes risk records: %s', (_, events, autoRisk, dots, risks) => {
  const { dot, risk } = fromBinary(DaqSchema, handleQuery(events, autoRisk));
  expect([dot.length, risk.length]).toEqual([dots, risks]);
});

it('writes every field of the risk record, empty ones as the zero of their type', () => {
  const { risk } = decoded(handleQuery([], true)) as { risk: [Record<string, unknown>] };
  expect(Object.keys(risk[0])).toHaveLength(64);
  expect(risk[0]).toMatchObject({ event: 2, isRooted: false, capacity: '0', maxCpuFreq: 0, imei: '' });
});

it('reads the answer, and fails on bytes that are none', () => {
  expect(handleResponse(new Uint8Array([8, 1, 18, 2, 111, 107]))).toMatchObject({ result: 1, data: 'ok' });
  expect(() => handleResponse(new Uint8Array([255]))).toThrow();
});

it('writes and reads texts on an engine without TextDecoder', () => {
  const { TextDecoder } = globalThis;
  const encoding = Symbol.for('@bufbuild/protobuf/text-encoding') as unknown as string;
  Reflect.deleteProperty(globalThis, 'TextDecoder');
  Reflect.deleteProperty(globalThis, encoding);
  try {
    jest.isolateModules(() => {
      const messages: typeof import('./messages') = require('./messages');
      expect(hex(messages.handleQuery({ tid: '手' }, false))).toBe('0a052a03e6898b');
      expect(messages.handleResponse(new Uint8Array([18, 3, 0xe6, 0x89, 0x8b])).data).toBe('手');
    });
  } finally {
    globalThis.TextDecoder = TextDecoder;
    Reflect.deleteProperty(globalThis, encoding);
  }
});
