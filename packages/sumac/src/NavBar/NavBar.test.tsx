/*
 * Runs the bar through each release and checks how titles are cut, which text colour a background
 * leads to, and what the areas draw and report. The tests render through `draw` and read the
 * result from the tree.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { Icon } from '../Icon/Icon';
import { releases, renderIn } from '../testing';
import { NavBar, type NavBarProps } from './NavBar';

describe.each(releases)('NavBar of the %s release', (name, release) => {
  const draw = (props: NavBarProps) => renderIn(release, <NavBar {...props} />);
  // Flattening merges the style array with the last entry winning, so this is the colour that is
  // shown.
  const colorOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).color;
  const icons = () => screen.UNSAFE_queryAllByType(Icon).length;

  test('a title is cut from twelve characters on', () => {
    draw({ title: '一二三四五六七八九十一' });
    expect(screen.getByText('一二三四五六七八九十一')).toBeTruthy();
    screen.unmount();
    draw({ title: '一二三四五六七八九十一二' });
    // `getByText` throws when nothing matches, so the two lookups are the real check and the
    // length just wraps them.
    expect([screen.getByText('一二三四五六七八九十'), screen.getByText('...')]).toHaveLength(2);
  });

  test.each([
    ['#FFFFFF', '#262626'],
    ['#ffffff', '#262626'],
    ['rgb(255, 255, 255)', '#262626'],
    ['#15BB5C', '#FFFFFF'],
  ])('on %s the title is %s', (bgColor, color) => {
    draw({ title: '标题', bgColor });
    expect(colorOf('标题')).toBe(color);
  });

  test('the releases differ in their default icons and in whether the caller’s title colour wins', () => {
    draw({ title: '标题', styles: { titleText: { color: 'red' } } });
    expect([icons(), colorOf('标题')]).toEqual(name === 'older' ? [2, '#262626'] : [0, 'red']);
  });

  test('each area reports its press, and a slot replaces its content', () => {
    const calls: string[] = [];
    draw({
      title: '标题',
      leftSlot: <Text>左</Text>,
      rightSlot: '文字',
      onPressLeft: () => calls.push('left'),
      onPressTitle: () => calls.push('title'),
      onPressRight: () => calls.push('right'),
    });
    // The right slot is a plain string and not an element, so its area stays empty: neither the
    // string nor a default icon appears.
    expect([screen.queryByText('文字'), icons()]).toEqual([null, 0]);
    for (const area of ['left', 'title', 'right']) fireEvent.press(screen.getByTestId(area));
    expect(calls).toEqual(['left', 'title', 'right']);
  });
});
