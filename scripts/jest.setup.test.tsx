/*
 * Renders a small tree and makes an expectation about it fail on purpose, to check that the
 * message shows a short summary of the element and not React's whole tree.
 */
import { render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';

type Element = ReturnType<typeof screen.getByText>;

test.each<[string, string, (element: Element) => void]>([
  ['by itself', 'Text 已完成', element => expect(element).toBeNull()],
  ['in a list', 'Text 已完成', element => expect([element]).toEqual([])],
  ['without a text', 'View row', () => expect(screen.getByTestId('row')).toBeFalsy()],
  [
    'unmounted',
    'Text, unmounted',
    element => {
      screen.unmount();
      expect(element).toBeNull();
    },
  ],
])('a failed expectation names the element that it got in one line: %s', (_how, summary, expectation) => {
  render(
    <>
      <Text>已完成</Text>
      <View testID="row" />
    </>,
  );
  const element = screen.getByText('已完成');
  // Stays empty if the expectation passes, and then the check for the summary fails.
  let message = '';
  try {
    expectation(element);
  } catch (failure) {
    message = (failure as Error).message;
  }
  expect(message).toContain(`"${summary}"`);
  expect(message.length).toBeLessThan(300);
});
