/*
 * Checks which header types show the content and which arrow they draw, what a press changes, and
 * when the open state starts afresh. The content counts as open if its text is in the tree, and
 * the arrow is read from the name of the rendered icon.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { Text } from '../../primitivesIndex';
import { ProfitHeader } from './ProfitHeader';

type Props = Omit<ComponentProps<typeof ProfitHeader>, 'data'>;

const header = (props: Props) => (
  <ProfitHeader data={{ title: '毛利', value: '1,280.00', subtitles: ['12月1日', '至今'] }} {...props}>
    <Text>明细</Text>
  </ProfitHeader>
);
const isOpen = () => screen.queryByText('明细') !== null;
/**
 * Without an icon the query gives null, which `?.` turns into the `undefined` that the table
 * expects.
 */
const arrow = () => screen.UNSAFE_queryByType(CommonIcon)?.props.name;

// Each row holds the props, whether the content is open at first, and the arrow's name.
test.each<[Props, boolean, string | undefined]>([
  [{}, false, undefined],
  [{ openDefault: true }, true, undefined],
  [{ headerType: 'right' }, false, 'ic_arrow_right'],
  [{ headerType: 'open' }, true, 'ic_arrow_up'],
  [{ headerType: 'close', openDefault: true }, false, 'ic_arrow_down'],
  [{ headerType: 'fold', openDefault: true }, true, 'ic_arrow_up'],
  [{ headerType: 'other' }, false, 'ic_arrow_down'],
])('%j is open at first: %s, has the arrow %s, and a press toggles only "fold"', (props, begins, icon) => {
  const onPressHeader = jest.fn();
  render(header({ ...props, onPressHeader }));
  expect([isOpen(), arrow()]).toEqual([begins, icon]);
  fireEvent.press(screen.getByText('1,280.00'));
  expect(isOpen()).toBe(props.headerType === 'fold' ? !begins : begins);
  expect(onPressHeader).toHaveBeenCalledTimes(1);
});

test('onPressHeader is called after the fold has been drawn', () => {
  const seen: boolean[] = [];
  render(header({ headerType: 'fold', onPressHeader: () => seen.push(isOpen()) }));
  fireEvent.press(screen.getByRole('button'));
  fireEvent.press(screen.getByRole('button'));
  // The fold starts closed, so the first call already finds it open. Calls made before the redraw
  // would give [false, true].
  expect(seen).toEqual([true, false]);
});

test('a new headerType resets the fold, a new openDefault alone does not', () => {
  render(header({ headerType: 'close' }));
  screen.rerender(header({ headerType: 'close', openDefault: true }));
  expect(isOpen()).toBe(false);
  // `openDefault` was ignored under "close" and counts only now, when the type changes.
  screen.rerender(header({ headerType: 'fold', openDefault: true }));
  expect(isOpen()).toBe(true);
  screen.rerender(header({ headerType: 'fold', openDefault: false }));
  expect(isOpen()).toBe(true);
});
