/*
 * Tests how tokens reach the styles, which components keep to the default tokens, and what the
 * theme works out from the device. The first two tests render components, while the last loads the
 * theme module anew for each device, because its values are fixed at load.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { Flex, ThemeProvider, theme, WhiteSpace, WingBlank } from '../index';
import { useTokens } from './ThemeProvider';
import { type StyleOverrides, useThemedStyles } from './themedStyles';

const built = jest.fn();

/**
 * Shows the number of parts followed by the base colour, so one text checks both.
 */
const Sample = ({ styles }: { styles?: StyleOverrides }) => {
  const parts = useThemedStyles(sampleStyles, styles);
  return (
    <Text testID="sample" style={parts.label}>
      {Object.keys(parts).length + useTokens().$global_base}
    </Text>
  );
};
/**
 * Defined once outside the component, so every `Sample` passes the same function.
 */
const sampleStyles = (tokens: typeof theme) => {
  built();
  return { label: { color: tokens.$global_base, fontSize: tokens.$font_size_base } };
};

const style = (id: string) => StyleSheet.flatten(screen.getByTestId(id).props.style);

test('a provider changes the tokens it names; overrides change the parts and properties they name', () => {
  render(<Sample />);
  expect(style('sample')).toEqual({ color: theme.$global_base, fontSize: 14 });
  screen.unmount();
  render(
    <ThemeProvider value={{ $global_base: '#0091ff', $own: 1 }}>
      <Sample styles={{ label: [{ fontSize: 20 }], unknown: { width: 1 } }} />
      <Sample />
    </ThemeProvider>,
  );
  const [changed, plain] = screen.getAllByTestId('sample').map(text => text.props.style);
  expect([changed, plain]).toEqual([
    { color: '#0091ff', fontSize: 20 },
    { color: '#0091ff', fontSize: 14 },
  ]);
  // The 1 shows that the override for `unknown` has not added a part.
  expect(screen.getAllByText('1#0091ff')).toHaveLength(2);
  // The styles are built once for each token table, not for each component.
  expect(built).toHaveBeenCalledTimes(2);
});

// The provider sets both tokens to 99, yet the expected values are the defaults: 9 for `md`, and
// 16 for a `WingBlank` without a size.
test('spacing comes from the default tokens or as a number', () => {
  render(
    <ThemeProvider value={{ $v_spacing_md: 99, $h_spacing_lg: 99 }}>
      <Flex testID="row" justify="between" align="start" />
      <WhiteSpace size="md" />
      <WhiteSpace size={12} />
      <WingBlank>
        <Text>content</Text>
      </WingBlank>
    </ThemeProvider>,
  );
  expect(screen.toJSON()).toMatchObject([
    {
      props: {
        style: [
          { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
          undefined,
        ],
      },
    },
    { props: { style: [{ height: 9 }, undefined] } },
    { props: { style: [{ height: 12 }, undefined] } },
    { props: { style: [{ marginHorizontal: 16 }, undefined] } },
  ]);
});

// The height of 815 shows that a notch is not tied to one exact size. A ratio of 2.75 is rounded
// down to 2, and 0 falls back to 2. On Android the status bar height is the mocked 31.
test.each([
  ['ios', 812, 3, { isIphoneX: true, Ratio: 3, statusHeight: 44 }],
  ['ios', 815, 3, { isIphoneX: true, Ratio: 3, statusHeight: 44 }],
  ['ios', 667, 2, { isIphoneX: false, Ratio: 2, statusHeight: 20 }],
  ['android', 812, 2.75, { isIphoneX: false, Ratio: 2, statusHeight: 31 }],
  ['android', 812, 0, { isIphoneX: false, Ratio: 2, statusHeight: 31 }],
])('on %s, a window of 375 by %i at %d pixels a point', (OS, height, ratio, expected) => {
  jest.isolateModules(() => {
    // `doMock` is not hoisted as `jest.mock` is, so it can use the values of the case, but it must
    // run before the `require`.
    jest.doMock('react-native', () => ({
      Dimensions: { get: () => ({ width: 375, height }) },
      PixelRatio: { get: () => ratio },
      Platform: { OS },
      StatusBar: { currentHeight: 31 },
    }));
    const loaded = require('./theme');
    const { isIphoneX, Ratio, theme: tokens } = loaded;
    expect({ isIphoneX, Ratio, statusHeight: tokens.$status_height }).toEqual(expected);
    jest.dontMock('react-native');
  });
});
