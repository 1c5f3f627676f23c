import { act, type screen } from '@testing-library/react-native';
import type { GestureResponderHandlers } from 'react-native';

type Instance = ReturnType<typeof screen.getByText>;

/** The view around an element that handles drags. */
export function draggedView(inside: Instance): Instance {
  let view: Instance | null = inside;
  while (view && !(typeof view.type === 'string' && view.props.onResponderMove)) view = view.parent;
  if (!view) throw new Error('Nothing around this is dragged');
  return view;
}

let clock = 0;

/** A finger that drags a view. `moveTo` counts from the point where the view took the touch. */
export function finger(view: Instance) {
  const handlers = () => view.props as Required<GestureResponderHandlers>;
  /** Where the view took the touch. */
  let from = { x: 0, y: 0 };
  let at = from;

  const event = (to: { x: number; y: number }, time: number) => {
    const previous = { ...at, time: clock };
    clock += time;
    at = to;
    const touch = {
      touchActive: true,
      startPageX: 0,
      startPageY: 0,
      startTimeStamp: 0,
      currentPageX: to.x,
      currentPageY: to.y,
      currentTimeStamp: clock,
      previousPageX: previous.x,
      previousPageY: previous.y,
      previousTimeStamp: previous.time,
    };
    return {
      nativeEvent: { touches: [touch], timestamp: clock },
      touchHistory: {
        touchBank: [touch],
        numberActiveTouches: 1,
        indexOfSingleActiveTouch: 0,
        mostRecentTimeStamp: clock,
      },
    } as never;
  };

  return {
    /** Puts the finger down and moves it. Returns whether the view took the touch. */
    start(x: number, y: number): boolean {
      from = { x, y };
      let taken = false;
      act(() => {
        handlers().onStartShouldSetResponderCapture(event({ x: 0, y: 0 }, 1));
        const move = event(from, 10);
        taken = handlers().onMoveShouldSetResponderCapture(move) || handlers().onMoveShouldSetResponder(move);
        if (taken) handlers().onResponderGrant(move);
      });
      return taken;
    },
    moveTo: (dx: number, dy: number, time = 1000) =>
      act(() => handlers().onResponderMove(event({ x: from.x + dx, y: from.y + dy }, time))),
    lift: () => act(() => handlers().onResponderRelease(event(at, 1))),
    lose: () => act(() => handlers().onResponderTerminate(event(at, 1))),
  };
}
