import { useEffect, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { blocks } from './theme/blocks';

/** 3661 seconds as "1小时1分1秒". Exactly 60 of a unit stay in it. */
export function remainingText(remaining: number): string {
  let seconds = Math.max(0, Math.trunc(remaining));
  let minutes = 0;
  let hours = 0;
  if (seconds > 60) [minutes, seconds] = [Math.floor(seconds / 60), seconds % 60];
  if (minutes > 60) [hours, minutes] = [Math.floor(minutes / 60), minutes % 60];
  return `${hours ? `${hours}小时` : ''}${minutes ? `${minutes}分` : ''}${seconds}秒`;
}

/** Counts down from the time it was created with. */
export function CountdownText({ time }: { time: number }) {
  const [remaining, setRemaining] = useState(time);
  const isRunning = remaining > 0;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setRemaining(seconds => seconds - 1), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return <Text style={[blocks.grey, styles.figures]}>{remainingText(remaining)}</Text>;
}

// Else the text trembles with every second.
const styles = StyleSheet.create({ figures: { fontVariant: ['tabular-nums'] } });
