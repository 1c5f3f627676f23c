/*
 * Checks what Icon and GlyphIcon really draw, by reading the native SVG nodes instead of the props
 * passed in. `drawn` mounts one element in the newer release, notes its width, fill and number of
 * paths, and unmounts it, so the results of several calls can be compared.
 */
import { GlyphIcon, type GlyphName } from '../GlyphIcon/GlyphIcon';
import { GlyphRegistry } from '../GlyphIcon/registry';
import { newer } from '../releases';
import { renderIn } from '../testing';
import { Icon, type IconName } from './Icon';
import { IconRegistry } from './registry';

const named =
  (name: string) =>
  ({ type }: { type: unknown }) =>
    type === name;

const drawn = (element: React.ReactElement) => {
  const { UNSAFE_root, unmount } = renderIn(newer, element);
  const svg = UNSAFE_root.find(named('RNSVGSvgView'));
  const group = UNSAFE_root.find(named('RNSVGGroup'));
  // Copied out before unmounting, because the nodes can't be read afterwards.
  const found = {
    width: svg.props.bbWidth,
    fill: group.props.fill,
    paths: UNSAFE_root.findAll(named('RNSVGPath')).length,
  };
  unmount();
  return found;
};

// 0 is kept and not replaced by the default of 16, and the text '16' isn't read as a number: it
// gives 24.
test.each([
  [undefined, 16],
  [0, 0],
  [30, 30],
  ['sm', 16],
  ['md', 20],
  ['lg', 24],
  ['16', 24],
])('size %p is a box of %p', (size, side) => {
  expect(drawn(<Icon icon="icon_plus_outlined" size={size} />).width).toBe(side);
  expect(drawn(<GlyphIcon icon="icon_plus_outlined" size={size} />).width).toBe(side);
});

test('`fill` overrides `color`, and glyphs have the theme’s colour by default', () => {
  const plain = drawn(<Icon icon="icon_star_filled" />).fill;
  const green = drawn(<Icon icon="icon_star_filled" color="#15BB5C" />).fill;
  expect(green).not.toEqual(plain);
  // Icon spreads its other props after `fill={color}`, so an explicit `fill` wins.
  expect(drawn(<Icon icon="icon_star_filled" color="red" fill="#15BB5C" />).fill).toEqual(green);
  expect(drawn(<GlyphIcon icon="icon_star_filled" color="" />).fill).toEqual(
    drawn(<Icon icon="icon_star_filled" color="#1890FF" />).fill,
  );
});

test('every name has a drawing, and an unknown one is an empty box', () => {
  const icons = Object.keys(IconRegistry) as IconName[];
  const glyphs = Object.keys(GlyphRegistry) as GlyphName[];
  expect([icons.length, glyphs.length]).toEqual([70, 61]);
  expect(icons.filter(icon => IconRegistry[icon].length === 0)).toEqual([]);
  // The cast gets past the type, so the lookup gives `undefined`.
  expect(drawn(<Icon icon={'icon_nothing' as IconName} />)).toMatchObject({ width: 16, paths: 0 });
});
