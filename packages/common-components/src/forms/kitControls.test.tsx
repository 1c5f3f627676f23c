import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text, type TextStyle } from 'react-native';
import { Step, Steps } from '../display/Steps/Steps';
import { Cell } from '../layout/Cell/Cell';
import { ListItem } from '../layout/ListItem/ListItem';
import { Portal } from '../overlays/Portal/Portal';
import { mockBackKey } from '../overlays/Portal/testing';
import { ThemeContext } from '../theme/context';
import { Provider } from '../theme/Provider';
import type { Theme } from '../theme/resolve';
import { themes } from '../theme/themes';
import { CheckList } from './CheckList/CheckList';
import { DatePicker } from './DatePicker/DatePicker';
import type { CascadeEntry } from './FlatPicker/FlatPickerAdapter';
import { Picker } from './Picker/Picker';
import { popupPicker } from './Picker/popupPicker';

const styleOf = (text: string): TextStyle =>
  StyleSheet.flatten(screen.getByText(text, { includeHiddenElements: true }).props.style);
/** Suits `FlatPicker` and the wheels alike. */
const tree: CascadeEntry[] = [
  { label: '北京市', value: 'bj', children: [{ label: '朝阳区', value: 'cy', children: null }] },
];
const depots = [['一号仓', '二号仓'].map(label => ({ label, value: label }))];

test('a control of the kit has the colours of the current theme', () => {
  const styles = {
    titleText: { color: '$primary_color' },
    valueText: { color: '$primary_color | 50%' },
    subTitleText: { color: 'red' },
  };
  const draw = (theme: Theme) => (
    <ThemeContext value={{ theme, onThemeChange: () => {} }}>
      <Cell title="标题" subTitle="说明" value="值" styles={styles} />
    </ThemeContext>
  );
  render(draw(themes.default));
  expect(['标题', '值', '说明'].map(text => styleOf(text).color)).toEqual(['#3072F6', '#3072F680', 'red']);
  screen.rerender(draw({ ...themes.dark, $primary_color: '#123456' }));
  expect(styleOf('标题').color).toBe('#123456');
});

test('wheels have the theme’s background, so that their texts can be read', () => {
  render(
    <Provider value={{ theme: themes.dark }}>
      <Picker position="none" testID="wheels" data={[null as never, ...tree]} cols={2} title="收货城市" />
    </Provider>,
  );
  expect(screen.getByTestId('wheels')).toHaveStyle({ backgroundColor: themes.dark.$container_bg_color });
  expect(styleOf('收货城市').color).toBe(themes.dark.$text_color);
  expect(screen.getByText('朝阳区')).toBeTruthy();
});

test('the library’s own Step works inside Steps', () => {
  render(
    <Steps active={1}>
      <Step title="发货" />
      <Step title="运输" />
      <Step title="入库" />
    </Steps>,
  );
  const [first, second, third] = ['发货', '运输', '入库'].map(title => JSON.stringify(styleOf(title)));
  expect(first).toBe(second);
  expect(third).not.toBe(second);
});

describe('what opens from a trigger', () => {
  const today = new Date(2026, 5, 3);
  beforeEach(() => void jest.useFakeTimers());
  afterEach(() => void jest.useRealTimers());

  const heard = jest.fn();
  const answers = {
    onOk: (chosen: unknown) => heard(String(chosen).slice(0, 15)),
    onDismiss: () => heard('dismissed'),
    children: <Text>打开</Text>,
  };
  beforeEach(() => heard.mockClear());

  test.each([
    ['wheels', <Picker key="" {...answers} data={depots} cols={1} initialValue={['二号仓']} />, '二号仓'],
    ['a date', <DatePicker key="" {...answers} initialValue={today} />, 'Wed Jun 03 2026'],
  ])('%s: each opening gives one answer', async (_what, picker, chosen) => {
    render(picker);
    const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));
    const open = () => {
      fireEvent.press(screen.getByText('打开'));
      return pass();
    };
    expect(screen.queryByText('完成')).toBeNull();
    await open();
    const done = screen.getByText('完成');
    fireEvent.press(done);
    fireEvent.press(done);
    await pass();
    expect(screen.queryByText('完成')).toBeNull();
    await open();
    fireEvent.press(screen.getByText('取消'));
    await pass();
    await open();
    fireEvent.press(screen.getByTestId('popup-mask'));
    await pass();
    expect(screen.queryByText('完成')).toBeNull();
    expect(heard.mock.calls).toEqual([[chosen], ['dismissed']]);
  });
});

describe('wheels opened by popupPicker', () => {
  let pressBack: () => boolean;
  beforeEach(() => {
    jest.useFakeTimers();
    pressBack = mockBackKey();
  });
  afterEach(() => {
    jest.useRealTimers();
    jest.restoreAllMocks();
  });
  const press = (text: string) => () => fireEvent.press(screen.getByText(text));

  test.each([
    ['完成', press('完成'), [['ok', ['一号仓']]]],
    ['取消', press('取消'), [['dismissed']]],
    ['their mask', () => fireEvent.press(screen.getByTestId('modal-mask')), [['dismissed']]],
    ['the back key', () => void pressBack(), [['dismissed']]],
  ])('%s closes them with one answer', (_how, close, calls) => {
    const heard = jest.fn();
    render(<Portal />);
    act(() =>
      popupPicker({
        data: depots,
        cols: 1,
        initialValue: ['一号仓'],
        onOk: values => heard('ok', values),
        onDismiss: () => heard('dismissed'),
      }),
    );
    act(() => jest.advanceTimersByTime(400));
    close();
    act(() => jest.advanceTimersByTime(400));
    expect(screen.queryByText('完成', { includeHiddenElements: true })).toBeNull();
    expect(heard.mock.calls).toEqual(calls);
  });
});

test('a row of a form shows its placeholder until there is a value, and its labels line up', () => {
  render(
    <>
      <ListItem title="电话" placehold="请输入" required />
      <ListItem title="数量" prefix="件数" placehold="请填写" value={0} />
      <ListItem prefix={<Text>仓库</Text>} value="一号仓" />
    </>,
  );
  expect([styleOf('请输入').color, styleOf('0').color]).toEqual(['#CCCCCC', '#666666']);
  expect(screen.queryByText('请填写')).toBeNull();
  expect(screen.queryByText('件数')).toBeNull();
  expect(screen.getByText('仓库')).toBeTruthy();
  const marks = screen.getAllByText('*', { includeHiddenElements: true });
  expect(marks.map(({ props }) => StyleSheet.flatten(props.style).color)).toEqual([
    themes.default.$warning_color,
    'transparent',
  ]);
});

test('a deleted chip is reported with the remaining ones, and stays until the caller removes it', () => {
  const data = ['叶菜', '根茎', '菌菇'].map(label => ({ label }));
  const onPressDelete = jest.fn();
  const onPressItem = jest.fn();
  render(<CheckList data={data} onPressDelete={onPressDelete} onPressItem={onPressItem} />);
  fireEvent.press(screen.getByRole('button', { name: '删除根茎' }));
  expect(onPressDelete.mock.calls).toEqual([[{ items: [data[0], data[2]], item: data[1], index: 1 }]]);
  expect(onPressItem).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('根茎'));
  expect(onPressItem.mock.calls).toEqual([[data[1], 1]]);
});
