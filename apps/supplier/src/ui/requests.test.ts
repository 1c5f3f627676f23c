import { act, renderHook } from '@testing-library/react-native';
import { useLatest } from './useLatest';
import { useSubmit } from './useSubmit';

test('a submit runs once however often it is tapped, and again after it has failed', async () => {
  let fail = (_reason: Error) => {};
  const work = jest.fn((_amount: number) => new Promise((_resolve, reject) => (fail = reject)));
  const { result } = renderHook(() => useSubmit(work));
  const submit = (amount: number) => act(() => void result.current[0](amount));
  submit(1);
  submit(2);
  expect([work.mock.calls, result.current[1]]).toEqual([[[1]], true]);
  await act(async () => fail(new Error('offline')));
  expect(result.current[1]).toBe(false);
  submit(3);
  expect(work).toHaveBeenLastCalledWith(3);
});

test('an answer or a failure that a newer request has overtaken changes nothing', async () => {
  const applied: string[] = [];
  const { result } = renderHook(() => useLatest());
  const apply = (answer: string) => applied.push(answer);
  const later = (answer: string) => new Promise<string>(resolve => setTimeout(resolve, 5, answer));
  const slow = result.current(later('slow'), apply);
  const failing = result.current(Promise.reject(new Error('old')), apply);
  const quick = result.current(Promise.resolve('quick'), apply);
  await Promise.all([slow, failing, quick]);
  expect(applied).toEqual(['quick']);
  await expect(result.current(Promise.reject(new Error('new')), apply)).rejects.toThrow('new');
});
