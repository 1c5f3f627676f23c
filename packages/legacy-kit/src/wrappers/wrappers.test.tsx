/*
 * Renders some of the kit's wrappers and components and checks the result through flattened
 * styles, texts and test ids.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { Tag, ThemeProvider, Timeline, theme, withLeftBar, withShadow } from '../index';

const Note = ({ text }: { text: string }) => <Text>{text}</Text>;

// The first row leaves the colour out, so the default `base` applies. The provider below holds
// other values on purpose: the bar reads the constant `theme` and ignores the provider.
test.each([
  [undefined, theme.$global_base],
  ['important', theme.$global_important],
  ['#F5F5F5', '#F5F5F5'],
])('a left bar of colour %p', (barColor, expected) => {
  const Marked = withLeftBar(Note);
  render(
    <ThemeProvider value={{ $global_base: '#000001', $global_important: '#000002' }}>
      <Marked text="已超时" barColor={barColor} barRadius={false} />
    </ThemeProvider>,
  );
  const [bar] = screen.root.children as { props: { style: object } }[];
  // The comparison is exact, so it also proves that `barRadius={false}` leaves no radius behind:
  // `flatten` skips the `false` in the style list.
  expect(StyleSheet.flatten(bar.props.style)).toEqual({ minWidth: 6, backgroundColor: expected });
  expect(screen.getByText('已超时')).toBeTruthy();
});

test('a shadow that is switched off adds no view', () => {
  expect(withShadow({ disabled: true })(Note)).toBe(Note);
});

test('a tag takes its look from its type and its height from its size', () => {
  render(<Tag text="待送货" type="message" size={14} />);
  expect(StyleSheet.flatten(screen.root.props.style)).toMatchObject({
    height: 24,
    backgroundColor: '#FFECC1',
  });
  expect(StyleSheet.flatten(screen.getByText('待送货').props.style)).toEqual({
    color: '#FFC300',
    fontSize: 14,
  });
});

test('a timeline highlights the active event alone', () => {
  const rows = [
    { left: ['09:30'], right: ['已收货'] },
    { left: ['07:05'], right: ['已签到'] },
  ];
  render(<Timeline rows={rows} activeIndex={1} />);
  expect(screen.getAllByTestId('timeline-active')).toHaveLength(1);
  // Rows count from 0, so 2 lies past the last row and the earlier highlight has to go.
  screen.rerender(<Timeline rows={rows} activeIndex={2} />);
  expect(screen.queryByTestId('timeline-active')).toBeNull();
});
