/*
 * Walks once through the form of the qualification tab, from choosing the licence to the summary
 * and back to editing, on a fake clock.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PortalHost } from '@zv/legacy-kit';
import { QualificationInfoTab } from './QualificationInfoTab';

test('an ordinary licence needs more fields; the summary after 提交 always shows the combined one', () => {
  jest.useFakeTimers();
  render(
    <PortalHost>
      <QualificationInfoTab />
    </PortalHost>,
  );
  // Tells for each of the two section titles whether it is drawn: `[false, false]` before the
  // ordinary licence is chosen, `[true, true]` after.
  const sections = () => ['组织机构信息', '税务登记信息'].map(title => screen.queryByText(title) !== null);
  const press = (text: string) => fireEvent.press(screen.getByText(text));
  expect(sections()).toEqual([false, false]);
  press('普通执照');
  expect(sections()).toEqual([true, true]);
  press('提交');
  expect(screen.getByText('提交成功')).toBeTruthy();
  // The summary is looked for only after a second of fake time.
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('三证合一')).toBeTruthy();
  expect(screen.getByText('一般纳税人')).toBeTruthy();
  press('修改');
  expect(screen.queryByText('普通执照')).toBeNull();
});
