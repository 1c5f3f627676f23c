/*
 * Plays the first login against a fake store: the tracer has to stay untouched while no consent is
 * stored, and has to start once `launch` finds it.
 */
import { storage } from '@zv/host';
import { tracer } from '@zv/tracer';
import { tracking } from './tracking';

test('nothing is tracked before consent; the first login after it starts the tracking', async () => {
  jest.useFakeTimers();
  const stored: Record<string, string> = {};
  jest.spyOn(storage, 'getItem').mockImplementation(async key => stored[key] as never);
  jest.spyOn(storage, 'setItem').mockImplementation(async (key, value) => {
    stored[key] = String(value);
  });
  const [init, page] = [jest.spyOn(tracer, 'init'), jest.spyOn(tracer, 'page')];
  for (const sdk of [init, page, jest.spyOn(tracer, 'request')]) sdk.mockImplementation();

  await jest.advanceTimersByTimeAsync(5000);
  // The consent dialog is open, and the user looks at another app.
  tracking.appStateChanged('inactive');
  expect([init.mock.calls, page.mock.calls]).toEqual([[], []]);

  // The key and the text that the consent check in `tracking` compares with.
  stored.isPrivacyVisibleStatus = '1';
  await tracking.launch();
  // The second launch finds the SDK running and must not initialise it again.
  await tracking.launch();
  expect(init).toHaveBeenCalledTimes(1);
  tracking.appStateChanged('inactive');
  expect(page).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
