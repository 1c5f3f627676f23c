/*
 * Checks how a record becomes editable texts and is read back, and how the sheet behaves around
 * that. The conversion is tested directly with `editable` and `resultOf`; the other tests render
 * the components and find rows by label and buttons by text. The popup tests reach a mounted
 * `MultiModal` only through the event that `popupConfig` emits.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { Text } from 'react-native';
import { MultiInput } from './MultiInput';
import { MultiModal } from './MultiModal';
import { popupConfig } from './popupConfig';
import { editable, resultOf } from './record';

// Each row holds the given record, its config, the edits laid over the texts, and the values that
// differ in the result. For `{ a: 3, b: 4 }` the texts are "3" and "4"; the edits "5.5" and "" are
// read as 5.5 and 0.
test.each([
  ['unchanged values as they were', { a: 'x', b: 3, c: true, d: [1], e: null }, {}, {}, {}],
  ['a number, 0 for an empty text', { a: 3, b: 4 }, {}, { a: '5.5', b: '' }, { a: 5.5, b: 0 }],
  ['the text "false" as a boolean', { a: true }, {}, { a: 'false' }, { a: false }],
  ['the chosen text of a list as it is', { a: 3 }, { a: { type: 'enum' } }, { a: '4' }, { a: '4' }],
  ['an object', { a: {} }, { a: { type: 'object' } }, { a: '{"b":1}' }, { a: { b: 1 } }],
] as const)('gives back %s', (_, given, config, changes, expected) => {
  expect(resultOf({ ...editable(given), ...changes }, given, config)).toEqual({ ...given, ...expected });
});

const press = (text: string) => fireEvent.press(screen.getByText(text));
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

test('the sheet stays open after a reset, and if a text can’t be read', () => {
  const [onConfirmPress, onDismiss, onBlur] = [jest.fn(), jest.fn(), jest.fn()];
  const value = { price: 3, sizes: [5] };
  render(
    <MultiInput {...{ value, onConfirmPress, onDismiss, onBlur }} config={{ price: { title: '单价' } }}>
      <Text>编辑</Text>
    </MultiInput>,
  );
  expect(screen.queryByText('确认')).toBeNull();
  press('编辑');
  type('单价', '4');
  // Not valid JSON, so the whole record has no result: even the blur of the readable price row
  // reports nothing.
  type('sizes', '[5');
  fireEvent(screen.getByLabelText('单价'), 'blur');
  press('确认');
  expect([onConfirmPress, onDismiss, onBlur].flatMap(({ mock }) => mock.calls)).toEqual([]);
  press('重置');
  expect(screen.getByLabelText('单价').props.value).toBe('3');
  type('单价', '4');
  fireEvent(screen.getByLabelText('单价'), 'blur');
  press('确认');
  expect([onBlur.mock.calls, onConfirmPress.mock.calls]).toEqual([
    [[{ price: 4, sizes: [5] }, 'price']],
    [[{ price: 4, sizes: [5] }]],
  ]);
  expect(screen.queryByText('确认')).toBeNull();
});

test('each editor opened by popupConfig answers its own caller', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  // Nobody listens before `MultiModal` is mounted, so this call is lost and isn't caught up on.
  popupConfig({ value: { a: '' }, onConfirmPress: first });
  render(<MultiModal />);
  expect(screen.queryByText('确认')).toBeNull();
  act(() => popupConfig({ value: { a: 'x' }, config: { a: { title: '名称' } }, onConfirmPress: first }));
  press('确认');
  // Has neither a config nor a callback, so the title "名称" and `first` would show up again if the
  // earlier options stayed.
  act(() => popupConfig({ value: { a: 'y' } }));
  expect([screen.queryByText('名称'), screen.getByLabelText('a').props.value]).toEqual([null, 'y']);
  press('确认');
  act(() => popupConfig({ value: { a: 'z' }, onConfirmPress: second }));
  press('确认');
  expect([first.mock.calls, second.mock.calls]).toEqual([[[{ a: 'x' }]], [[{ a: 'z' }]]]);
});

test('an editor that is opened by the callback of another one replaces it, and later ones still open', () => {
  const onConfirmPress = jest.fn();
  // Runs inside the press on confirm, after the first editor has asked to be closed.
  onConfirmPress.mockImplementationOnce(() => popupConfig({ value: { b: '2' }, onConfirmPress }));
  render(<MultiModal />);
  act(() => popupConfig({ value: { a: '1' }, onConfirmPress }));
  press('确认');
  expect(screen.getByLabelText('b')).toBeTruthy();
  press('确认');
  expect(screen.queryByText('确认')).toBeNull();
  act(() => popupConfig({ value: { c: '3' }, onConfirmPress }));
  press('确认');
  expect(onConfirmPress.mock.calls).toEqual([[{ a: '1' }], [{ b: '2' }], [{ c: '3' }]]);
});

test('a component can open an editor as soon as it is mounted', () => {
  // Insertion effects run before all layout effects of the same commit, so `MultiModal` listens in
  // time although it is the later sibling.
  const Asking = () => {
    useLayoutEffect(() => popupConfig({ value: { a: '1' } }), []);
    return null;
  };
  render(
    <>
      <Asking />
      <MultiModal />
    </>,
  );
  expect(screen.getByLabelText('a')).toBeTruthy();
});
