/*
 * Checks when notice texts move and how far, and what the bar draws for its type, icons and slots.
 * Layout events are sent by hand, because the test renderer measures nothing and a text can't run
 * before its area has a width. Fake timers then carry the animation forward.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Platform, Text } from 'react-native';
import { later, releases, renderIn } from '../testing';
import { drawnStyles, styleOf, viewAround } from '../testingStyles';
import { NoticeBar, type NoticeBarProps } from './NoticeBar';

const laidOut = (width: number) => ({ nativeEvent: { layout: { x: 0, y: 0, width, height: 20 } } });

describe.each(releases)('NoticeBar of the %s release', (_name, release) => {
  beforeEach(() => void jest.useFakeTimers());
  afterEach(() => {
    // Also puts `Platform.OS` back when a test that replaced it fails halfway.
    jest.restoreAllMocks();
    jest.useRealTimers();
  });

  /** Draws the bar with a text area 300 wide. */
  function draw(props: NoticeBarProps, textWidth = 280) {
    renderIn(release, <NoticeBar {...props} />);
    // A horizontal bar shows the first of several texts, so that is the one to look for.
    const text = screen.getByText([props.text].flat()[0] ?? '');
    fireEvent(text, 'layout', laidOut(textWidth));
    // Two views up from the text is the area whose width the bar stores; the event before it gave
    // the text's own width.
    fireEvent(viewAround(viewAround(text)) as typeof text, 'layout', laidOut(300));
    return () => {
      // A text that doesn't run has no `transform`, so the result is undefined. A 0 means that it
      // runs and is still at its start.
      const [move] = (styleOf(viewAround(text)).transform ?? []) as { translateX: number }[];
      return move && Math.round(move.translateX);
    };
  }

  test('a text too long for the bar runs through it, again and again', async () => {
    // At 14 points a character, 22 of them are reckoned as 308. That is more than the 300 of the
    // area, so the text runs.
    const position = draw({ text: '字'.repeat(22) });
    expect(position()).toBe(0);
    await later(3000);
    // Three seconds at 50 points a second are 150, with 5 either way for the frames.
    expect(position()).toBeLessThan(-145);
    expect(position()).toBeGreaterThan(-155);
    // It moves 318 points at 50 a second, and then starts again at the right edge.
    await later(3500);
    // The first run takes 318 / 50 = 6.36 s. After 6.5 s the second has gone about 7 points from
    // the edge at 300.
    expect(position()).toBeGreaterThan(280);
    await later(12_000);
    expect(position()).toBeLessThan(-290);
  });

  // 21 characters are reckoned as 294 and fit into 300. The single short one runs because
  // `scrollable` asks for it, over its measured width.
  test.each<[NoticeBarProps, boolean]>([
    [{ text: '字'.repeat(21) }, false],
    [{ text: '字'.repeat(30), scrollable: false }, false],
    [{ text: '短', scrollable: true }, true],
    [{ text: ['字'.repeat(30), '二'] }, true],
  ])('%j runs: %s', (props, runs) => {
    expect(draw(props)() !== undefined).toBe(runs);
  });

  test('several texts take turns', async () => {
    jest.replaceProperty(Platform, 'OS', 'android');
    // The one pending timer is the wait before the next text, so a count of 0 means that nothing
    // turns.
    const turns = (props: NoticeBarProps) => {
      renderIn(release, <NoticeBar text={['一', '二']} scrollDirection="vertical" {...props} />);
      return jest.getTimerCount();
    };
    expect(turns({ scrollable: false })).toBe(0);
    screen.unmount();
    expect(turns({ text: '一' })).toBe(0);
    screen.unmount();
    expect(turns({})).toBe(1);
    await later(3000);
    // Leaves time for the page to change, after which the next wait must be pending.
    await later(600);
    expect(jest.getTimerCount()).toBe(1);
    screen.unmount();
    expect(jest.getTimerCount()).toBe(0);
  });

  test('draws the colours of its type, its icons, and the slots that replace them', () => {
    const press = { left: jest.fn(), text: jest.fn(), right: jest.fn() };
    renderIn(
      release,
      <NoticeBar
        type="success"
        text="好"
        leftIcon="icon_time_outlined"
        leftSlot={'不画' as never}
        rightSlot={<Text>更多</Text>}
        onPressLeft={press.left}
        onPressText={press.text}
        onPressRight={press.right}
      />,
    );
    expect(styleOf(screen.getByText('好')).color).toBe('#00A64B');
    expect(drawnStyles().some(({ backgroundColor }) => backgroundColor === 'rgba(0, 166, 75, 0.15)')).toBe(
      true,
    );
    // The string isn't drawn, but as a slot it still displaces the icon, and its area can be
    // pressed.
    expect(screen.queryByText('不画')).toBeNull();
    for (const button of screen.getAllByRole('button')) fireEvent.press(button);
    // One call with no arguments: the press event isn't handed on.
    for (const pressed of Object.values(press)) expect(pressed.mock.calls).toEqual([[]]);
    screen.rerender(<NoticeBar text="好" contentSlot={<Text>自己的内容</Text>} />);
    expect(screen.queryByText('好')).toBeNull();
    expect(screen.getByText('自己的内容')).toBeOnTheScreen();
  });
});
