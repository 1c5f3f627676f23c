/*
 * Presses both items of a bar and checks the order of the callbacks, then that the highlight still
 * follows the `value` prop.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { releases, renderIn } from '../testing';
import { Tabbar } from './Tabbar';
import { TabbarItem } from './TabbarItem';

test.each(releases)('the %s tab bar reports every press and follows its value', (_name, release) => {
  const calls: string[] = [];
  renderIn(
    release,
    <Tabbar value="home" onChange={name => calls.push(`bar ${name}`)}>
      <TabbarItem
        name="home"
        icon={active => <Text>{active ? 'lit' : 'dark'}</Text>}
        onPress={() => calls.push('item')}
      >
        首页
      </TabbarItem>
      <TabbarItem name="me" icon="icon_user_outlined">
        我的
      </TabbarItem>
    </Tabbar>,
  );
  fireEvent.press(screen.getByText('首页'));
  fireEvent.press(screen.getByText('我的'));
  // "home" is reported although it is active already, after the item's own handler.
  expect(calls).toEqual(['item', 'bar home', 'bar me']);
  expect(screen.getByText('lit')).toBeTruthy();
  // The presses didn't change `value`, so the first tab stays selected although "me" was pressed
  // last.
  expect(screen.getAllByRole('tab').map(tab => tab.props.accessibilityState.selected)).toEqual([true, false]);
});
