/*
 * These tests cover the text validators, the marking rules of `useForm`, and how the form inputs
 * show mistakes and name themselves to screen readers. The form tests run the hook without a
 * screen: `formOf` feeds it rule lists in which the named rules are broken, then reads back the
 * message and the marked fields. Since no field registers a place there, scrolling isn't
 * exercised.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { ZVTextInput } from '../page/ZVTextInput';
import { CountedInput } from './CountedInput';
import { ErrorInputItem } from './ErrorInputItem';
import { type Rule, useForm } from './useForm';
import { validators } from './validators';

// The middle list must pass and the last must fail. Full-width digits fail because the pattern
// lists 0-9, and `12\n` fails because `$` without the `m` flag matches only at the very end. ☀
// (U+2600) lies outside the emoji ranges, and `undefined` has no JSON, so an empty text is tested.
test.each<[keyof typeof validators, unknown[], unknown[]]>([
  ['pureDigital', ['0123'], ['', '12 3', '１２３', '12\n']],
  ['pureDecimal', ['-12.50', '+3', '0'], ['.5', '5.', '1,000', '1e3', '']],
  [
    'correctIdCardNumber',
    ['1'.repeat(15), '1'.repeat(18), `${'1'.repeat(17)}x`],
    ['1'.repeat(16), '1'.repeat(17), `X${'1'.repeat(17)}`],
  ],
  ['specialChar', [{ name: '绿源', memo: ['好🍅'] }, '🚚'], ['番茄 (500g) ☀', { name: '绿源' }, undefined]],
])('%s takes %j and not %j', (test, yes, no) => {
  const takes = validators[test] as (value: unknown) => boolean;
  expect([yes.filter(takes), no.filter(takes)]).toEqual([yes, []]);
});

type Field = 'name' | 'phone' | 'bank';
const rulesWith = (broken: string[]): Rule<Field>[] => [
  [broken.includes('cities'), '选择城市过多'],
  [broken.includes('name'), '联系人不能为空', 'name'],
  [broken.includes('phone'), '请填写正确的电话', 'phone'],
  [broken.includes('bank'), '请输入正确的行号', 'bank'],
  [broken.includes('length'), '请输入完整的行号', 'bank', 'shown only'],
];

/**
 * `marks` reads `result.current` on every call, so it sees the latest render. `fill` changes the
 * rules as typing would, and `check` does the same and then presses on with the check.
 */
function formOf() {
  const { result, rerender } = renderHook((broken: string[]) => useForm(rulesWith(broken)), {
    initialProps: [],
  });
  const marks = () => (['name', 'phone', 'bank'] as const).filter(result.current.isWrong);
  const fill = (...broken: string[]) => {
    rerender(broken);
    return marks();
  };
  const check = (...broken: string[]) => {
    fill(...broken);
    let message: string | undefined;
    act(() => {
      message = result.current.check();
    });
    return [message, ...marks()];
  };
  return { fill, check };
}

// Rules before the first broken one have passed, so their marks go. With name, phone and bank
// broken, only name is added and the old bank mark stays; phone is not marked, as it comes second.
test('a check marks the first mistake, clears the marks before it and keeps the later ones', () => {
  const { check } = formOf();
  expect(check('bank')).toEqual(['请输入正确的行号', 'bank']);
  expect(check('name', 'phone', 'bank')).toEqual(['联系人不能为空', 'name', 'bank']);
  expect(check('phone', 'bank')).toEqual(['请填写正确的电话', 'phone', 'bank']);
  expect(check('cities', 'phone', 'bank')).toEqual(['选择城市过多', 'phone', 'bank']);
  expect(check('length')).toEqual(['请输入完整的行号']);
  expect(check()).toEqual([undefined]);
});

test('a mark disappears as soon as its own field is right, not with another field’s', () => {
  const { fill, check } = formOf();
  check('bank');
  expect(check('phone', 'bank')).toEqual(['请填写正确的电话', 'phone', 'bank']);
  expect(fill('bank')).toEqual(['bank']);
  // The bank field still has a broken rule here, but a "shown only" rule doesn't count for a mark.
  expect(fill('length')).toEqual([]);
});

test('a row shows its mistake and can still be edited', () => {
  const onChange = jest.fn();
  const row = (errorText?: string) => (
    <ErrorInputItem errorText={errorText} value="" placeholder="请填写" onChange={onChange}>
      地址
    </ErrorInputItem>
  );
  render(row());
  expect(screen.queryByRole('alert')).toBeNull();
  screen.rerender(row('地址不能为空'));
  expect(screen.getByText('地址不能为空')).toBeTruthy();
  fireEvent.changeText(screen.getByPlaceholderText('请填写'), '北京');
  expect(onChange).toHaveBeenCalledWith('北京', expect.anything());
});

test('screen readers name a field without a label by its placeholder, even after it is filled in', () => {
  render(
    <>
      <CountedInput longest={50} placeholder="请描述具体原因" value="缺货" onChange={jest.fn()} />
      <ZVTextInput placeholder="手机号" value="138" />
    </>,
  );
  const names = ['请描述具体原因', '手机号'];
  expect(names.map(name => screen.getByLabelText(name).props.value)).toEqual(['缺货', '138']);
});
