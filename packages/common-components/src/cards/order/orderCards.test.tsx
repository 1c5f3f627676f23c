/*
 * Renders the order cards and checks what a user would see and press: texts, icon sizes, final
 * styles and which callback a press reaches. The helpers at the top read from screen, which
 * follows the latest render, so a test can render twice and look at the second result.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { Tag } from '../../display/Tag/Tag';
import { Text } from '../../primitivesIndex';
import { CommonTags, HumpPrice, LoadStatusImage, Order, OrderDetail, OrderGood } from './orderCardIndex';

/**
 * Flattens the style list into one object, so that a test sees which of several colours has won.
 */
const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);
/**
 * Uses the query form, which gives an empty list when there is no icon instead of throwing.
 */
const icons = () =>
  screen.UNSAFE_queryAllByType(CommonIcon).map(({ props }) => [props.name, props.size] as const);

describe('an order', () => {
  const lines = (count: number) => Array.from({ length: count }, (_, line) => ({ name: `货${line + 1}` }));
  // Counts by the first character, which the names made by lines share and the order's own labels
  // do not begin with. It throws when there are none, so it can't be used to expect 0.
  const shown = () => screen.getAllByText(/^货/).length;

  test('of more than three lines is folded until the user opens it', () => {
    const onPressFoldBtn = jest.fn();
    const onPress = jest.fn();
    render(<Order data={{ order_item: lines(5) }} onPress={onPress} onPressFoldBtn={onPressFoldBtn} />);
    expect(shown()).toBe(3);
    fireEvent.press(screen.getByText('展示完整订单信息'));
    expect(shown()).toBe(5);
    fireEvent.press(screen.getByText('收起'));
    expect(shown()).toBe(3);
    // Opening reports false and folding again reports true, so the callback gets the new state and
    // not the old one.
    expect(onPressFoldBtn.mock.calls).toEqual([[false], [true]]);
    // The fold button lies inside the card that takes onPress, so this checks that its presses
    // stay there. The press on a good afterwards shows that the card itself still reacts.
    expect(onPress).not.toHaveBeenCalled();
    fireEvent.press(screen.getByText('货1'));
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  test('begins open with foldDefault={false}, and has no fold button for three lines or fewer', () => {
    render(<Order data={{ order_item: lines(5) }} foldDefault={false} />);
    expect(shown()).toBe(5);
    // No onPress is given here, and the fold button must work all the same.
    expect(screen.getByText('收起')).toBeEnabled();
    render(<Order data={{ order_item: lines(3) }} />);
    expect([shown(), screen.queryByRole('button')]).toEqual([3, null]);
  });

  test('ends with its amounts, the last one in bold', () => {
    // The middle amount alone has a colour. The first thus shows the base colour, the second its
    // own, and the last the bold look of a total.
    const amounts = ['运费', '优惠', '合计'].map(desc => ({
      desc,
      value: 8,
      color: desc === '优惠' ? 'red' : null,
    }));
    render(<Order data={{ order_amount: amounts }} />);
    expect(amounts.map(({ desc }) => styleOf(`${desc} ¥ 8.00`))).toMatchObject([
      { color: '#999999' },
      { color: 'red' },
      { color: '#333333', fontWeight: 'bold' },
    ]);
  });
});

// Covers a price with one decimal, a text without decimals, more than two decimals, and 0, which
// must count as a price and not as empty.
test.each([
  [0.5, '¥ 0.5'],
  ['8', '¥ 8.00'],
  [12.345, '¥ 12.345'],
  [0, '¥ 0.00'],
])('a price of %s reads %s', (price, text) => {
  render(<HumpPrice price={price} />);
  expect(screen.getByText(text)).toBeTruthy();
});

describe('the goods of an order', () => {
  // Renders one good with the given status and returns the two callbacks, so that a test can tell
  // which of them a press has reached.
  const good = (status: ComponentProps<typeof OrderGood>['data']['status'], btnName?: string) => {
    const onPressStatus = jest.fn();
    const onPress = jest.fn();
    render(
      <OrderGood
        data={{ name: '番茄', status }}
        btnName={btnName}
        onPress={onPress}
        onPressStatus={onPressStatus}
      />,
    );
    return { onPress, onPressStatus };
  };

  test.each([
    [{ label: '已发货' }, '已发货'],
    [{ label: '3箱', desc: '缺货' }, '缺货: 3箱'],
  ])('show their status: %j', (status, text) => {
    const { onPressStatus, onPress } = good(status);
    fireEvent.press(screen.getByText(text));
    // Neither status names a page, so the press on its text has to end at the card: 0 calls for
    // the status, 1 for the card.
    expect([onPressStatus, onPress].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  });

  test('can be pressed at the status if it names a page', () => {
    const status = { label: '已发货', jump_content: 'DeliveryDetail' };
    const { onPressStatus, onPress } = good(status);
    expect(icons()).toContainEqual(['ic_arrow_right', 12]);
    fireEvent.press(screen.getByText('已发货'));
    // The whole status record is expected back, jump_content included.
    expect(onPressStatus).toHaveBeenCalledWith(status);
    expect(onPress).not.toHaveBeenCalled();
  });

  test('have a footer only for a status or a button', () => {
    // A status without fields must behave like no status at all.
    good({});
    expect(screen.queryByRole('button')).toBeNull();
    good(null, '申请售后');
    expect(screen.getByRole('button')).toBeTruthy();
  });
});

test('a missing picture keeps its place, unless isRenderEmptyWithoutImg is set', () => {
  render(<LoadStatusImage />);
  // The default size of 58 gives a logo of 58 * 34 / 58 = 34.
  expect(icons()).toEqual([['ic_zelvo_logo', 34]]);
  render(<LoadStatusImage isRenderEmptyWithoutImg />);
  expect(screen.toJSON()).toBeNull();
});

test('tags of one character are narrow; no tags draw nothing', () => {
  render(<CommonTags data={[{ name: '赠' }, { name: '冷链' }]} />);
  const paddings = screen
    .UNSAFE_getAllByType(Tag)
    .map(({ props }) => StyleSheet.flatten(props.style).paddingHorizontal);
  // The one-character name gets the padding of 3; the longer one gets none from CommonTags.
  expect(paddings).toEqual([3, undefined]);
  render(<CommonTags data={[]} />);
  expect(screen.toJSON()).toBeNull();
});

test('an order’s details are shown in rows or groups of rows, and a button reports its row', () => {
  // The second row below has the type 'share', which RowItem does not know. This row therefore
  // owns the one button, and getByRole would throw if there were two.
  const row = { title: '订单号', value: 'C202612010001', btn_type: 'clip' };
  const onPressBtn = jest.fn();
  render(
    <OrderDetail
      data={[
        { title: '订单', detail: [row, { title: '备注', value: '冷藏', btn_type: 'share' }] },
        {
          title: '配送',
          detail: [
            { title: '司机', detail: [{ title: '姓名', value: '李师傅' }] },
            { title: '车辆', detail: [] },
          ],
        },
        { title: '空', detail: [] },
      ]}
      renderItemExtra={({ title }, index) => <Text>{`${title}${index}`}</Text>}
      onPressBtn={onPressBtn}
    />,
  );
  // '订单0' shows that the extra gets the card and its index. '车辆' is a group without rows, whose
  // title is still drawn.
  for (const text of ['订单0', '冷藏', '司机', '姓名', '李师傅', '车辆'])
    expect(screen.getByText(text)).toBeTruthy();
  // The card with an empty detail must vanish along with its title.
  expect(screen.queryByText('空')).toBeNull();
  fireEvent.press(screen.getByRole('button'));
  expect(onPressBtn).toHaveBeenCalledWith({ item: row });
});
