/*
 * Checks the store parts from the outside: which texts appear for a given record, and which record
 * a press reports. infoLine is called directly, while the components are rendered and then
 * searched by text, label, role or component type. The cases share one assist record and otherwise
 * build their own data, so they don't depend on the order in which they run.
 */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Countdown } from '../../display/Countdown/Countdown';
import { RunningLamp } from '../../display/RunningLamp/RunningLamp';
import { Popup } from '../../overlays/Popup/Popup';
import { BasicLink } from './BasicLink';
import { BottomButtons } from './BottomButtons';
import { Category } from './Category';
import { infoLine } from './infoLine';
import { Store } from './Store';

/**
 * Has every field that infoLine reads except person_name, so that a row can add a merchant and see
 * the line change.
 */
const assist_info = {
  company_id: 'M20817',
  poi_id: 7,
  address: '京开路18号',
  distance: '1.2km',
  driver_name: '李师傅',
  bd_name: '周宁',
  owner: { owner_type: 1, label: '私海' },
};

// The expected line is the texts joined with "|", which checks their order as well as their
// presence. "Z" and null stand for types without a rule of their own: they lose the owner label
// but keep the place.
test.each([
  ['A', {}, '私海|M20817|京开路18号|1.2km|已签约'],
  ['E', {}, '私海|司机 李师傅|M20817|已签约'],
  ['E', { person_name: '王店长' }, '私海|商家 王店长|M20817|京开路18号|1.2km|已签约'],
  ['F', {}, 'M20817|已签约'],
  ['D', {}, '私海|销售 周宁|M20817|已签约'],
  ['H', {}, '私海|销售 周宁|M20817|京开路18号|1.2km|已签约'],
  ['O', {}, '私海|销售 周宁|司机 李师傅|M20817|京开路18号|1.2km|已签约'],
  ['Z', { company_id: null }, '7|京开路18号|1.2km|已签约'],
  [null, {}, 'M20817|京开路18号|1.2km|已签约'],
])('a store of type %s with %j shows %s', (type, more, line) => {
  // The row's fields come last, so they replace those of the shared record, as company_id: null
  // does.
  const head = { assist_info: { ...assist_info, ...more }, assist_info_list: ['已签约'] };
  expect(
    infoLine(type, head)
      .map(({ text }) => text)
      .join('|'),
  ).toBe(line);
});

// The plan button needs a whole number: the text "1" gives no button, 1 gives 取消计划 and 0 gives
// 加入计划. For is_attention and remark it is the presence of the field that counts, so null still
// gives 关注 and an empty remark gives 添加备注.
test.each([
  [{}, []],
  [{ is_add_next_plan: '1', remark: '早上送货' }, ['早上送货']],
  [{ is_add_next_plan: 1, is_attention: null }, ['取消计划', '关注']],
  [{ is_add_next_plan: 0, is_attention: '1', remark: '' }, ['加入计划', '已关注', '添加备注']],
])('a store with %j has the buttons %j', (company_position_maintain_info, shown) => {
  render(<Store data={{ company_position_maintain_info }} />);
  const all = ['取消计划', '加入计划', '关注', '已关注', '添加备注', '早上送货'];
  // A text query matches the whole text, so 关注 isn't found inside 已关注. Both sides are sorted,
  // which leaves the order of the buttons unchecked.
  expect(all.filter(text => screen.queryByText(text)).sort()).toEqual([...shown].sort());
});

test('a press on each part of a store reports the record of that part', () => {
  const heard = {
    onPress: jest.fn(),
    onPlanPress: jest.fn(),
    onQuotaPress: jest.fn(),
    onCategoryPress: jest.fn(),
    onGoodPress: jest.fn(),
    onButtonPress: jest.fn(),
    onLongPress: jest.fn(),
  };
  // The second target has no tag, so the joined text below covers both forms of a target.
  const plan = { editable: true, plan_target: [{ tag: '新品', target: '铺货 3 种' }, { target: '回款' }] };
  const data = {
    base_info: { company_info: { company_name: '大兴二号店' }, assist_info },
    company_position_maintain_info: { is_add_next_plan: 0, visit_plan_info: plan },
    data_info: [{ name: '订单' }],
    business_info: { data_type: 'month', list: [{ quota_name: '销售额' }] },
    goods_info: [{ name: '番茄' }],
    op_info: [{ name: '签到', jump_content: 'Sign' }],
  };
  render(<Store data={data} {...heard} />);
  expect(screen.getByText('新品：铺货 3 种\n回款')).toBeTruthy();
  // These presses run in the order of the texts, and each should reach a handler of its own part.
  for (const text of ['大兴二号店', '加入计划', '订单', '销售额', '番茄', '签到'])
    fireEvent.press(screen.getByText(text));
  fireEvent.press(screen.getByLabelText('修改计划'));
  fireEvent(screen.getByText('大兴二号店'), 'longPress');
  // Object.values keeps the order in which the mocks were written above, so the rows must follow
  // it. onPlanPress is called twice: without arguments by the 加入计划 button, and with the plan by
  // the edit button. A long press reports the company and assist records merged into one.
  expect(Object.values(heard).map(({ mock }) => mock.calls)).toEqual([
    [[data.base_info]],
    [[], [plan]],
    [[data.data_info[0], 0]],
    [[data.business_info.list[0], 0, 'month']],
    [[data.goods_info[0]]],
    [[data.op_info[0], 0]],
    [[{ company_name: '大兴二号店', ...assist_info }]],
  ]);
});

test.each([
  [true, 2],
  [false, 1],
])('with loop %p a single alert is there %i times, with its countdown', (loop, count) => {
  // The end time is in seconds, 90,000 of them ahead, which is 25 hours and so more than a day.
  // The countdown is expected to get milliseconds, hence the factor of 1000 below.
  const alert_info = [{ name: '距拜访截止', end_time: Date.now() / 1000 + 90_000 }];
  render(<Store data={{ alert_info }} loop={loop} />);
  // With loop the single alert is handed to the lamp twice; without it, once.
  expect(screen.UNSAFE_getByType(RunningLamp).props.data).toHaveLength(count);
  expect(screen.UNSAFE_getAllByType(Countdown)[0]!.props).toMatchObject({
    time: alert_info[0]!.end_time * 1000,
    showDays: true,
  });
});

test('an alert without a text doesn’t hide the others', () => {
  render(<Store data={{ alert_info: [{ name: null }, { name: '证照即将到期' }] }} />);
  // The number of copies is left open, since an alert may be drawn more than once.
  expect(screen.getAllByText('证照即将到期').length).toBeGreaterThan(0);
});

test('a target of 0 still shows the start of its bar, and a warning has its colour', () => {
  const list = [
    { quota_name: '回款', quota_unit: '¥', assess_target: 0, assess_actual: 0, assess_status: 40 },
  ];
  render(<Category data={{ list }} />);
  expect(screen.getByText('¥0/¥0')).toHaveStyle({ color: '#FD615B' });
  const bars = screen
    .UNSAFE_getAllByType('View' as never)
    .map(({ props }) => StyleSheet.flatten(props.style) as { height?: number; width?: number });
  // An empty bar is recognised by its size alone, 8 by 8, and exactly one view may have it.
  expect(bars.filter(({ height, width }) => height === 8 && width === 8)).toHaveLength(1);
});

// Up to four buttons stand side by side. With five, the first three stay and 更多 takes the fourth
// place, with buttons 4 and 5 in its menu.
test.each([
  [4, ['1', '2', '3', '4'], undefined],
  [5, ['1', '2', '3', '更多'], ['4', '5']],
  [0, [], undefined],
])('%i buttons show as %j', (count, labels, inMenu) => {
  const [onPress, onMenuPress] = [jest.fn(), jest.fn()];
  const buttons = Array.from({ length: count }, (_, index) => ({ name: `${index + 1}`, key: index }));
  render(<BottomButtons buttons={buttons} onPress={onPress} onMenuPress={onMenuPress} />);
  const shown = screen.queryAllByRole('button');
  expect(shown.map(button => within(button).getByText(/./).props.children)).toEqual(labels);
  const [menu] = screen.UNSAFE_queryAllByType(Popup);
  expect(menu?.props.data).toEqual(inMenu);
  if (!menu) return;
  // The index counts within the menu: 1 is its second entry, which is the fifth button,
  // buttons[4]. The callback gets that button's full record together with the menu's index.
  menu.props.onClick?.('5', 1);
  expect(onMenuPress.mock.calls).toEqual([[buttons[4], 1]]);
  expect(onPress).not.toHaveBeenCalled();
});

test('a company’s links report their records; a link without a text is not drawn', () => {
  const [onPress, onLinkPress] = [jest.fn(), jest.fn()];
  const data = {
    company_name: '大兴二号店',
    assist_list: [{ desc: '客诉 2', icon_name: 'ic_notice' }, { desc: '' }],
  };
  render(<BasicLink data={data} onPress={onPress} onLinkPress={onLinkPress} />);
  expect(screen.getAllByRole('button')).toHaveLength(1);
  fireEvent.press(screen.getByText('客诉 2'));
  // Checked before the title is pressed, to show that a press on a link doesn't also count as one
  // on the company.
  expect(onPress).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('大兴二号店'));
  expect([onPress.mock.calls, onLinkPress.mock.calls]).toEqual([[[data]], [[data.assist_list[0]]]]);
});
