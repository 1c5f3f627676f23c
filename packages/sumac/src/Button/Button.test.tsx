/*
 * Renders the button under each entry of `releases` and checks three things: its measured look,
 * what a colour prop replaces, and which props stop presses. `draw` returns the element found by
 * its button role, which carries the size, the press handler and the accessibility state. The fill
 * and the dimming sit on an inner view, so those tests climb to it from the label.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { dimen } from '../foundation/theme';
import { releases, renderIn } from '../testing';
import { Button, type ButtonProps } from './Button';

describe.each(releases)('%s release', (_, release) => {
  const draw = (props: ButtonProps) => {
    renderIn(release, <Button {...props}>{props.children ?? '确定'}</Button>);
    return screen.getByRole('button');
  };

  test.each<[string, ButtonProps, object]>([
    ['a pill', {}, { width: 136, height: 40, borderRadius: 100 }],
    ['nearly as wide as the window', { size: 'lg' }, { width: dimen.width - 32, height: 44 }],
    ['small', { size: 'sm', radius: 2 }, { width: 64, height: 24, borderRadius: 2 }],
    ['as wide as its label', { flexable: true }, { width: 'auto', alignSelf: 'flex-start' }],
    ['as wide as told', { width: '100%', radius: 0 }, { width: '100%', borderRadius: 0 }],
    ['as its style says', { width: 80, style: { width: 90 } }, { width: 90 }],
  ])('is %s', (_look, props, style) => {
    expect(draw(props)).toHaveStyle(style);
  });

  test('a colour replaces the background and border of the type', () => {
    draw({ type: 'secondary', color: 'red' });
    // Two steps up from the label's text element is the view that paints the fill. Wrapping the
    // label in another element would break this climb.
    const fill = StyleSheet.flatten(screen.getByText('确定').parent?.parent?.props.style);
    expect([fill?.backgroundColor, fill?.borderWidth]).toEqual(['red', undefined]);
  });

  test.each<[ButtonProps, boolean]>([
    [{}, true],
    [{ type: 'secondary' }, true],
    [{ type: 'forbidden' }, false],
    [{ type: 'secondary_forbidden' }, false],
    [{ loading: true }, false],
    [{ disabled: true }, false],
  ])('%j takes presses: %p', (props, taken) => {
    const onPress = jest.fn();
    const button = draw({ ...props, onPress });
    fireEvent.press(button);
    // `[[]]` means one call without arguments, so the press event must not be passed on to the
    // caller.
    expect(onPress.mock.calls).toEqual(taken ? [[]] : []);
    expect(button.props.accessibilityState.disabled).toBe(!taken);
    // Only a disabled button is dimmed.
    const fill = StyleSheet.flatten(screen.getByText('确定').parent?.parent?.props.style);
    expect(fill?.opacity).toBe(props.disabled ? 0.3 : undefined);
  });
});
