/*
 * Draws rows and columns of steps with the newer release and checks what ends up on screen. Marks
 * and lines have no label to search for, so `colours` picks them from all drawn styles by a
 * property that tells them apart. The expected lists follow the drawing order, from the first step
 * to the last.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { newer } from '../releases';
import { renderIn } from '../testing';
import { drawnStyles, styleOf, viewAround } from '../testingStyles';
import { NewerSteps, type StepsProps } from './NewerSteps';
import { Step, type StepProps } from './Step';

const green = '#15BB5C';
const grey = '#BFBFBF';
const steps = (count: number, props: StepProps = {}) =>
  Array.from({ length: count }, (_step, index) => <Step key={index} title={`步骤${index}`} {...props} />);
const draw = (props: StepsProps) => renderIn(newer, <NewerSteps {...props} />);

const colours = (isPart: (style: ReturnType<typeof styleOf>) => boolean) =>
  drawnStyles()
    .filter(isPart)
    .map(({ backgroundColor }) => backgroundColor);
/**
 * Relies on `overflow` being 'hidden' on marks alone; `zIndex` plays that part for the lines.
 */
const marks = () => colours(({ overflow }) => overflow === 'hidden');
const lines = () => colours(({ zIndex }) => zIndex === -10);

// In a row all steps up to position 2 are active, and the two lines before it are passed. A column
// marks just the step at position 2, and its lines stay grey.
test.each([
  ['horizontal', 2, [green, green, green, grey], [green, green, grey]],
  ['vertical', 2, [grey, grey, green, grey], [grey, grey, grey]],
  ['horizontal', undefined, [grey, grey, grey, grey], [grey, grey, grey]],
] as const)('%s steps with %s active', (direction, active, dots, between) => {
  draw({ direction, active, children: steps(4) });
  expect(marks()).toEqual(dots);
  expect(lines()).toEqual(between);
});

test('a row only uses its first five children, whether they are steps or not', () => {
  draw({ children: steps(7) });
  expect(screen.getAllByText(/步骤/)).toHaveLength(5);
  // The null and the text take up the first two places, which leaves places 2 to 4 for steps.
  screen.rerender(<NewerSteps>{[null, <Text key="text">说明</Text>, ...steps(7)]}</NewerSteps>);
  expect(screen.getAllByText(/步骤/)).toHaveLength(3);
  expect(screen.queryByText('说明')).toBeNull();
  screen.rerender(<NewerSteps direction="vertical">{steps(7)}</NewerSteps>);
  expect(screen.getAllByText(/步骤/)).toHaveLength(7);
  screen.rerender(<NewerSteps>{steps(1)}</NewerSteps>);
  expect(lines()).toEqual([]);
});

test('a component that wraps a step counts as a step when it has `isStep`', () => {
  // `cloneElement` hands `index` to the wrapper, which must pass it on for the inner step to know
  // its position.
  const Wrapped = Object.assign((props: StepProps) => <Step {...props} />, { isStep: true });
  draw({ active: 0, children: [<Wrapped key="wrapped" title="包装" />, ...steps(1)] });
  expect(screen.getByText('包装')).toBeOnTheScreen();
  expect(marks()).toEqual([green, grey]);
});

// With just an `activeIcon` the inactive step has nothing to show and shrinks to the dot of width
// 8.
test.each<[StepProps, number[]]>([
  [{}, [8, 8]],
  [{ text: '1' }, [16, 16]],
  [{ activeIcon: 'icon_right_outlined' }, [16, 8]],
])('%j gives marks of %j', (props, sizes) => {
  draw({ active: 0, children: steps(2, props) });
  expect(
    drawnStyles()
      .filter(({ overflow }) => overflow === 'hidden')
      .map(({ width }) => width),
  ).toEqual(sizes);
});

test("the 'left' layout has no subtitles and keeps the caller's mark", () => {
  const children = <View testID="own" />;
  draw({ layoutType: 'left', children: steps(3, { subTitle: '说明', children }) });
  expect(screen.queryByText('说明')).toBeNull();
  expect(screen.getAllByTestId('own')).toHaveLength(3);
  const places = screen.getAllByText(/步骤/).map(title => styleOf(viewAround(title)).alignItems);
  expect(places).toEqual(['flex-start', 'center', 'flex-end']);
});

test('all left slots are as wide as the widest', () => {
  draw({ direction: 'vertical', children: steps(2, { leftSlot: <Text>左</Text> }) });
  const slots = () => screen.getAllByText('左').map(viewAround);
  // The second width is smaller, so the shared width must stay at 60.
  slots().forEach((slot, index) => {
    fireEvent(slot as never, 'layout', { nativeEvent: { layout: { width: [60, 40][index] } } });
  });
  expect(slots().map(slot => styleOf(slot).minWidth)).toEqual([60, 60]);
  // 60 for the slot, and 19.5 for the margin and half the circle less half the line's thickness.
  expect(drawnStyles().find(({ zIndex }) => zIndex === -10)?.left).toBe(79.5);
});
