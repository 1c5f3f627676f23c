/*
 * Tests the goods-standard sheet from the outside, through the hook that opens it, with only the
 * two server calls and the click tracking replaced. Each test sets the answers first, then taps a
 * product and reads tabs, texts and pictures from the screen. Together they cover which tabs
 * appear, when the sheet closes by itself, how a failed request is repeated, and that answers of
 * one product stay out of another's sheet.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PortalHost } from '@zv/legacy-kit';
import { Pressable, Text } from 'react-native';
import { api } from '../../core/server/api';
import { useGoodsStandard } from './useGoodsStandard';

jest.mock('../../core/usage/tracking', () => ({ tracking: { click: jest.fn() } }));
jest.mock('../../core/server/api', () => ({
  api: { fetchStandardOfGoods: jest.fn(), fetchPropertiesOfGoods: jest.fn() },
}));

const fetchStandards = jest.mocked(api.fetchStandardOfGoods);
const fetchAttributes = jest.mocked(api.fetchPropertiesOfGoods);
/**
 * A refusal is an answer and not a failure, so the sheet treats it as empty and offers no retry
 * for it.
 */
const refused = { ret: 0, error: { msg: '商品不存在' } };
const standard = { inspectionName: '外观', images: ['a', 'b', 'c'], standardStr: '新鲜' };
const quality = { coreAttrList: null, qualityAttrList: [{ attrItem: '等级', valueDesc: '一级' }] };

/**
 * A small screen with three products. Number 0 stands for goods without an id.
 */
function Line() {
  const { open, sheet } = useGoodsStandard('n.1.2.3');
  return (
    <PortalHost>
      {[1, 2, 0].map(skuId => (
        <Pressable key={skuId} onPress={() => open(skuId)}>
          <Text>{`商品${skuId}`}</Text>
        </Pressable>
      ))}
      {sheet}
    </PortalHost>
  );
}
/**
 * The async `act` lets answers that are already settled reach the screen before the test goes on.
 */
const open = (skuId: number) => act(async () => fireEvent.press(screen.getByText(`商品${skuId}`)));

// The reset also drops the answers set by the previous test, so each test must set its own before
// opening the sheet.
beforeEach(() => {
  jest.resetAllMocks();
  render(<Line />);
});

test.each([
  ['only standards', { list: [standard] }, {}, ['商品入库标准'], '指标名称 : 外观'],
  ['only attributes, which show after a tap', refused, quality, ['商品基本属性'], undefined],
  [
    'both',
    { list: [standard, { inspectionName: null, images: null }] },
    quality,
    ['商品入库标准', '商品基本属性'],
    '指标名称 : 外观',
  ],
])('%s', async (_, standards, attributes, tabs, body) => {
  fetchStandards.mockResolvedValue(standards);
  fetchAttributes.mockResolvedValue(attributes);
  await open(1);
  expect(screen.getAllByRole('tab').map(tab => tab.findByType(Text).props.children)).toEqual(tabs);
  expect(screen.queryAllByText(/^指标名称/)[0]?.props.children).toBe(body);
  // The attributes stay hidden until their tab is tapped, even if it is the only one.
  expect(screen.queryByText('质量属性')).toBeNull();
  fireEvent.press(screen.getAllByRole('tab').at(-1)!);
  // With attributes, two texts end in 属性: the tab's title and the heading 质量属性. The null core list
  // adds no heading.
  expect(screen.queryAllByText(/属性$/).length).toBe(tabs.includes('商品基本属性') ? 2 : 0);
});

test('only two empty answers close the sheet; a failed request leaves it open for another try', async () => {
  fetchStandards.mockResolvedValue(refused);
  // The first request fails and the second finds nothing. So the sheet stays open after the first,
  // and the retry then makes both answers empty, which closes it.
  fetchAttributes.mockRejectedValueOnce(new Error('offline')).mockResolvedValue({ coreAttrList: [] });
  await open(1);
  await act(async () => fireEvent.press(screen.getByText('加载失败，点击重试')));
  expect(screen.queryByText('商品标准')).toBeNull();
  expect(screen.getByText('该商品暂无商品标准')).toBeTruthy();
});

test.each([
  ['standards', fetchStandards, '商品入库标准', '质量属性', '商品基本属性'],
  ['attributes', fetchAttributes, '商品基本属性', '指标名称 : 外观', '商品入库标准'],
])(
  'if the %s can’t be loaded, the rest is shown, and their tab offers another try',
  async (_, lost, label, rest, other) => {
    fetchStandards.mockResolvedValue({ list: [standard] });
    fetchAttributes.mockResolvedValue(quality);
    // The reset removes the answer set just above for this request. Its first call now fails and
    // the next one succeeds.
    lost.mockReset().mockRejectedValueOnce(new Error('offline'));
    lost.mockResolvedValue((lost === fetchStandards ? { list: [standard] } : quality) as never);
    await open(1);
    fireEvent.press(screen.getByText(other));
    // The loaded tab shows its content and the retry line at the same time. The press on the lost
    // tab below then tests the retry without any content.
    expect([screen.getByText(rest), screen.getByText('加载失败，点击重试')]).toHaveLength(2);
    fireEvent.press(screen.getByText(label));
    await act(async () => fireEvent.press(screen.getByText('加载失败，点击重试')));
    expect(screen.getAllByRole('tab')).toHaveLength(2);
    expect(screen.queryByText('加载失败，点击重试')).toBeNull();
  },
);

test('a late answer for one product never shows for another', async () => {
  // Keeps the first product's answer pending until the test releases it, which happens after the
  // second product is open.
  let answerLate: (standards: unknown) => void = () => {};
  fetchStandards.mockReturnValueOnce(new Promise(resolve => (answerLate = resolve)) as never);
  fetchStandards.mockResolvedValue({ list: [] });
  fetchAttributes.mockResolvedValue(quality);
  await open(1);
  fireEvent.press(screen.getByLabelText('关闭', { includeHiddenElements: true }));
  await open(2);
  await act(async () => answerLate({ list: [standard] }));
  // The second product has no standards, so this tab could only come back through the late answer.
  expect(screen.queryByText('商品入库标准')).toBeNull();
});

test('a tap on a picture opens all pictures of its entry; goods without an id send no request', async () => {
  // `Number(0)` is falsy, so the hook renders no sheet and nothing is requested.
  await open(0);
  expect(fetchStandards).not.toHaveBeenCalled();
  fetchStandards.mockResolvedValue({ list: [standard] });
  fetchAttributes.mockResolvedValue(null);
  await open(1);
  expect(screen.getAllByText(/^\d\/3$/)).toHaveLength(3);
  fireEvent.press(screen.getByLabelText('图片2'));
  // The pictures open in a window of their own, so the sheet hides them from the test.
  const pictures = () => screen.queryAllByLabelText('关闭图片', { includeHiddenElements: true });
  expect(pictures()).toHaveLength(3);
  fireEvent.press(pictures()[0]!);
  expect(pictures()).toEqual([]);
});
