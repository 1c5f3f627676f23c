/*
 * Checks the button through what it draws and whether it reacts: `look` renders it under a theme,
 * presses it once, and returns the flattened styles with the number of presses heard. The tests
 * then compare types, themes and overrides by these results.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { ThemeContext } from '../../theme/context';
import { themes } from '../../theme/themes';
import { Button, type ButtonProps } from './Button';
import { buttonTypes } from './types';

/**
 * `screen` refers to the latest render, so one test can call this several times. A press on a
 * disabled button isn't heard, which makes `presses` 0.
 */
const look = (props: ButtonProps, theme = themes.default) => {
  const onPress = jest.fn();
  render(
    <ThemeContext value={{ theme, onThemeChange: () => {} }}>
      <Button {...props} onPress={onPress}>
        {props.children ?? '确定'}
      </Button>
    </ThemeContext>,
  );
  fireEvent.press(screen.getByRole('button'));
  const label = screen.getByText('确定');
  return {
    box: StyleSheet.flatten(screen.getByRole('button').props.style),
    label: StyleSheet.flatten(label.props.style),
    presses: onPress.mock.calls.length,
  };
};

test('it is filled in the primary colour, and follows the theme', () => {
  expect(look({})).toMatchObject({
    box: { backgroundColor: '#3072F6', height: 49, borderRadius: 4 },
    label: { color: '#FFFFFF', fontSize: 14 },
  });
  expect(look({}, themes.driver)).toMatchObject({
    box: { backgroundColor: '#0DAF52' },
    label: { fontSize: 16 },
  });
});

test('types that look disabled are disabled, unless the caller says otherwise', () => {
  const types = Object.keys(buttonTypes) as (keyof typeof buttonTypes)[];
  expect(types).toHaveLength(10);
  // The order is that of the keys in `buttonTypes`.
  expect(types.filter(type => look({ type }).presses === 0)).toEqual([
    'disabled',
    'disabled-above-colored',
    'ghost-primary-disabled',
    'ghost-normal-disabled',
  ]);
  expect(look({ type: 'disabled', disabled: false }).presses).toBe(1);
  // `disabled` alone stops the touches but keeps the colours of the type.
  expect(look({ disabled: true })).toMatchObject({ presses: 0, box: { backgroundColor: '#3072F6' } });
  // `config` changes the colours only; the type still decides that the button is disabled.
  expect(look({ type: 'disabled', config: { color: '#123456' } })).toMatchObject({
    presses: 0,
    label: { color: '#123456' },
  });
});

test('details: two lines, corners, and a label of the caller', () => {
  // A radius of 0 counts as not given and yields the theme's 4, while the caller's height replaces
  // the built-in 49.
  expect(look({ numberOfLines: 2, radius: 0, style: { height: 30 } })).toMatchObject({
    box: { borderRadius: 4, height: 30 },
    label: { lineHeight: 20 },
  });
  // An element is drawn without the button's label styles, so `textStyle` doesn't reach it and no
  // style is found.
  expect(look({ textStyle: { color: 'red' }, children: <Text>确定</Text> }).label).toBeUndefined();
});
