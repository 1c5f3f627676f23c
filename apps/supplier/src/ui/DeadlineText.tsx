import { StyleSheet, Text, type TextProps } from 'react-native';
import { useTicks } from './useTicks';

/** 93900 seconds as 1天2时5分; a past deadline as 0天0时0分. */
export function daysLeft(seconds: number): string {
  const minutes = Math.floor(Math.max(0, seconds || 0) / 60);
  return `${Math.floor(minutes / 1440)}天${Math.floor(minutes / 60) % 24}时${minutes % 60}分`;
}

interface Props extends TextProps {
  /** In Unix seconds. */
  deadline?: number | string | null;
  /** The colour of the figures only. */
  colour?: string;
  /** What happens at the deadline. It appears together with the figures, at the first tick. */
  children?: string;
}

/**
 * The time left until a deadline. It reads the clock at each tick, since timers stop while the phone sleeps.
 */
export function DeadlineText({ deadline, colour, style, children, ...text }: Props) {
  const now = useTicks();
  return (
    <Text {...text} style={[styles.figures, style]}>
      {now !== undefined && (
        <>
          <Text style={{ color: colour }}>{daysLeft(Number(deadline) - now)}</Text>
          {children}
        </>
      )}
    </Text>
  );
}

// Digits of equal width keep the text from moving every minute.
const styles = StyleSheet.create({ figures: { fontVariant: ['tabular-nums'] } });
