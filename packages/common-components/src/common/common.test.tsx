/*
 * Pins down the small helpers by tables of input and result, then by separate tests for those that
 * need a clock, a render or a spy on the console. The results in the second table are worked out
 * while the table is built, before its tests run, so a helper that throws there keeps the tests
 * from being defined at all.
 */
import { render } from '@testing-library/react-native';
import { useDeepMerge } from './commonHooks';
import {
  cutTargetEnd,
  fixedPrice,
  formatJson,
  hideIdCard,
  hidePhoneNum,
  isEmail,
  isEmpty,
  isSafeNumber,
  isValidLink,
  numReduce,
  parseUrl,
  throttle,
  validTextOnChange,
} from './commonUtils';
import { logUtils } from './logUtils';

// Each row holds values that must pass and values that must fail. 0 and {} aren't empty, while
// false and NaN are.
test.each([
  [isEmpty, ['', '  ', [], null, undefined, false, Number.NaN], [0, '0', {}, [0], true, 'a']],
  [isSafeNumber, [12, '12.', '12.5'], ['-1', '.5', '1e3']],
  [isEmail, ['ab-c@mail.com', 'a1@b.info'], ['a.b@mail.com', 'ab@mail.co.uk', 'a@mail.com']],
  [isValidLink, ['https://a', '//a', 'http://?'], ['ftp://a', 'https://', 'a//b']],
] as [(value: never) => boolean, unknown[], unknown[]][])('%p tells its values apart', (check, yes, no) => {
  expect([yes.filter(value => !check(value as never)), no.filter(value => check(value as never))]).toEqual([
    [],
    [],
  ]);
});

// The results must match exactly: 0.3 - 0.1 is 0.19999999999999998 in plain arithmetic, and 4.35 *
// 100 is 434.99999999999994. The maxLength counts the dot too, so 12.345 with a limit of 4 becomes
// 12.3. A phone number stops at 11 digits, in groups of 3, 4 and 4.
test.each([
  ['a phone number', hidePhoneNum(13812345678), '138****5678'],
  ['another number', hidePhoneNum('12812345678'), '12812345678'],
  ['an identity number', hideIdCard('110101199001011234'), '110101********1234'],
  ['no identity number', hideIdCard(null), ''],
  ['an amount', fixedPrice('a1b2.3.45'), '12.34'],
  ['an amount without a whole part', fixedPrice('-.5'), '5'],
  ['an amount being typed', fixedPrice('12.'), '12.'],
  ['a difference', numReduce(0.3, 0.1), 0.2],
  ['a difference whose products have rounding errors', numReduce(4.35, 0.01), 4.34],
  ['a difference of very small numbers', numReduce(3e-7, 1e-7), 2e-7],
  ['one mark at the end', cutTargetEnd('100--', '-'), '100-'],
  ['a phone being typed', validTextOnChange({ inputType: 'phone', text: '138-1234-56789' }), '138 1234 5678'],
  ['its first digits', validTextOnChange({ inputType: 'phone', text: '1381' }), '138 1'],
  ['a bank card', validTextOnChange({ inputType: 'bankCard', text: '12345678' }), '1234 5678'],
  [
    'an amount up to its length',
    validTextOnChange({ inputType: 'amount', text: '12.345', maxLength: 4 }),
    '12.3',
  ],
  ['blanks alone', validTextOnChange({ text: '  ' }), ''],
])('%s', (_, result, expected) => {
  expect(result).toBe(expected);
});

test('an address is split into its parts', () => {
  // toEqual treats an undefined b like a missing one, so it doesn't prove that the key is there.
  expect(parseUrl('https://zv.example?a=1&b')).toEqual({
    protocol: 'https',
    host: 'zv.example',
    path: null,
    query: { a: '1', b: undefined },
    hash: null,
  });
  expect(parseUrl('zv://host/page/sub#top')).toMatchObject({ path: 'pagesub', query: null, hash: 'top' });
});

test('JSON is indented, and its texts stay as they are', () => {
  // String.raw keeps the backslashes, so the input holds a real escaped quote, and a colon within
  // a text.
  expect(formatJson(String.raw`{"a b": "C:\\", "d": ["e\" f", 1]}`)).toBe(
    String.raw`{
    "a b": "C:\\",
    "d": [
        "e\" f",
        1
    ]
}`,
  );
});

test('a throttled function drops the calls in between', () => {
  jest.useFakeTimers();
  const action = jest.fn();
  const throttled = throttle(action);
  // The calls come at 0, 300, 501 and 600 ms. The one at 300 is dropped and not made up for later,
  // and the one at 501 runs, so the default pause ends between those two.
  for (const [call, pause] of [300, 201, 99, 0].entries()) {
    throttled(call);
    jest.advanceTimersByTime(pause);
  }
  jest.useRealTimers();
  expect(action.mock.calls).toEqual([[0], [2]]);
});

test('new overrides are used in the same render', () => {
  const drawn: unknown[] = [];
  const defaults = { box: { width: 1, height: 2 } };
  const Drawn = ({ styles }: { styles?: object }) => {
    drawn.push(useDeepMerge(defaults, styles));
    return null;
  };
  render(<Drawn />).rerender(<Drawn styles={{ box: { width: 3 } }} />);
  // Exactly two renders: merging in an effect would add a third or show old values first. The
  // height stays, as only the width is overridden.
  expect(drawn).toEqual([defaults, { box: { width: 3, height: 2 } }]);
});

test('messages have a frame, and nothing is written while the log is off', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  logUtils.setLogOpen(false).formatWarn('list', 1);
  expect(warn).not.toHaveBeenCalled();
  logUtils.setLogOpen(true).formatWarn('list', 1, 2);
  // The values after the title share one call, between the two lines of the frame.
  expect(warn.mock.calls).toEqual([
    [''],
    ['======', 'list', '========'],
    [1, 2],
    ['==========================='],
    [''],
  ]);
});
