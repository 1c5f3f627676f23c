/*
 * Renders a two-tab bar whose pages write to a shared log as they mount and unmount, then moves
 * the selection by rendering again with another title.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { StyleSheet, Text } from 'react-native';
import { TabBar } from '../index';

/**
 * Lives as long as the module and is not emptied, so another test that mounts a page would find
 * these entries in it.
 */
const log: string[] = [];
const Page = ({ name }: { name: string }) => {
  useEffect(() => {
    log.push(`+${name}`);
    // `void` drops the number that `push` returns, as a cleanup should return nothing.
    return () => void log.push(`-${name}`);
  }, [name]);
  return <Text>{`${name}的内容`}</Text>;
};

const bar = (selected?: string, press?: () => void) => (
  <TabBar tintColor="red" unselectedTintColor="grey">
    {['首页', '订单'].map((title, index) => (
      <TabBar.Item
        key={title}
        title={title}
        selected={title === selected}
        badge={index}
        icon={<Text>{`图标${index}`}</Text>}
        onPress={press}
      >
        <Page name={title} />
      </TabBar.Item>
    ))}
  </TabBar>
);
const colours = () =>
  ['首页', '订单'].map(title => StyleSheet.flatten(screen.getByText(title).props.style).color);

test('only the selected tab shows its content; if no tab is selected, the first one does', () => {
  const press = jest.fn();
  render(bar(undefined, press));
  // The first page is shown here, yet its title stays grey, because an item's colour depends on
  // its own `selected` only.
  expect(colours()).toEqual(['grey', 'grey']);
  screen.rerender(bar('订单', press));
  expect(log).toEqual(['+首页', '-首页', '+订单']);
  expect(colours()).toEqual(['grey', 'red']);
  // An icon without a `selectedIcon` stays the same; a badge of 0 is not drawn.
  expect(screen.getByText('图标1')).toBeTruthy();
  expect(screen.queryByText('0')).toBeNull();
  expect(screen.getByText('1')).toBeTruthy();
  fireEvent.press(screen.getByText('首页'));
  expect(press).toHaveBeenCalledTimes(1);
});
