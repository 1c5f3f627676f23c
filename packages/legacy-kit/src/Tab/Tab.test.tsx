/*
 * Presses both labels of a two-item row and checks which callbacks run and how the label colours
 * follow the choice.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Tab } from './Tab';

test('reports every press, and a change only when the choice moves', () => {
  const onTabClick = jest.fn();
  const onChange = jest.fn();
  const items = [{ label: '全部' }, { label: '待付款' }];
  render(<Tab items={items} onTabClick={onTabClick} onChange={onChange} />);
  fireEvent.press(screen.getByText('全部'));
  // The first tab is chosen from the start, so this press reaches `onTabClick` alone.
  expect([onTabClick.mock.calls, onChange.mock.calls]).toEqual([[[items[0]]], []]);
  fireEvent.press(screen.getByText('待付款'));
  expect(onChange).toHaveBeenCalledWith(items[1], 1);
  expect(screen.getByText('待付款')).toHaveStyle({ color: '#3072F6' });
  expect(screen.getByText('全部')).toHaveStyle({ color: '#333333' });
});
