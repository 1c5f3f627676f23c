import { act, render, screen } from '@testing-library/react-native';
import { PortalHost, Toast } from '@zv/legacy-kit';
import { listenToBackKey, touchCounts } from '@zv/phone/src/testing';
import { Text } from 'react-native';
import { loadingToast, shortToast } from './index';

test('the page is covered and the back key blocked until the answer comes, whatever messages appear', async () => {
  jest.useFakeTimers();
  const pressBack = listenToBackKey();
  render(
    <PortalHost>
      <Text>有货</Text>
    </PortalHost>,
  );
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
  // A screen reader could otherwise press a covered button.
  expect(screen.queryByText('有货')).toBeNull();
  await act(async () => {
    answer('taken');
    await work;
  });
  expect([screen.queryByTestId('cover'), pressBack()]).toEqual([null, false]);
  expect(screen.getByText('有货')).toBeTruthy();
  // A finger that taps on must not hit the row that has taken the old one's place.
  for (const [time, counts] of [
    [0, false],
    [400, false],
    [200, true],
  ] as const) {
    act(() => jest.advanceTimersByTime(time));
    expect(touchCounts()).toBe(counts);
  }

  // A sign-out uncovers the page, and the next user sends nothing of the last one's.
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
