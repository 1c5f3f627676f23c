/*
 * Shows the time left until a moment and tells the caller when the count starts, ticks and ends.
 * `timeLeft` gives the milliseconds, or undefined while there is nothing to count, and
 * `timeRecord` splits them into the units for the boxes and for `onTiming`. An effect tied to
 * `time` counts once at once and then at each interval. It reads the clock anew each time, so late
 * ticks don't add up to an error.
 */
import { useEffect, useRef } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useDeepMerge } from '../../common/commonHooks';
import { useGivenState } from '../../common/useGivenState';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { type Moment, type TimeRecord, timeLeft, timeRecord } from './timeLeft';

export type { TimeRecord };

type Box = Themed<ViewStyle>;
type Digits = Themed<TextStyle>;

export interface CountdownStyles {
  style?: Box;
  textStyle?: Digits;
  commonWrap?: Box;
  seperatorWrap?: Box;
  seperatorText?: Digits;
  hoursWrap?: Box;
  minutesWrap?: Box;
  secondsWrap?: Box;
  /** These two also style the days. */
  millisecondWrap?: Box;
  milliseconTextStyle?: Digits;
  hoursTextStyle?: Digits;
  minutesTextStyle?: Digits;
  secondsTextStyle?: Digits;
}

export interface CountdownProps {
  /** The moment it counts to. */
  time?: Moment | null;
  /** The countdown starts at this moment. */
  startCountTime?: Moment | null;
  /** Days have a box of their own. Otherwise they are counted in the hours. */
  showDays?: boolean;
  /**
   * Adds a box but doesn't tick faster: the milliseconds change on screen only once per
   * `interval`.
   */
  showMillisecond?: boolean;
  /** One text between the boxes, or one after each. */
  seperate?: string | Partial<Record<keyof TimeRecord, string>>;
  /** Keeps showing zeros when the time is up. */
  showOnEnd?: boolean;
  /** In milliseconds. */
  interval?: number;
  /** Called once for each `time`, like `onEnd`. */
  onStart?: () => void;
  /**
   * Also called, without `onStart` before it, when `time` is already past at the first count.
   */
  onEnd?: () => void;
  /**
   * Called at each tick but not on mounting. It gets zeros before `startCountTime` and after the
   * end.
   */
  onTiming?: (time: TimeRecord) => void;
  style?: StyleProp<Themed<ViewStyle>>;
  styles?: CountdownStyles;
}

/** The time until a moment, in small boxes. */
export function Countdown(props: CountdownProps) {
  const { time, startCountTime, showDays, showMillisecond, seperate = ':', interval = 1000 } = props;
  const styles = useDeepMerge<CountdownStyles>(looks, props.styles);
  const [left, setLeft] = useGivenState(time, () => timeLeft(Date.now(), time, startCountTime));
  // The timer outlives many renders. Through this ref it calls the newest callbacks without being
  // restarted.
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    // Belongs to one run of the effect, so a new `time` can report its start and end again.
    const told = { start: false, end: false };
    function count() {
      const now = timeLeft(Date.now(), time, latest.current.startCountTime);
      setLeft(now);
      // Without a target, or before the start, neither callback is due, and neither is marked as
      // told.
      if (now === undefined) return now;
      const which = now > 0 ? 'start' : 'end';
      if (!told[which]) {
        told[which] = true;
        latest.current[which === 'start' ? 'onStart' : 'onEnd']?.();
      }
      return now;
    }
    count();
    const timer = setInterval(() => {
      const now = count();
      latest.current.onTiming?.(timeRecord(now, latest.current.showDays));
    }, interval);
    // Stops the old timer before another target gets its own, and on unmounting.
    return () => clearInterval(timer);
  }, [time]);

  // 25 hours give `d` 1 and `h` 1 with `showDays`, but `d` 1 and `h` 25 without it. That is why
  // the box for days also asks for `showDays`.
  const shown = timeRecord(left, showDays);
  const { d, h, m, s, ms } = shown;
  // Milliseconds don't count here: with 900 left, all four units are 0 and the countdown is
  // already gone.
  if (!props.showOnEnd && !(d || h || m || s)) return null;

  // A single text stands only between boxes, so the last box gets none. Texts given per unit are
  // also drawn after the last one, as in "01秒".
  const after = (unit: keyof TimeRecord) => {
    if (typeof seperate !== 'string') return seperate[unit];
    return unit === 'ms' || (unit === 's' && !showMillisecond) ? '' : seperate;
  };
  // The wide look is for texts such as "125" hours or "250" milliseconds. It stands before `wrap`,
  // so the caller's width still wins.
  const unit = (name: keyof TimeRecord, text: string, wrap?: Box, textStyle?: Digits) => (
    <>
      <View style={[styles.commonWrap, text.length > 2 && looks.wide, wrap]}>
        <Text style={[styles.textStyle, textStyle]}>{text}</Text>
      </View>
      <View style={styles.seperatorWrap}>
        <Text style={styles.seperatorText}>{after(name)}</Text>
      </View>
    </>
  );
  const twoDigits = (value: number) => String(value).padStart(2, '0');
  return (
    <View accessibilityRole="timer" style={[styles.style, props.style]}>
      {showDays && d !== 0 && unit('d', String(d), styles.millisecondWrap, styles.milliseconTextStyle)}
      {unit('h', twoDigits(h), styles.hoursWrap, styles.hoursTextStyle)}
      {unit('m', twoDigits(m), styles.minutesWrap, styles.minutesTextStyle)}
      {unit('s', twoDigits(s), styles.secondsWrap, styles.secondsTextStyle)}
      {showMillisecond && unit('ms', String(ms), styles.millisecondWrap, styles.milliseconTextStyle)}
    </View>
  );
}

const looks = CStyleSheet.create({
  style: { flexDirection: 'row', alignItems: 'center' },
  textStyle: { fontSize: '$font_size_hint', color: '$warning_color', textAlign: 'center' },
  commonWrap: {
    width: 18,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$container_bg_color',
    borderRadius: '$borderRadius_s',
  },
  // A box for two digits grows with a third.
  wide: { width: 'auto', paddingHorizontal: 2 },
  seperatorWrap: { alignItems: 'center', justifyContent: 'center' },
  seperatorText: { fontSize: '$font_size_hint', color: '$text_color_revert', paddingHorizontal: 2 },
});
