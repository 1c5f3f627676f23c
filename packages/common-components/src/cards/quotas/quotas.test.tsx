/*
 * Renders quota tiles, rows and grids and checks what they show, what their presses report and how
 * wide a tile gets. Two helpers read the screen of the latest render, so they have to be called
 * after it. Tables of cases cover widths and texts; single tests cover guides, styles and press
 * arguments.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { GuideProvider, guideManager } from '../../guide/guideIndex';
import { AttentionQuota } from './AttentionQuota';
import { DGridQuotas } from './DGridQuotas';
import { GridQuotas } from './GridQuotas';
import { Quotas } from './Quotas';
import { QuotaTile } from './QuotaTile';
import { GridStoreQuotas } from './StoreQuota';
import { tileWidth } from './tileWidth';

/**
 * Counts icons of whatever name, so the expected numbers hold only while the tiles draw no icon
 * besides the arrow.
 */
const arrows = () => screen.UNSAFE_queryAllByType(CommonIcon).length;
/**
 * Joins the pieces of one text without a gap and the texts with a bar, and throws if there is no
 * text at all.
 */
const texts = () =>
  screen
    .UNSAFE_getAllByType('Text' as never)
    .map(({ props }) => [props.children].flat().join(''))
    .join('|');

// The results fit a margin and a padding of 12: four tiles get (375 - 48 - 24) / 4 = 75.75, six
// get (375 - 36 - 32) * 2 / 9 = 68.22. At 300 the latter gives 51.56, so the minimum of 64
// applies.
test.each([
  [3, 375, 103.67],
  [4, 375, 75.75],
  [6, 375, 68.22],
  [6, 300, 64],
])('%i tiles in a window %i wide are %f wide', (count, windowWidth, width) =>
  expect(tileWidth(count, windowWidth)).toBeCloseTo(width, 2),
);

// A given contrast_desc wins over the label made from the cycle. A trend of 0, as number or
// string, or a missing one hides both the label and the change.
test.each([
  [{ trend: 1, contrast_cycle: 2, contrast_type: 1 }, '周环比|+3%', '#30C790'],
  [{ trend: '1', contrast_desc: '较昨日', contrast_cycle: 2 }, '较昨日|+3%', '#30C790'],
  [{ trend: -1, contrast_cycle: 3, contrast_type: 2 }, '月差异|+3%', '#FD615B'],
  [{ trend: 0, contrast_desc: '较昨日' }, '', ''],
  [{ trend: '0' }, '', ''],
  [{}, '', ''],
])('the trend %j reads "%s"', (trend, line, color) => {
  render(<QuotaTile data={{ format: '12', name: '订单', contrast_format: '+3%', ...trend }} />);
  expect(texts()).toBe(['12', '订单', line].filter(Boolean).join('|'));
  if (color) expect(screen.getByText('+3%')).toHaveStyle({ color });
});

test('guides find the row and its tiles; a press reports the tile', () => {
  const onPress = jest.fn();
  const data = [{ name: '订单', name_en: 'orders' }, { name: '客诉' }];
  render(<Quotas data={data} onPress={onPress} />, { wrapper: GuideProvider });
  // Other nodes may be in the list too, and the order is free. After the rerender without data the
  // list has to be empty.
  expect(guideManager.guideNodeListAll.map(node => [node.elementType, node.elementKey])).toEqual(
    expect.arrayContaining([
      ['store-quota', 'orders'],
      ['store-quotas', undefined],
    ]),
  );
  fireEvent.press(screen.getByText('客诉'));
  expect(onPress.mock.calls).toEqual([[data[1], 1]]);
  screen.rerender(<Quotas data={[]} />);
  expect(guideManager.guideNodeListAll).toEqual([]);
});

// A current of 0 is a value, but an empty string counts as missing and takes the slash away with
// it.
test.each([
  ['horizontal', { current: 0, total: 100, unit: '箱' }, '销量：|0|/100|箱'],
  ['horizontal', { current: '', total: 100 }, '销量：|100'],
  ['vertical_1', { current: 3, total: 5 }, '3|/5|销量'],
  ['vertical_2', { current: 3 }, '销量|3'],
  ['progress', { current: 3, total: 5 }, '销量|3|5'],
  ['progress', { current: 3 }, '销量|3'],
])('%s shows %j', (showType, quota, shown) => {
  const onQuotaPress = jest.fn();
  const whole = { name: '销量', action_type: 'PAGE', ...quota };
  render(<DGridQuotas data={[{ quota: whole }]} showType={showType} onQuotaPress={onQuotaPress} />);
  expect([texts(), arrows()]).toEqual([shown, 1]);
  fireEvent.press(screen.getByText(/销量/));
  expect(onQuotaPress.mock.calls).toEqual([[whole]]);
});

// "toString" is a name that plain objects inherit, so a careless lookup of the layout would find a
// function.
test('a nameless quota and an unknown layout leave their cells empty, and the grid ignores paddings', () => {
  render(<DGridQuotas data={[{ quota: { current: 3 } }]} style={{ padding: 12, paddingTop: 3 }} />);
  expect(screen.root).toHaveStyle({ paddingTop: 0, paddingLeft: 0 });
  screen.rerender(<DGridQuotas data={[{ quota: { name: '销量' } }]} showType="toString" />);
  expect(screen.queryByText(/./)).toBeNull();
});

test('a tile that opens a page has an arrow, after the value if there is one', () => {
  render(<AttentionQuota data={{ name: '待回访', jump_type: 'Page' }} />);
  expect([texts(), arrows()]).toEqual(['待回访', 1]);
  screen.rerender(
    <AttentionQuota data={{ name: '待回访', jump_type: 'page', value: 0, sub_label: '本周' }} />,
  );
  expect([texts(), arrows()]).toEqual(['待回访|本周|0', 0]);
});

test('grids of tiles report the record and its index, and pass props on to their tiles', () => {
  const onPress = jest.fn();
  const data = [{ name: '订单' }, { name: '客诉', color: 'red' }];
  render(<GridQuotas data={data} onPress={onPress} styles={{ labelText: { color: 'blue' } }} />);
  expect(screen.getByText('客诉')).toHaveStyle({ color: 'blue', lineHeight: 17 });
  fireEvent.press(screen.getByText('客诉'));
  // `screen` now means this second render, so the query finds one match although the first grid is
  // still mounted.
  render(<GridStoreQuotas data={data} onPress={onPress} numberOfDescLines={2} />);
  expect(screen.getByText('客诉').props.numberOfLines).toBe(2);
  fireEvent.press(screen.getByText('客诉'));
  expect(onPress.mock.calls).toEqual([
    [data[1], 1],
    [data[1], 1],
  ]);
});
