import { accepted, agreed, taken } from './envelope';

test.each([
  ['data', { code: 1 }, { code: 1 }, true, true],
  ['another code', { code: 2 }, { code: 2 }, true, false],
  ['a success without data', undefined, null, true, false],
  ['a refusal', { ret: 0, error: { msg: '稍后再试' } }, undefined, false, false],
])('%s', async (_, answer, data, isTaken, isAgreed) => {
  const call = () => Promise.resolve(answer);
  expect(await accepted(call())).toEqual(data);
  expect([await taken(call()), await agreed(call())]).toEqual([isTaken, isAgreed]);
});
