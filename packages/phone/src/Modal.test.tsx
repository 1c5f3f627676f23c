/*
 * Opens and closes modals under fake timers and checks which text the touch shield lies over at
 * each moment.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Modal } from './Modal';
import { ShieldedPage } from './ShieldedPage';

const page = (isOpen: boolean) => (
  <ShieldedPage>
    <Text>page</Text>
    <Modal visible={isOpen}>
      <Text>sheet</Text>
    </Modal>
  </ShieldedPage>
);
/** What lies under the shield: the text before it. */
function shielded() {
  // The JSON keeps the order of the tree, so `"page","sheet","shield"` gives `"sheet"`, the name
  // just before the shield. The quotes stay in the result, which is why the expected values
  // contain them.
  const order = JSON.stringify(screen.toJSON()).match(/"(page|sheet|shield)"/g) ?? [];
  return order.flatMap((name, at) => (name === '"shield"' ? [order[at - 1]] : []));
}
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the second of two taps meets neither what has just opened nor the page under what has just closed', () => {
  const view = render(page(false));
  expect(shielded()).toEqual([]);
  // The second round proves that a shield that has run out comes back.
  for (const _time of ['first', 'again']) {
    view.rerender(page(true));
    expect(shielded()).toEqual(['"sheet"']);
    pass(500);
    expect(shielded()).toEqual([]);
    view.rerender(page(false));
    expect(shielded()).toEqual(['"page"']);
    pass(500);
    expect(shielded()).toEqual([]);
  }
});

test('nor does it meet the sheet under a menu of its own', () => {
  const sheet = (hasMenu: boolean) => (
    <Modal>
      <Text>sheet</Text>
      <Modal visible={hasMenu} />
    </Modal>
  );
  const view = render(sheet(true));
  // Lets the shields of the opening run out, so that the one found below comes from the menu's
  // closing.
  pass(500);
  view.rerender(sheet(false));
  expect(shielded()).toEqual(['"sheet"']);
});
