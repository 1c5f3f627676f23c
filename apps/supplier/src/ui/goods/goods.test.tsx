import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PortalHost } from '@zv/legacy-kit';
import { api } from '../../server/api';
import { StandardLink } from './StandardLink';
import { useGoodsStandard } from './useGoodsStandard';

jest.mock('../../usage/tracking', () => ({ tracking: { click: jest.fn() } }));
jest.mock('../../server/api', () => ({
  api: { fetchStandardOfGoods: jest.fn(), fetchPropertiesOfGoods: jest.fn() },
}));

const standards = jest.mocked(api.fetchStandardOfGoods) as jest.Mock;
const attributes = jest.mocked(api.fetchPropertiesOfGoods) as jest.Mock;
const empty = '该商品暂无商品标准';

function Lines() {
  const { open, sheet } = useGoodsStandard('n.1.9052.0');
  return (
    <>
      {[1, 2].map(skuId => (
        <StandardLink key={skuId} onPress={() => open(skuId)} />
      ))}
      {sheet}
    </>
  );
}

const open = (line: number) =>
  act(async () => fireEvent.press(screen.getAllByText('查看商品标准')[line - 1]!));
const close = () => fireEvent.press(screen.getByLabelText('关闭'));

beforeEach(() => {
  standards.mockReset().mockResolvedValue({ list: [] });
  attributes.mockReset().mockResolvedValue({});
  render(<Lines />, { wrapper: PortalHost });
});

test('goods without standard and attributes are told of, and the sheet closes itself', async () => {
  await open(1);
  expect(screen.getByText(empty)).toBeTruthy();
  expect(screen.queryByText('商品标准')).toBeNull();
});

test('a request that failed on its way says nothing about the goods', async () => {
  standards.mockRejectedValue(new Error('offline'));
  await open(1);
  expect(screen.getByText('商品标准')).toBeTruthy();
  expect(screen.queryByText(empty)).toBeNull();
});

test('a late answer for other goods neither fills nor closes the sheet', async () => {
  let answerLate: (answer: object) => void = () => {};
  standards.mockReturnValueOnce(new Promise(resolve => (answerLate = resolve)));
  await open(1);
  close();
  standards.mockResolvedValue({ list: [{ inspectionName: '外观', images: null }] });
  await open(2);
  await act(async () => answerLate({ list: [{ inspectionName: '规格' }] }));
  expect(screen.getByText('指标名称 : 外观')).toBeTruthy();
  expect(screen.queryByText('指标名称 : 规格')).toBeNull();
});

test('attributes come in their groups, and a picture opens all of its entry', async () => {
  standards.mockResolvedValue({ list: [{ inspectionName: '外观', images: ['a', 'b', 'c'] }] });
  attributes.mockResolvedValue({
    coreAttrList: null,
    qualityAttrList: [{ attrItem: '等级', valueDesc: '一级' }],
  });
  await open(1);
  expect(screen.getByText('3/3')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('图片2'));
  expect(screen.getAllByLabelText('关闭图片')).toHaveLength(3);
  fireEvent.press(screen.getAllByLabelText('关闭图片')[0]!);
  fireEvent.press(screen.getByText('商品基本属性'));
  expect(screen.getAllByText(/属性$|：$/).map(({ props }) => props.children)).toEqual([
    '商品基本属性',
    '质量属性',
    '属性项：',
    '属性值说明：',
  ]);
});
