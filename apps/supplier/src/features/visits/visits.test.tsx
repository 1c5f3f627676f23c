/*
 * Checks the visit feature from its pure helpers up to whole screens. The screens run against
 * `answerServers`, which takes an answer or a function for each path and returns the list of
 * requests made, so a test can assert both what is displayed and what was sent. `open` prepares
 * the list screen for the tests of a day's visits. Timers are fake, so time passes only when a
 * test advances it, and each press is wrapped in `act` so that promises settle before the next
 * assertion.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type History, type LifeCycle, storage } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { createRef } from 'react';
import { FlatList } from 'react-native';
import { GetDateStr } from '../../core/format/dates';
import { answerServers } from '../../core/server/testing';
import { readFacts } from '../../ui/testing';
import { Uploader } from '../../ui/upload/Uploader';
import { unansweredWords } from '../../ui/useSubmit';
import type { VisitTask } from './api';
import { moneyLeft, moneyOf, moneyTyped } from './dealMoney';
import { dayStateOf } from './states';
import { Visit } from './Visit';
import { VisitDeal } from './VisitDeal';
import { VisitDealDetail } from './VisitDealDetail';
import { VisitUnDeal } from './VisitUnDeal';
import { watermarkLines, watermarkText } from './watermark';

// Jest hoists this call above the imports, so the screens get the mocked clients although they are
// imported earlier in the text.
jest.mock('../../core/server/clients');
beforeEach(() => jest.useFakeTimers());

/**
 * Only these two methods exist. The cast hides that from the compiler, so a screen that calls
 * another one fails at run time.
 */
const newHistory = () => ({ push: jest.fn(), goBack: jest.fn() }) as unknown as jest.Mocked<History>;

// The columns are the typed text, what the field shows, what it shows without the focus, and the
// amount. "12.3456" has four decimals and is emptied, whereas "." passes the pattern but holds no
// digit, so it disappears when the focus is lost and counts as 0.
test.each([
  ['20.08', '20.08', '20.08', 20.08],
  ['20.0', '20.0', '20', 20],
  ['01', '1', '1', 1],
  ['5.', '5.', '5', 5],
  ['.5', '.5', '0.5', 0.5],
  ['12.345', '12.345', '12.345', 12.345],
  ['12.3456', '', '', 0],
  ['1,2', '', '', 0],
  ['.', '.', '', 0],
  ['0.', '0.', '0', 0],
])('typing %s shows %s, then %s without the focus: %d yuan', (text, shown, left, money) => {
  // The other two functions get the shown text, not the typed one, because that is what the field
  // holds by then.
  expect(moneyTyped(text)).toBe(shown);
  expect(moneyLeft(shown)).toBe(left);
  expect(moneyOf(shown)).toBe(money);
});

test('a day is over, today, or still to come', () => {
  // A fixed today keeps the test independent of the clock.
  const at = (date: string) => dayStateOf(date, '2026-03-01').text;
  expect(['2026-02-28', '2026-03-01', '2026-03-02'].map(at)).toEqual(['已结束', '进行中', '未开始']);
});

test('the watermark covers the phone', () => {
  const usual = { rotate: 335, txtSpace: 100, txtOriginY: 0, txtFont: 13 };
  // With 335 degrees the tilt is 25. The gap is 100 + 2 * 13 = 126, the step 126 / cos 25° ≈
  // 139.03, and (375 + 667) / 139.03 ≈ 7.5 rounds up to 8, plus one line makes 9. The shift of
  // about 58.8 rounds up to 59, and with half the font size each line moves 65.5 to the left:
  // 187.5 becomes 122.
  const lines = watermarkLines({ canvasWidth: 375, canvasHeight: 667, ...usual });
  expect(lines).toHaveLength(9);
  expect(lines.slice(0, 2)).toEqual([
    { x: 187.5, y: 0 },
    { x: 122, y: 100 },
  ]);
  // An inline space of 3 adds two spaces, since the function subtracts one.
  expect(watermarkText('甲', 3, 2)).toBe('甲  甲  ');
});

test('after a refused deal the fields stay filled; after an accepted one a message shows and the screen closes', async () => {
  const history = newHistory();
  // While true, the server refuses the deal. The test switches it off later to send the same
  // fields again.
  let isFull = true;
  const calls = answerServers({
    '/visit'() {
      if (isFull) throw { ret: 0, error: { message: '该拜访已登记' } };
      return null;
    },
  });
  render(
    <PortalHost>
      <VisitDeal history={history} params={{ taskID: 7 }} />
    </PortalHost>,
  );
  const submit = () => act(async () => void fireEvent.press(screen.getByText('提交')));
  await submit();
  // Once in the message and once beside the field.
  expect(screen.getAllByText('成交金额不能为空或者0')).toHaveLength(2);
  fireEvent.changeText(screen.getByPlaceholderText('0.00'), '20.08');
  await submit();
  expect(screen.getByText('请上传商户下单完成页')).toBeTruthy();
  expect(screen.getByText('请拍照或上传商户下单完成页 请上传图片')).toBeTruthy();
  // Calls the uploader's callback directly, as if a picture had been uploaded.
  act(() => screen.UNSAFE_getByType(Uploader).props.onChange?.('photo-1'));
  expect(screen.queryByText('请上传图片', { exact: false })).toBeNull();
  await submit();
  expect(screen.getAllByText('请输入备注信息')).toHaveLength(2);
  const tooLong = '好'.repeat(101);
  fireEvent.changeText(screen.getByLabelText('备注'), tooLong);
  await submit();
  expect(screen.getAllByText('备注最多100字')).toHaveLength(2);
  // The overlong remark is still in its field, and none of the failed checks has sent a request.
  expect([screen.getByDisplayValue(tooLong), calls]).toEqual([expect.anything(), []]);

  fireEvent.changeText(screen.getByLabelText('备注'), '先订一周');
  await submit();
  expect(screen.getByText('该拜访已登记')).toBeTruthy();
  expect(screen.getByDisplayValue('20.08')).toBeTruthy();
  expect(screen.getByDisplayValue('先订一周')).toBeTruthy();

  isFull = false;
  await submit();
  // The button carries this text during the second between the success and the closing. Pressing
  // it must not send the deal again, which the count of two calls below confirms: one refused, one
  // accepted.
  await act(async () => void fireEvent.press(screen.getByText('请稍候…')));
  expect(history.goBack).not.toHaveBeenCalled();
  // Matches the one-second wait in `useVisitRecord`, after which the screen goes back.
  await act(async () => jest.advanceTimersByTime(1000));
  expect(history.goBack).toHaveBeenCalledTimes(1);
  expect(calls).toHaveLength(2);
  // The amount is sent as a number, not as the typed text.
  expect(calls[1]).toEqual({
    path: '/visit',
    id: 7,
    dealMoney: 20.08,
    imageUrl: 'photo-1',
    remark: '先订一周',
  });
});

describe('the visits of a day', () => {
  const task = (id: number, more: Partial<VisitTask> = {}): VisitTask => ({
    id,
    merchantName: `商户${id}`,
    visitStatus: 0,
    dealStatus: 0,
    ...more,
  });
  // Six rows fill exactly one page, the `limit` in `useVisits`.
  const firstPage = Array.from({ length: 6 }, (_, at) => task(at + 1));

  // Opens the list screen. `agreed` is what storage returns for the accepted letter, and null
  // makes the letter appear. `answers` is spread last, so a test can replace the default answer of
  // a path.
  async function open(agreed: unknown, answers: Record<string, unknown> = {}) {
    jest
      .spyOn(storage, 'getItem')
      .mockImplementation(async key => (key === 'agreeLaw' ? agreed : null) as never);
    const keep = jest.spyOn(storage, 'setItem').mockResolvedValue();
    const history = newHistory();
    const ref = createRef<LifeCycle>();
    const calls = answerServers({
      '/visits': ({ offset }: { offset: number }) => (offset === 0 ? firstPage : [task(7)]),
      '/visit/info': { sum: 7 },
      '/visitDaysTask': [],
      ...answers,
    });
    render(
      <PortalHost>
        <Visit ref={ref} history={history} params={{}} />
      </PortalHost>,
    );
    // Lets the storage read and the first requests settle.
    await act(async () => {});
    // 900 + 600 = 1500 of 1520, so the list has stopped 20 above its end.
    const atEnd = {
      contentOffset: { y: 900 },
      layoutMeasurement: { height: 600 },
      contentSize: { height: 1520 },
    };
    return {
      history,
      ref,
      keep,
      // `at` picks one of several equal texts, such as the same button in different rows.
      press: (text: string, at = 0) => act(async () => fireEvent.press(screen.getAllByText(text)[at]!)),
      scrollToEnd: () =>
        act(async () => screen.UNSAFE_getByType(FlatList).props.onMomentumScrollEnd({ nativeEvent: atEnd })),
      // The offsets of the list requests in order, which show the pages that were asked for.
      asked: () => calls.filter(({ path }) => path === '/visits').map(({ offset }) => offset),
      calls,
    };
  }

  test('no request is sent before the user has accepted the letter', async () => {
    const { press, asked, keep, history } = await open(null);
    expect(asked()).toEqual([]);
    await press('取消');
    expect(history.goBack).toHaveBeenCalled();
    expect(keep).not.toHaveBeenCalled();
    // The first screen must be gone before the second is opened with its own storage and server.
    screen.unmount();

    const again = await open(null);
    await again.press('同意');
    expect(again.keep).toHaveBeenCalledWith('agreeLaw', true);
    expect(again.asked()).toEqual([0]);
  });

  test('scrolling loads pages until all of the day’s visits are there; after a failed page only 重试 loads more', async () => {
    const whole = await open('true');
    await whole.scrollToEnd();
    // By now 6 + 1 rows equal the day's sum of 7, so this scroll must ask for nothing.
    await whole.scrollToEnd();
    expect(whole.asked()).toEqual([0, 6]);
    expect(screen.getByText('商户7')).toBeTruthy();
    screen.unmount();

    let isLost = true;
    const failing = await open('true', {
      '/visit/1': task(1),
      '/visits'({ offset }: { offset: number }) {
        if (offset > 0 && !isLost) return [task(7)];
        if (offset > 0) throw { ret: 0, error: { message: '稍后再试' } };
        return firstPage;
      },
    });
    await failing.scrollToEnd();
    // After a failed page `reachEnd` does nothing, so the offsets stay the same.
    await failing.scrollToEnd();
    expect(failing.asked()).toEqual([0, 6]);
    expect(screen.getByText('商户1')).toBeTruthy();
    isLost = false;
    // Reloading a single row doesn't load the next page.
    await failing.press('到店签到');
    await failing.press('加载失败，点击重试');
    // The second 6 comes from the retry, which asks for the failed page again.
    expect(failing.asked()).toEqual([0, 6, 6]);
    expect(screen.getByText('商户7')).toBeTruthy();
  });

  test('the next page also loads when the day’s figures have failed', async () => {
    const lost = () => {
      throw new Error('offline');
    };
    const { scrollToEnd, asked } = await open('true', { '/visit/info': lost });
    await scrollToEnd();
    // Without a sum, `reachEnd` compares the rows with infinity and goes on loading.
    expect(asked()).toEqual([0, 6]);
    expect(screen.getByText('商户7')).toBeTruthy();
  });

  test('after sign-ins under the filter 未拜访, the next page skips no merchant', async () => {
    // Plays the server's data: a sign-in replaces an entry, and later list requests filter the
    // changed entries.
    const tasks = Array.from({ length: 9 }, (_, at) => task(at + 1));
    const signIn = (at: number) => () => {
      tasks[at] = task(at + 1, { visitStatus: 1 });
    };
    const { press, scrollToEnd } = await open('true', {
      '/visits': ({ visitStatus, offset }: { visitStatus?: number; offset: number }) =>
        tasks.filter(one => [undefined, one.visitStatus].includes(visitStatus)).slice(offset, offset + 6),
      '/visit/info': { sum: 9 },
      ...Object.fromEntries(
        [0, 1].flatMap(at => [
          [`/visit/${at + 1}`, () => tasks[at]],
          [`/visit/${at + 1}/signIn`, signIn(at)],
        ]),
      ),
    });
    await press('全部');
    await press('未拜访');
    // Each press hits the first button still offering a sign-in. After visit 1 has moved on, that
    // is the button of visit 2.
    for (const _visit of tasks.slice(0, 2)) await press('到店签到');
    // The message doesn't block touches.
    expect(screen.getByTestId('toast').props.pointerEvents).toBe('none');
    // Two of the six loaded rows have left the filter, so the offset is 6 - 2 = 4. The server now
    // lists visits 3 to 9, and from index 4 it returns 7, 8 and 9. An offset of 6 would return
    // only 9.
    await scrollToEnd();
    expect(screen.getAllByText(/^商户\d$/).map(({ props }) => props.children)).toEqual(
      tasks.map(({ merchantName }) => merchantName),
    );
  });

  test('when the user returns from recording a deal, only its row changes', async () => {
    const merchant = {
      merchantAddress: '南街1号',
      merchantTypeName: '火锅',
      registerContactPerson: '王芳',
      visitSkill: '主推番茄',
    };
    const done = task(1, { visitStatus: 2, ...merchant });
    // The list still has the visit without its deal, while the detail request already knows it.
    // The deal can thus reach the row only through the reload of that row.
    const { press, history, ref } = await open('true', {
      '/visits': [done, task(2)],
      '/visit/1': { ...done, dealStatus: 1, dealMoney: 20.08, imageUrl: 'photo-1', remark: '先订一周' },
      '/visit/info': { sum: 7, finishedSum: 3, complateRate: '43%', dealAmount: 60.5, orderCount: 2 },
    });
    expect(readFacts()).toMatchObject({
      3: '已拜访商户数',
      '43%': '完成率',
      7: '计划拜访数',
      '60.50': '成交总金额',
      2: '成交数量',
      店铺地址: '南街1号',
      商户特性: '火锅',
      注册商户: '王芳',
      王芳: '主推番茄',
      [GetDateStr()]: '进行中',
    });
    await press('成交', 0);
    expect(history.push).toHaveBeenCalledWith('VisitDeal', { taskID: 1 });
    // Plays the return from the deal screen, upon which the last tapped visit is loaded again.
    await act(async () => ref.current?.componentDidAppear?.());
    // The second visit still offers its sign-in, so its row was left alone.
    expect(screen.getByText('到店签到')).toBeTruthy();
    await press('成交金额：￥20.08');
    // Hands the pushed parameters to the detail screen, which must be able to show the deal from
    // them.
    const [, deal] = history.push.mock.lastCall!;
    render(<VisitDealDetail history={history} params={deal as object} />);
    expect(readFacts()).toMatchObject({ 商户下单金额: '￥20.08', 备注: '先订一周' });
  });

  // A lost step is thrown on to `useSubmit`, while a refused one is reported by `goOn` itself.
  // Either way the row is loaded again, and its status 1 from the server replaces the sign-in
  // button.
  test.each([
    ['lost', { isUnanswered: true }, unansweredWords],
    ['refused', { ret: 0, error: { message: '拜访状态已更新' } }, '拜访状态已更新'],
  ])('when a step is %s, a message says so, and its row reloads', async (_, failure, told) => {
    const { press } = await open('true', {
      '/visits': [task(1)],
      '/visit/1': task(1, { visitStatus: 1 }),
      '/visit/1/signIn'() {
        throw failure;
      },
    });
    await press('到店签到');
    expect(screen.getByText(told)).toBeTruthy();
    expect(screen.getByText('拜访完成')).toBeTruthy();
  });

  // After an accepted step the row's status is raised locally, from 0 to 1 and then to 2, so the
  // next button doesn't depend on the reload.
  test.each([
    ['fails', () => Promise.reject(new Error('offline'))],
    ['doesn’t end', () => new Promise(() => {})],
  ])('no taken step is offered again when the row’s reload %s', async (_, reload) => {
    const { press, history, ref, calls } = await open('true', {
      '/visits': [task(1)],
      '/visit/1': reload,
      '/visit/1/signIn': '签到成功',
      '/visit/1/finish': '拜访已完成',
      '/visit/1/unDeal': null,
    });
    await press('到店签到');
    await press('拜访完成');
    // The slash at the end leaves out the reloads of the row, whose path is just `/visit/1`.
    const sent = calls.map(({ path }) => path).filter(path => path.startsWith('/visit/1/'));
    expect(sent).toEqual(['/visit/1/signIn', '/visit/1/finish']);
    // The next `render` makes `screen` refer to the new screen, so the list is kept under its own
    // name.
    const list = screen;
    expect(list.getByText('成交')).toBeTruthy();
    render(<VisitUnDeal history={history} params={{ taskID: 1 }} />, { wrapper: PortalHost });
    fireEvent.changeText(screen.getByLabelText('备注'), '无意向');
    await act(async () => void fireEvent.press(screen.getByText('提交')));
    await act(async () => ref.current?.componentDidAppear?.());
    // The row learned the outcome from the `visitRecorded` event, since no reload has succeeded.
    expect([list.queryByText('成交'), list.getByText('未成交')]).toEqual([null, expect.anything()]);
  });

  test('after 到店签到, a late answer to an older question doesn’t offer it again', async () => {
    // Holds the open detail requests in the order they were asked, so the test can answer them in
    // reverse.
    const answers: ((visit: VisitTask) => void)[] = [];
    const { press, ref } = await open('true', {
      '/visits': [task(1)],
      '/visit/1': () => new Promise(resolve => answers.push(resolve)),
      '/visit/1/signIn': '签到成功',
    });
    const answer = (at: number, visitStatus: number) =>
      act(async () => answers[at]!(task(1, { visitStatus })));
    await press('到店签到');
    await act(async () => ref.current?.componentDidAppear?.());
    await answer(1, 1);
    // The older question is no longer the one kept for this visit, so its status 0 is ignored.
    await answer(0, 0);
    expect([screen.queryByText('到店签到'), screen.getByText('拜访完成')]).toEqual([null, expect.anything()]);
  });

  test('the day’s figures show -- until they arrive; a missing figure shows 0', async () => {
    // Replaced by the promise's `resolve` as soon as the figures are requested.
    let answer = (_figures: object) => {};
    await open('true', { '/visit/info': () => new Promise(resolve => (answer = resolve)) });
    expect(screen.getAllByText('--')).toHaveLength(5);
    await act(async () => answer({ finishedSum: null, complateRate: '20%' }));
    // Four of the five figures are null or absent and show 0. The fifth is the rate of 20%.
    expect([screen.getAllByText('0').length, screen.queryByText('--')]).toEqual([4, null]);
    expect(screen.getByText('商户1')).toBeTruthy();
  });

  test('a day without visits says so', async () => {
    // The list request still answers with six visits. The sum of 0 alone makes the screen show
    // none.
    await open('true', { '/visit/info': { sum: 0 } });
    expect(screen.getByText('今日无任务')).toBeTruthy();
    expect(screen.getByText(GetDateStr())).toBeTruthy();
    expect(screen.queryByText('商户1')).toBeNull();
  });
});
