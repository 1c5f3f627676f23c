/*
 * Follows the mask from closed to open and back with fake timers, checking its opacity, its
 * children and the order in which its handlers run.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { newer } from '../releases';
import { later, releases, renderIn } from '../testing';
import { Mask } from './Mask';

/** An iPhone sends no touches to a view with an opacity below 0.01. */
const unseen = { opacity: 0.02 };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each(releases)('a touch closes the %s mask through its first handlers', async (_name, release) => {
  const calls: string[] = [];
  // Each render's handlers push their own name, so the list shows which render's handlers a touch
  // reaches.
  const mask = (isOpen: boolean, name: string) => (
    <Mask
      isOpen={isOpen}
      style={{ top: 1 }}
      onBeforeClose={() => calls.push(`${name} fades`)}
      onClose={() => calls.push(`${name} faded`)}
    >
      <Text>sheet</Text>
    </Mask>
  );
  const view = renderIn(release, mask(false, 'first'));
  expect(screen.queryByText('sheet')).toBeNull();
  view.rerender(mask(true, 'second'));
  await later(450);
  const layer = () => screen.root;
  expect(layer()).toHaveStyle({ opacity: 1 });
  fireEvent(layer(), 'touchStart');
  expect(calls).toEqual(['first fades']);
  await later(450);
  expect(calls).toEqual(['first fades', 'first faded']);
  expect(layer()).toHaveStyle(unseen);
  // `isOpen` is still set, so the children stay mounted after the fade.
  expect(screen.getByText('sheet')).toBeTruthy();
});

test('a mask that is open from the start covers the page but stays invisible', () => {
  renderIn(newer, <Mask isOpen />);
  // Nothing fades in on the first render, so the value is still 0, which is drawn as 0.02.
  expect(screen.root).toHaveStyle(unseen);
});

test('`onClose` is called once, also when the caller clears `isOpen` before the mask has faded', async () => {
  const onClose = jest.fn();
  const view = renderIn(newer, <Mask isOpen onClose={onClose} />);
  fireEvent(screen.root, 'touchStart');
  await later(100);
  view.rerender(<Mask isOpen={false} onClose={onClose} />);
  // Both the fade and the portal are given `onClose`; the wait leaves time for a second call to
  // show up.
  await later(500);
  expect(onClose).toHaveBeenCalledTimes(1);
});
