/*
 * Exercises the date stepper, the tools and the record card through what they show and report. The
 * date tests press the arrows' labels and compare the date drawn with the one told to the caller.
 * The tool tests also look at the picture's address and at the list of the shared guideManager,
 * which has to be empty again after unmounting.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { createRef } from 'react';
import { Image, StyleSheet } from 'react-native';
import { guideManager } from '../../guide/guideIndex';
import { DateChoseGradual } from './DateChoseGradual';
import { ToolItem, Tools } from './Tools';
import { VisitRecordCard } from './VisitRecordCard';

/**
 * Finds the labels anew on each call, so a press after a redraw doesn't use an old element. The
 * patterns match both 前一天 and 前一月.
 */
const steps = () => {
  const [back, forward] = [screen.getByText(/前一/), screen.getByText(/后一/)];
  return { back, forward };
};

test('without limits one can go a day either way from today', () => {
  const onSelectDate = jest.fn();
  render(<DateChoseGradual onSelectDate={onSelectDate} />);
  const shown = (offset: number) => screen.getByText(dayjs().add(offset, 'day').format('YYYY-MM-DD'));
  const press = (way: 'back' | 'forward') => fireEvent.press(steps()[way]);
  press('back');
  press('back');
  // The second press back is ignored: yesterday is the default limit.
  expect(shown(-1)).toBeTruthy();
  for (let times = 0; times < 3; times += 1) press('forward');
  expect(shown(1)).toBeTruthy();
  // Five presses, three calls: one back, then two forward to tomorrow. The presses at the limits
  // don't count.
  expect(onSelectDate).toHaveBeenCalledTimes(3);
});

// Months of a Date count from 0, so 2 is March. A month after 31 March is 30 April in dayjs, which
// then moves to the 1st.
test.each([
  [new Date(2026, 2, 31), 'forward', '2026-04-01'],
  [dayjs('2026-03-15'), 'back', '2026-02-01'],
] as const)('a month from %s %s begins on its first day', (value, way, landed) => {
  const onSelectDate = jest.fn();
  const limits = { startDate: new Date(2026, 0, 1), endDate: dayjs('2026-12-01') };
  render(<DateChoseGradual type="month" dateFormator="YYYY年M月" {...{ value, onSelectDate }} {...limits} />);
  fireEvent.press(steps()[way]);
  const told = onSelectDate.mock.calls[0][0];
  expect(dayjs(told).format('YYYY-MM-DD')).toBe(landed);
  // A Date comes back as a Date, a dayjs object as a dayjs object.
  expect(dayjs.isDayjs(told)).toBe(dayjs.isDayjs(value));
  expect(screen.getByText(dayjs(landed).format('YYYY年M月'))).toBeTruthy();
});

test('the same day given again keeps the user’s choice, another day replaces it, a text can’t be changed', () => {
  const limits = { startDate: dayjs('2026-01-01'), endDate: dayjs('2026-12-31') };
  const onPressCurDate = jest.fn();
  const ref = createRef<{ onClickDateChose: (isForward: boolean) => void }>();
  const draw = (value: Date | string) => <DateChoseGradual {...{ value, onPressCurDate, ref }} {...limits} />;
  render(draw(new Date(2026, 4, 8, 9)));
  // The call changes state outside an event, so act is needed to have it drawn before the next
  // step.
  act(() => ref.current!.onClickDateChose(true));
  // Ten o'clock instead of nine is still 8 May, so the chosen 9 May stays.
  screen.rerender(draw(new Date(2026, 4, 8, 10)));
  expect(screen.getByText('2026-05-09')).toBeTruthy();
  screen.rerender(draw(new Date(2026, 5, 1)));
  expect(screen.getByText('2026-06-01')).toBeTruthy();
  screen.rerender(draw('全部'));
  // A text is no day to step from, so this press changes nothing.
  fireEvent.press(steps().back);
  fireEvent.press(screen.getByText('全部'));
  expect(onPressCurDate.mock.calls).toEqual([['全部']]);
});

test('a tool whose picture fails shows the default one, until it has another', () => {
  const shown = () => screen.UNSAFE_getByType(Image).props.source.uri;
  render(<ToolItem data={{ image: 'https://pictures/a.png' }} />);
  expect(shown()).toBe('https://pictures/a.png');
  fireEvent(screen.UNSAFE_getByType(Image), 'error');
  expect(shown()).toMatch(/loadError\.png$/);
  screen.rerender(<ToolItem data={{ image: 'https://pictures/b.png' }} />);
  expect(shown()).toBe('https://pictures/b.png');
  screen.rerender(<ToolItem data={{ value: 120 }} />);
  expect(shown()).toMatch(/loadError\.png$/);
  expect(screen.getByText('99+')).toBeTruthy();
});

test('guides find the tools by what they open, as long as they are mounted', () => {
  const onPress = jest.fn();
  const data = [
    { text: '扫码', jump_content: 'Scan' },
    { text: '盘点', jump_content: 'Count', value: 3 },
  ];
  render(<Tools data={data} onPress={onPress} showWithoutValueText={index => index === 1} />);
  expect(guideManager.guideNodeListAll).toMatchObject(
    data.map(({ jump_content }) => ({ elementType: 'tools-item', elementKey: jump_content })),
  );
  // The second tool has a plain dot, so its 3 isn't drawn.
  expect(screen.queryByText('3')).toBeNull();
  fireEvent.press(screen.getByText('盘点'));
  expect(onPress.mock.calls).toEqual([[data[1], 1]]);
  screen.unmount();
  expect(guideManager.guideNodeListAll).toEqual([]);
});

test.each([
  [undefined, 16],
  ['https://pictures/a.png', 100],
])('with the picture %s the tip begins at %i; the title is pressed by itself', (image, marginLeft) => {
  const [onPress, onTitlePress] = [jest.fn(), jest.fn()];
  render(
    <VisitRecordCard title="大兴二号店" tip="已同步" tags={null} {...{ image, onPress, onTitlePress }} />,
  );
  expect(StyleSheet.flatten(screen.getByText('已同步').props.style).marginLeft).toBe(marginLeft);
  fireEvent.press(screen.getByText('大兴二号店'));
  fireEvent.press(screen.getByText('已同步'));
  // Each handler has exactly one call without arguments, so the title's press hasn't reached the
  // card.
  expect([onTitlePress, onPress].map(({ mock }) => mock.calls)).toEqual([[[]], [[]]]);
});
