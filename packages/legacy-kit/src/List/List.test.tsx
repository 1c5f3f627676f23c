/*
 * Renders single rows and checks their texts, their press handler and the merged style of the line
 * inside them.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text, View } from 'react-native';
import { List } from './List';

const { Item } = List;
/**
 * The root is the row itself and its first child is the line that holds the content. Flattening
 * merges the style array, so the result shows which entry won.
 */
const line = () => StyleSheet.flatten((screen.root.children[0] as typeof screen.root).props.style);

test('a row shows its label, extra and chevron', () => {
  render(
    <Item extra="请选择" arrow="right">
      公司类型
    </Item>,
  );
  expect(screen.getByText('公司类型')).toHaveStyle({ color: '#333333' });
  expect(screen.getByText('请选择')).toHaveStyle({ textAlign: 'right' });
  expect(screen.getByText('请选择')).toHaveProp('numberOfLines', 1);
  expect(line()).toMatchObject({ height: 49 });
});

// One `autoHeight` number serves as both paddings. `align` alone changes nothing, because `Item`
// applies it only together with `multipleLine`.
test.each([
  [{ autoHeight: [8] }, { height: 'auto', paddingTop: 8, paddingBottom: 8 }],
  [{ autoHeight: [8, 12] }, { paddingTop: 8, paddingBottom: 12 }],
  [{ align: 'top' }, { alignItems: 'center' }],
  [
    { align: 'top', multipleLine: true },
    { alignItems: 'flex-start', height: 'auto' },
  ],
  [
    { border: false, height: 60 },
    { borderBottomWidth: 0, height: 60 },
  ],
] as const)('%j shapes the row', (props, look) => {
  render(<Item {...(props as object)}>标签</Item>);
  expect(line()).toMatchObject(look);
});

test('several parts stand one under the other, texts in the row’s style', () => {
  render(
    <Item
      extra={
        <View testID="given">
          {'共3件'}
          {'¥20'}
        </View>
      }
    >
      {['标签', <Text key="note">说明</Text>]}
    </Item>,
  );
  // The view given as `extra` has several children, so they are taken out and drawn in the row's
  // own column.
  expect(screen.queryByTestId('given')).toBeNull();
  for (const text of ['共3件', '¥20']) expect(screen.getByText(text)).toHaveStyle({ textAlign: 'right' });
  expect(screen.getByText('标签')).toHaveStyle({ fontSize: 14 });
  // An element keeps its own look; only bare texts get the label style.
  expect(screen.getByText('说明')).not.toHaveStyle({ fontSize: 14 });
});

// `Item` turns the number into "0" before testing for emptiness, and that string is truthy.
test('an extra of 0 is shown, an empty one is not', () => {
  render(<Item extra={0} />);
  expect(screen.getByText('0')).toBeOnTheScreen();
  screen.rerender(<Item extra="" />);
  expect(screen.queryAllByText('')).toHaveLength(0);
});

test('onClick wins over onPress', () => {
  const onClick = jest.fn();
  const onPress = jest.fn();
  render(
    <Item onClick={onClick} onPress={onPress}>
      标签
    </Item>,
  );
  fireEvent.press(screen.getByText('标签'));
  expect([onClick.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 0]);
});
