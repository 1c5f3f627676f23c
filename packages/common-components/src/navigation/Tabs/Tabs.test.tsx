/*
 * Renders `Tabs` under fake timers and checks what is drawn, what is selected and which callbacks
 * run. Callbacks write to `heard` in the order of their calls, so one comparison covers both order
 * and number. Layout events do not come by themselves here, so `measure` sends them before a test
 * can press a tab.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { ScrollView } from 'react-native';
import { Tabs, type TabsHandle, type TabsProps } from './Tabs';

const heard: string[] = [];
const ref = createRef<TabsHandle>();
const tabs = ['全部', { label: '待发货' }, { label: '', title: '已发货' }];
const bar = (props: Partial<TabsProps> = {}) => (
  <Tabs
    ref={ref}
    tabs={tabs}
    onPress={(_tab, index) => heard.push(`press ${index}`)}
    onChange={(_tab, index) => heard.push(`change ${index}`)}
    onTabChangeAnimationEnd={(_tab, index) => heard.push(`arrived ${index}`)}
    {...(props as object)}
  />
);
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const layout = (x: number, width: number) => ({ nativeEvent: { layout: { x, width } } });
const all = () => screen.queryAllByRole('tab');
/**
 * The order matters: the bar's width of 300 makes the tabs appear, and only then can they get
 * their own places at 0, 100 and 200. Advancing by 0 runs the timers that are due at once.
 */
function measure() {
  fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout', layout(0, 300));
  for (const [index, tab] of all().entries()) fireEvent(tab, 'layout', layout(index * 100, 100));
  pass(0);
}
const selected = () => all().findIndex(tab => tab.props.accessibilityState.selected);

beforeEach(() => {
  jest.useFakeTimers();
  heard.length = 0;
});
afterEach(() => jest.useRealTimers());

test('no tab is drawn before the bar has been measured, then all are', () => {
  render(bar());
  expect(all()).toEqual([]);
  measure();
  expect(all()).toHaveLength(3);
  expect(screen.getByText('已发货')).toBeTruthy();
});

test.each(['scroll', 'capsule'] as const)('a %s bar reports presses, changes and arrivals', type => {
  render(bar({ type } as TabsProps));
  measure();
  fireEvent.press(all()[1]!);
  fireEvent.press(all()[1]!);
  expect(heard).toEqual(['press 1', 'change 1', 'press 1']);
  // Longer than the 200 ms that the underline takes.
  pass(300);
  // `splice(0)` also empties the list, so the last check sees only what `updateTab` causes.
  expect(heard.splice(0)).toEqual(['press 1', 'change 1', 'press 1', 'arrived 1']);
  // The caller that changes the tab gets no report.
  act(() => ref.current!.updateTab(2));
  pass(300);
  expect([selected(), ref.current!.currentIndex, heard]).toEqual([2, 2, []]);
});

test('a new render of the parent selects the parent’s tab again', () => {
  render(bar());
  measure();
  fireEvent.press(all()[2]!);
  expect(selected()).toBe(2);
  // Without `activeTab` the default 0 counts, so the pressed tab 2 is given up.
  screen.rerender(bar());
  expect(selected()).toBe(0);
  screen.rerender(bar({ activeTab: 1 }));
  fireEvent.press(all()[2]!);
  // A negative index chooses nothing, so the press on tab 2 survives this render.
  screen.rerender(bar({ activeTab: -1 }));
  expect(selected()).toBe(2);
});
