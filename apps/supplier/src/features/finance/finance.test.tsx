/*
 * Checks the tab bar alone and then inside the bill screen. The first test tells the two callbacks
 * apart by tapping three kinds of tab; the second walks one screen through three states, so its
 * steps depend on their order.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { Bill } from './Bill';
import { SlidingTabBar } from './SlidingTabBar';

beforeEach(() => jest.useFakeTimers());

test('a tab with the value 0 can be chosen; a tab without a value ignores taps', () => {
  const onTabClick = jest.fn();
  const onChange = jest.fn();
  const items = [{ label: '全部', value: 0 }, { label: '待确认', value: 1 }, { label: '更多' }];
  render(<SlidingTabBar initIndex={1} {...{ items, onTabClick, onChange }} />);
  // The first name is already chosen and calls only `onTabClick`, the second has no value and
  // calls nothing, and the third calls both.
  for (const name of ['待确认', '更多', '全部']) fireEvent.press(screen.getByRole('tab', { name }));
  expect(onTabClick.mock.calls).toEqual([[items[1]], [items[0]]]);
  expect(onChange.mock.calls).toEqual([[items[0], 0]]);
  expect(screen.getByRole('tab', { name: '全部' })).toBeSelected();
});

test('the sample bill changes with the tab', async () => {
  render(
    <PortalHost>
      <Bill history={{} as History} params={{ value: 1 }} />
    </PortalHost>,
  );
  // The awaited `act` lets pending promises and renders settle, so that the dialog's button can be
  // found in the next step.
  await act(async () => void fireEvent.press(screen.getByText('有异议')));
  await act(async () => void fireEvent.press(screen.getByText('确定')));
  fireEvent.press(screen.getByRole('tab', { name: '异议单' }));
  // The label occurs twice: first in the tab bar, then as the tag on the card, which is the one
  // with the colour.
  expect(screen.getAllByText('异议单')[1]).toHaveStyle({ backgroundColor: '#FE5151' });
  expect(screen.queryByText('有异议')).toBeNull();
  fireEvent.press(screen.getByRole('tab', { name: '全部' }));
  expect(screen.queryByText(/ID12345678/)).toBeNull();
});
