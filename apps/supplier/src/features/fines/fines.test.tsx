/*
 * Tests the fines and breaches through what a supplier sees and presses, and through the calls
 * that reach the server. `answerServers` sets the answers by path and returns a log of the calls,
 * which many tests count to prove that nothing is sent twice. The clock is fake, so a test must
 * call `pass` before an answer or a timer shows on the screen. Pages and the list talk through
 * `DeviceEventEmitter`, so some tests draw both or send the events themselves.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History, LifeCycle } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { createRef } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { answerServers } from '../../core/server/testing';
import { readFacts } from '../../ui/testing';
import { ImageUploader } from '../../ui/upload/ImageUploader';
import { Appeal } from './Appeal';
import { AppealDetail } from './AppealDetail';
import type { FineRecord } from './api';
import { type AppealDraft, emptyAppeal, rulesOf } from './appealForm';
import type { BreachRecord } from './breaches/api';
import { BreachCard } from './breaches/BreachCard';
import { appealResult, evidenceOf } from './breaches/breaches';
import { StatisticalFineOrder } from './breaches/StatisticalFineOrder';
import { FineCard } from './FineCard';
import { appealed } from './fineStates';
import { PunishDetail } from './PunishDetail';
import { SupplierPunish } from './SupplierPunish';

// Jest moves this call above the imports, so the components already load with the mocked module.
jest.mock('../../core/server/postMethod');

/**
 * Months count from 0, so this is local midnight on 1 March 2026. It is in seconds, like the times
 * in the records, whereas Jest's clock takes milliseconds.
 */
const now = new Date(2026, 2, 1).getTime() / 1000;
// Sets the clock anew for each test, so a test that moves the time doesn't affect the next one.
beforeEach(() => jest.useFakeTimers({ now: now * 1000 }));

/**
 * The cast is needed because the object has just these four methods. Each call makes new mocks, so
 * their counts start at zero.
 */
const newHistory = () =>
  ({
    push: jest.fn(),
    replace: jest.fn(),
    goBack: jest.fn(),
    setPreventBack: jest.fn(),
  }) as unknown as jest.Mocked<History>;
const draw = (element: React.ReactElement) => render(<PortalHost>{element}</PortalHost>);
/**
 * Even with 0 milliseconds this lets pending promises settle, and `act` applies the state changes
 * that follow. Without it an answer from the server isn't drawn yet when the test looks.
 */
const pass = (time = 0) => act(() => jest.advanceTimersByTimeAsync(time));
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass();
};
/**
 * By default the fine waits for an answer (status 2, item status 1) and reads 罚款100元，扣2分. Tests
 * pass just the fields that matter to them.
 */
const fine = (more: Partial<FineRecord> = {}): FineRecord => ({
  deductionNo: 'FK1',
  fineId: 8,
  deductionStatus: 2,
  itemStatus: 1,
  deductionMoney: 100,
  deductionNum: 2,
  ...more,
});
/**
 * Month 1 is February: `february(3, 9)` is 3 February, 09:00 local time, in seconds.
 */
const february = (day: number, hour = 0) => new Date(2026, 1, day, hour).getTime() / 1000;
/** What a fine was imposed for. */
const cause: Partial<FineRecord> = {
  sourceFromStr: '手动罚单',
  typeName: '送货晚点',
  groupName: '配送',
  skuName: '番茄',
  globalWareName: '一号仓',
  creator: '李巡检',
  deductionDesc: '晚到两小时',
  gatherTypeStr: '现金',
  cityName: '北京',
  deductionDate: february(1),
  cT: february(2),
  appealCt: february(3, 9),
  approvalDate: february(4),
};
const causeRead = {
  创建人: '李巡检',
  发生日期: '2026/02/01',
  处罚类型: '送货晚点',
  处罚原因: '晚到两小时',
};
/**
 * The server has answered and said no, so the outcome is known. With `lost` it isn't: the work may
 * have been done.
 */
const refusal = { ret: 0, error: { msg: '罚单状态已变化' } };
/**
 * A function, so that the rejection arises when a call asks for it. A promise rejected in advance
 * could be reported as unhandled before any test used it.
 */
const lost = () => Promise.reject({ isUnanswered: true });

describe('a fine in the list', () => {
  const steps = { onAppeal() {}, onConfirm() {}, onAppealDetail() {}, onFineDetail() {} };

  // The second row has its codes as text: the state is looked up by a joined key such as "7 1", so
  // text and numbers must give the same result. The last row is a pair without a state and expects
  // neither a badge nor a button.
  test.each([
    [2, 1, '待确认', ['申诉', '确认']],
    ['7', '1', '申诉中', ['申诉详情']],
    [4, 5, '申诉成功', ['申诉详情', '罚款明细']],
    [5, 5, '申诉成功', ['申诉详情', '罚款明细']],
    [6, 5, '申诉失败', ['申诉详情', '罚款明细']],
    [2, 5, '已确认', ['罚款明细']],
    [4, 1, undefined, []],
  ])('of state %s, %s is %s and offers %s', (deductionStatus, itemStatus, badge, offered) => {
    draw(<FineCard fine={fine({ deductionStatus, itemStatus, appealNo: 'SS1' })} index={0} {...steps} />);
    if (badge) expect(screen.getByText(badge)).toBeOnTheScreen();
    // `filter` keeps the order of this list, so the comparison checks which buttons exist, not
    // where they stand. A new row in the table must name its buttons in this order.
    const names = ['申诉', '确认', '申诉详情', '罚款明细'];
    expect(names.filter(name => screen.queryByRole('button', { name }))).toEqual(offered);
    expect(screen.getByText('创建日期：')).toBeOnTheScreen();
    // None of these fines has an `appealDeadline`, so no countdown may show.
    expect(screen.queryByText(/后自动确认/)).toBeNull();
  });

  test('offers 申诉详情 only when the number of its new appeal is known', () => {
    // `appealed` clears the old number. The badge therefore changes while the button has no appeal
    // to open.
    draw(<FineCard fine={appealed(fine({ appealNo: 'withdrawn' }))} index={0} {...steps} />);
    expect(screen.getByText('申诉中')).toBeOnTheScreen();
    expect(screen.queryByText('申诉详情')).toBeNull();
  });

  test('shows why it was imposed, and since when it has been appealed', () => {
    draw(<FineCard fine={fine({ ...cause, deductionStatus: 7 })} index={0} {...steps} />);
    // The fine's dates all differ, so a mix-up would show: 创建日期 comes from `cT`, 2 February, and
    // not from `deductionDate`, 1 February.
    expect(readFacts()).toMatchObject({
      '罚款100元，扣2分': '申诉中',
      手动罚单: '送货晚点',
      SKU: '番茄',
      创建日期: '2026/02/02',
      仓库: '一号仓',
      申诉时间: '2026/02/03 09:00:00',
    });
  });

  test('promises no more time than is left, also after the phone has slept', async () => {
    // 93,784 seconds are 86,400 + 7,200 + 180 + 4, hence one day, two hours, three minutes and
    // four seconds.
    draw(<FineCard fine={fine({ appealDeadline: now + 93_784 })} index={0} {...steps} />);
    expect(screen.getByText('1天2小时3分4秒')).toBeOnTheScreen();
    // Moves the clock by a day without running any timer, as when the phone sleeps. After one more
    // second 93,784 − 86,401 = 7,383 seconds are left. A countdown that took off one second per
    // tick would still show a day.
    jest.setSystemTime((now + 86_400) * 1000);
    await pass(1000);
    expect(screen.getByText('0天2小时3分3秒')).toBeOnTheScreen();
    // Now the deadline has passed, and the countdown must stop at zero instead of going negative.
    jest.setSystemTime((now + 100_000) * 1000);
    await pass(1000);
    expect(screen.getByText('0天0小时0分0秒')).toBeOnTheScreen();
  });
});

describe('the list of fines', () => {
  const open = async (confirm: unknown = { ret: 1 }) => {
    const calls = answerServers({
      '/deduction/query': { rows: [fine()] },
      '/deduction/confirm': confirm,
    });
    const ref = createRef<LifeCycle>();
    draw(<SupplierPunish ref={ref} history={newHistory()} params={{}} />);
    await pass();
    // `paths` empties the log as it reads it, so it gives the calls since the last reading. It
    // changes the same array as `calls`. Of "/deduction/query" it keeps "query".
    return { ref, paths: () => calls.splice(0).map(({ path }) => path.split('/')[2]), calls };
  };

  test('loads whole days and one source, and reloads when a return has been answered', async () => {
    const { calls } = await open();
    const day = (text: string) => new Date(`${text}T00:00:00`).getTime() / 1000;
    // The default window begins 30 days before 1 March, which is 30 January as February 2026 has
    // 28 days. Both ends are local midnights, and an empty source stands for all sources.
    const asked = { page: 1, startTime: day('2026-01-30'), endTime: day('2026-03-01'), sourceFrom: '' };
    expect(calls).toEqual([expect.objectContaining(asked)]);
    fireEvent.press(screen.getByRole('button', { name: '全部' }));
    fireEvent.press(screen.getByRole('radio', { name: '手动罚单' }));
    await pass();
    expect(calls[1]).toMatchObject({ sourceFrom: '0' });
    act(() => DeviceEventEmitter.emit('refresh'));
    await pass();
    expect(calls).toHaveLength(3);
    // Once unmounted, the list must have given up its listener. Otherwise the event below would
    // cause a fourth call.
    screen.unmount();
    DeviceEventEmitter.emit('refresh');
    expect(calls).toHaveLength(3);
  });

  test('reloads after a fine’s own page and after a while in the background; the rows stay meanwhile', async () => {
    const { ref, paths } = await open();
    // Throws away the first load, so that the loop counts just the reloads.
    paths();
    for (const comeBack of [
      () => ref.current?.componentReceiveResult?.({ index: 0 } as never),
      () => ref.current?.componentDidAppear?.({ wasAway: true }),
    ]) {
      act(() => void comeBack());
      // Checked before `pass`, while the reload is still unanswered: the old row must not vanish
      // in the meantime.
      expect(screen.getByText('罚款100元，扣2分')).toBeOnTheScreen();
      await pass();
      expect(paths()).toEqual(['query']);
    }
  });

  // Whatever the answer, one confirmation is followed by one reload. A refused or lost one needs
  // the reload as well, since the fine's real state may differ from the row.
  test.each([
    ['taken', ['confirm', 'query'], { ret: 1 }],
    ['refused', ['confirm', 'query'], refusal],
    ['lost', ['confirm', 'query'], lost],
  ])('a confirmation is sent once; when it is %s, the calls are %s', async (_name, expected, answer) => {
    const { paths } = await open(answer);
    paths();
    await press('确认');
    expect(screen.getByText(/将不能进行申诉/)).toBeOnTheScreen();
    const sure = screen.getByText('确定');
    // Two presses with no time between them stand for a double tap before the first call is
    // answered. The third press comes after the answer.
    fireEvent.press(sure);
    fireEvent.press(sure);
    await pass();
    fireEvent.press(sure);
    await pass();
    expect(paths()).toEqual(expected);
  });

  test('fines can be answered while the list reloads, each of them once', async () => {
    const rows = [fine(), fine({ deductionNo: 'FK2' })];
    // Collects the `resolve` of each load, so the test decides when and in which order the loads
    // are answered.
    const loads: ((answer: object) => void)[] = [];
    answerServers({
      '/deduction/query': () => new Promise(resolve => loads.push(resolve)),
      '/deduction/confirm': { ret: 1 },
    });
    draw(<SupplierPunish history={newHistory()} params={{}} />);
    loads[0]?.({ rows });
    await pass();
    // Starts the second load and leaves it open while the first fine is confirmed.
    act(() => DeviceEventEmitter.emit('refresh'));
    fireEvent.press(screen.getAllByRole('button', { name: '确认' })[0]!);
    await pass();
    fireEvent.press(screen.getByText('确定'));
    await pass();
    // This load began before the confirmation, so its rows are outdated.
    loads[1]?.({ rows });
    // By then the dialog has gone.
    await pass(1000);
    expect(screen.getByText('已确认')).toBeOnTheScreen();
    // The first fine has lost its two buttons although the late rows still call it unanswered; the
    // two that remain belong to FK2. The pattern is anchored so that 申诉详情 doesn't count.
    expect(screen.getAllByRole('button', { name: /^(确认|申诉)$/ })).toHaveLength(2);
  });
});

/**
 * Calls the uploader's `onChange` as if the uploads had just ended, with the last one first and
 * then the whole list. The lookup throws unless exactly one uploader is drawn.
 */
const pickPictures = (...fids: string[]) => {
  const uploads = fids.map(fid => ({ path: `http://${fid}`, data: { fid } }));
  act(() => screen.UNSAFE_getByType(ImageUploader).props.onChange?.(uploads.at(-1), uploads));
};

const appealedFine = fine({ deductionStatus: 7, appealNo: 'SS1' });

test.each<[string, FineRecord, React.ReactElement, () => Promise<void>, string]>([
  [
    'confirmed',
    fine(),
    <PunishDetail key="page" history={newHistory()} params={fine()} />,
    async () => {
      // The list is drawn before the page, so button 0 belongs to its row and button 1 to the
      // page.
      fireEvent.press(screen.getAllByRole('button', { name: '确认' })[1]!);
      await pass();
      fireEvent.press(screen.getByText('确定'));
      await pass();
    },
    '已确认',
  ],
  [
    'appealed',
    fine(),
    <Appeal key="page" history={newHistory()} params={fine()} />,
    async () => {
      fireEvent.changeText(screen.getByLabelText('申诉原因'), '高速封路');
      pickPictures('p1');
      await press('提交申诉');
    },
    '申诉中',
  ],
  [
    'whose appeal was withdrawn',
    appealedFine,
    <AppealDetail key="page" history={newHistory()} params={appealedFine} />,
    () => press('撤销申诉'),
    '待确认',
  ],
])('a fine %s on its own page changes in the list at once', async (_how, row, page, answer, badge) => {
  // The query keeps answering with the old row, so a reload alone couldn't bring the new badge.
  answerServers({
    '/deduction/query': { rows: [row] },
    '/appeal/get': { status: 1 },
    '/deduction/confirm': { ret: 1 },
    '/appeal/add': null,
    '/appeal/revert': null,
  });
  draw(
    <>
      <SupplierPunish history={newHistory()} params={{}} />
      {page}
    </>,
  );
  await pass();
  // Proves that the badge isn't there beforehand; otherwise the last check could pass without any
  // change.
  expect(screen.queryByText(badge)).toBeNull();
  await answer();
  expect(screen.getByText(badge)).toBeOnTheScreen();
});

// Each change is laid over a valid draft, so a row breaks one rule at most. 201 characters are one
// too many, and a blank after the digit is refused while leading zeros are not. The last row shows
// that the amount doesn't matter unless the outcome is `adjust`.
test.each<[string | undefined, Partial<AppealDraft>]>([
  ['请填写申诉原因', { appealReason: '' }],
  ['申诉原因最多200字', { appealReason: '长'.repeat(201) }],
  ['必须上传附件', { pictures: [] }],
  ['请填写调整的扣款金额', { outcome: 'adjust' }],
  ['扣款金额只能为正整数', { outcome: 'adjust', modifyMoney: '1.5' }],
  ['扣款金额只能为正整数', { outcome: 'adjust', modifyMoney: '1 ' }],
  [undefined, { outcome: 'adjust', modifyMoney: '007' }],
  [undefined, { outcome: 'revert', modifyMoney: '1.5' }],
])('%s: a draft with %j', (mistake, change) => {
  const draft = { ...emptyAppeal, appealReason: '已报备', pictures: ['a'], ...change };
  // The first broken rule gives the message, so the order of the rules counts. For a valid draft
  // `find` gives `undefined`, as the table expects.
  expect(rulesOf(draft).find(([isBroken]) => isBroken)?.[1]).toBe(mistake);
});

test('a refused appeal keeps the typed texts, and an accepted one goes back to the list', async () => {
  // The server's answer is read anew at each call, so changing this variable turns the refusal
  // into acceptance.
  let answer: unknown = refusal;
  const calls = answerServers({ '/deduction/appeal/add': () => answer });
  const history = newHistory();
  draw(<Appeal history={history} params={{ ...fine(cause), appealDeadline: now + 93_784, index: 3 }} />);
  expect(readFacts()).toMatchObject({
    ...causeRead,
    确认时间: '1天2小时3分4秒',
    处罚编号: 'FK1',
    处罚结果: '罚款100元，扣2分',
    处罚类型归属: '配送',
  });
  // This press fails on the empty reason and must send nothing: the three presses in this test
  // make two calls.
  await press('提交申诉');
  expect(screen.getByText('申诉原因 请填写，最多200字')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('申诉原因'), '高速封路');
  pickPictures('p1', 'p2');
  fireEvent.press(screen.getByRole('radio', { name: '接受扣分但调整扣款' }));
  // Full-width digits, as a Chinese keyboard can type them. The request must carry a plain "60".
  fireEvent.changeText(screen.getByLabelText('调整的扣款金额'), '６０');
  await press('提交申诉');
  expect(history.goBack).not.toHaveBeenCalled();
  expect(screen.getByLabelText('申诉原因')).toHaveDisplayValue('高速封路');

  answer = null;
  await press('提交申诉');
  // The index from `params` goes back to the list unchanged, in a single call.
  expect(history.goBack.mock.calls).toEqual([[{ index: 3 }]]);
  expect(calls).toHaveLength(2);
  expect(calls[1]).toMatchObject({
    deductionNo: 'FK1',
    deductionId: 8,
    picPath: 'p1;p2',
    appealReason: '高速封路',
    modifyMoney: '60',
    appealType: 2,
  });
});

/** An appeal, and the result of its review. */
const appeal = {
  deductionNo: 'FK1',
  beforeApprovalDeductionMoney: 120,
  beforeApprovalDeductionScore: 3,
  afterApprovalDeductionMoney: 100,
  afterApprovalDeductionScore: 2,
  createName: '王芳',
  cT: february(5),
  appealReason: '高速封路',
  approvalDate: february(6, 9),
  appealType: 1,
  appealTypeName: '撤销处罚',
};

describe('an appeal', () => {
  // Fields in `record` override those of `appeal`. `reverts` and `loads` count when they are
  // called, so a test can ask again after each step.
  const open = async (record: object, revert: unknown = null) => {
    const calls = answerServers({ '/appeal/get': { ...appeal, ...record }, '/appeal/revert': revert });
    const history = newHistory();
    draw(<AppealDetail history={history} params={{ ...fine({ ...cause, appealNo: 'SS1' }), index: 1 }} />);
    await pass();
    const count = (name: string) => calls.filter(({ path }) => path.endsWith(name)).length;
    return { history, reverts: () => count('revert'), loads: () => count('get') };
  };

  test('is withdrawn once, and the page leaves after the message', async () => {
    const { history, reverts } = await open({ status: 1, appealType: 2, appealTypeName: '调整扣款' });
    // The record has no amount for the wanted adjustment, and the text then says 0元.
    expect(screen.getByText('接受扣分，但调整扣款为0元')).toBeOnTheScreen();
    await press('撤销申诉');
    // The second press comes after the withdrawal has succeeded but before the page has left. It
    // must not send another one.
    await press('撤销申诉');
    expect([reverts(), history.goBack.mock.calls.length]).toEqual([1, 0]);
    await pass(500);
    expect(history.goBack.mock.calls).toEqual([[{ index: 1 }]]);
  });

  test('stays open and loads again when the server refuses the withdrawal', async () => {
    const { history, loads } = await open({ status: 1 }, refusal);
    await press('撤销申诉');
    // Twice the wait after which a successful withdrawal has left the page, so a late `goBack`
    // would be noticed.
    await pass(1000);
    expect([loads(), history.goBack.mock.calls]).toEqual([2, []]);
  });

  test('goes back to the list when the answer to the withdrawal is lost', async () => {
    const { history } = await open({ status: 1 }, lost);
    await press('撤销申诉');
    expect(screen.getByText(/可能已经提交/)).toBeOnTheScreen();
    // No waiting here: with the outcome unknown, the page leaves as soon as the call fails.
    expect(history.goBack.mock.calls).toEqual([[{ index: 1 }]]);
  });

  // Status 7 has no entry among the appeal states, so there is neither a tag nor a result of the
  // review. The text "9" must work like the number.
  test.each([
    [3, '申诉成功', { 审核处理结果: '罚款100元，扣2分', 申诉审核时间: '2026/02/06 09:00:00' }],
    ['9', '申诉失败', { 审核处理结果: '罚款100元，扣2分', 申诉审核时间: '2026/02/06 09:00:00' }],
    [7, undefined, {}],
  ])('of status %s', async (status, tag, review) => {
    await open({ status });
    if (tag) expect(screen.getByText(tag)).toBeOnTheScreen();
    // 处罚结果 has the amounts from before the review, 120 and 3, while 审核处理结果 has those from after
    // it, 100 and 2.
    expect(readFacts()).toMatchObject({
      ...causeRead,
      处罚单号: 'FK1',
      处罚结果: '罚款120元，扣3分',
      处理类型归属: '配送',
      申诉人: '王芳',
      申诉时间: '2026/02/05',
      申诉原因: '高速封路',
      申请处理结果: '撤销处罚',
      ...review,
    });
    // `toMatchObject` ignores additional rows, so the absence of the result needs a check of its
    // own.
    expect(screen.queryByText('审核处理结果') !== null).toBe('审核处理结果' in review);
    expect(screen.queryByText('撤销申诉')).toBeNull();
  });
});

// After a successful appeal the page shows the first penalty and the change: 60 − 100 gives
// -40.00元. An amount of 0 is known and gives -100.00元, but null is missing and gives 0.00元. After
// a failed one it shows the fine's own 60 yuan and 2 points, and no change.
test.each([
  [2, '60', '罚款100元，扣3分', '-40.00元'],
  [3, 0, '罚款100元，扣3分', '-100.00元'],
  [3, null, '罚款100元，扣3分', '0.00元'],
  [4, '60', '罚款60元，扣2分', undefined],
])('a fine whose appeal has status %s and leaves %s yuan', async (status, left, penalty, adjustment) => {
  const amounts = {
    beforeApprovalDeductionMoney: 100,
    beforeApprovalDeductionScore: 3,
    afterApprovalDeductionMoney: left,
  };
  answerServers({ '/appeal/get': { status, ...amounts } });
  const closed = fine({ appealNo: 'SS1', itemStatus: 5, deductionMoney: 60 });
  draw(<PunishDetail history={newHistory()} params={closed} />);
  // Until the appeal has arrived, the page shows a placeholder instead of an amount.
  expect(screen.getByText('--')).toBeOnTheScreen();
  await pass();
  expect(screen.getByText(penalty)).toBeOnTheScreen();
  // The pattern fits a bare amount with two decimals, so the penalty's text can't match it by
  // mistake.
  expect(screen.queryByText(/^-?\d+\.\d\d元$/)?.props.children).toBe(adjustment);
  expect(screen.queryByRole('button', { name: '确认' })).toBeNull();
});

test('the first amount of an appealed fine can be reloaded after a failure', async () => {
  answerServers({ '/appeal/get': lost });
  draw(<PunishDetail history={newHistory()} params={fine({ ...cause, appealNo: 'SS1', itemStatus: 5 })} />);
  await pass();
  // Replaces the lost answer, so that the press on the retry text succeeds.
  answerServers({ '/appeal/get': { ...appeal, status: 2 } });
  await press('加载失败，点击重试');
  // Two records meet here. The fine gives the final 100 yuan and 确认日期, 4 February; the appeal
  // gives the first 120 yuan and 调整日期, 6 February, though both dates come from a field called
  // `approvalDate`. The adjustment is 100 − 120.
  expect(readFacts()).toMatchObject({
    ...causeRead,
    最终处罚结果: '罚款100元 扣2分',
    处罚单号: 'FK1',
    处罚结果: '罚款120元，扣3分',
    SKU: '番茄',
    处罚日期: '2026/02/02',
    处理类型归属: '配送',
    罚单ID: '8',
    确认日期: '2026/02/04',
    调整金额: '-20.00元',
    调整日期: '2026/02/06',
    调整原因: '高速封路',
    收取方式: '现金',
    城市: '北京',
  });
  expect(screen.queryByText('加载失败，点击重试')).toBeNull();
});

test('a breach record shows the result of its appeal and its evidence', () => {
  const reduced = { id: 1, appealStatus: '3', appealDeductionMoney: 12.5, deductionNum: 2 };
  expect(appealResult(reduced)).toBe('罚款12.50元，扣分2分');
  expect(appealResult({ ...reduced, appealDeductionMoney: null })).toBe('罚款0元，扣分2分');
  // `Number(null)` is 0, and neither 0 nor 9 has a text, so the three results are empty.
  expect([0, null, 9].map(appealStatus => appealResult({ id: 1, appealStatus }))).toEqual(['', '', '']);
  // Splitting gives "a", "", "b" and "", and the empty pieces are dropped before the limit of five
  // applies.
  expect(evidenceOf({ id: 1, picPath: 'a;;b;' })).toEqual(['a', 'b']);
  expect(evidenceOf({ id: 1, picPath: 'a;b;c;d;e;f;g' })).toHaveLength(5);
});

test('a breach tells what it cost, and what it was about', () => {
  const breach: BreachRecord = {
    id: 1,
    deductionMoney: 80,
    deductionNum: 4,
    deductionDateStr: '2026-02-07',
    globalWareName: '一号仓',
    typeName: '品质问题',
    type: 4,
    appealStatus: 3,
    appealDeductionMoney: 30,
    deductionDesc: '扣款',
    skuId: 7,
    skuName: '番茄',
    class1Name: '蔬菜',
    class2Name: '茄果',
    qualityDesc: '有压伤',
    appointmentTime: '08:00',
    actualTime: '09:30',
    timeLagStr: '一个半小时',
  };
  const where = { 违约时间: '2026-02-07', 违约仓库: '一号仓', 违约类型: '品质问题' };
  draw(<BreachCard breach={breach} onOpen={() => {}} />);
  // The card writes units after the numbers, 80元 and 4分. The page below shows the same breach as
  // ¥80 and a bare 4.
  expect(readFacts()).toMatchObject({ ...where, 违约金额: '80元', 扣分: '4分' });
  // A new render replaces what `screen` refers to, so the facts of the card don't mix with those
  // of the page.
  draw(<StatisticalFineOrder history={newHistory()} params={breach} />);
  expect(readFacts()).toMatchObject({
    ...where,
    违约金额: '¥80',
    扣分: '4',
    处理意见: '扣款',
    申诉结果: '罚款30.00元，扣分4分',
    SKU名称: '番茄',
    SKUID: '7',
    分类: '蔬菜茄果',
    品质状况描述: '有压伤',
    预计送货时间: '08:00',
    实际收货时间: '09:30',
    迟到时长: '一个半小时',
  });
});
