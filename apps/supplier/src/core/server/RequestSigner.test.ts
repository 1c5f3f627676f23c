/*
 * Checks the text that the signer digests and the `sign` field made from it. The clock and the
 * random number are fixed, so the salt and time in each expected signature are known. Each row
 * pairs a body with its signing text, to which the test adds the salt before it takes the digest.
 */
import { createHash } from 'node:crypto';
import { envConfig } from '../config/environment';
import { type Body, RequestSigner } from './RequestSigner';

const time = 1_700_000_000_000;
/**
 * Node's own MD5 instead of the signer's library, so the two must agree, also on the UTF-8 bytes
 * of `ä`.
 */
const digest = (text: string) => createHash('md5').update(text, 'utf8').digest('hex');

beforeEach(() => {
  jest.spyOn(Date, 'now').mockReturnValue(time);
  // The signer rounds random × 99, so this chooses salt 7.
  jest.spyOn(Math, 'random').mockReturnValue(7 / 99);
});
afterEach(() => jest.restoreAllMocks());

// Each text was written out by hand from the rules; "T" stands for the time.
test.each<[string, Body, string]>([
  [
    'names are sorted as written; then names and values are lower-cased',
    { status: 'Open', pageSize: 20, os: 'android' },
    'os=android&pagesize=20&salt_index=7&status=open&time_stamp=T',
  ],
  [
    'a name with capitals keeps its last value, a lower-case name all of them',
    { id: 1, cityId: 5, filter: { id: 2, cityId: 6, tags: ['b', 'a'] } },
    'cityid=6&id=1-2&tags=a-b&salt_index=7&time_stamp=T',
  ],
  [
    'digits come before capitals, capitals before the underscore and small letters',
    { b: 1, _a: 2, B: 3, '9x': 4, 10: 5, 2: 6 },
    '2=6&10=5&9x=4&b=1-3&_a=2&salt_index=7&time_stamp=T',
  ],
  [
    'texts that read as numbers keep their capitals and blanks',
    { a: '1E5', b: ' 7', c: '0XFF', d: '', e: true, f: 1e21, g: 'ÄB' },
    'a=1E5&b= 7&c=0XFF&d=&e=true&f=1e+21&g=äb&salt_index=7&time_stamp=T',
  ],
  [
    'files are sent but not signed, a list as JSON text is one value, and null is left out',
    { file: 'x', files: 'y', ids: '["A",3]', nested: null },
    'ids=["a",3]&salt_index=7&time_stamp=T',
  ],
])('%s', (_rule, body, text) => {
  // A copy, because the signer writes `sign` into the body it is given.
  const sent = new RequestSigner({ ...body }).getSign();
  expect(sent).toEqual({
    ...body,
    sign: `${digest(text.replace('T', String(time)) + envConfig.SALTS[7])},7,${time}`,
  });
});

test('a body with a value that can’t be written as text is not signed', () => {
  expect(new RequestSigner({ deep: { value: Number.NaN } }).getSign()).toBeUndefined();
  // `undefined` in a list makes the whole body fail, while `null` would be skipped.
  expect(new RequestSigner({ deep: [undefined] }).getSign()).toBeUndefined();
});

// The index is random × 99, rounded: 0.004 gives 0.396 and so 0, 0.9999 gives 98.99 and so 99.
test.each([
  [0, 0],
  [0.004, 0],
  [0.006, 1],
  [0.9999, 99],
])('the random number %d chooses salt %d', (random, index) => {
  jest.spyOn(Math, 'random').mockReturnValue(random);
  expect(String(new RequestSigner({}).getSign()?.sign).split(',')[1]).toBe(String(index));
});
