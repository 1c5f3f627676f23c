import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Router } from '@zv/host';
import { Modal } from '@zv/legacy-kit';
import { DialogView } from '@zvrn/sumac';
import { DatePicker, FlatPicker, Picker, Toast } from 'common-components';
import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { App } from './App';
import { EntrySheet } from './ui/overlays/EntrySheet';

const draw = (content?: ReactElement) => {
  const Container = Router({ routes: { Start: () => <View testID="page">{content}</View> } })(App);
  render(<Container />);
};

const trigger = <Text>选择</Text>;
const pickers = {
  Picker: <Picker data={[]} title="表" children={trigger} />,
  DatePicker: <DatePicker initialValue={new Date()} title="表" children={trigger} />,
  FlatPicker: <FlatPicker data={[{ value: 1, label: '表' }]} children={trigger} />,
};

// Screens need no provider of their own for them.
describe("the component library's overlays stand above a screen", () => {
  test.each(Object.entries(pickers))('%s', async (_name, picker) => {
    draw(picker);
    fireEvent.press(screen.getByText('选择'));
    expect(await screen.findByText('表')).toBeTruthy();
    // The open sheet hides the page from screen readers.
    expect(screen.queryByTestId('page')).toBeNull();
  });

  test('Toast', async () => {
    draw();
    void Toast.show('已保存');
    expect(await screen.findByText('已保存')).toBeTruthy();
  });
});

type Element = ReturnType<typeof screen.getByText>;
/** The z-index of the layer that contains the element. */
const height = (element: Element | null): number =>
  element ? Math.max(StyleSheet.flatten(element.props.style)?.zIndex ?? 0, height(element.parent)) : 0;

const sheet = (content: ReactElement) => (
  <EntrySheet visible title="异议" confirmText="提交" onCancel={() => {}} onConfirm={() => {}}>
    {content}
  </EntrySheet>
);

describe('above a sheet with input fields', () => {
  test.each([
    ["the component library's picker", pickers.Picker, '完成'],
    ["the app's dialog", <DialogView key="dialog" visible content="提示" />, '确定'],
  ])('%s hides the sheet', async (_name, content, button) => {
    draw(sheet(content));
    if (screen.queryByText('选择')) fireEvent.press(screen.getByText('选择'));
    expect(await screen.findByText(button)).toBeTruthy();
    expect(screen.queryByText('提交')).toBeNull();
  });

  test('a toast is visible, and the sheet stays usable', async () => {
    draw(sheet(trigger));
    void Toast.show('已保存');
    expect(height(await screen.findByText('已保存'))).toBeGreaterThan(height(screen.getByText('提交')));
  });
});

test('opening and closing a dialog doesn’t render the screen again', () => {
  jest.useFakeTimers();
  const Page = jest.fn(() => null);
  const Container = Router({ routes: { Start: Page } })(App);
  render(<Container />);
  Page.mockClear();
  act(() => Modal.alert('确认无货'));
  fireEvent.press(screen.getByText('确定'));
  act(() => jest.advanceTimersByTime(500));
  expect(screen.queryByText('确认无货')).toBeNull();
  expect(Page).not.toHaveBeenCalled();
  jest.useRealTimers();
});
