import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PortalHost } from '@zv/legacy-kit';
import { putInViews, thing, touchCounts } from '@zv/phone/src/testing';
import { createRef } from 'react';
import { answerServers } from '../../core/server/testing';
import type { SubListHandle } from './subList';
import { WaitConfirmList } from './WaitConfirmList';

jest.mock('../../core/server/postMethod');

beforeAll(() => void jest.useFakeTimers());
afterAll(() => void jest.useRealTimers());

test('selected lines that change without a tick can’t be answered for a moment, not even by a finger on the button', async () => {
  const answer = thing('有货');
  putInViews(answer);
  const list = createRef<SubListHandle>();
  render(<WaitConfirmList ref={list} history={{} as never} />, { wrapper: PortalHost });
  const load = async (amounts: Record<number, number>, again = true, line = {}) => {
    const items = Object.entries(amounts).map(([id, amount]) => ({
      id,
      amount,
      skuName: `商品${id}`,
      ...line,
    }));
    answerServers({ '/procurementorder/listSupOrder': [{ fProcurementOrder: 1, items }] });
    await act(async () => list.current?.querypoitemtoconfirm?.(again));
  };
  /** Whether the button is the same as before `change`, and takes a touch at once. */
  async function staysAfter(change: () => unknown) {
    act(() => jest.advanceTimersByTime(2000));
    const pressed = screen.getByText('有货');
    // The user may have tapped just before.
    touchCounts(20, 200);
    await change();
    return [screen.queryAllByText('有货').includes(pressed), touchCounts(300, 700, answer)];
  }
  await load({ 1: 40 });
  const [stays, goes] = [
    [true, true],
    [false, false],
  ];
  expect(await staysAfter(() => load({ 1: 40 }))).toEqual(stays);
  // A line without an amount, and another line of the same amount.
  expect(await staysAfter(() => load({ 1: 40, 2: 0 }))).toEqual(goes);
  expect(await staysAfter(() => load({ 1: 40, 3: 0 }))).toEqual(goes);
  expect(await staysAfter(() => fireEvent.press(screen.getByRole('checkbox', { name: '商品1' })))).toEqual(
    stays,
  );
  expect(await staysAfter(() => load({ 1: 40, 3: 0 }))).toEqual(stays);
  // All lines are selected again when the user comes from another tab.
  expect(await staysAfter(() => load({ 1: 40, 3: 0 }, false))).toEqual(goes);
  // The same lines on another day.
  const postponed = { arrivalTimeStr: '2026-12-31' };
  expect(await staysAfter(() => load({ 1: 40, 3: 0 }, true, postponed))).toEqual(goes);
});
