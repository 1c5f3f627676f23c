/*
 * Checks the goods card and the coupons through what is rendered: the order of pictures, the
 * height of the folded tags, the reported presses and the parts that can be hidden. Two helpers
 * read the picture sources and the height of the clipping box out of the rendered tree.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image, StyleSheet } from 'react-native';
import { LinearGradientView } from '../../display/LinearGradientView/LinearGradientView';
import loadError from '../../image/loadError.png';
import { CouponTags } from './CouponTags';
import { Good } from './Good';

const tags = [{ name: '冷链' }, { name: '产地直发' }];
/**
 * In the order of drawing, so the fallback has to come first to lie under the picture.
 */
const sources = () => screen.UNSAFE_getAllByType(Image).map(({ props }) => props.source);

/** The height of the box that clips the tags. */
function heightOfTags() {
  let box = screen.getByText('冷链').parent;
  // Climbs from a tag's text to the nearest box that clips its content. If there is none, the loop
  // ends at null and reading the height below throws, which fails the test.
  while (box && StyleSheet.flatten(box.props.style)?.overflow !== 'hidden') box = box.parent;
  return StyleSheet.flatten(box?.props.style).height;
}

test('a picture covers its fallback', () => {
  render(<Good data={{ title: '番茄', image: 'https://pictures/tomato.png' }} />);
  expect(sources()).toEqual([loadError, { uri: 'https://pictures/tomato.png' }]);
  screen.rerender(<Good data={{ title: '番茄' }} />);
  expect(sources()).toEqual([loadError, undefined]);
  screen.rerender(<Good data={{ title: '番茄' }} alignLeftWithoutImg />);
  expect(screen.UNSAFE_queryAllByType(Image)).toEqual([]);
});

test('tags unfold and fold again', () => {
  jest.useFakeTimers();
  render(<Good data={{ tags }} />);
  expect(heightOfTags()).toBe(16);
  // The card starts folded. Two lines are its default, so unfolding gives 24 × 2 − 10 = 38 and the
  // next press leads back to 16.
  for (const height of [38, 16]) {
    fireEvent.press(screen.getByLabelText('更多标签'));
    // Longer than the animation of 300, so that its end is reported. Before that the fold state is
    // unchanged, and the second press would unfold again.
    act(() => jest.advanceTimersByTime(400));
    expect(heightOfTags()).toBe(height);
  }
  jest.useRealTimers();
});

test('tags that can’t be folded stand in one line', () => {
  render(<Good data={{ tags }} foldAble={false} />);
  expect(screen.queryByLabelText('更多标签')).toBeNull();
  // The card folds its tags by default, so the height is that of the folded line although there is
  // no arrow to open it.
  expect(heightOfTags()).toBe(16);
});

test.each([
  ['right', ['补货']],
  ['bottom', ['补货', '调价']],
] as const)('buttons at the %s call onPressBtn, the rest of the card onPress', (btnPositon, shown) => {
  const [onPress, onPressBtn] = [jest.fn(), jest.fn()];
  const btns = [{ label: '补货' }, { label: '调价' }];
  render(<Good data={{ title: '番茄' }} {...{ btns, btnPositon, onPress, onPressBtn }} />);
  for (const label of shown) fireEvent.press(screen.getByText(label));
  // Each press has to report the caller's own record with its index. At the right only the first
  // button exists, so one call is expected.
  expect(onPressBtn.mock.calls).toEqual(shown.map((_label, index) => [btns[index], index]));
  fireEvent.press(screen.getByText('番茄'));
  // Exactly one call, so the presses on the buttons didn't count for the card, and without
  // arguments, so the press event isn't passed on.
  expect(onPress.mock.calls).toEqual([[]]);
});

/**
 * Has a value for each part that `showType` can hide, with different texts for the two kinds of
 * tags, so that they can be told apart.
 */
const whole = {
  time: '10:20',
  status: { label: '已下架', color: '#FD615B' },
  title: '番茄',
  // A function, to cover the form of `right` that is called while rendering.
  right: () => null,
  price: [{ label: '¥38.00', desc: '每箱', tags: [{ name: '促销' }] }],
  tags,
};

test.each([
  [{}, []],
  [{ hideTime: true }, ['10:20', '已下架']],
  [{ hideTags: true }, ['冷链', '产地直发']],
  [{ hidePriceTag: true }, ['促销']],
])('%j hides %j', (showType, hidden) => {
  render(<Good data={whole} showType={showType} />);
  const all = ['10:20', '已下架', '冷链', '产地直发', '促销'];
  // Compares the full list of missing texts, so a flag that hides too much fails as well as one
  // that hides too little. The first case, without flags, shows that all five texts are there.
  expect(all.filter(text => !screen.queryByText(text))).toEqual(hidden);
  expect(screen.getByText(/¥38.00/)).toBeTruthy();
});

test('the vertical form draws a band on the picture only for a text', () => {
  render(<Good vertical data={{ title: '番茄', imgText: '试吃' }} styles={{ image: { width: 80 } }} />);
  // One gradient for each half of the band.
  expect(screen.UNSAFE_getAllByType(LinearGradientView)).toHaveLength(2);
  // The fallback is the first image, so index 1 is the picture itself, with the caller's width in
  // place of the computed one.
  expect(StyleSheet.flatten(screen.UNSAFE_getAllByType(Image)[1]!.props.style).width).toBe(80);
  screen.rerender(<Good vertical data={{ title: '番茄', imgText: '' }} />);
  expect(screen.UNSAFE_queryAllByType(LinearGradientView)).toEqual([]);
});

test('a press on a coupon reports the coupon and its index', () => {
  const onPress = jest.fn();
  const data = [{ name: '满100减10' }, { name: '满200减30', style: { font_color: '#FD615B' } }];
  render(<CouponTags data={data} onPress={onPress} />);
  fireEvent.press(screen.getByText('满200减30'));
  // The second coupon is pressed because its index, 1, differs from a default of 0.
  expect(onPress.mock.calls).toEqual([[data[1], 1]]);
});
