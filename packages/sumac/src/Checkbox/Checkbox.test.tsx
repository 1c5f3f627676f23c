/*
 * Checks checkboxes through their accessibility role and state, once for each release. The first
 * test covers a checkbox that owns its state, the second a controlled group whose `value` is fed
 * back by a small stateful component, and the last a disabled checkbox. Presses and `toggleAll`
 * both reach the group's `onChange`, and the items change with the value that comes back.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { Text, View } from 'react-native';
import { releases, renderIn } from '../testing';
import { Checkbox } from './Checkbox';
import { CheckboxGroup, type CheckboxGroupHandle } from './CheckboxGroup';

const box = (name: string) => screen.getByRole('checkbox', { name });
const isChecked = (name: string) => box(name).props.accessibilityState.checked;

describe.each(releases)('%s release', (_, release) => {
  test('a checkbox outside a group starts with its `value` and then keeps its own state', () => {
    const onChange = jest.fn();
    const draw = (value: boolean) => (
      <Checkbox value={value} onChange={onChange}>
        <Text>同意</Text>
      </Checkbox>
    );
    renderIn(release, draw(true));
    fireEvent.press(box('同意'));
    expect(onChange.mock.calls).toEqual([[false]]);
    // The same `value` is passed again, but it only seeds the state at mount, so the box stays
    // unchecked after the press.
    screen.rerender(draw(true));
    expect(isChecked('同意')).toBe(false);
  });

  test('a group reports the checked names, and its items follow its `value`', () => {
    const onGroupChange = jest.fn();
    const onItemChange = jest.fn();
    const group = createRef<CheckboxGroupHandle>();
    // Filled during render, so that the test can change the mounted items from outside the
    // component.
    let show: (names: string[]) => void;
    function Fruits() {
      const [value, setValue] = useState(['苹果', '橙子']);
      const [names, setNames] = useState(['苹果', '香蕉', '橙子']);
      show = setNames;
      const change = (next: string[]) => {
        onGroupChange(next);
        setValue(next);
      };
      return (
        <CheckboxGroup ref={group} value={value} onChange={change}>
          {names.map(name => (
            <View key={name}>
              <Checkbox name={name} onChange={checked => onItemChange(name, checked)}>
                <Text>{name}</Text>
              </Checkbox>
            </View>
          ))}
        </CheckboxGroup>
      );
    }
    renderIn(release, <Fruits />);
    fireEvent.press(box('苹果'));
    expect(onGroupChange).toHaveBeenLastCalledWith(['橙子']);
    // A newly checked name goes to the end of the list, whatever its place on the screen.
    fireEvent.press(box('香蕉'));
    expect(onGroupChange).toHaveBeenLastCalledWith(['橙子', '香蕉']);
    // Once for the press, once for the group's new value.
    expect(onItemChange.mock.calls.filter(([name]) => name === '香蕉')).toHaveLength(2);

    // Unmounting 香蕉 takes its name off the group's list of items, though the group's value still
    // holds it. `toggleAll(true)` therefore reports just the two names that are left, in the order
    // in which they were mounted.
    act(() => show(['苹果', '橙子']));
    act(() => group.current!.toggleAll(true));
    expect(onGroupChange).toHaveBeenLastCalledWith(['苹果', '橙子']);
    expect(isChecked('苹果')).toBe(true);
    // An empty list comes back as the value, and both items follow it without a press.
    act(() => group.current!.toggleAll(false));
    expect([isChecked('苹果'), isChecked('橙子')]).toEqual([false, false]);
  });

  test('a disabled one takes no press', () => {
    const onChange = jest.fn();
    renderIn(
      release,
      <Checkbox disabled onChange={onChange}>
        <Text>同意</Text>
      </Checkbox>,
    );
    fireEvent.press(box('同意'));
    expect(onChange).not.toHaveBeenCalled();
  });
});
