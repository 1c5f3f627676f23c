/*
 * Checks the width of the progress bar as a pure function, then the colours, badge and callbacks
 * of the rendered target cards.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { FastImage } from '../../primitivesIndex';
import { filledWidth } from './progress';
import { TargetCard } from './TargetCard';
import { TargetSwiperCard } from './TargetSwiperCard';

// What isn't a number counts as 0, and values outside 0 to 1 are clamped. "0.25" gives 0.9 × 25 +
// 10, so 32.5%.
test.each([
  [0, 12],
  [undefined, 12],
  ['很多', 12],
  [-0.5, 12],
  [0.5, '55%'],
  ['0.25', '32.5%'],
  [1, '100%'],
  [1.5, '100%'],
])('progress %s fills %s', (process, width) => expect(filledWidth(process)).toBe(width));

test.each([
  [1, '#30C790'],
  [0.99, '#333333'],
  [1.2, '#333333'],
])('at %s the value is %s: only a target that is just met shows its colour', (process, color) => {
  render(<TargetCard data={{ current: '88', process, color: '#30C790' }} />);
  expect(StyleSheet.flatten(screen.getByText('88').props.style).color).toBe(color);
});

// The status may be text, and without a reachIcon the built-in picture is expected. A status of 2
// draws no image at all.
test.each([
  [{ status: 3, reachIcon: 'https://pictures/ok.png' }, ['https://pictures/ok.png']],
  [{ status: '3' }, [expect.stringMatching(/target_reached@3x\.png$/)]],
  [{ status: 2 }, []],
])('a reached target has its badge: %j', (data, addresses) => {
  render(<TargetCard data={data} />);
  expect(screen.UNSAFE_queryAllByType(FastImage).map(({ props }) => props.source.uri)).toEqual(addresses);
});

test('the swiper styles every card and reports the pressed one', () => {
  const onClick = jest.fn();
  const data = [{ titleName: '销售额', showMore: true }, { titleName: '拜访' }];
  render(<TargetSwiperCard data={data} onClick={onClick} styles={{ title: { color: 'red' } }} />);
  // The first match is taken, as the carousel may draw a card more than once.
  for (const { titleName } of data) {
    expect(StyleSheet.flatten(screen.getAllByText(titleName)[0]!.props.style).color).toBe('red');
  }
  fireEvent.press(screen.getAllByText('查看详情')[0]!);
  expect(onClick.mock.calls).toEqual([[data[0], 0]]);
});
