import { fireEvent, render, screen } from '@testing-library/react-native';
import { Router } from '@zv/host';
import { DatePicker, FlatPicker, Picker, Toast } from 'common-components';
import type { ReactElement } from 'react';
import { Text, View } from 'react-native';
import { App } from './App';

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

// A screen wraps them in nothing.
describe("the component library's overlays stand above a screen", () => {
  test.each(Object.entries(pickers))('%s', async (_name, picker) => {
    draw(picker);
    fireEvent.press(screen.getByText('选择'));
    expect(await screen.findByText('表')).toBeTruthy();
    // Beside the open sheet the page is out of reach.
    expect(screen.queryByTestId('page')).toBeNull();
  });

  test('Toast', async () => {
    draw();
    void Toast.show('已保存');
    expect(await screen.findByText('已保存')).toBeTruthy();
  });
});
