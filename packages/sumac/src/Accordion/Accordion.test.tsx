/*
 * Draws three panels, presses their headers, and compares the lists passed to `onChange` and the
 * bodies on screen with what is expected.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Accordion as BoundAccordion } from '../newer';
import { newer } from '../releases';
import { renderIn } from '../testing';
import { Accordion, type AccordionProps } from './Accordion';

const panels = ['0', '1', '2'];
const draw = (props: AccordionProps) => {
  const reports: number[][] = [];
  // Each panel claims to be active. The accordion has to replace that value, or all three bodies
  // would show at first.
  renderIn(
    newer,
    <Accordion {...props} onChange={open => reports.push(open)}>
      {panels.map(name => (
        <Accordion.Panel key={name} header={`header ${name}`} isActive>
          {`body ${name}`}
        </Accordion.Panel>
      ))}
    </Accordion>,
  );
  return reports;
};
const press = (panel: number) => fireEvent.press(screen.getByText(`header ${panel}`));
/**
 * A closed panel does not render its body at all, so looking for the text is enough.
 */
const open = () => panels.filter(name => screen.queryByText(`body ${name}`)).map(Number);

test.each<[string, AccordionProps, number[], number[][]]>([
  [
    'any number',
    { activeKeys: [0, 2] },
    [1, 0],
    [
      [0, 2, 1],
      [2, 1],
    ],
  ],
  ['one at a time', { accordion: true, activeKeys: [0] }, [1, 1], [[1], []]],
  ['one at a time, after several at first', { accordion: true, activeKeys: [0, 2] }, [0, 1], [[2], [1]]],
])('%s', (_name, props, presses, expected) => {
  const reports = draw(props);
  expect(open()).toEqual(props.activeKeys);
  presses.forEach(press);
  expect(reports).toEqual(expected);
  // Reports keep the order of opening, but `open` reads from top to bottom: after [2, 1] it
  // returns [1, 2]. The copy keeps `sort` from changing the expected list.
  expect(open()).toEqual([...expected.at(-1)!].sort());
});

test('headers tell whether their panel is open', () => {
  draw({ activeKeys: [1] });
  expect(screen.getAllByRole('button').map(header => header.props.accessibilityState.expanded)).toEqual([
    false,
    true,
    false,
  ]);
});

test('the package exports `Accordion.Panel` with it', () => {
  expect(BoundAccordion.Panel).toBe(Accordion.Panel);
});
