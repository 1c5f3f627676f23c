/*
 * Takes the in-delivery list through its two modes, 待验证 with single lines and 验证中 with groups that
 * share a code, and checks both the screen and the bodies sent. The mocked `postMethod` finds its
 * reply in `answers` by the last part of the path, so a test changes the server by overwriting one
 * entry. `beforeEach` restores the entries, mounts the list and loads it once, so each test starts
 * with the tomatoes at index 0 and the cucumbers at index 1.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PortalHost } from '@zv/legacy-kit';
import { postMethod } from '../../core/server/postMethod';
import { readFacts } from '../../ui/testing';
import { unansweredWords } from '../../ui/useSubmit';
import type { TabList } from './DistributionList';
import { InDeliveryList } from './InDeliveryList';
import * as quantities from './quantities';
import { sampleLine } from './testing';

jest.mock('../../core/server/postMethod', () => ({ postMethod: jest.fn() }));
const post = postMethod as jest.Mock;

const tomatoes = sampleLine();
/**
 * Another merchant than the tomatoes', so that the filter can tell the two lines apart.
 */
const cucumbers = sampleLine({
  omcOrderItemId: 2,
  orderId: 300,
  skuName: '黄瓜',
  skuUnit: '斤',
  expectNum: 10,
  companyId: 9,
});

/** What the server answers, by the last part of the path. */
const answers: Record<string, (body: Record<string, unknown>) => unknown> = {};
const sent = (path: string) =>
  post.mock.calls.filter(([url]) => url.endsWith(`/${path}`)).map(([, body]) => body);
/**
 * The batch requests carry their lines as JSON text in one field. Parsed, they can be compared
 * including their order.
 */
const sentBatch = (path: string) => sent(path).map(body => JSON.parse(body.batchCheckParams));

const waiting = 'mapListDistributionOrderNew';
const verifying = 'mapListDistributionOrderVerifying';

// `Object.assign` writes all entries again, so what one test changed doesn't reach the next.
beforeEach(async () => {
  jest.useFakeTimers();
  Object.assign(answers, {
    // Without a merchant both lines pass; with 9 only the cucumbers do.
    [waiting]: ({ companyId }: { companyId: unknown }) => ({
      rows: [tomatoes, cucumbers].filter(line => !companyId || line.companyId === companyId),
      extDataMap: { roleId: 1 },
    }),
    // Each inner array is one group with one code. These two lines form a single group, so its
    // buttons appear once.
    [verifying]: () => ({
      rows: [
        [
          { ...tomatoes, distributeWeight: 38 },
          { ...cucumbers, distributeWeight: 9 },
        ],
      ],
    }),
    getDsmpOrderCompanyList: () => [{ companyId: 9, companyName: '小满面馆' }],
    sendCompanySmsBatch: () => ({ code: 1 }),
    cancelVerifyCodeBatch: () => ({ code: 1 }),
    checkOmcVerifyCodeBatch: () => ({ code: 1 }),
  });
  post.mockReset();
  // Since this function is async, an entry that throws or rejects becomes a failed request, and
  // one that never settles a slow request.
  post.mockImplementation(async (url: string, body) => answers[url.split('/').at(-1)!]!(body));
  const list: { current: TabList | null } = { current: null };
  render(
    <PortalHost>
      <InDeliveryList ref={list} orderStatus={23} />
    </PortalHost>,
  );
  // Mounting alone must ask for nothing, because the screen draws all tabs at the start and loads
  // only the chosen one.
  expect(post).not.toHaveBeenCalled();
  await act(async () => list.current?.refresh());
});

/**
 * `index` picks among equal texts in the order of the screen. The async `act` lets the answers to
 * a tap arrive before the next step.
 */
const press = (text: string, index = 0) =>
  act(async () => void fireEvent.press(screen.getAllByText(text)[index]!));
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const tick = (index: number) => fireEvent.press(screen.getAllByRole('checkbox')[index]!);
/**
 * Elements hidden from screen readers are not counted, so 0 can also mean covered by a panel.
 */
const shown = (text: string) => screen.queryAllByText(text).length;
/** The arrived quantity that each line shows. */
const arrived = () =>
  screen
    .getAllByText(/./)
    .map(({ props }) => props.children)
    .filter((_, at, texts) => texts[at - 1] === '到货量:');

/** Enters the arrived quantity of a line, and confirms it if it differs from the order. */
async function enter(index: number, quantity: string) {
  await press('输入到货量', index);
  fireEvent.changeText(screen.getByLabelText('到货量'), quantity);
  await press('确认');
  // The panel says 确认 and the question 确定, so the count tells whether a question came. The last
  // match is the one pressed.
  if (shown('确定')) await press('确定', -1 + shown('确定'));
}

test('lines can be ticked once they have a quantity, and are sent in the order of the ticks, hidden ones too', async () => {
  // Without a quantity the tick is refused with a message and the number of selected lines stays
  // 0.
  tick(0);
  expect([shown('请输入到货量'), shown('已选0')]).toEqual([1, 1]);
  // The second line is ticked first, so the request must begin with `fOmcOrderItem` 2 although the
  // screen shows that line below the other.
  await enter(1, '8.5');
  tick(1);
  await enter(0, '40');
  tick(0);
  expect([arrived(), shown('已选2')]).toEqual([['40斤', '8.5斤'], 1]);
  expect(shown('20417300番茄（沙瓤，直径6-8厘米）')).toBe(1);
  expect(readFacts()).toMatchObject({
    下单量: '40斤',
    商家名称: '京华国际大酒店餐饮管理有限公司中央厨房采购部',
    配送时间: '2026-03-12 05:30',
  });

  await press('全部商户');
  await press('小满面馆');
  // The filter hides the tomatoes but not their tick: the count stays 2 and both lines are sent.
  // The quantities go out as typed, '8.5' and not '8.50'.
  expect([shown('20417300番茄（沙瓤，直径6-8厘米）'), shown('已选2')]).toEqual([0, 1]);
  await press('发送验证码');
  expect(sentBatch('sendCompanySmsBatch')).toEqual([
    [
      { fOmcOrderItem: 2, distributeWeight: '8.5' },
      { fOmcOrderItem: 1, distributeWeight: '40' },
    ],
  ]);
  expect([shown('发送成功，请到验证中查看'), shown('已选0')]).toEqual([1, 1]);
  // Sending has cleared the ticks, so this tap only brings a message and the number of requests
  // stays 1.
  await press('发送验证码');
  expect([shown('请选择订单'), sent('sendCompanySmsBatch').length]).toEqual([1, 1]);
});

test('a tick draws only its own line again', async () => {
  await enter(0, '40');
  // Stands witness for the drawing of a line. It is set after `enter`, so earlier drawings don't
  // count, and a single call with the tomatoes shows that the cucumbers were not drawn again.
  const drawn = jest.spyOn(quantities, 'orderedInPriceUnit');
  tick(0);
  expect([shown('已选1'), drawn.mock.calls]).toEqual([1, [[tomatoes]]]);
});

test('screen readers find an open panel, but not the list under it', async () => {
  await press('输入到货量');
  // The list writes the order number before the name, so the bare name is found only in the panel.
  // The button for sending lies under the panel and counts 0.
  expect(['番茄（沙瓤，直径6-8厘米）', '到货量不能大于下单量', '发送验证码'].map(shown)).toEqual([1, 1, 0]);
  await press('取消');
  expect(shown('发送验证码')).toBe(1);
});

test('no more can arrive than was ordered in the unit of the entry', async () => {
  // The order is 2 boxes of 20斤, so 40 is the most that can arrive. Of the two matches below one
  // is the panel's fixed text, the other the message.
  await enter(0, '40.5');
  // The panel always shows the same words.
  expect(shown('到货量不能大于下单量')).toBe(2);
  fireEvent.changeText(screen.getByLabelText('到货量'), '40');
  await press('确认');
  // '-' stands for a line without a quantity.
  expect(arrived()).toEqual(['40斤', '-']);
});

// A tick needs a usable quantity. Replacing the 40 by one of these entries takes the tick away
// again, so the count falls from 1 to 0.
test.each(['', '0', '两斤'])('a selected line whose quantity becomes "%s" is not sent', async unusable => {
  await enter(0, '40');
  tick(0);
  expect(shown('已选1')).toBe(1);
  await enter(0, unusable);
  expect(shown('已选0')).toBe(1);
});

// A refusal is an answer with `ret` 0, a lost request a rejection marked `isUnanswered`. Both must
// leave the user's work in place.
test.each([
  ['refused', () => ({ ret: 0, error: { msg: '订单状态已变化，请刷新后重试' } })],
  ['lost', () => Promise.reject({ isUnanswered: true })],
])(
  'after a %s request the entries stay, and so do the ticks of lines that are still listed',
  async (_ending, ending) => {
    await enter(0, '40');
    await enter(1, '8.5');
    tick(0);
    tick(1);
    answers.sendCompanySmsBatch = ending;
    await press('发送验证码');
    expect([shown('已选2'), arrived()]).toEqual([1, ['40斤', '8.5斤']]);

    // The tick of a line that is no longer listed goes: with it the server would refuse all others.
    answers[waiting] = () => ({ rows: [cucumbers] });
    // Pressing the current mode loads it again, now without the tomatoes. After the next failed
    // sending only the tick of the cucumbers is left.
    await press('待验证');
    await pass(4000);
    await press('发送验证码');
    expect([shown('已选1'), arrived()]).toEqual([1, ['8.5斤']]);
    await pass(4000);
    // For several lines any `code` but 0 is a success.
    answers.sendCompanySmsBatch = () => ({ code: 2 });
    await press('发送验证码');
    expect(sentBatch('sendCompanySmsBatch').at(-1)).toEqual([{ fOmcOrderItem: 2, distributeWeight: '8.5' }]);
    expect(shown('发送成功，请到验证中查看')).toBe(1);
  },
);

test('after a refusal the ticks of lines behind a filter or on a later page stay, and all do if the check fails', async () => {
  await enter(0, '40');
  await enter(1, '8.5');
  tick(0);
  tick(1);
  await press('全部商户');
  await press('小满面馆');
  // Twenty entries fill the first page, so both ticked lines stand on the second. The null among
  // them must not stop the search.
  const others = Array.from({ length: 20 }, (_, at) =>
    at === 0 ? null : sampleLine({ omcOrderItemId: 100 + at }),
  );
  const all = [...others, tomatoes, cucumbers];
  const list = answers[waiting]!;
  answers.sendCompanySmsBatch = () => ({ ret: 0, error: { msg: '订单状态已变化，请刷新后重试' } });
  answers[waiting] = () => Promise.reject({ isUnanswered: true });
  await press('发送验证码');
  // The refusal is certain. Only the reload has failed.
  expect([shown('已选2'), shown(unansweredWords)]).toEqual([1, 0]);
  // A check that never answers must not block the button, which the test presses again further
  // down.
  answers[waiting] = () => new Promise(() => {});
  await press('发送验证码');
  // The filtered list answers as before, while requests for all merchants get pages of 20: page 2
  // is `slice(20, 40)` and holds the two ticked lines.
  answers[waiting] = body =>
    body.companyId ? list(body) : { rows: all.slice(20 * (Number(body.page) - 1), 20 * Number(body.page)) };
  await press('发送验证码');
  expect([shown('已选2'), sent('sendCompanySmsBatch').length]).toEqual([1, 3]);
});

test('the tick of a line that is gone goes, also if the server repeats its last page for ever', async () => {
  await enter(0, '40');
  tick(0);
  const others = Array.from({ length: 20 }, (_, at) => sampleLine({ omcOrderItemId: 100 + at }));
  answers.sendCompanySmsBatch = () => ({ ret: 0, error: { msg: '订单状态已变化，请刷新后重试' } });
  // Each page brings the same full 20 lines, so a search that waits for a short page would not end
  // by itself. Page 10 fails, and a failed check keeps the ticks; 已选0 therefore shows that the
  // search stopped earlier.
  answers[waiting] = ({ page }) => {
    if (Number(page) > 9) throw new Error('asked for ever');
    return { rows: others };
  };
  await press('发送验证码');
  expect(shown('已选0')).toBe(1);
});

test('after a lost answer the list shows whether the codes were sent', async () => {
  await enter(0, '40');
  tick(0);
  answers.sendCompanySmsBatch = () => Promise.reject({ isUnanswered: true });
  // The tomatoes have left the list, which tells that their code was sent although the answer was
  // lost. Their tick goes, and the '-' belongs to the cucumbers.
  answers[waiting] = () => ({ rows: [cucumbers] });
  await press('发送验证码');
  expect([shown(unansweredWords), shown('已选0'), arrived()]).toEqual([1, 1, ['-']]);
});

test('the other mode starts empty and for all merchants; a failed load brings no old rows back', async () => {
  await press('全部商户');
  await press('小满面馆');
  answers[verifying] = () => Promise.reject(new Error('offline'));
  await press('验证中');
  // Neither lines nor a chosen merchant carry over, although the load of the new mode has failed.
  expect([shown('输入到货量'), shown('300黄瓜'), shown('全部商户')]).toEqual([0, 0, 1]);
  // The empty `companyId` shows that merchant 9 is not carried into the other mode's request.
  expect(sent(verifying)).toEqual([{ verifyType: 2, pageSize: 20, page: 1, orderStatus: 23, companyId: '' }]);
  expect(sent('getDsmpOrderCompanyList').at(-1)).toEqual({ orderStatus: 23, verifyType: 2 });
  await press('待验证');
  expect(shown('输入到货量')).toBe(2);
});

test('a slow answer for the other mode changes neither the lines nor the merchants', async () => {
  const slow = answers[waiting]!;
  let answerSlowly = () => {};
  // Holds the reply back until the test calls `answerSlowly`. By then the other mode is on and its
  // panel is open.
  answers[waiting] = body => new Promise(resolve => (answerSlowly = () => resolve(slow(body))));
  await press('待验证');
  await press('验证中');
  await press('输入验证码');
  await act(async () => answerSlowly());
  expect([shown('输入到货量'), shown('请输入验证码')]).toEqual([0, 1]);
  expect(sent('getDsmpOrderCompanyList').at(-1)).toEqual({ orderStatus: 23, verifyType: 2 });
});

test('a slow load covers neither the filter nor the back arrow, and the rows take taps', async () => {
  answers[verifying] = () => new Promise(() => {});
  await press('验证中');
  expect([screen.queryByTestId('toast'), shown('加载中…')]).toEqual([null, 1]);
  answers[verifying] = () => ({ rows: [[tomatoes], [cucumbers]] });
  await press('验证中');
  // The reload after the cancellation never answers. The first group is already gone by then, so
  // 输入验证码 belongs to the second, which must still react.
  answers[verifying] = () => new Promise(() => {});
  await press('取消验证码');
  await press('确定');
  await press('输入验证码');
  expect(shown('请输入验证码')).toBe(1);
});

test.each([
  ['sent', waiting, () => enter(0, '40').then(() => tick(0)), '发送验证码'],
  ['cancelled', verifying, () => press('取消验证码'), '确定'],
  [
    'checked',
    verifying,
    async () => {
      await press('输入验证码');
      fireEvent.changeText(screen.getByLabelText('验证码'), '123456');
    },
    '确认',
  ],
])('lines that were %s leave at once, also when the reload fails', async (_how, path, prepare, step) => {
  // Two groups of one line each, so that one can leave and the other stay.
  answers[verifying] = () => ({ rows: [[tomatoes], [cucumbers]] });
  if (path === verifying) await press('验证中');
  await prepare();
  // Set only after `prepare`, so the rows are there and just the reload that follows `step` fails.
  answers[path] = () => Promise.reject(new Error('offline'));
  await press(step);
  expect([shown('20417300番茄（沙瓤，直径6-8厘米）'), shown('300黄瓜')]).toEqual([0, 1]);
});

test('the open filter stays when a list arrives, and closes when the user changes the mode', async () => {
  const list = answers[waiting]!;
  let answerSlowly = () => {};
  answers[waiting] = body => new Promise(resolve => (answerSlowly = () => resolve(list(body))));
  await press('待验证');
  await press('全部商户');
  // The answer arrives while the filter is open and must not close it under the user's finger.
  await act(async () => answerSlowly());
  expect(shown('小满面馆')).toBe(1);
  await press('全部商户');
  expect([shown('300黄瓜'), shown('小满面馆')]).toEqual([1, 0]);
  await press('全部商户');
  await press('验证中');
  expect(shown('小满面馆')).toBe(0);
});

test('one code of six characters is checked for its whole group', async () => {
  await press('验证中');
  expect(arrived()).toEqual(['38斤', '9斤']);
  await press('输入验证码');
  fireEvent.changeText(screen.getByLabelText('验证码'), '12345');
  await press('确认');
  // Five characters are too few, so confirming sends nothing.
  expect(sent('checkOmcVerifyCodeBatch')).toEqual([]);

  answers.checkOmcVerifyCodeBatch = () => ({ ret: 0, error: { msg: '验证码错误' } });
  fireEvent.changeText(screen.getByLabelText('验证码'), '123456');
  await press('确认');
  expect(screen.getByLabelText('验证码').props.value).toBe('123456');

  // A reply of null reports neither success nor refusal, so the message asks the user to refresh
  // and compare.
  answers.checkOmcVerifyCodeBatch = () => null;
  await press('确认');
  expect(shown('操作未完成，请刷新后核对')).toBe(1);

  answers.checkOmcVerifyCodeBatch = () => ({ code: 2 });
  await press('确认');
  // Index 2 is the third request, after the refusal and the null. The one code is repeated for
  // each line of the group.
  expect(sentBatch('checkOmcVerifyCodeBatch')[2]).toEqual([
    { fOmcOrderItem: 1, verifyCode: '123456' },
    { fOmcOrderItem: 2, verifyCode: '123456' },
  ]);
  expect([shown('校验成功'), shown('请输入验证码'), sent(verifying).length]).toEqual([1, 0, 2]);
});

test('the code of a group is cancelled only after the user has confirmed it', async () => {
  await press('验证中');
  await press('取消验证码');
  expect(sent('cancelVerifyCodeBatch')).toEqual([]);
  await press('确定');
  // Lines of one group can belong to different orders, here 20417300 and 300, so each entry names
  // its own.
  expect(sentBatch('cancelVerifyCodeBatch')).toEqual([
    [
      { fOmcOrderItem: 1, fMallOrder: 20417300 },
      { fOmcOrderItem: 2, fMallOrder: 300 },
    ],
  ]);
  expect(shown('取消成功')).toBe(1);
});
