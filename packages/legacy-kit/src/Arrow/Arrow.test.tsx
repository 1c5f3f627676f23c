/*
 * Renders `Arrow` and checks its rotation, its colours and its press handler through the style and
 * role of what is drawn.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ThemeProvider } from '../theme';
import { Arrow } from './Arrow';

/**
 * Flattened, so that the checks hold whether the style is one object or a nested list.
 */
const look = () => StyleSheet.flatten(screen.root.props.style);

test.each([
  ['right', '45deg', undefined],
  ['bottom', '135deg', -4],
  ['left', '-135deg', undefined],
] as const)('%s turns the square by %s', (direction, rotate, marginTop) => {
  render(<Arrow size={8} direction={direction} />);
  expect(look()).toMatchObject({ width: 8, height: 8, transform: [{ rotate }] });
  expect(look().marginTop).toBe(marginTop);
});

test('uses the theme’s colour unless it is given one', () => {
  const draw = (color?: string) => (
    <ThemeProvider value={{ $global_base: '#112233' }}>
      <Arrow size={8} color={color} />
    </ThemeProvider>
  );
  render(draw());
  // No `color` is given here, so the value can only come from the provider's `$global_base`.
  expect(look().borderTopColor).toBe('#112233');
  screen.rerender(draw('#445566'));
  expect(look()).toMatchObject({ borderRightColor: '#445566', borderLeftColor: 'transparent' });
});

test('reports a press without arguments', () => {
  const onPress = jest.fn();
  render(<Arrow size={8} onPress={onPress} />);
  fireEvent.press(screen.getByRole('button'));
  // Fails if the press event is handed on, since the empty list means no arguments at all.
  expect(onPress).toHaveBeenCalledWith();
});
