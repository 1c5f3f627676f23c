import { act, renderHook } from '@testing-library/react-native';
import { storage } from '@zv/host';
import { touchCounts } from '@zv/phone/src/testing';
import { sessionStores } from '../../core/session/sessionStores';
import { useBannerRoom } from './useBannerRoom';

const phone = new Map<string, string>();
jest.spyOn(storage, 'getItem').mockImplementation(async key => phone.get(key) as never);
jest.spyOn(storage, 'setItem').mockImplementation(async (key, value) => void phone.set(key, String(value)));
beforeEach(() => void jest.useFakeTimers());

type Answer = boolean | undefined;

/** Opens the home tab of a supplier. The server hasn't answered yet. */
async function open(id: number) {
  sessionStores.userInfo.syncUserInfo({ token: 'T', passportId: 1, id });
  const { result, rerender } = renderHook((answer: Answer) => useBannerRoom(answer), {
    initialProps: undefined as Answer,
  });
  const atOnce = result.current;
  await act(async () => {});
  return { atOnce, atRest: result.current, rerender, result };
}

test('the menu opens where it was after the last load; while it moves, touches are ignored', async () => {
  const first = await open(1);
  expect([first.atOnce, first.atRest]).toEqual([undefined, false]);
  first.rerender(true);
  expect([first.result.current, touchCounts()]).toEqual([true, false]);
  jest.advanceTimersByTime(500);

  // The user opens the tab again.
  const again = await open(1);
  expect([again.atOnce, again.atRest]).toEqual([true, true]);
  again.rerender(true);
  expect(touchCounts()).toBe(true);
  // A failed load doesn't move the menu.
  again.rerender(undefined);
  expect(again.result.current).toBe(true);

  // The second supplier has no banners. For the third, the phone has stored that there are some.
  const other = await open(2);
  other.rerender(false);
  expect([other.atRest, other.result.current, touchCounts(300)]).toEqual([false, false, true]);
  phone.set('homeBanners 1 3', phone.get('homeBanners 1 1')!);
  const restarted = await open(3);
  expect([restarted.atOnce, restarted.atRest]).toEqual([undefined, true]);
});
