/*
 * Checks the theme code from the bottom up: first the token tables, then the pure functions that
 * resolve values and styles, then the completion of partial themes, and last the rendered
 * components and the placing of panels. The expected colours and sizes are literals from the theme
 * files, so changing one of those tokens means changing it here too. Rendering without a provider
 * exercises the default context, which holds the light theme.
 */
import { render, screen } from '@testing-library/react-native';
import {
  Text as PlatformText,
  type TextInput as PlatformTextInput,
  StyleSheet,
  Text as Words,
} from 'react-native';
import { ActivityIndicator, CStyleSheet, ScrollView, Text, TextInput, View } from '../primitivesIndex';
import { resolveProviderValue, ThemeContext, useTheme, withTheme } from './context';
import { defaultTheme } from './lightTheme';
import { getModalElementPosition } from './modalPosition';
import { Provider } from './Provider';
import {
  getCommonTheme,
  getOpacity16,
  getTransFormedStyle,
  getTransFormedThemeValue,
  mergeStyles,
  type Theme,
} from './resolve';
import { themes } from './themes';

// A new token has to be added to each theme, and the count of 85 raised with it.
test('the three themes hold the same 85 tokens', () => {
  // Sorted because the themes declare their tokens in different orders.
  const tokens = Object.values(themes).map(theme => Object.keys(theme).sort());
  expect(tokens[0]).toHaveLength(85);
  expect(tokens[1]).toEqual(tokens[0]);
  expect(tokens[2]).toEqual(tokens[0]);
  expect(themes.driver).toMatchObject({
    $primary_color: '#0DAF52',
    $crm_active_color: '#3072F6',
    $font_size: 16,
  });
});

// An alpha of two hexadecimal digits is appended as written, hence the capital 4D, while a
// computed one comes out in lower case: 30% is 76.5, rounded to 77, or 4d. A token that isn't in
// the theme, or a bar with no token before it, returns the whole text unchanged.
test.each([
  ['$primary_color', '#3072F6'],
  ['$primary_color | 4D', '#3072F64D'],
  ['$container_bg_color|B3', '#FFFFFFB3'],
  ['$waiting_color | 0.15', '#FF960026'],
  ['$text_color_revert | 30%', '#FFFFFF4d'],
  ['$supplementary_colorFive', '$supplementary_colorFive'],
  ['$unknown | 4D', '$unknown | 4D'],
  ['| 4D', '| 4D'],
  [12, 12],
])('%s is %s in the light theme', (written, value) => {
  expect(getTransFormedThemeValue(defaultTheme, written)).toBe(value);
});

// Two digits are read as hexadecimal before anything else, so '30' stays 30 and doesn't mean 30%.
// A single '1' is a fraction, thus fully opaque. 0.02 gives 5, which needs the leading zero.
test.each([
  ['30', '30'],
  ['0.1', '1a'],
  ['0.02', '05'],
  ['1', 'ff'],
  ['100', 'ff'],
])('an alpha of %s is %s', (alpha, digits) => {
  expect(getOpacity16(alpha)).toBe(digits);
});

test('only some sizes are scaled, and nested values don’t change', () => {
  const transform = [{ translateX: 4 }];
  const style = [{ fontSize: '$font_size', marginLeft: 10, lineHeight: 20 }, false, { width: 50, transform }];
  // $font_size is resolved to 14 before the scale doubles it to 28. Flattening drops the false
  // entry, and the transform array passes through untouched because only direct numbers are
  // scaled.
  expect(getTransFormedStyle({ ...defaultTheme, $sizeScale: 2 }, style)).toEqual({
    fontSize: 28,
    marginLeft: 10,
    lineHeight: 20,
    width: 100,
    transform,
  });
  expect(getTransFormedStyle(defaultTheme, undefined)).toEqual({});
});

test('named styles merge part by part, and missing ones change nothing', () => {
  const base = CStyleSheet.create({ box: { width: 1, height: 2 }, text: { color: '$text_color' } });
  expect(mergeStyles(base, { box: { width: 3 } })).toEqual({ ...base, box: { width: 3, height: 2 } });
  expect(mergeStyles(base, undefined)).toEqual(base);
});

test('a theme is completed once, and the kit gets it without the "$"', () => {
  const theme: Theme = { $primary_color: '#000000' };
  const resolved = resolveProviderValue({ theme });
  expect(resolved.theme).toEqual({ ...defaultTheme, $primary_color: '#000000' });
  // toBe compares identity: the second call must find the merged theme in the cache, not build an
  // equal one.
  expect(resolveProviderValue({ theme }).theme).toBe(resolved.theme);
  // A completed theme is cached under itself, so useTheme can resolve the provider's value again
  // without another merge.
  expect(resolveProviderValue(resolved).theme).toBe(resolved.theme);
  expect(getCommonTheme({ $text_color: '#111111', transparent: 'transparent' })).toEqual({
    text_color: '#111111',
    transparent: 'transparent',
  });
});

test('components use the theme of the nearest provider', () => {
  // Named gets its theme through withTheme and Used through the hook, so the page covers both ways
  // besides the themed components.
  const Named = withTheme(({ theme }: { theme?: Theme }) => <Words>{theme?.$primary_color}</Words>);
  const Used = () => <Words>{useTheme().theme.$page_bg_color}</Words>;
  const page = (
    <ScrollView testID="scroll" contentContainerStyle={{ padding: '$font_size' }}>
      <Text style={{ fontSize: '$font_size', color: '$primary_color' }}>size</Text>
      <ActivityIndicator testID="wait" color="$primary_color" />
      <Named />
      <Used />
    </ScrollView>
  );
  // A function, because each render needs a fresh query.
  const look = () => StyleSheet.flatten(screen.getByText('size').props.style);
  const { unmount } = render(page);
  expect(look()).toEqual({ fontSize: 14, color: '#3072F6' });
  unmount();
  render(<Provider value={{ theme: themes.driver }}>{page}</Provider>);
  expect(look()).toEqual({ fontSize: 16, color: '#0DAF52' });
  expect(screen.getByTestId('wait').props.color).toBe('#0DAF52');
  expect(screen.getByTestId('scroll').props.contentContainerStyle).toEqual({ padding: 16 });
  expect(screen.getByText('#0DAF52')).toBeOnTheScreen();
  expect(screen.getByText('#F4F4F4')).toBeOnTheScreen();
});

test('refs reach the platform’s component, also through the text input', () => {
  const view = { current: null };
  const input: { current: PlatformTextInput | null } = { current: null };
  render(
    <ThemeContext value={{ theme: themes.dark, onThemeChange: () => {} }}>
      <View ref={view} />
      <TextInput ref={input} placeholderTextColor="$text_color_hint" placeholder="name" />
      <PlatformText />
    </ThemeContext>,
  );
  // measureInWindow belongs to the native view, which shows that the wrapper handed the ref on.
  expect(view.current).toHaveProperty('measureInWindow');
  expect(input.current).toHaveProperty('focus');
  expect(screen.getByPlaceholderText('name').props.placeholderTextColor).toBe('#595959');
});

type Anchor = Parameters<typeof getModalElementPosition>;

// The window of the tests is 750 wide and 1334 high.
test.each<[string, Anchor, object]>([
  ['below, from its left edge', [100, 40, 20, 100], { top: 140, maxHeight: 1182, left: 20, maxWidth: 718 }],
  [
    'above, up to its right edge',
    [60, 40, 600, 1200],
    { bottom: 134, maxHeight: 1188, right: 90, maxWidth: 648 },
  ],
  ['clear of the corner', [10, 4, 0, 0], { top: 12, maxHeight: 1318, left: 12, maxWidth: 738 }],
])('a panel floats %s', (_, anchor, position) => {
  // In the second case 94 points remain below the anchor and 1200 above, so the panel goes above:
  // bottom is 1334 − 1200 = 134 and maxHeight 1200 − 12 = 1188. In the third, the anchor ends at
  // 4, so the margin of 12 wins.
  expect(getModalElementPosition(...anchor)).toEqual(position);
});
