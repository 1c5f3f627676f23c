import { Alert as PlatformAlert } from 'react-native';
import { Alert } from './index';

const shown = jest.spyOn(PlatformAlert, 'alert').mockImplementation();
/** Presses a button of the alert that opened last. */
const answer = (index: number) => shown.mock.lastCall![2]![index]!.onPress?.();

beforeEach(() => void jest.useFakeTimers());
afterAll(() => void jest.useRealTimers());

test('a tap in the first half second of an alert doesn’t answer it, but opens it again', () => {
  const remove = jest.fn();
  const buttons = [{ text: '取消' }, { text: '确定', onPress: remove }];
  Alert.alert('是否删除', undefined, buttons, { cancelable: false });
  for (const times of [2, 3]) {
    jest.advanceTimersByTime(240);
    answer(1);
    expect([shown.mock.calls.length, remove.mock.calls.length]).toEqual([times, 0]);
  }
  const again = [{ text: '取消' }, { text: '确定', onPress: expect.any(Function) }];
  expect(shown).toHaveBeenLastCalledWith('是否删除', undefined, again, { cancelable: false });
  // 取消 has no handler, so an early tap on it simply closes the alert.
  answer(0);
  expect(shown).toHaveBeenCalledTimes(3);

  // 0.4 s after the last early tap the user has stopped tapping, and has read the question.
  for (const [pause, times, removed] of [
    [70, 4, 0],
    [400, 4, 1],
  ]) {
    jest.advanceTimersByTime(pause!);
    answer(1);
    expect([shown.mock.calls.length, remove.mock.calls.length]).toEqual([times, removed]);
  }
});
