import { Fragment, useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { blocks } from './theme/blocks';

/**
 * 3661 seconds as 1小时, 1分, 1秒. Units of 0 are left out, except the seconds. Exactly 60 seconds or minutes are
 * not converted.
 */
export function remainingParts(remaining: number): [count: number, unit: string][] {
  let seconds = Math.max(0, Math.trunc(remaining));
  let minutes = 0;
  let hours = 0;
  if (seconds > 60) [minutes, seconds] = [Math.floor(seconds / 60), seconds % 60];
  if (minutes > 60) [hours, minutes] = [Math.floor(minutes / 60), minutes % 60];
  const parts: [number, string][] = [
    [hours, '小时'],
    [minutes, '分'],
    [seconds, '秒'],
  ];
  return parts.filter(([count, unit]) => count > 0 || unit === '秒');
}

interface Props {
  /** In seconds. */
  time: number;
  /** Shows the figures in red, for a deadline that costs money. */
  isUrgent?: boolean;
}

/** Counts down from its first `time`. A new `key` restarts it. */
export function CountdownText({ time, isUrgent }: Props) {
  const [remaining, setRemaining] = useState(Math.trunc(time));
  // The end is a fixed time, since timers stop while the phone sleeps.
  const [end] = useState(() => Date.now() + remaining * 1000);
  const isRunning = remaining > 0;
  useEffect(() => {
    if (!isRunning) return;
    const tick = () => setRemaining(Math.round((end - Date.now()) / 1000));
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  const parts = remainingParts(remaining);
  return (
    <Text style={[blocks.grey, styles.figures]}>
      {isUrgent
        ? parts.map(([count, unit], at) => (
            <Fragment key={unit}>
              {at > 0 && ' '}
              <Text style={styles.urgent}>{count}</Text>
              {` ${unit}`}
            </Fragment>
          ))
        : parts.flat().join('')}
    </Text>
  );
}

const styles = StyleSheet.create({
  // Digits of equal width keep the text from moving every second.
  figures: { fontVariant: ['tabular-nums'] },
  urgent: { fontWeight: 'bold', color: '#FF0000' },
});
