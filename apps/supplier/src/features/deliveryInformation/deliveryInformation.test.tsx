/*
 * Tests the rules and the conversion of the terms as plain functions, and the list and the form as
 * rendered screens whose requests are answered by path. `open` renders the form, waits for its
 * first answers and returns `press` and `sent`, with which most of the form's tests act and then
 * compare what was requested. An answer is either a value or a function that is called for a
 * request, which lets a test change the server's behaviour halfway.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History } from '@zv/host';
import { Picker, PortalHost } from '@zv/legacy-kit';
import { answerServers } from '../../core/server/testing';
import { sessionStores } from '../../core/session/sessionStores';
import { readFacts } from '../../ui/testing';
import { DeliveryInformation } from './DeliveryInformation';
import { DeliveryInformationEdit } from './DeliveryInformationEdit';
import { messages, rulesOf, type Typed, termsOf } from './deliveryTerms';

// Jest hoists this call above the imports, so the screens already load the mocked module.
jest.mock('../../core/server/postMethod');

const limits = '/supplierRelative/listSupplierDistributionLimit';
const save = '/supplierRelative/insertSupplierDistributionLimit';
const remove = '/supplierRelative/deleteSupplierDistributionLimit';
const warehouses = [
  { id: 11, name: '一号仓' },
  { id: 12, name: '二号仓' },
];
/**
 * Stands for a request that fails. For a save or a deletion, `null` is the answer that succeeds.
 */
const refusal = { ret: 0, error: { msg: '仓库已停用' } };
/**
 * The quantity of 0 opens as an empty field, which breaks a rule. Tests that save without typing
 * therefore override `minimumNum`.
 */
const entry = {
  id: 5,
  warehouseName: '一号仓',
  deliveryDuration: 2,
  minimumNum: 0,
  minimumUnit: '斤',
  minimumMoney: 800,
};

/**
 * Passes every rule: 007 reads as 7, 1.50 as 1.5, the unit has exactly the four characters that
 * are allowed, and 0 is a valid amount of money.
 */
const good: Typed = {
  deliveryDuration: '007',
  minimumNum: '1.50',
  minimumUnit: '标准箱子',
  minimumMoney: '0',
};

// Each row changes `good` in one respect, apart from the first and the last. A blank quantity
// fails although `Number(' ')` is 0, because the text is trimmed first, and 12元 fails because it
// becomes NaN. In the last row the unit and the days are both wrong, and the unit's message wins
// since its rule stands earlier.
test.each<[what: string, change: Partial<Typed>, message: string | undefined]>([
  ['numbers may be written in any form', {}, undefined],
  ['a unit of more than four characters', { minimumUnit: '标准箱子们' }, messages.minimumUnit],
  ['a third decimal', { minimumNum: '1.505' }, messages.minimumNum],
  ['no quantity', { minimumNum: ' ' }, messages.minimumNum],
  ['words for an amount', { minimumMoney: '12元' }, messages.minimumMoney],
  ['no day', { deliveryDuration: '0' }, messages.deliveryDuration],
  ['half a day', { deliveryDuration: '1.5' }, messages.deliveryDuration],
  ['the first of two mistakes', { minimumUnit: '', deliveryDuration: '' }, messages.minimumUnit],
])('%s', (_, change, message) => {
  // Takes the first broken rule in the order of `rulesOf`; its second element is the message. With
  // nothing broken the result is undefined, as the first row expects.
  const broken = rulesOf('一号仓', { ...good, ...change }).find(([isBroken]) => isBroken);
  expect(broken?.[1]).toBe(message);
});

test('numbers are sent as numbers', () => {
  expect(termsOf(good)).toEqual({
    deliveryDuration: 7,
    minimumNum: 1.5,
    minimumUnit: '标准箱子',
    minimumMoney: 0,
  });
});

test('each warehouse has its own terms in the list', async () => {
  answerServers({ [limits]: [{ ...entry, minimumNum: 5 }] });
  render(<DeliveryInformation history={{} as History} params={{}} />);
  await act(async () => {});
  // Each pair joins a cell to the one in the next column, so this checks the order of the columns
  // along with their texts.
  expect(readFacts()).toMatchObject({ 一号仓: '2天', '2天': '5斤', '5斤': '800元' });
});

/**
 * By default the server's list holds just the opened item, so the form finds it. `answers` is
 * spread last and can replace either default.
 */
async function open(answers: Record<string, unknown>, item: object = entry) {
  sessionStores.userInfo.syncUserInfo({ passportPhone: '13800000001' });
  const history = { goBack: jest.fn() } as unknown as jest.Mocked<History>;
  const calls = answerServers({
    '/public/listWareHouseCoordsByCity': warehouses,
    [limits]: [item],
    ...answers,
  });
  render(
    <PortalHost>
      <DeliveryInformationEdit history={history} params={{ item }} />
    </PortalHost>,
  );
  // Lets the first answers arrive. Until then the form hides the fields of an entry that has an
  // id.
  await act(async () => {});
  const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
  // Leaves out the first call, which loads the warehouses, and each request for the list. A
  // repeated request for the warehouses stays in, and one test relies on that.
  return { history, press, sent: () => calls.slice(1).filter(({ path }) => path !== limits) };
}

/**
 * Calls `onOk` itself with the id and the record of the choice, so that no test has to operate the
 * picker's own view.
 */
const pickSecond = () => act(() => screen.UNSAFE_getByType(Picker).props.onOk?.([12], [warehouses[1]!]));

beforeEach(() => jest.useFakeTimers());

test('after a refusal the form stays open with the typed values; after a success it goes back', async () => {
  let answer: unknown = refusal;
  // A function, so that the new value given to `answer` further down reaches the second save.
  const { history, press, sent } = await open({ [save]: () => answer });
  // The stored 0 is shown as an empty field.
  const empty = screen.getAllByPlaceholderText('请输入').find(({ props }) => props.value === '')!;
  fireEvent.changeText(empty, '１２。５');
  await press('保存');
  expect(history.goBack).not.toHaveBeenCalled();
  expect(screen.getByDisplayValue('12.5')).toBeTruthy();

  answer = null;
  await press('保存');
  expect(history.goBack).toHaveBeenCalledTimes(1);
  // Index 0 is the refused attempt. The second one carries the typed quantity and the entry's
  // other values unchanged.
  expect(sent()[1]).toEqual({
    path: save,
    warehouseId: 11,
    deliveryDuration: 2,
    minimumNum: 12.5,
    minimumUnit: '斤',
    minimumMoney: 800,
    creatorMobile: '13800000001',
  });
});

test('the form shows what a colleague has saved since the list was loaded, even from a later page', async () => {
  // Twenty rows make a full page, so `fetchDeliveryLimit` goes on to page 2. Their ids run from 20
  // to 39 and can't be mistaken for the entry's 5.
  const others = Array.from({ length: 20 }, (_, at) => ({ ...entry, id: at + 20, warehouseName: `${at}` }));
  // Refuses at first, which brings up the retry text; it is replaced before that text is pressed.
  let page = (_: number): unknown => refusal;
  const { press, sent } = await open({
    [limits]: ({ pageNumber }: { pageNumber: number }) => page(pageNumber),
    [save]: null,
  });
  // The form is hidden until the entry has loaded.
  expect(screen.queryByText('保存')).toBeNull();
  page = number => (number === 1 ? others : [{ ...entry, minimumNum: 5, minimumMoney: 1200 }]);
  await press('加载失败，点击重试');
  await press('保存');
  // The opened item had 0 and 800, so 5 and 1200 can only come from the second page.
  expect(sent()).toMatchObject([{ path: save, warehouseId: 11, minimumNum: 5, minimumMoney: 1200 }]);
});

// The other entry comes first in the answer. In the first case it has the same warehouse name, so
// a match by name alone would save its amount of 1. In the second case the opened entry is now
// called 二号仓, so id 12 shows that the present name is looked up, not the one it was opened with.
test.each([
  ['that shares its warehouse name with another entry', { ...entry, id: 6, minimumMoney: 1 }, '一号仓', 11],
  ['whose warehouse has been renamed', { ...entry, id: 6, warehouseName: '三号仓' }, '二号仓', 12],
])('the form shows and saves the entry that was opened, even one %s', async (_which, other, name, id) => {
  const now = { ...entry, warehouseName: name, minimumNum: 5 };
  const { press, sent } = await open({ [limits]: [other, now], [save]: null });
  await press('保存');
  expect(sent()).toMatchObject([{ path: save, warehouseId: id, minimumNum: 5, minimumMoney: 800 }]);
});

test('an entry that a colleague has deleted can be added again', async () => {
  // `null` is an answer without rows, not a refusal, so the entry counts as gone.
  const { press, sent } = await open({ [limits]: null, [save]: null }, { ...entry, minimumNum: 5 });
  expect(screen.getByText('该配送信息已被删除，保存后将重新添加')).toBeTruthy();
  expect(screen.queryByText('删除')).toBeNull();
  await press('保存');
  expect(sent()).toMatchObject([{ path: save, warehouseId: 11, minimumNum: 5 }]);
});

test('terms are saved for the warehouse that was picked last, not for the former one', async () => {
  const { press, sent } = await open({ [save]: null }, { ...entry, minimumNum: 5 });
  pickSecond();
  await press('保存');
  expect(sent()).toMatchObject([{ path: save, warehouseId: 12 }]);
});

test.each([
  ['the picker opens', async () => screen.UNSAFE_getByType(Picker).props.onOpen?.()],
  ['the user saves, which waits for the warehouses', async () => fireEvent.press(screen.getByText('保存'))],
])('warehouses that could not be loaded are requested again when %s', async (_, want) => {
  const list = '/public/listWareHouseCoordsByCity';
  let answer: unknown = refusal;
  const { press, sent } = await open({ [list]: () => answer, [save]: null }, { ...entry, minimumNum: 1 });
  answer = warehouses;
  // Either step only starts the new request. The save is sent by the press that follows, when the
  // warehouses are there.
  await act(want);
  await press('保存');
  expect(sent().map(({ path, warehouseId }) => [path, warehouseId])).toEqual([
    [list, undefined],
    [save, 11],
  ]);
});

test('a user who opens the picker before the warehouses have loaded sees a message', async () => {
  // A promise that never settles keeps the warehouses pending, while the entry itself is answered
  // and the form appears.
  await open({ '/public/listWareHouseCoordsByCity': () => new Promise(() => {}) });
  act(() => screen.UNSAFE_getByType(Picker).props.onOpen?.());
  expect(screen.getByText('仓库加载中，请稍候再试')).toBeTruthy();
});

test('deleting removes the entry that was opened, whatever the picker shows', async () => {
  let answer: unknown = refusal;
  const { history, press, sent } = await open({ [remove]: () => answer });
  pickSecond();
  expect(screen.getByText('二号仓')).toBeTruthy();
  // The first round is refused and doesn't go back. Then the answer becomes `null`, and the second
  // round goes back once. Both rounds must name warehouse 11, though 12 is picked.
  for (const expected of [0, 1]) {
    await press('删除');
    await press('确认');
    expect(history.goBack).toHaveBeenCalledTimes(expected);
    answer = null;
  }
  expect(sent()).toEqual(Array(2).fill({ path: remove, warehouseId: 11, creatorMobile: '13800000001' }));
});

test.each([
  ['deleted', ['删除', '确认'], 0],
  ['changed', ['保存'], 1],
])('an entry is shown as %s even when the list doesn’t reload', async (_, steps, count) => {
  const now = { ...entry, minimumNum: 5 };
  answerServers({ [limits]: [now] });
  render(<DeliveryInformation history={{} as History} params={{}} />);
  // The next `render` gives `screen` a new value, so this keeps hold of the list while the form is
  // open as well.
  const list = screen;
  const { press } = await open({ [remove]: null, [save]: null }, now);
  fireEvent.changeText(screen.getByDisplayValue('800'), '900');
  for (const step of steps) await press(step);
  // 800元 must have left the list in both cases. 900元 appears once after the change and not at all
  // after the deletion.
  expect([list.queryByText('800元'), list.queryAllByText('900元').length]).toEqual([null, count]);
});

test('an entry whose warehouse is unknown is not deleted, and the user is told', async () => {
  // No loaded warehouse is called 旧仓, so its id stays unknown and the deletion stops before a
  // request is sent.
  const { press, sent } = await open({}, { ...entry, warehouseName: '旧仓' });
  await press('删除');
  await press('确认');
  expect(screen.getByText('未找到该仓库，无法删除')).toBeTruthy();
  expect(sent()).toEqual([]);
});
