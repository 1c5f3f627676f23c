import { act, render, screen } from '@testing-library/react-native';
import { PortalHost, Toast } from '@zv/legacy-kit';
import { listenToBackKey } from '@zv/phone/src/testing';
import { loadingToast, shortToast } from './index';

test('until its answer what is sent covers the page, whichever messages come meanwhile, and holds the back key', async () => {
  jest.useFakeTimers();
  const pressBack = listenToBackKey();
  render(<PortalHost />);
  let answer = (_text: string) => {};
  let work: Promise<string> | undefined;
  act(() => {
    work = loadingToast.during(new Promise<string>(resolve => (answer = resolve)), '提交中');
  });
  act(() => {
    Toast.fail('系统超时', 1, null, false);
    shortToast('请求失败');
    Toast.hide();
  });
  act(() => jest.advanceTimersByTime(30_000));
  expect([screen.queryByText('提交中') !== null, pressBack()]).toEqual([true, true]);
  await act(async () => {
    answer('taken');
    await work;
  });
  expect([screen.queryByTestId('cover'), pressBack()]).toEqual([null, false]);
  // The second of two taps reaches nothing that the answer has changed.
  expect(screen.getByTestId('shield')).toBeTruthy();
  act(() => jest.advanceTimersByTime(500));
  expect(screen.queryByTestId('shield')).toBeNull();

  // Who has been signed out waits for nothing, and the next one sends nothing of his.
  const goOn = jest.fn();
  act(() => {
    const search = new Promise<string>(resolve => (answer = resolve));
    void loadingToast.during(search).then(goOn);
  });
  act(() => loadingToast.letGo());
  expect([screen.queryByTestId('cover'), pressBack()]).toEqual([null, false]);
  await act(async () => answer('found'));
  expect(goOn).not.toHaveBeenCalled();
});
