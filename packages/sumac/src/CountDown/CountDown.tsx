/*
 * Counts down in steps of a second and draws the time as text or through a `children` function. A
 * reducer holds the remaining milliseconds and whether the count runs. An effect sets one timeout
 * per step, and the changed state then sets off the next. The handle only dispatches actions, so
 * its calls and the timer change the time in the same place, and the end is reported from the
 * effect when zero is reached.
 */
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useReducer, useRef } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { type PartStyles, type StyleOverrides, useStyleNew } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';
import { parseFormat, parseTimeData, type TimeData } from './time';

export { parseFormat, parseTimeData, type TimeData };

export interface CountDownHandle {
  /** Goes on from the remaining time. */
  start: () => void;
  pause: () => void;
  /** Ends the count at zero. */
  stop: () => void;
  /** Starts over from `initialTime`. */
  resume: () => void;
}

export interface CountDownProps {
  /** Milliseconds to count down from; read at mount and by `resume`. */
  initialTime: number;
  /** From this many milliseconds on, numbers are drawn in the warning colour. */
  warningTime?: number;
  /** A pattern of "DD", "HH", "mm" and "ss". */
  format?: string;
  autoStart?: boolean;
  /** Draws the time in place of the formatted text. */
  children?: (time: TimeData, warning?: boolean) => ReactNode;
  onChange?: (time: TimeData) => void;
  onStop?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  ref?: Ref<CountDownHandle>;
}

const countDownStyles = (tokens: Tokens) => {
  const text = { fontSize: tokens.font_size_xl, lineHeight: tokens.font_size_xl_line_height };
  return {
    wrapper: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
    defaultText: { ...text, color: tokens.text_color },
    warningText: { ...text, color: tokens.error_color },
  } satisfies PartStyles;
};

interface Count {
  running: boolean;
  remaining: number;
}

/**
 * These two carry a time because the reducer sees neither the props nor the clock.
 */
type Action = { type: 'start' | 'pause' | 'stop' } | { type: 'resume' | 'step'; remaining: number };

function count(state: Count, action: Action): Count {
  switch (action.type) {
    case 'start':
      // Returning the same object tells React that nothing changed, so a second `start` doesn't
      // disturb the running timer.
      return state.running || state.remaining === 0 ? state : { ...state, running: true };
    case 'pause':
      return state.running ? { ...state, running: false } : state;
    case 'stop':
      return { running: false, remaining: 0 };
    case 'resume':
      return state.running ? state : { running: true, remaining: action.remaining };
    case 'step':
      return { ...state, remaining: action.remaining };
  }
}

/** Shows a remaining time and counts it down every second. */
export function CountDown(props: CountDownProps) {
  const { initialTime, warningTime, format = 'HH:mm:ss', autoStart = true, children } = props;
  const styles = useStyleNew(countDownStyles, props.styles);
  const [{ running, remaining }, dispatch] = useReducer(count, {
    running: autoStart,
    remaining: initialTime,
  });
  // Holds the props of the last render for the timer and the handle. As dependencies of the
  // effect, callbacks written inline would be new on each render of the parent and would restart
  // the current second.
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    // Must come before the test of `running`, since `stop` clears that flag and sets zero at once,
    // and the end still has to be reported.
    if (remaining === 0) {
      latest.current.onStop?.();
      return;
    }
    if (!running) return;
    // A pause clears this timeout, and the part of the second that had passed is lost: after
    // `start` the next step takes a full second again.
    const timer = setTimeout(() => {
      // The last step may be shorter than a second of remaining time, but it still takes a whole
      // second: 500 goes to 0, never below.
      const next = remaining > 1000 ? remaining - 1000 : 0;
      dispatch({ type: 'step', remaining: next });
      latest.current.onChange?.(parseTimeData(next));
    }, 1000);
    return () => clearTimeout(timer);
  }, [running, remaining]);

  useImperativeHandle(
    props.ref,
    () => ({
      start: () => dispatch({ type: 'start' }),
      pause: () => dispatch({ type: 'pause' }),
      stop: () => dispatch({ type: 'stop' }),
      // The handle is created once, so `initialTime` is read through `latest` to get its present
      // value.
      resume: () => dispatch({ type: 'resume', remaining: latest.current.initialTime }),
    }),
    [],
  );

  const time = parseTimeData(remaining);
  // Compared with undefined, so that a warning time of 0 still colours the final zero. The
  // `children` function gets undefined as its second argument in that case.
  const warned = warningTime !== undefined && remaining <= warningTime;
  // Splitting at "$" parts the numbers from the text around them: '$01$:$05$' gives '', '01', ':',
  // '05' and ''. Empty pieces are skipped, and pieces of digits alone take the warning colour.
  return (
    <View accessibilityRole="timer" style={[styles.wrapper, props.style]}>
      {typeof children === 'function'
        ? children(time, warningTime ? warned : undefined)
        : parseFormat(format, time)
            .split('$')
            .map((piece, at) =>
              piece ? (
                <Text
                  key={at}
                  style={warned && /^\d+$/.test(piece) ? styles.warningText : styles.defaultText}
                >
                  {piece}
                </Text>
              ) : null,
            )}
    </View>
  );
}
