/*
 * Shows countdowns with the default text, a custom format, a warning time and a render function.
 * Four buttons drive the third one through its ref; the others have no outside control.
 */
import type { CountDownHandle } from '@zvrn/sumac';
import { useRef } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/**
 * Milliseconds in a day: 24 × 60 × 60 × 1000. Thus 2 * day + 7_200_000 is two days and two hours.
 */
const day = 86_400_000;

const Demo = bothReleases(({ Button, CountDown }) => {
  // The button labels double as method names on this handle, so each must match one exactly.
  const ref = useRef<CountDownHandle>(null);
  return (
    <View style={{ gap: 8 }}>
      <CountDown initialTime={2 * day + 7_200_000} />
      <CountDown initialTime={2 * day + 7_200_000} format="DD天HH时mm分ss秒" />
      <CountDown ref={ref} initialTime={15_000} warningTime={12_000} format="mm:ss" />
      <CountDown initialTime={day + 30_000}>
        {({ days, hours, minutes, seconds }) => (
          <Text>{`剩余 ${days}天${hours}时${minutes}分${seconds}秒`}</Text>
        )}
      </CountDown>
      <View style={{ flexDirection: 'row', gap: 8 }}>
        {(['start', 'pause', 'stop', 'resume'] as const).map(action => (
          <Button key={action} size="sm" onPress={() => ref.current?.[action]()}>
            {action}
          </Button>
        ))}
      </View>
    </View>
  );
});

export default { name: 'CountDown', kit: 'sumac', Demo } satisfies GalleryEntry;
