/*
 * Tests the marketing feature from its small helpers up to whole screens, with canned answers in
 * place of the servers. `answerServers` maps a path to an answer, or to a function that delays or
 * refuses it, and returns the calls that were made. After rendering, an empty async `act` lets the
 * first answers arrive before anything is pressed or read. Timers are fake throughout, so whatever
 * waits for one moves on only when the test runs it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { Alert } from 'react-native';
import { answerServers } from '../../core/server/testing';
import { sessionStores } from '../../core/session/sessionStores';
import { StoreContext, type Stores } from '../../core/session/useStore';
import { readFacts } from '../../ui/testing';
import type { Entered } from './application';
import { mistakeIn, nothingEntered } from './application';
import { MarketingDetail } from './effect/MarketingDetail';
import { merchantColumns } from './effect/MarketingMerchantTab';
import { dayLabel, runsOf } from './effect/phaseChart';
import { MarketApply } from './MarketApply';
import { Marketing } from './Marketing';
import { MarketingStore, wholeActivity } from './MarketingStore';

// Jest lifts these calls above the imports, so the stores and screens get the mocked modules from
// the start.
jest.mock('../../core/server/postMethod');
jest.mock('../../core/server/clients');
beforeEach(() => jest.useFakeTimers());

const send = '/supplierPromotion/addSupplierPromotion';

describe('the application', () => {
  const complete: Entered = {
    ...nothingEntered,
    cities: [{ id: 1, name: '北京' }],
    classes: [{ id: 11, name: '蔬菜' }],
    contactTel: '13800000001',
  };
  // Each case changes a complete application. Those with two mistakes fix the order of the checks:
  // cities before classes, and classes before the phone number.
  test.each<[Partial<Entered>, string | undefined]>([
    [{}, undefined],
    [{ cities: [], classes: [] }, '请选择活动城市'],
    [{ classes: [], contactTel: '' }, '请选择推广品类'],
    [{ contactTel: '138000 0001' }, '请输入正确的电话号码'],
    [{ contactTel: '138000000012' }, '请输入正确的电话号码'],
  ])('%j', (change, message) => expect(mistakeIn({ ...complete, ...change })).toBe(message));

  // Fills in the form and stops just before submitting; `answer` is what the server will say to
  // the application. `sent` is a function so that it looks through the calls at the moment it is
  // asked, not when the form was filled.
  async function fill(answer: unknown) {
    jest.spyOn(Alert, 'alert').mockImplementation(() => {});
    const history = { push: jest.fn() } as unknown as jest.Mocked<History>;
    const calls = answerServers({
      '/supplierRelative/listCityBySupplierBasicId': [
        { id: 1, name: '北京' },
        { id: 2, name: '上海' },
      ],
      '/supplierRelative/listSupperClass': [
        { id: 11, name: '蔬菜' },
        { id: 12, name: '水果' },
      ],
      [send]: answer,
    });
    render(
      <PortalHost>
        <MarketApply history={history} params={{}} />
      </PortalHost>,
    );
    await act(async () => {});
    // Running the timers finishes whatever the confirmation has scheduled before the next list is
    // opened.
    const choose = (list: string, ...names: string[]) => {
      fireEvent.press(screen.getByText(list));
      for (const name of names) fireEvent.press(screen.getByText(name));
      fireEvent.press(screen.getByText('确认'));
      act(() => jest.runAllTimers());
    };
    // The order of tapping is kept: 上海 has id 2 and 北京 id 1, so `2,1` is sent.
    choose('活动城市:', '上海', '北京');
    // Only one class can be chosen, so the second tap replaces the first and just 12 is sent.
    choose('推广品类:', '蔬菜', '水果');
    fireEvent.changeText(screen.getByLabelText('手机号码:'), '13800000001');
    fireEvent.changeText(screen.getByLabelText('活动赠品:'), '鸡蛋');
    const submit = () => fireEvent.press(screen.getByText('提交'));
    return { history, submit, sent: () => calls.filter(({ path }) => path === send) };
  }

  test('any number of taps sends one application with all fields, and the user reads that it was sent', async () => {
    const { history, submit, sent } = await fill(null);
    // These two taps both come before the server has answered, and the one further down comes
    // after. The form has to ignore the second and the third.
    await act(async () => {
      submit();
      submit();
    });
    await act(async () => submit());
    expect(sent()).toEqual([
      {
        path: send,
        promotionType: 1,
        cityIds: '2,1',
        class1Id: '12',
        contactTel: '13800000001',
        promotion1Purpose: '鸡蛋',
        promotion1Num: '',
        promotion2Budget: '',
        promotion2Num: '',
      },
    ]);
    expect(screen.getByText('提交成功')).toBeTruthy();
    expect(history.push).toHaveBeenCalledWith('MarketList', { refresh: true });
  });

  test('a refused application keeps everything that was entered', async () => {
    const { history, submit } = await fill({ ret: 0, error: { msg: '活动已满' } });
    await act(async () => submit());
    expect(history.push).not.toHaveBeenCalled();
    expect(screen.getByText('上海,北京')).toBeTruthy();
    expect(screen.getByDisplayValue('鸡蛋')).toBeTruthy();
  });
});

test('an activity tells when it runs, where, and what it has cost so far', async () => {
  // The amounts are strings and must be shown as they came; turned into a number, `120.50` would
  // lose its last zero.
  const activity = {
    activityId: 1,
    activityName: '满减',
    startTimeStr: '2026-03-01',
    endTimeStr: '2026-03-08',
    statusName: '进行中',
    share_expense: '120.50',
    areaNames: '北京',
  };
  answerServers({ '/selfMarketing/list': { rows: [activity], amount: '300.00' } });
  render(<Marketing history={{} as History} params={{}} />);
  await act(async () => {});
  expect(readFacts()).toMatchObject({
    活动费用总计: '￥ 300.00',
    活动类型: '满减',
    活动时间: '2026-03-01 至 2026-03-08',
    活动状态: '进行中',
    已使用: '120.50',
    活动区域: '北京',
  });
});

describe('the effect of an activity', () => {
  test('a late answer about other goods is dropped; a failure clears the old figures', async () => {
    // Collects the resolvers in the order of the requests, so that the second can be answered
    // before the first.
    const answers: ((answer: unknown) => void)[] = [];
    answerServers({ 'merchantData/activityId': () => new Promise(resolve => answers.push(resolve)) });
    const store = new MarketingStore();
    const late = store.fetchManageStoreData({ activityId: 1 });
    const newest = store.fetchManageStoreData({ activityId: 1, ssuId: '7' });
    // The newest request is answered first and the older one last. A store that simply took each
    // answer as it came would end with 旧.
    answers[1]!({ before: [{ name: '新' }] });
    answers[0]!({ before: [{ name: '旧' }] });
    await Promise.all([late, newest]);
    expect(store.manageStoreData).toEqual({ before: [{ name: '新' }] });

    answerServers({
      'merchantData/activityId': () => {
        throw new Error('offline');
      },
    });
    // The awaited call must not reject even though the request throws; the failure shows in the
    // emptied data.
    await store.fetchManageStoreData({ activityId: 2 });
    expect(store.manageStoreData).toEqual({});
  });

  test('a change of company clears the activities', () => {
    const signIn = (id: number) => sessionStores.userInfo.syncUserInfo({ token: 'T', id });
    signIn(7101);
    const store = new MarketingStore();
    store.setHandleActivity({ activityId: 1 });
    // Signing in with another id counts as the change of company. Nothing is awaited afterwards,
    // so the activity must be gone at once.
    signIn(7102);
    expect(store.handleActivity).toEqual({});
  });

  test('the picker always offers the whole activity; an answer without data doesn’t change it', async () => {
    // One store serves all three questions, so their order matters. The null comes when 番茄 is
    // already there and must leave it, while the empty list is a real answer and removes it.
    const store = new MarketingStore();
    const ask = async (answer: unknown) => {
      answerServers({ 'ssu/activityId': answer });
      await store.fetchSsuInfo(1);
      return store.ssuInfo[0];
    };
    const tomato = { label: '番茄', value: '7' };
    expect(await ask([tomato])).toEqual([wholeActivity, tomato]);
    expect(await ask(null)).toEqual([wholeActivity, tomato]);
    expect(await ask([])).toEqual([wholeActivity]);
  });

  test('goods that failed to load are asked for again when the user opens their choice', async () => {
    // One entry is replaced after the screen has opened, so the same path fails at first and
    // answers later.
    const answers: Record<string, unknown> = {
      'merchantData/activityId': {},
      'activityCouponUse/activityId': {},
      'ssu/activityId': () => Promise.reject(new Error('offline')),
    };
    answerServers(answers);
    render(
      <StoreContext value={{ marketing: new MarketingStore() } as Stores}>
        <PortalHost>
          <MarketingDetail history={{} as History} params={{ activity: { id: 1, activityId: 1 } }} />
        </PortalHost>
      </StoreContext>,
    );
    await act(async () => {});
    answers['ssu/activityId'] = [{ label: '番茄', value: '7' }];
    // Presses the header's label, which opens the picker. 番茄 can appear only if that made a second
    // request.
    await act(async () => fireEvent.press(screen.getByText('活动效果')));
    expect(screen.getByText('番茄')).toBeTruthy();
  });

  test('the parts of the line share their end points; every third day has a label', () => {
    // With 5 days to a phase, the second part runs from 1 * 5 - 1 = 4 to 2 * 5 - 1 = 9. The first
    // would begin at -1 and is held at 0.
    expect(runsOf(5)).toEqual([
      [0, 4],
      [4, 9],
      [9, 14],
    ]);
    // Gathers the positions whose label isn't empty: the first, then those where `at + 1` is
    // divisible by 3. Position 1 gives 2 and stays blank.
    const written = Array.from({ length: 15 }, (_, at) => dayLabel('2026.12.01', at)).flatMap((label, at) =>
      label ? [at] : [],
    );
    expect(written).toEqual([0, 2, 5, 8, 11, 14]);
    expect(dayLabel('2026.12.01', 0)).toBe('12.01');
  });

  test('the table of merchants renames the first column and leaves out the last', () => {
    const columns = [{ title: '指标', dataIndex: 'name' }, { title: '累计' }, { title: '环比' }];
    expect(merchantColumns(columns, '活动前').map(({ title }) => title)).toEqual(['活动前', '累计']);
    // The given columns must stay as they were, because the business tab shows the same ones from
    // the store.
    expect(columns.map(({ title }) => title)).toEqual(['指标', '累计', '环比']);
  });
});
