/*
 * Renders the button with Testing Library and checks the merged style and what reaches `onPress`.
 * Each `rerender` swaps the props of the same mounted button.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from './Button';

const body = () => screen.getByRole('button');

test('its look depends on its type, size and state', () => {
  render(<Button type="primary" size="small" width="100%" height={30} />);
  expect(body()).toHaveStyle({ backgroundColor: '#3072F6', height: 30, borderRadius: 2 });
  // The text width is ignored, while the numeric height wins over the 26 of the small size.
  expect(body()).not.toHaveStyle({ width: '100%' });

  // `radius` is off because its own border radius comes later in the style list and would replace
  // the 18.
  screen.rerender(<Button disabled radius={false} styles={{ normalRaw: { borderRadius: 18 } }} />);
  expect(body()).toHaveStyle({ opacity: 0.5, borderRadius: 18 });

  screen.rerender(<Button disabled disabledStyle={{ backgroundColor: 'grey' }} />);
  expect(body()).toHaveStyle({ backgroundColor: 'grey' });
  expect(body()).not.toHaveStyle({ opacity: 0.5 });
});

test('reports presses without arguments, and none while disabled', () => {
  const onPress = jest.fn();
  render(<Button onPress={onPress}>提交</Button>);
  fireEvent.press(screen.getByText('提交'));
  // One call with an empty argument list: the press event isn't passed on.
  expect(onPress.mock.calls).toEqual([[]]);
  screen.rerender(
    <Button onPress={onPress} disabled>
      提交
    </Button>,
  );
  fireEvent.press(screen.getByText('提交'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
