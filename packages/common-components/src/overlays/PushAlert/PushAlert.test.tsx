/*
 * Checks the stack of push cards with fake timers, in a portal that is rendered before each test.
 * `drawn` also counts cards that are mounted but hidden while `seen` doesn't, so the two together
 * tell a hidden card from a closed one. The drop-in takes 800 milliseconds, so a `pass(850)`
 * completes one step: the older cards are hidden and the next message starts. The queues belong to
 * the module, so they outlive a single test unless the cards leave them on unmounting.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Portal } from '../Portal/Portal';
import { mockBackKey } from '../Portal/testing';
import type { IncomingMessage, PushMessage } from './message';
import { PushAlert } from './PushAlert';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
/**
 * The card's text is its id, and a press on it closes the message.
 */
const renderItem = ({ global_msg_id: id }: PushMessage, close: () => void) => (
  <Text onPress={close}>{id}</Text>
);
const messages = (...ids: (string | number)[]) => ids.map(id => ({ global_msg_id: id }));
/** The texts of all cards, also of hidden ones, the oldest first. */
const drawn = () =>
  screen.queryAllByText(/./, { includeHiddenElements: true }).map(text => text.props.children);
const seen = () => screen.queryAllByText(/./).map(text => text.props.children);
const show = (list: IncomingMessage[], options = {}) => act(() => PushAlert.show(list, renderItem, options));

beforeEach(() => {
  jest.useFakeTimers();
  render(<Portal />);
});
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('the last messages are there at once, the others drop in one by one, and the first ends on top', () => {
  show(messages(1, 2, 3, 4, 5, 6, 7));
  // The list is reversed and five messages are animated by default, so 7 and 6 are there at once
  // and 5 has just started to drop in.
  expect(drawn()).toEqual([7, 6, 5]);
  pass(850);
  expect(drawn()).toEqual([7, 6, 5, 4]);
  // Three passes bring in 3, 2 and 1. The fourth completes the drop of 1, which hides the cards
  // below it.
  for (let count = 0; count < 4; count += 1) pass(850);
  expect([drawn(), seen()]).toEqual([[7, 6, 5, 4, 3, 2, 1], [1]]);
});

test('with a count of 0, all messages are there at once', () => {
  // 0 is a valid count and doesn't fall back to 5, so nothing is left to animate.
  show(messages(1, 2, 3), { maxAnimationCount: 0 });
  expect(drawn()).toEqual([3, 2, 1]);
});

test('closing the visible card shows the one below; closing a hidden one changes nothing visible', () => {
  show(messages(1, 2, 3), { maxAnimationCount: 0 });
  pass(850);
  // The id is given as a text although the message has a number, since keys are compared as texts.
  // Card 2 isn't the newest, so no other card is revealed.
  act(() => PushAlert.closeMessage('2'));
  pass(850);
  expect([drawn(), seen()]).toEqual([[3, 1], [1]]);
  fireEvent.press(screen.getByText('1'));
  pass(850);
  expect([drawn(), seen()]).toEqual([[3], [3]]);
  // Id 1 may be shown again, because closing took its key out of the queue.
  show(messages(1));
  pass(850);
  expect(seen()).toEqual([1]);
  act(() => PushAlert.closeAllMessage());
  pass(850);
  expect(drawn()).toEqual([]);
});

test('a message with the same id isn’t shown twice, and its callback is still called', () => {
  show(messages(1));
  const onAnimationEnd = jest.fn();
  // The number 1 and the text '1' make the same key. The callback has to come even without a new
  // card, because `animateMessages` waits for it before it starts the next message.
  PushAlert.showPushMsg({ extras: { global_msg_id: '1' } }, { renderItem, onAnimationEnd });
  expect(onAnimationEnd).toHaveBeenCalledWith(true);
  expect(drawn()).toEqual([1]);
});

test('a list continues after an unreadable message and after a broken card; no message is logged', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  // The first three entries fail while being read: broken JSON, a broken panel and no record at
  // all. The fourth is readable but throws when its card is drawn.
  const list = ['{"secret', { global_msg_id: 1, panel: '[' }, null as never, ...messages('broken', 2)];
  const draw = (message: PushMessage, close: () => void) => {
    if (message.global_msg_id === 'broken') throw new Error('no panel');
    return renderItem(message, close);
  };
  act(() => PushAlert.animateMessages(list, { renderItem: draw }));
  pass(850);
  pass(850);
  expect(seen()).toEqual([2]);
  // Only message 2 is left, so the broken card has no record in the queue.
  expect(PushAlert.messageQueues).toHaveLength(1);
  // An error from `JSON.parse` can quote its input, so the warning must not include it.
  expect(JSON.stringify(warn.mock.calls)).not.toContain('secret');
});

test('the back key goes to the page, unless the cards may take it', () => {
  // Has to be in place before the cards mount and register their listeners.
  const pressBack = mockBackKey();
  show(messages(1, 2), { maxAnimationCount: 0 });
  expect(pressBack()).toBe(false);
  show(messages(3), { isBackRemove: true });
  pass(850);
  expect(pressBack()).toBe(true);
  pass(850);
  // Only card 3 allowed the key. With it gone, card 1 is the newest again and becomes visible,
  // while 2 stays hidden.
  expect([drawn(), seen()]).toEqual([[2, 1], [1]]);
  expect(PushAlert.messageQueues.map(({ key }) => key)).toEqual(['2', '1']);
});

test('cards that are removed with their host leave no records behind', () => {
  show(messages(1));
  // No close function is called here, so the entries must leave through the cleanup that `enter`
  // returns to the refs.
  screen.unmount();
  expect([PushAlert.messageQueues, PushAlert.modalQueues]).toEqual([[], []]);
});

// `jump_url` wins over the other two fields, which count only together: a module without a page
// gives no route.
test.each([
  ['a route in one field', { jump_url: 'a/b', module: 'm', page: 'p' }, 'a/b'],
  ['a route in two fields', { jump_url: '', module: 'm', page: 'p' }, 'm/p'],
  ['no route', { module: 'm' }, ''],
])('%s is read', (_name, fields, route) => {
  expect(PushAlert.getPageAndMore(JSON.stringify(fields)).route).toBe(route);
});

test('panel and params are parsed in the message itself, also if it is inside another record', () => {
  const message = { global_msg_id: 1, panel: '{"header":{}}', params: '{"id":5}', other: 'kept' };
  const { panel, params, extras } = PushAlert.getPageAndMore({ from: 'push', extras: message });
  // The same object, not a copy, so the caller's own message now holds the parsed fields.
  expect(extras).toBe(message);
  expect([panel, params, extras]).toEqual([
    { header: {} },
    { id: 5 },
    { global_msg_id: 1, panel: { header: {} }, params: { id: 5 }, other: 'kept' },
  ]);
  // A frozen message can't be written to, so its parsed panel has to end up in another object.
  expect(PushAlert.getPageAndMore(Object.freeze({ panel: '{"body":{}}' })).panel).toEqual({ body: {} });
});
