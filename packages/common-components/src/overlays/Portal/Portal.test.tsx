/*
 * Checks the portal by the texts on the screen and by what the back key reports. Before each test
 * a container with the text `page` is rendered, and entries are added and removed through the
 * static functions of `Portal`. The mocked key asks its listeners from the newest to the oldest
 * and stops at the first that returns true.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { useBackHandler } from '../../common/commonHooks';
import { Portal } from './Portal';
import { mockBackKey } from './testing';

let pressBack: () => boolean;
const shown = () => screen.getAllByText(/./).map(text => text.props.children);

beforeEach(() => {
  // Comes before the render, because views register their back key listeners when they mount.
  pressBack = mockBackKey();
  render(
    <Portal>
      <Text>page</Text>
    </Portal>,
  );
});
afterEach(() => jest.restoreAllMocks());

function add(text: string, isBackRemove?: boolean) {
  // `act` runs its callback at once, so the key is set before it is returned.
  let key: ReturnType<typeof Portal.add> = '';
  act(() => {
    key = Portal.add(<Text>{text}</Text>, isBackRemove);
  });
  return key;
}

test('later entries lie above earlier ones; a removed or unknown key removes nothing', () => {
  const first = add('first');
  add('second');
  expect(shown()).toEqual(['page', 'first', 'second']);
  // The second `first` finds no removal any more, and -1 is what `Portal.add` returns without a
  // host, so neither touches `second`.
  for (const key of [first, first, -1]) act(() => Portal.remove(key));
  expect(shown()).toEqual(['page', 'second']);
});

test('an entry that a container’s first page adds at once lies above that page, not in the container below', () => {
  const Page = () => {
    useEffect(() => void Portal.add(<Text>greeting</Text>), []);
    return <Text>first page</Text>;
  };
  const above = render(
    <Portal>
      <Page />
    </Portal>,
  );
  // These queries see only the second container, so the greeting would be missing here if the
  // lower one had taken it.
  expect(above.getAllByText(/./).map(text => text.props.children)).toEqual(['first page', 'greeting']);
});

test('the back key removes the topmost entry that allows it, and skips the others', () => {
  add('sheet', true);
  add('upper sheet', true);
  add('toast');
  // The toast is asked first but declines, so the press goes on to `upper sheet`. The second press
  // takes `sheet`, and the third finds only the toast and stays unhandled.
  expect(pressBack()).toBe(true);
  expect(shown()).toEqual(['page', 'sheet', 'toast']);
  expect(pressBack()).toBe(true);
  expect(pressBack()).toBe(false);
  expect(shown()).toEqual(['page', 'toast']);
});

test('the content of an entry gets the back key before the entry', () => {
  const heard = jest.fn(() => true);
  const Content = () => {
    useBackHandler(heard);
    return <Text>sheet</Text>;
  };
  // The entry's own listener is registered before the one in its content, so the content is asked
  // first, and its true keeps the entry open.
  act(() => Portal.add(<Content />, true));
  pressBack();
  expect(heard).toHaveBeenCalledTimes(1);
  expect(shown()).toEqual(['page', 'sheet']);
});

test('an entry stays with its host when a newer host is mounted', () => {
  const key = add('first');
  screen.rerender(
    <Portal>
      <Text>page</Text>
      <Portal />
    </Portal>,
  );
  add('second');
  // The key leads to the host that took the entry, whichever host is the current one by now.
  act(() => Portal.remove(key));
  expect(shown()).toEqual(['page', 'second']);
});
