/*
 * Rerenders one header with different props and checks which parts of the bar appear.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Header } from '../index';

test('a left text stands beside the back button, and a left element replaces it; without a title there is no bar', () => {
  const back = jest.fn();
  render(<Header title="对账单" left="返回上页" right="保存" onPressLeft={back} />);
  fireEvent.press(screen.getByRole('button', { name: '返回' }));
  expect(back).toHaveBeenCalledTimes(1);
  expect(screen.getByText('返回上页')).toBeTruthy();
  // A title of one blank is still truthy, so the bar stays.
  screen.rerender(<Header title=" " left={<Text>取消</Text>} right={<Text>完成</Text>} />);
  expect(screen.queryByRole('button')).toBeNull();
  expect(screen.getByText('完成')).toBeTruthy();
  screen.rerender(
    <Header title="" right="保存">
      <Text>内容</Text>
    </Header>,
  );
  // Only the child's text is left: an empty title drops 保存 together with the bar.
  expect(screen.getAllByText(/./)).toHaveLength(1);
});
