import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { Form } from '..';
import { typedBehind } from './LabelTextInput/labelRoom';

const press = (text: string) => fireEvent.press(screen.getByText(text));
/** What the platform passes to a press handler. */
const touch = { nativeEvent: {} };
const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);

test('Form lists its members in their order', () => {
  expect(Object.keys(Form).join(' ')).toBe(
    'Card ImageSelect TextArea Selector SelectorInput TextInput CheckBox LabelTextInput TagSelect TagInput',
  );
});

describe('Selector', () => {
  const data = ['a', 'b', 'c', 'd'].map(name => ({ name }));

  test.each([
    ['several are reported in ascending order', { multi: true }, 'dbcb', [[3], [1, 3], [1, 2, 3], [2, 3]]],
    ['a chip replaces another one, and can be deselected', {}, 'caa', [[2], [0], []]],
    ['a chip can’t be deselected if one is required', { allowDeselected: false }, 'caa', [[2], [0]]],
  ])('%s', (_, rules, presses, reported) => {
    const onPress = jest.fn();
    render(<Form.Selector data={data} labelKey="name" onPress={onPress} {...rules} />);
    for (const name of presses) press(name);
    expect(onPress.mock.calls.flat()).toEqual(reported);
  });
});

test('a picked reason shows a text box, which can also be filled by dictation', () => {
  const onSelected = jest.fn();
  const onMic = jest.fn();
  const data = [
    { key: 1, label: '迟到', value: 'L' },
    { key: 2, label: '破损', value: 'D', inputEnabled: true, textValue: null, maxLength: 20 },
  ];
  render(<Form.SelectorInput {...{ data, onSelected, onMic }} defaultSelIndexs={[0]} multiEnabled />);
  expect(onSelected.mock.calls).toEqual([[[{ key: 1, label: '迟到', value: 'L', index: 0 }]]]);
  expect(screen.queryByText('0/20')).toBeNull();
  press('迟到');
  expect(onSelected).toHaveBeenLastCalledWith([]);
  press('破损');
  fireEvent.press(screen.getByLabelText('语音输入'));
  expect(onMic).toHaveBeenCalledWith('2');
  act(() => DeviceEventEmitter.emit('MicEmitter', { key: '2', text: '两箱' }));
  expect(onSelected).toHaveBeenLastCalledWith([
    { key: 2, label: '破损', value: 'D', desc: '两箱', index: 1 },
  ]);
  fireEvent.changeText(screen.getByDisplayValue('两箱'), '两箱破了');
  expect(onSelected.mock.lastCall[0][0].desc).toBe('两箱破了');
  expect(screen.getByText('4/20')).toBeTruthy();
  screen.unmount();
  onSelected.mockClear();
  DeviceEventEmitter.emit('MicEmitter', { key: 2, text: '' });
  expect(onSelected).not.toHaveBeenCalled();
});

test('a press that isn’t allowed doesn’t change a tag and its text', () => {
  const onPress = jest.fn();
  const tag = { label: '新鲜', value: '很脆', selected: true };
  const tags = (allowDeselected: boolean) => (
    <Form.TagSelect data={[tag]} labelKey="label" selectedIndexs={[0]} {...{ allowDeselected, onPress }} />
  );
  render(tags(false));
  press('新鲜');
  expect([tag, onPress.mock.calls]).toEqual([{ label: '新鲜', value: '很脆', selected: true }, []]);
  screen.rerender(tags(true));
  press('新鲜');
  expect([tag, onPress.mock.calls]).toEqual([{ label: '新鲜', value: '', selected: false }, [[[], 0]]]);
});

test.each([
  ['text behind the label', '   甜', { text: '甜', isErased: false }],
  ['text that begins with blanks', '     甜', { text: '  甜', isErased: false }],
  ['a deleted blank before a text', '  甜', { text: '甜', isErased: false }],
  ['no text yet', '   ', { text: '', isErased: false }],
  ['backspace in the empty field', '  ', { text: '', isErased: true }],
])('typed behind a label: %s', (_, typed, expected) => {
  expect(typedBehind('   ', typed)).toEqual(expected);
});

test('onTagAdd is called without arguments', () => {
  const onTagAdd = jest.fn();
  render(<Form.TagInput canAdd onTagAdd={onTagAdd} />);
  fireEvent.press(screen.getByText('加标签'), touch);
  expect(onTagAdd.mock.calls).toEqual([[]]);
});

describe('TagInput', () => {
  const onAreaChange = jest.fn();
  const reported = () => onAreaChange.mock.lastCall[0].map(({ key, value }: never) => [key, value]);
  beforeEach(() => onAreaChange.mockClear());

  function Owner(props: { maxLength?: number; words?: string[]; isFrozen?: boolean }) {
    const [data, setData] = useState(() => [
      { key: 'a', label: '新鲜', default: true },
      { key: 'b', label: '准时' },
    ]);
    if (props.isFrozen) data.forEach(Object.freeze);
    const words = props.words?.map((value, at) => ({ ...data[at]!, value, selected: true }));
    return (
      <Form.TagInput
        {...{ data, onAreaChange, maxLength: props.maxLength }}
        defaultData={words}
        placeholder="说说看"
        onTagDelete={(tag, _place, _rest, done) => {
          setData(data.filter(({ key }) => key !== tag.key));
          done();
        }}
      />
    );
  }

  test.each([
    ['a text typed before picking goes to the first tag', false],
    ['the same with tags that a state store has frozen', true],
  ])('%s', (_, isFrozen) => {
    render(<Owner isFrozen={isFrozen} />);
    fireEvent.changeText(screen.getByPlaceholderText('说说看'), 'abc');
    expect([reported(), !!screen.getByText('3/100')]).toEqual([[['single_key', 'abc']], true]);
    press('准时');
    expect([reported(), screen.queryByPlaceholderText('说说看')]).toEqual([[['b', 'abc']], null]);
    press('新鲜');
    expect(reported()).toEqual([
      ['b', 'abc'],
      ['a', ''],
    ]);
    fireEvent.press(screen.getByLabelText('删除准时'));
    expect(screen.queryByText('准时')).toBeNull();
    press('新鲜');
    expect([reported(), !!screen.getByText('0/100')]).toEqual([[], true]);
  });

  test('texts share their limit, and backspace in an empty one deselects its tag', () => {
    render(<Owner maxLength={10} words={['1234', '12345']} />);
    /** The field shows what was last reported. */
    const expectShown = (text: string) => {
      expect(screen.getByLabelText('新鲜')).toHaveProp('value', `  ${text}`);
      expect(reported()).toEqual([
        ['a', text],
        ['b', '12345'],
      ]);
    };
    // A text that is too long stays while the user types, and is cut at the blur.
    type('新鲜', '  123456');
    expectShown('123456');
    fireEvent(screen.getByLabelText('新鲜'), 'blur');
    expectShown('12345');
    type('准时', ' ');
    expect(reported()).toEqual([['a', '12345']]);
    expect(screen.queryByLabelText('准时')).toBeNull();
  });
});

test('an input reports only what its type allows', () => {
  const onChange = jest.fn();
  render(<Form.TextInput prefix="电话" required inputType="phone" onChange={onChange} />);
  type('电话', '13800000001');
  screen.rerender(<Form.TextInput title="电话" prefix="手机" maxLength={5} onChange={onChange} />);
  type('电话', 'abcdefg');
  type('电话', '   ');
  expect(onChange.mock.calls.flat()).toEqual(['138 0000 0001', 'abcde', '']);
});

test('the button to add pictures stays until their limit is reached', () => {
  const [onDelete, onUpload] = [jest.fn(), jest.fn()];
  const pictures = (imageArray: string[]) => (
    <Form.ImageSelect {...{ imageArray, onDelete, onUpload }} maxCount={2} imageExample={[{ pic: 'e' }]} />
  );
  render(pictures(['a']));
  fireEvent.press(screen.getByText('最多2张'), touch);
  expect(onUpload.mock.calls).toEqual([[]]);
  screen.rerender(pictures(['a', 'b']));
  expect(screen.queryByText('最多2张')).toBeNull();
  fireEvent.press(screen.getByLabelText('删除图片2'));
  expect(onDelete.mock.calls).toEqual([[{ item: 'b', index: 1 }]]);
});
