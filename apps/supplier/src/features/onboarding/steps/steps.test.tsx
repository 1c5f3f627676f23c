/*
 * Mounts the steps of the application one at a time against mocked servers, and checks what
 * reaches the requests, the store and the history. `open` wraps a step in the providers it needs,
 * `press` and `leave` act as the user, and `later` holds a request open so that a test can look at
 * the page while it is pending. `entry` and `history` are shared by all helpers and replaced
 * before each test, so a helper must read them when it runs. Answers come from a table keyed by
 * path, which some tests change between two taps.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type History, host, type Screen } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { tapTwice } from '@zv/phone/src/testing';
import { readingTime } from '@zv/toasts';
import { Image } from 'react-native';
import { apiRequest, fileRequest } from '../../../core/server/clients';
import { answerServers } from '../../../core/server/testing';
import { sessionStores } from '../../../core/session/sessionStores';
import { StoreContext, type Stores } from '../../../core/session/useStore';
import { tracking } from '../../../core/usage/tracking';
import { ManageCategory } from '../classes/ManageCategory';
import { EntryStore } from '../EntryStore';
import { BasicMessage } from './BasicMessage';
import { DayPicker } from './DayPicker';
import { License } from './License';
import { ManageCertificate } from './ManageCertificate';

// Jest lifts these calls above the imports, so the steps already load with the mocked modules.
jest.mock('../../../core/server/clients');
jest.mock('../../../core/usage/tracking', () => ({ tracking: { click: jest.fn() } }));

const beijing = { id: 1, cityId: 110_100, name: '北京' };
let entry: EntryStore;
let history: jest.Mocked<Pick<History, 'push' | 'goBack' | 'setPreventBack'>>;

/** A request that the test answers itself, with `answer`. */
function later<Answer>() {
  // A placeholder: the executor of the promise runs at once, so `answer` is the real `resolve`
  // before `later` returns.
  let answer = (_answer: Answer) => {};
  const promise = new Promise<Answer>(resolve => {
    answer = resolve;
  });
  // `resolve` also adopts a promise, so `answer(Promise.reject(…))` makes the request fail. `act`
  // renders what follows from the answer before the test goes on.
  return { promise, answer: (value: Answer) => act(async () => answer(value)) };
}

async function open(Step: Screen) {
  render(
    <StoreContext value={{ ...sessionStores, entry } as Stores}>
      <PortalHost>
        <Step history={history as never} params={{ passportPhone: '13900001234' }} />
      </PortalHost>
    </StoreContext>,
  );
  // Lets the effects of mounting and the requests that are already answered settle, so that a test
  // starts with the loaded page.
  await act(async () => {});
}

/**
 * `void` drops what the handler returns. Otherwise `act` would wait for it, and a handler that
 * hangs on a `later` request would stall the test.
 */
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));
/** The phone's back key asks the same question as the header's arrow. */
function tryToLeave() {
  // `useStep` registers on mount with `setPreventBack(true, askToLeave)`, so the handler is the
  // second argument of the first call. The step must be open before this runs.
  const [, askToLeave] = history.setPreventBack.mock.calls[0]!;
  act(() => askToLeave!());
}
/**
 * In a step built on `useStep`, confirming runs its `clear` and then `goBack`. That is a mock
 * here, so the step stays mounted and a late answer still reaches running code.
 */
async function leave() {
  tryToLeave();
  await press('确定');
}

// Clearing the mocks forgets their calls but keeps their implementations, so a test sets the
// answers it depends on itself. Fake timers are turned on each time because one test ends with
// real ones.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  entry = new EntryStore();
  history = { push: jest.fn(), goBack: jest.fn(), setPreventBack: jest.fn() };
});

describe('step 1', () => {
  // Needs `answerServers` with `types` first: the choice '批发商' exists only in that answer.
  async function fillIn() {
    await open(BasicMessage);
    await press('请选择公司类型');
    await press('批发商');
    // The city goes straight into the store, without its picker.
    act(() => entry.syncSelectedCities([beijing]));
    const texts = {
      联系人: '王芳',
      联系电话: '13900005678',
      地址: '新发地',
      泽沃对接人: '周明远',
      泽沃对接人工号: 'ZW 06&18',
      对接人电话: '13911112222',
    };
    for (const [label, text] of Object.entries(texts))
      fireEvent.changeText(screen.getByLabelText(label), text);
  }
  const types = { '/supplier/types': [{ id: 7, value: '批发商' }] };

  test('two taps ask the server once, and nothing is stored before it knows the purchaser', async () => {
    // Kept pending so that the second tap falls into the time when the first is still being worked
    // on.
    const employee = later<string>();
    const calls = answerServers({
      ...types,
      '/entry/getUserByCode': employee.promise,
      '/entry/isAuthUser': { isAuthUser: true, rows: { id: 5012 } },
    });
    await fillIn();
    await tapTwice(screen.getByText('下一步'));
    // The two calls are the types, loaded on opening, and a single lookup of the employee. The
    // store is still empty because the purchaser's id comes with a later answer.
    expect([calls.length, entry.basicInfo]).toEqual([2, {}]);
    expect(screen.getByTestId('cover')).toBeTruthy();
    // The answered name goes into the next request together with the typed phone number, and that
    // answer's `rows.id`, 5012, becomes `purchaserId`. The space and the `&` of the code must
    // arrive as typed.
    await employee.answer('周明远');
    expect(calls.slice(1)).toEqual([
      { path: '/entry/getUserByCode', code: 'ZW 06&18' },
      { path: '/entry/isAuthUser', name: '周明远', phone: '13911112222' },
    ]);
    // The city's number 110100 is stored as text, and `passportPhone` comes from the parameters of
    // the screen, not from a field.
    expect(entry.basicInfo).toMatchObject({
      cityIds: '110100',
      purchaserId: 5012,
      passportPhone: '13900001234',
      contractPhone: '13900005678',
      purchaserPhone: '13911112222',
    });
    expect(history.push.mock.calls.map(([route]) => route)).toEqual(['License']);
  });

  // The code has to go, not just the surplus: the first eleven digits of '86139 0000 1234' would
  // be 86139000012, where 13900001234 is wanted.
  test.each(['0086 ', '+86 ', '86'])('a phone number pasted after %s keeps its last digits', async code => {
    await open(BasicMessage);
    const row = () => screen.getByLabelText('联系电话');
    fireEvent.changeText(row(), `${code}139 0000 1234`);
    expect(row().props.value).toBe('13900001234');
  });

  // Each row holds the message, the answer for the name, and whether the purchaser is accepted. In
  // the first row a trailing space is all that differs from the typed name, and that is enough to
  // refuse it. The rejection sits in a function so that it doesn't exist before somebody handles
  // it.
  test.each([
    ['请输入正确的对接人姓名和工号', '周明远 ', true],
    ['请输入正确的采购联系电话,若失败可与对接采购联系处理', '周明远', false],
    // Without an answer the message doesn't blame the number.
    ['网络不佳，请稍后重试', () => Promise.reject({ isUnanswered: true }), true],
  ])('the step stays when the purchaser isn’t found: “%s”', async (message, name, isAuthUser) => {
    answerServers({
      ...types,
      '/entry/getUserByCode': name,
      '/entry/isAuthUser': { isAuthUser, rows: { id: 1 } },
    });
    await fillIn();
    await press('下一步');
    expect(screen.getByText(message)).toBeTruthy();
    // A failed check stores nothing, so the next attempt starts from the same state.
    expect(entry.basicInfo).toEqual({});
  });
});

test('step 2 keeps the first and the last day of each document apart', async () => {
  await open(License);
  for (const term of screen.getAllByText('固定有效期')) fireEvent.press(term);
  // In the order of the pickers on the page: first and last day of one document, then of the
  // other. All four differ, so a swapped pair would show.
  const days = ['2020-3-5', '2040-3-5', '2015-3-5', '2035-3-5'];
  for (const [at, day] of days.entries())
    act(() => screen.UNSAFE_getAllByType(DayPicker)[at]!.props.onChange(day));
  // The pickers report '2020-3-5' and the page shows '2020-03-05'; the pattern matches only days
  // with both zeros in place.
  expect(screen.getAllByText(/^20..-..-..$/).map(({ props }) => props.children)).toEqual([
    '2020-03-05',
    '2040-03-05',
    '2015-03-05',
    '2035-03-05',
  ]);
});

test('step 2 keeps all of a number that is pasted in groups', async () => {
  await open(License);
  // The first number has 22 characters with its spaces and 18 without. A `maxLength` of 18 would
  // leave '9111 0106 MA01 ABC', so the limit must make room for the spaces.
  const numbers = { 执照编号: '9111 0106 MA01 ABCD 2X', 证件号码: '110106 19800101 123X' };
  for (const [label, text] of Object.entries(numbers)) {
    const row = () => screen.getByLabelText(label);
    // The phone cuts off a text that is longer than `maxLength`.
    fireEvent.changeText(row(), text.slice(0, row().props.maxLength));
    expect(row().props.value).toBe(text.replaceAll(' ', ''));
  }
});

test('a company can choose a class with higher requirements if it meets them', async () => {
  answerServers({
    '/entry/class12': [{ id: 1, name: '蔬菜', type: null, class2List: [{ id: 101, name: '叶菜' }] }],
    '/entry/qualificationConfig': { requirement: { 1: { registeredCapital: 100, registrationTime: 3 } } },
  });
  // The requirement is found under the id of the upper class, 1. A capital of 80 is below its 100
  // and the tap gives the message; with 120 the same tap on the same open page selects the class,
  // so the store must be read at the time of the tap.
  entry.syncBusinessLicenseInfo({ registeredCapital: '80' });
  await open(ManageCategory);
  fireEvent.press(screen.getByRole('tab', { name: '蔬菜' }));
  await press('叶菜');
  expect(screen.getByText('叶菜注册资金需要大于100万')).toBeTruthy();
  act(() => entry.syncBusinessLicenseInfo({ registeredCapital: '120' }));
  await press('叶菜');
  expect(screen.getByRole('checkbox', { name: '叶菜' })).toBeChecked();
});

describe('step 4', () => {
  const vegetables = { class1Id: 1, class1Name: '蔬菜', class2Ids: ['101'] };
  const license = { 101: { wholesalers: [{ type: 1, name: '食品经营许可证' }] } };

  // Runs after the outer `beforeEach`, so it fills the new store and not that of the previous
  // test.
  beforeEach(() => {
    entry.syncBasicInfo({ supplierType: 7, passportPhone: '13900001234' });
    entry.syncClassSelectionState([vegetables]);
  });

  test('the application is sent once, and again after a refusal or a lost answer; then the store is emptied', async () => {
    const sent = later<unknown>();
    // The table is read when a request is made: replacing '/entry' below changes the answer to the
    // next tap.
    const answers: Record<string, unknown> = { '/entry': sent.promise };
    const calls = answerServers(answers);
    await open(ManageCertificate);
    for (const _ of ['one', 'another']) await press('添加其他证件');
    const names = () => screen.getAllByLabelText('证件名称');
    // Only the second of the two added rows is filled, which shows that they don't share their
    // text.
    fireEvent.changeText(names()[1]!, '荣誉证书');
    expect(names().map(({ props }) => props.value)).toEqual(['', '荣誉证书']);
    for (const link of screen.getAllByText('删除')) fireEvent.press(link);
    await tapTwice(screen.getByText('我已填写完成 确认提交'));
    // The second tap neither sends nor counts as another click.
    expect([calls.length, jest.mocked(tracking.click).mock.calls.length]).toEqual([1, 1]);
    // The cover keeps the user on the page until the answer comes.
    expect(screen.getByTestId('cover')).toBeTruthy();
    // A refusal carries the server's reason, which is shown as it is.
    await sent.answer(Promise.reject({ ret: 0, error: { message: '系统正在维护' } }));
    expect(screen.getByText('系统正在维护')).toBeTruthy();
    await press('确定');

    // Without an answer the application may have arrived all the same, so the message differs from
    // that of a refusal and the store must keep its data.
    answers['/entry'] = () => Promise.reject({ isUnanswered: true });
    jest.useFakeTimers();
    await press('我已填写完成 确认提交');
    expect(screen.getByText('网络中断，可能已经提交，请核对后再试')).toBeTruthy();
    expect(entry.classSelectionState).toEqual([vegetables]);
    // Sending is possible again once the user has had time to read this.
    await act(() => jest.advanceTimersByTimeAsync(readingTime));
    jest.useRealTimers();

    answers['/entry'] = null;
    await press('我已填写完成 确认提交');
    // The phone number travels in the parameters because the store is emptied and can't supply it
    // any more.
    expect(history.push).toHaveBeenCalledWith(
      'SubmitComplete',
      expect.objectContaining({ passportPhone: '13900001234' }),
    );
    // Three requests: one refused, one unanswered, one taken. The double tap has added none.
    expect([calls.length, entry.basicInfo, entry.classSelectionState]).toEqual([3, {}, []]);
  });

  // Two forms of failure that must lead to the same login.
  test.each([{ isStranger: true }, { ret: 0, error: { code: 8014 } }])(
    'when the passport has expired its login opens over the form, and the next tap sends',
    async failure => {
      const login = jest.fn(async () => ({ data: { ticket: 'new' } }));
      host.ZVLogin = { login, dismissLoading() {}, quitLog() {} } as never;
      const answers: Record<string, unknown> = { '/entry': () => Promise.reject(failure) };
      answerServers(answers);
      await open(ManageCertificate);
      await press('我已填写完成 确认提交');
      // The ticket from the login lands in the shared session, where the next request can find it.
      expect([login.mock.calls.length, sessionStores.global.passportInfo.ticket]).toEqual([1, 'new']);
      expect(screen.getByText('登录成功，请再试一次')).toBeTruthy();
      expect(entry.classSelectionState).toEqual([vegetables]);
      answers['/entry'] = null;
      await press('我已填写完成 确认提交');
      expect(history.push).toHaveBeenCalledWith('SubmitComplete', expect.anything());
    },
  );

  test('a picture that arrives after the step was left stays out of the application', async () => {
    // Loads the licenses for class 101, the one that the selected `vegetables` contain, before the
    // step opens.
    answerServers({ '/entry/class12': [], '/entry/qualificationConfig': { license } });
    await entry.fetchClassification();
    // Answers at once with a size, so that the upload doesn't wait for a native measurement.
    jest.spyOn(Image, 'getSize').mockImplementation((_uri, done) => void done?.(200, 100));
    host.ZVRNMedia = { getPhoto: async () => 'file:///a.jpg' };
    jest.mocked(apiRequest).mockResolvedValue({ ossAuth: 'A' });
    const upload = later<never>();
    jest.mocked(fileRequest).mockReturnValue(upload.promise);
    await open(ManageCertificate);
    fireEvent.press(screen.getByLabelText('上传图片'));
    await press('拍照');
    expect(screen.getByText('上传中')).toBeTruthy();
    await leave();
    // The picture arrives after the user has confirmed leaving. Storing it now would bring data
    // back into an application that he has given up.
    await upload.answer({ data: { data: { fid: 'late' } } } as never);
    expect(entry.certificateInfo).toEqual({});
  });
});
