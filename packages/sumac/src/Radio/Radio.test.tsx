/*
 * Checks how a `RadioGroup` and its radios work together, running each test once per release.
 * `draw` renders two named radios with `b` as the fixed value, while `radio` and `marks` read back
 * the rows and their icons.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Icon } from '../Icon/Icon';
import { releases, renderIn } from '../testing';
import { Radio } from './Radio';
import { RadioGroup, type RadioGroupProps } from './RadioGroup';

describe.each(releases)('%s release', (_, release) => {
  const draw = (props: RadioGroupProps) =>
    renderIn(
      release,
      <RadioGroup value="b" {...props}>
        <Radio name="a">
          <Text>a</Text>
        </Radio>
        <Radio name="b" position="right">
          <Text>b</Text>
        </Radio>
      </RadioGroup>,
    );
  const radio = (name: string) => screen.getByRole('radio', { name });
  const marks = () => screen.UNSAFE_getAllByType(Icon).map(icon => icon.props.icon);

  // No new value is passed after the presses, so `b` stays checked although `a` was pressed and
  // reported.
  test('the group reports every press and changes only with its value', () => {
    const onChange = jest.fn();
    draw({ onChange });
    fireEvent.press(radio('a'));
    fireEvent.press(radio('b'));
    expect(onChange.mock.calls).toEqual([['a'], ['b']]);
    expect([radio('a'), radio('b')].map(item => item.props.accessibilityState.checked)).toEqual([
      false,
      true,
    ]);
  });

  test('marks are a filled circle or a bare tick', () => {
    draw({});
    expect(marks()).toEqual(['icon_circle_outlined', 'icon_check_circle_filled']);
    screen.unmount();
    draw({ iconType: 'check_outlined' });
    // Only one icon is found, because the unchosen `a` gets an empty box instead of a tick.
    expect(marks()).toEqual(['icon_check_outlined']);
  });
});
