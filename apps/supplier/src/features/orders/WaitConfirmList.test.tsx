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

test('a total that a load has changed can’t be answered for a moment, not even by a finger on the button', async () => {
  const answer = thing('有货');
  putInViews(answer);
  const list = createRef<SubListHandle>();
  render(<WaitConfirmList ref={list} history={{} as never} />, { wrapper: PortalHost });
  const load = async (...amounts: number[]) => {
    const items = amounts.map((amount, id) => ({ id, amount, fProcurementOrder: 1, skuName: `商品${id}` }));
    answerServers({ '/procurementorder/listSupOrder': [{ fProcurementOrder: 1, items }] });
    await act(async () => list.current?.querypoitemtoconfirm?.(true));
  };
  await load(40);
  for (const [amounts, isUnmoved] of [
    [[40], true],
    [[40, 8000], false],
  ] as const) {
    act(() => jest.advanceTimersByTime(2000));
    const pressed = screen.getByText('有货');
    // The user may have tapped just before.
    touchCounts(20, 200);
    await load(...amounts);
    expect([screen.queryAllByText('有货').includes(pressed), touchCounts(300, 700, answer)]).toEqual([
      isUnmoved,
      isUnmoved,
    ]);
  }
  act(() => jest.advanceTimersByTime(2000));
  touchCounts(20, 200);
  fireEvent.press(screen.getByRole('checkbox', { name: '商品1' }));
  expect([screen.getByText('￥40.00'), touchCounts(300, 700, answer)]).toEqual([expect.anything(), true]);
});
