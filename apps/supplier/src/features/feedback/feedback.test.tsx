/*
 * Runs the feedback form and its history against answers that are set for each server path.
 * `write` fills in and sends the form, and returns the list in which the sent bodies gather, so a
 * test can show that nothing was sent. `typed` reads both inputs back, to tell whether the texts
 * were kept or cleared.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { History } from '@zv/host';
import { PortalHost } from '@zv/legacy-kit';
import { readingTime } from '@zv/toasts';
import { answerServers } from '../../core/server/testing';
import { readFacts } from '../../ui/testing';
import { FeedBackList } from './FeedBackList';
import { Feedback } from './Feedback';

jest.mock('../../core/server/postMethod');
beforeEach(() => jest.useFakeTimers());

const path = '/feedback/insertFeedback';

/**
 * The async `act` also waits for what the press sets off, such as an answer and the drawing after
 * it.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));

async function write(opinion: string, userSolution: string, answer: unknown) {
  const calls = answerServers({ [path]: answer });
  render(
    <PortalHost>
      <Feedback history={{ setPreventBack() {} } as unknown as History} params={{}} />
    </PortalHost>,
  );
  fireEvent.changeText(screen.getByLabelText('具体问题'), opinion);
  fireEvent.changeText(screen.getByLabelText('优化建议'), userSolution);
  await press('提交');
  return calls;
}
const typed = () => ['具体问题', '优化建议'].map(name => screen.getByLabelText(name).props.value);

test('the typed texts stay after a refusal or a lost answer, and are cleared after a success', async () => {
  // Counts the answers given, so each request gets the next one: a refusal, a lost answer, then a
  // success.
  let made = 0;
  const answers = [
    () => ({ ret: 0, error: { msg: '今日反馈已达上限' } }),
    () => {
      // `isUnanswered` marks a request whose outcome is unknown. Unlike the refusal before it, it
      // makes the next press ask first.
      throw Object.assign(new Error('offline'), { isUnanswered: true });
    },
    () => ({ msg: '已收到' }),
  ];
  const calls = await write('排队太久', '加收货口', () => answers[made++]!());
  expect(calls).toMatchObject([{ opinion: '排队太久', userSolution: '加收货口' }]);
  expect(typed()).toEqual(['排队太久', '加收货口']);
  await press('提交');
  expect(typed()).toEqual(['排队太久', '加收货口']);
  // Under fake timers the reading time of a message passes only when the clock is moved.
  await act(() => jest.advanceTimersByTimeAsync(readingTime));
  await press('提交');
  // The lost one may have arrived, so the user is asked before it is sent again.
  expect(calls).toHaveLength(2);
  await press('确定');
  expect(typed()).toEqual(['', '']);
  expect(screen.getByText('已收到')).toBeTruthy();
  // The message doesn't block touches.
  expect(screen.getByTestId('toast').props.pointerEvents).toBe('none');
  expect(calls).toHaveLength(3);
});

// The second row has its emoji in the suggestion, which shows that the optional text is checked as
// well.
test.each([
  ['', '多开一个收货口', '请描述问题发生场景及意见'],
  ['排队太久', '谢谢🙏', '输入包含非法字符'],
])('“%s” with “%s” is not sent', async (opinion, userSolution, message) => {
  expect(await write(opinion, userSolution, null)).toEqual([]);
  expect(screen.getByText(message)).toBeTruthy();
  expect(typed()).toEqual([opinion, userSolution]);
});

test('a text that is too long is not sent, and nothing of it is cut', async () => {
  const calls = await write('排队太久', '字'.repeat(501), null);
  // `getByText` throws if a text is missing, so each of the two lookups is a check in itself.
  expect([screen.getByText('请输入不超过500字内容'), screen.getByText('501/500')]).toBeTruthy();
  expect(calls).toEqual([]);
  // 500 is the longest text that may be sent, one character less than the refused one.
  fireEvent.changeText(screen.getByLabelText('优化建议'), '字'.repeat(500));
  await press('提交');
  expect(calls).toMatchObject([{ userSolution: '字'.repeat(500) }]);
});

test('one record of the history is unfolded at a time; only a handled one has an answer', async () => {
  // Month 2 is March. The date is built in local time, and its milliseconds are divided by 1000
  // because `cT` is in seconds.
  const cT = new Date(2026, 2, 1, 9).getTime() / 1000;
  // Both records carry the answer, so the second can hide it only because of its status 4.
  const record = { userSolution: '加收货口', cT, remark: '已处理' };
  answerServers({
    '/feedback/queryFeedbackList': [
      { ...record, id: 1, opinion: '甲', status: 3 },
      { ...record, id: 2, opinion: '乙', status: 4 },
    ],
  });
  render(<FeedBackList history={{} as History} params={{}} />);
  await act(async () => {});
  fireEvent.press(screen.getByText(/已完成/));
  expect(readFacts()).toMatchObject({
    反馈日期: '2026-03-01 09:00:00',
    反馈问题: '甲',
    反馈建议: '加收货口',
    处理结果: '已处理',
  });
  // Opening the second record must fold the first, whose text 甲 then disappears.
  fireEvent.press(screen.getByText(/处理中/));
  expect(screen.getByText('乙')).toBeTruthy();
  expect(screen.queryByText('甲')).toBeNull();
  expect(screen.queryByText('已处理')).toBeNull();
});
