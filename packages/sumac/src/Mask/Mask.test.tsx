import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { later, releases, renderIn } from '../testing';
import { Mask } from './Mask';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each(releases)('a touch closes the %s mask through its first handlers', async (_name, release) => {
  const calls: string[] = [];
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
  expect(layer()).toHaveStyle({ opacity: 0 });
  expect(screen.getByText('sheet')).toBeTruthy();
});
