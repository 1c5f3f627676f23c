/*
 * Drives the picker as a user would and checks what reaches `onChange` and `onOk`. Scroll events
 * turn the wheels, fake time lets them settle, and a press on a button ends the choice. All but
 * the last test render `Picker.Pure`, which has no sheet; the last goes through the trigger and
 * the popup. The helpers work on the shared `screen`, so a picker must be rendered before they are
 * called.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { Keyboard, Pressable, ScrollView, Text } from 'react-native';
import { Picker } from '../index';

// The clock must be faked before a picker is rendered, so that its timers wait for `pass`.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * `act` applies the state changes that the timers cause before the next line looks at the screen.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
/**
 * Rows are 44 high, so offset 0 is the first row, 44 the second and 88 the third. `wheel` counts
 * from the left, starting at 0.
 */
const turn = (wheel: number, offset: number) =>
  fireEvent.scroll(screen.UNSAFE_getAllByType(ScrollView)[wheel], {
    nativeEvent: { contentOffset: { x: 0, y: offset } },
  });

/**
 * The items carry `children` but the expected options do not, because `optionsOf` removes that
 * field from its copy.
 */
const items = [1, 2, 3].map(value => ({ value, label: `第${value}项`, children: [] }));
const option = (value: number) => ({ value, label: `第${value}项` });

type Props = ComponentProps<typeof Picker.Pure>;
/**
 * `update` renders again with the same mocks, so calls from before and after it add up. The
 * `pass(0)` runs the timers that are due at once.
 */
function open(props: Props) {
  const reports = { onChange: jest.fn(), onOk: jest.fn() };
  const view = render(<Picker.Pure {...reports} {...props} />);
  pass(0);
  return { ...reports, update: (next: Props) => view.rerender(<Picker.Pure {...reports} {...next} />) };
}
const confirm = () => fireEvent.press(screen.getByText('确定'));

// The reported value comes from the item, not from the caller: the text '2' returns as the number
// 2, and the unknown 9 falls back to the first item, 1. Confirming right after opening must not
// report the same choice twice.
test.each([
  ['a list', [2], 2],
  ['a single value', 2, 2],
  ['the decimal text', ['2'], 2],
  ['a value that no item has', [9], 1],
])('%s opens on its item and is reported once', (_name, value, expected) => {
  const { onChange, onOk } = open({ data: [items], value });
  confirm();
  expect(onChange.mock.calls).toEqual([[[expected], [option(expected)]]]);
  expect(onOk.mock.calls).toEqual([[[expected], [option(expected)]]]);
});

// An empty list leaves each entry undefined, so the wheels get no index and report nothing.
// `optionsOf` still falls back to the first item of each column.
test('confirming without a choice gives the first items', () => {
  const { onChange, onOk } = open({ data: [items, items], cols: 2, value: [] });
  confirm();
  expect(onChange).not.toHaveBeenCalled();
  expect(onOk).toHaveBeenCalledWith([1, 1], [option(1), option(1)]);
});

// Only undefined means "not chosen". Null matches itself and is not taken for the 0 before it.
test('null can be an item’s value', () => {
  const data = [
    [
      { value: 0, label: '无' },
      { value: null, label: '全部' },
    ],
  ];
  const { onOk } = open({ data, value: [null] });
  confirm();
  expect(onOk).toHaveBeenCalledWith([null], [{ value: null, label: '全部' }]);
});

test('a wheel rests on the nearest row 250 ms after its last movement', () => {
  const { onChange } = open({ data: [items] });
  turn(0, 40);
  pass(240);
  turn(0, 100);
  pass(240);
  expect(onChange).not.toHaveBeenCalled();
  pass(20);
  expect(onChange.mock.calls).toEqual([[[3], [option(3)]]]);
  turn(0, 9000);
  pass(260);
  turn(0, 50.2);
  pass(260);
  expect(onChange.mock.calls.slice(1)).toEqual([[[2], [option(2)]]]);
});

// No time passes here. `confirm` stops each wheel before it reads the choice, and 70 / 44 is about
// 1.6, which rounds to index 2.
test('a wheel that still turns is confirmed with the nearest row', () => {
  const { onOk } = open({ data: [items], value: [1] });
  turn(0, 70);
  confirm();
  expect(onOk).toHaveBeenCalledWith([3], [option(3)]);
});

test('a screen reader reads the chosen row and can turn a wheel by one row', () => {
  const { onChange } = open({ data: [items], value: [2] });
  const wheel = screen.getByRole('adjustable');
  expect(wheel).toHaveAccessibilityValue({ text: '第2项' });
  const turnTo = (actionName: string) =>
    fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName } });
  turnTo('increment');
  expect(wheel).toHaveAccessibilityValue({ text: '第3项' });
  // The wheel is already on its last row, so this step changes and reports nothing. The 2 in the
  // list below is the report from opening.
  turnTo('increment');
  expect(onChange.mock.calls.map(([[value]]) => value)).toEqual([2, 3]);
});

test("a new render keeps the choice unless `value` has other contents, and never changes the caller's list", () => {
  const value = [1];
  const { onOk, update } = open({ data: [items], value });
  turn(0, 88);
  pass(260);
  // A new array with equal contents, as a caller's inline list gives at each render. The turned
  // wheel's 3 must survive it, while the [2] that follows replaces it.
  update({ data: [items], value: [1] });
  confirm();
  update({ data: [items], value: [2] });
  pass(0);
  confirm();
  expect(onOk.mock.calls.map(([values]) => values)).toEqual([[3], [2]]);
  expect(value).toEqual([1]);
});

describe('a cascade', () => {
  // Id 11 occurs under both of the first two parents with different names, which shows whose item
  // is returned. Parents 3 and 4 differ too: one lacks the field, the other has an empty list.
  const cascade = {
    cascade: true,
    cols: 2,
    fieldNames: { label: 'name', value: 'id', children: 'class2List' },
    data: [
      [
        {
          id: 1,
          name: '蔬菜',
          class2List: [
            { id: 10, name: '叶菜' },
            { id: 11, name: '菌菇' },
          ],
        },
        {
          id: 2,
          name: '水产',
          class2List: [
            { id: 20, name: '鱼' },
            { id: 11, name: '其他' },
          ],
        },
        { id: 3, name: '冻品' },
        { id: 4, name: '粮油', class2List: [] },
      ],
    ],
  };

  // Going from parent 1 to 2 keeps 11, now with the second parent's name. Going back, row 0 of the
  // second wheel is 20, which parent 1 does not have, so the result is its first item, 10.
  test('keeps the choice in the next wheel if the new parent has it too, and otherwise takes the first item', () => {
    const { onOk } = open({ ...cascade, value: [1, 11] });
    turn(0, 44);
    confirm();
    expect(onOk.mock.calls[0][0]).toEqual([2, 11]);
    expect(onOk.mock.calls[0][1]).toEqual([cascade.data[0][1], { id: 11, name: '其他' }]);
    pass(0);
    turn(1, 0);
    turn(0, 0);
    confirm();
    expect(onOk.mock.calls[1][0]).toEqual([1, 10]);
  });

  // Both lists begin with the same item, so the second wheel keeps its key and is not mounted anew
  // when the parent changes. The first wheel settles at 250 ms, while the second still turns until
  // 450 ms. The old 11 is missing under parent 2, yet the second wheel shows row 1, so 21 must be
  // the result and not the first item.
  test('a wheel that turns back to its row while the wheel before it changes gives the row that it shows', () => {
    const all = { id: 0, name: '全部' };
    const { onOk } = open({
      ...cascade,
      data: [
        [
          { id: 1, name: '蔬菜', class2List: [all, { id: 11, name: '叶菜类' }] },
          { id: 2, name: '水果', class2List: [all, { id: 21, name: '瓜果类' }] },
        ],
      ],
      value: [1, 11],
    });
    turn(0, 44);
    pass(100);
    turn(1, 50);
    pass(100);
    turn(1, 44);
    pass(100);
    pass(200);
    confirm();
    expect(onOk.mock.calls[0][0]).toEqual([2, 21]);
  });

  test('shows a blank row under a parent without sub-items, and has no result for an empty list', () => {
    const setVisible = jest.fn();
    const { onOk } = open({ ...cascade, value: [3], setVisible });
    confirm();
    expect(onOk.mock.calls).toEqual([
      [
        [3, ''],
        [
          { id: 3, name: '冻品' },
          { id: '', name: '' },
        ],
      ],
    ]);
    // Offset 132 is row 3, the parent with an empty list. `onOk` is then skipped, but the sheet is
    // still told to close, hence two calls of `setVisible` and one of `onOk`.
    turn(0, 132);
    confirm();
    expect(onOk).toHaveBeenCalledTimes(1);
    expect(setVisible.mock.calls).toEqual([[false], [false]]);
  });
});

test('data that does not fit the number of wheels is refused', () => {
  // React logs an error thrown while rendering; the mock keeps it out of the test output.
  const error = jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<Picker.Pure data={[items]} cols={2} />)).toThrow('数据层级与cols保持一致');
  error.mockRestore();
});

// The child's own `onPress` must not run, and the keyboard is dismissed once. The cancelled turn
// to row 0 never reaches `setValue`, so the reopened sheet starts from 2 again.
test('a tap on the trigger only opens the sheet, which forgets a cancelled choice', () => {
  const own = jest.fn();
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const Screen = () => {
    const [value, setValue] = useState<unknown[]>([2]);
    return (
      <Picker data={[items]} value={value} onOk={setValue}>
        <Text>{`已选${value[0]}`}</Text>
        <Pressable onPress={own}>
          <Text>控件</Text>
        </Pressable>
      </Picker>
    );
  };
  render(<Screen />);
  const start = () => {
    fireEvent.press(screen.getByText('控件'));
    pass(500);
  };
  start();
  expect([own.mock.calls.length, dismiss.mock.calls.length]).toEqual([0, 1]);
  turn(0, 0);
  pass(260);
  fireEvent.press(screen.getByText('取消'));
  pass(500);
  expect(screen.queryByText('取消')).toBeNull();
  start();
  confirm();
  expect(screen.getByText('已选2')).toBeTruthy();
});
