/*
 * Tests the message card in its three forms, the answers it reports, the player inside it and the
 * formatting of seconds. One sample message, `item`, serves most tests; the player and
 * `secondsText` are also tested directly, with edge values.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { ActivityIndicator, FastImage } from '../../primitivesIndex';
import { Audio } from './Audio';
import { DropMsg } from './DropMsg';
import { secondsText } from './secondsText';

/**
 * The few fields of a rendered node that the search for the dot's position reads.
 */
interface Node {
  type: unknown;
  props: { style?: { left?: string } };
}

/**
 * The first answer has no `type` on purpose: pressing it must be reported as "cancel".
 */
const panel = {
  header: { icon: 'https://pictures/icon.png', title: '到货提醒' },
  body: { title: '车辆已到一号仓', content: '请在 30 分钟内卸货', time: '12-01 08:30' },
  bottom: {
    button: [
      { content: '稍后', bg_color: '#FFFFFF' },
      { content: '去处理', bg_color: '#3072F6', type: 'confirm' },
    ],
  },
};
const item = { global_msg_id: 7, panel };
/**
 * Collects every non-empty text in the order of rendering, so comparing the list checks order,
 * absence and repetition together.
 */
const texts = () => screen.getAllByText(/./).map(({ props }) => props.children);

// The last column counts pictures. The "embed" form drops the header, and with it the icon and its
// title, and puts the body's title before the time.
test.each([
  ['alert', ['到货提醒', '12-01 08:30', '车辆已到一号仓', '请在 30 分钟内卸货', '稍后', '去处理'], 1],
  ['list', ['到货提醒', '12-01 08:30', '车辆已到一号仓', '请在 30 分钟内卸货'], 1],
  ['embed', ['车辆已到一号仓', '12-01 08:30', '请在 30 分钟内卸货'], 0],
] as const)('its %s form shows each text once', (type, shown, pictures) => {
  render(<DropMsg item={item} type={type} />);
  expect(texts()).toEqual(shown);
  expect(screen.UNSAFE_queryAllByType(FastImage)).toHaveLength(pictures);
});

test('a press on an answer reports the whole message', () => {
  const onPress = jest.fn();
  render(<DropMsg item={item} onPress={onPress} />);
  const buttons = screen.getAllByRole('button');
  const look = buttons.map(({ props }) => StyleSheet.flatten(props.style));
  // The white answer needs a border to be visible, the filled one has none, and only the last
  // button goes without a right margin.
  expect(look).toMatchObject([
    { borderWidth: 1, marginRight: 8 },
    { borderWidth: 0, marginRight: 0, backgroundColor: '#3072F6' },
  ]);
  for (const button of buttons) fireEvent.press(button);
  expect(onPress.mock.calls).toEqual([
    [item, 'cancel'],
    [item, 'confirm'],
  ]);
});

// With no panel content, or with an empty list of answers, a single button must appear and report
// "cancel", so that the message can still be closed.
test.each([[{}], [{ header: null, bottom: { button: [] } }]])(
  'a message without answers can be dismissed: %j',
  bare => {
    const onPress = jest.fn();
    render(<DropMsg item={{ panel: bare }} onPress={onPress} />);
    fireEvent.press(screen.getByText('我知道了'));
    expect(onPress).toHaveBeenCalledWith({ panel: bare }, 'cancel');
  },
);

test('the play button calls the card’s onPressControl, unless the recording has its own', () => {
  const onPressControl = jest.fn();
  const own = jest.fn();
  const audio = { currentTime: 1, playableDuration: 2 };
  // Leaves the `onPressControl` key out of `audio` entirely when there is no listener, rather than
  // setting it to `undefined`, so the first render has nothing that could override the card's
  // handler.
  const message = (listener?: () => void) => (
    <DropMsg
      item={item}
      type="list"
      onPressControl={onPressControl}
      audio={{ ...audio, ...(listener && { onPressControl: listener }) }}
    />
  );
  render(message());
  fireEvent.press(screen.getByLabelText('播放'));
  // The card's handler is called without the press event.
  expect(onPressControl.mock.calls).toEqual([[]]);
  screen.rerender(message(own));
  fireEvent.press(screen.getByLabelText('播放'));
  // The first count stays at 1 after the second press, so the recording's own handler replaces the
  // card's instead of running beside it.
  expect([onPressControl, own].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});

// The third case runs past the end: the dot stops at 100%, yet the time still reads the real 9
// seconds.
test.each([
  [30, '120', '25%', ['00:30', '02:00']],
  [0, 0, '0%', ['00:00', '00:00']],
  [9, 5, '100%', ['00:09', '00:05']],
])('%s of %s seconds are %s of the line', (currentTime, playableDuration, left, times) => {
  render(<Audio currentTime={currentTime} playableDuration={playableDuration} />);
  expect(texts()).toEqual(times);
  // Only host elements have a string as their type. The dot is found by the `left` in its
  // flattened style; other elements give `undefined`, hence `toContain` below.
  const lefts = screen.UNSAFE_root.findAll(({ type }: Node) => typeof type === 'string').map(
    ({ props }: Node) => StyleSheet.flatten(props.style)?.left,
  );
  expect(lefts).toContain(left);
});

// Loading matters only while playing: a paused player keeps its play icon, and the spinner takes
// the place of the pause icon. `undefined` stands for no icon, in which case one spinner is
// expected.
test.each([
  [{}, 'ic_play'],
  [{ loading: true }, 'ic_play'],
  [{ paused: false }, 'ic_pause'],
  [{ paused: false, loading: true }, undefined],
])('the icon of the play button while the player is %j', (state, icon) => {
  render(<Audio currentTime={0} playableDuration={5} {...state} />);
  expect(screen.UNSAFE_queryByType(CommonIcon)?.props.name).toBe(icon);
  expect(screen.UNSAFE_queryAllByType(ActivityIndicator)).toHaveLength(icon ? 0 : 1);
});

// Fractions are cut off, not rounded, so 59.9 stays below a minute. Hours appear only when needed:
// 3725 is 3600 + 2 × 60 + 5. Values that are no usable time read as zero.
test.each([
  [59.9, '00:59'],
  [75, '01:15'],
  [3725, '01:02:05'],
  [Number.NaN, '00:00'],
  [-1, '00:00'],
  [Number.POSITIVE_INFINITY, '00:00'],
])('%s seconds read %s', (seconds, text) => expect(secondsText(seconds)).toBe(text));
