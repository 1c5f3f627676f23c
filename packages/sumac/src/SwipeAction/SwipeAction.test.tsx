/*
 * Runs the same gestures and handle calls against a swipe row in each release, with fake timers in
 * place of real springs. Callbacks write into one shared list, which shows their order as well as
 * their number, while the content's `translateX` shows where the row is. A drag empties that list
 * when it returns, so its result covers that drag alone.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { draggedView, finger } from '@zv/phone/src/testingDrag';
import { createRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { releases, renderIn } from '../testing';
import { SwipeAction, type SwipeActionHandle, type SwipeActionProps } from './SwipeAction';

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'debug').mockImplementation();
});
afterEach(() => void jest.useRealTimers());

/**
 * Moves the clock far enough for the springs to come to rest; the async variant also lets pending
 * promises run between timers.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(3000));

describe.each(releases)('SwipeAction of the %s release', (name, release) => {
  const calls: string[] = [];
  const row = createRef<SwipeActionHandle>();
  // Empties the array in place, because the callbacks of a drawn row hold on to this same array.
  beforeEach(() => void calls.splice(0));

  function draw(props: SwipeActionProps) {
    renderIn(
      release,
      <SwipeAction
        ref={row}
        onOpen={side => calls.push(`open ${side}`)}
        onClose={side => calls.push(`close ${side}`)}
        {...props}
      >
        <Text>content</Text>
      </SwipeAction>,
    );
    return finger(content());
  }
  const content = () => draggedView(screen.getByText('content'));
  // Rounded, as damping and springs can leave fractions in the offset.
  const offset = () => {
    const [{ translateX }] = StyleSheet.flatten(content().props.style).transform;
    return Math.round(translateX);
  };
  // Reads the offset before the finger lifts, because the release starts a spring that moves the
  // row away from it.
  const drag = async (dx: number) => {
    const touch = finger(content());
    // Five points is exactly the default `faultThreshold`, the smallest move with which the row
    // takes the drag.
    touch.start(Math.sign(dx) * 5, 0);
    touch.moveTo(dx, 0);
    const held = offset();
    touch.lift();
    await settle();
    return { held, rest: offset(), calls: calls.splice(0) };
  };
  const actions = (text: string) => [{ text, onPress: () => calls.push(text) }];

  test('follows the finger, springs back after a short drag and opens after a long one', async () => {
    draw({ left: actions('Read') });
    // The default damping of 1.2 turns 100 into 120, which is less than the 150 needed to open.
    expect(await drag(100)).toEqual({ held: 120, rest: 0, calls: [] });
    // 300 becomes 360 but is held at 250, the open width of 150 plus 100 of slack.
    expect(await drag(300)).toEqual({ held: 250, rest: 150, calls: ['open left'] });
    // Dragging an open row further changes nothing, and any drag back closes it.
    expect(await drag(30)).toEqual({ held: 186, rest: 150, calls: [] });
    // The drag starts at 150, so 150 - 12 gives 138. On release only the direction counts, not the
    // distance.
    expect(await drag(-10)).toEqual({ held: 138, rest: 0, calls: ['close left'] });
    // There are no actions on the right.
    expect(await drag(-200)).toEqual({ held: 0, rest: 0, calls: [] });
  });

  test('takes sideways moves only', () => {
    const touch = draw({ left: actions('Read') });
    // Only `dx` is compared with the threshold of 5: 4 fails and 5 passes, though both moves go
    // 200 down.
    expect([touch.start(4, 200), touch.start(5, 200)]).toEqual([false, true]);
  });

  test('reports opening and closing at the start or the end of the movement, depending on the release', async () => {
    draw({ right: actions('Delete') });
    act(() => row.current!.openRight());
    expect(calls).toEqual(name === 'older' ? ['open right'] : []);
    await settle();
    // The row is already open on the right, so this reports nothing. The call after it goes
    // straight to the other side, which reports "open left" without a "close right".
    act(() => row.current!.openRight());
    act(() => row.current!.openLeft());
    await settle();
    act(() => row.current!.reset());
    act(() => row.current!.reset());
    await settle();
    expect(calls).toEqual(['open right', 'open left', 'close left']);
  });

  // The action's own `onPress` comes before the closing report. Without `autoClose` the row stays
  // at -150, the open place of the right side.
  test.each([
    [true, ['open right', 'Delete', 'close right'], 0],
    [false, ['open right', 'Delete'], -150],
  ])('a pressed action with autoClose %s', async (autoClose, expected, rest) => {
    draw({ right: actions('Delete'), autoClose });
    act(() => row.current!.openRight());
    await settle();
    fireEvent.press(screen.getByText('Delete'));
    await settle();
    expect([calls, offset()]).toEqual([expected, rest]);
  });

  test('an open row stays open when another view takes over the drag', async () => {
    draw({ left: actions('Read') });
    act(() => row.current!.openLeft());
    await settle();
    const touch = finger(content());
    touch.start(-5, 0);
    touch.moveTo(-50, 0);
    // Losing the touch springs back to the last settled side and reports nothing, whereas lifting
    // the finger here would have closed the row.
    touch.lose();
    await settle();
    expect([calls, offset()]).toEqual([['open left'], 150]);
  });
});
