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
const arrow = () => screen.UNSAFE_queryByType(CommonIcon)?.props.name;

test.each<[Props, boolean, string | undefined]>([
  [{}, false, undefined],
  [{ openDefault: true }, true, undefined],
  [{ headerType: 'right' }, false, 'ic_arrow_right'],
  [{ headerType: 'open' }, true, 'ic_arrow_up'],
  [{ headerType: 'close', openDefault: true }, false, 'ic_arrow_down'],
  [{ headerType: 'fold', openDefault: true }, true, 'ic_arrow_up'],
  [{ headerType: 'other' }, false, 'ic_arrow_down'],
])('%j begins open: %s, under the arrow %s, and only folds at a press', (props, begins, icon) => {
  const onPressHeader = jest.fn();
  render(header({ ...props, onPressHeader }));
  expect([isOpen(), arrow()]).toEqual([begins, icon]);
  fireEvent.press(screen.getByText('1,280.00'));
  expect(isOpen()).toBe(props.headerType === 'fold' ? !begins : begins);
  expect(onPressHeader).toHaveBeenCalledTimes(1);
});

test('the caller hears of a fold once it can be seen', () => {
  const seen: boolean[] = [];
  render(header({ headerType: 'fold', onPressHeader: () => seen.push(isOpen()) }));
  fireEvent.press(screen.getByRole('button'));
  fireEvent.press(screen.getByRole('button'));
  expect(seen).toEqual([true, false]);
});

test('another type begins anew, another default alone does not', () => {
  render(header({ headerType: 'close' }));
  screen.rerender(header({ headerType: 'close', openDefault: true }));
  expect(isOpen()).toBe(false);
  screen.rerender(header({ headerType: 'fold', openDefault: true }));
  expect(isOpen()).toBe(true);
  screen.rerender(header({ headerType: 'fold', openDefault: false }));
  expect(isOpen()).toBe(true);
});
