/*
 * Checks the steps of the older release from lists of records: how far the highlight reaches, what
 * a marker holds and where dates go. Markers and lines are found by their styles and reduced to
 * whether they are blue, in drawing order.
 */
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { older } from '../releases';
import { renderIn } from '../testing';
import { drawnStyles, styleOf } from '../testingStyles';
import { OlderSteps, type OlderStepsProps, type StepItem } from './OlderSteps';

const blue = '#1890FF';
const four: StepItem[] = ['一', '二', '三', '四'].map(title => ({ title }));
const draw = (props: Partial<OlderStepsProps>) => renderIn(older, <OlderSteps steps={four} {...props} />);

const lit = (isPart: (style: ReturnType<typeof styleOf>) => boolean) =>
  drawnStyles()
    .filter(isPart)
    .map(({ backgroundColor }) => backgroundColor === blue);
const markers = () => lit(({ borderRadius }) => borderRadius === 50);
/**
 * A line is 1 thick in either direction, so the same condition finds it in a column and in a row.
 */
const lines = () =>
  lit(({ position, width, height }) => position === 'absolute' && (width === 1 || height === 1));

test.each(['vertical', 'horizontal'] as const)('%s steps are highlighted up to the active one', direction => {
  draw({ active: 2, direction });
  // With two steps reached, the line between them is lit; the next one ends at a step not reached
  // yet.
  expect(markers()).toEqual([true, true, false, false]);
  expect(lines()).toEqual([true, false, false]);
  screen.rerender(<OlderSteps steps={four} direction={direction} />);
  expect(markers()).not.toContain(true);
  // `active` is a count, so 4 lights the last of four steps.
  screen.rerender(<OlderSteps steps={four} direction={direction} active={4} />);
  expect([...markers(), ...lines()]).not.toContain(false);
});

test('a marker holds a number, an icon or nothing', () => {
  draw({ steps: [{ title: '一' }, { title: '二', icon: <Text>图</Text> }, { title: '三', dot: true }] });
  expect(screen.getByText('1')).toBeOnTheScreen();
  expect(screen.getByText('图')).toBeOnTheScreen();
  expect(screen.queryByText(/[23]/)).toBeNull();
  expect(drawnStyles().some(({ width, height }) => width === 8 && height === 8)).toBe(true);
});

test('dates are drawn on the left in several lines, or under the title in one line', () => {
  const left = { value: '5月6日,10:20', position: 'left' as const };
  draw({
    steps: [
      { title: '一', datetime: left },
      { title: '二', datetime: '5月7日,11:00' },
      { title: '三', datetime: { value: '甲,乙,丙', position: 'right' } },
    ],
  });
  // Matches one element although three rows draw this text, since the invisible copies are hidden
  // from queries.
  expect(screen.getByText('10:20')).toBeOnTheScreen();
  expect(screen.getByText('5月7日 11:00')).toBeOnTheScreen();
  // Only the first comma becomes a space.
  expect(screen.getByText('甲 乙,丙')).toBeOnTheScreen();
  // The other rows have an invisible date, so that all markers are in line.
  const rooms = screen.getAllByText('10:20', { includeHiddenElements: true });
  expect(rooms.map(room => styleOf(room).opacity)).toEqual([undefined, 0, 0]);
  expect(styleOf(screen.root).paddingHorizontal).toBe(20);
  screen.rerender(<OlderSteps steps={four} />);
  // Without a left date the column gets wider side padding.
  expect(styleOf(screen.root).paddingHorizontal).toBe(28);
});

test("a step's action is drawn with the step", () => {
  const steps: StepItem[] = [{ title: '签约', action: ({ title }) => <Text>{`去${title}`}</Text> }];
  draw({ steps });
  expect(screen.getByText('去签约')).toBeOnTheScreen();
  // A single step has no line, since nothing follows it.
  expect(lines()).toEqual([]);
});
