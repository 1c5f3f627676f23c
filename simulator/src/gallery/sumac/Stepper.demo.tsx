/*
 * Shows a whole-number stepper, one for decimals, a disabled one and one without borders.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const Demo = bothReleases(({ Stepper }) => {
  const [value, setValue] = useState(2);
  // One decimal place matches the step of 0.1; a finer step would need a larger decimalLength.
  const [weight, setWeight] = useState(0.2);
  const [last, setLast] = useState('');
  return (
    <View
      style={{
        flexDirection: 'row',
        flexWrap: 'wrap',
        alignItems: 'center',
        gap: 16,
        padding: 12,
        backgroundColor: '#fff',
      }}
    >
      <Stepper
        value={value}
        max={20}
        onChange={(next, kind) => {
          setValue(next);
          // Records the kind of change next to its value, which the decimal stepper doesn't: its
          // setter ignores the second argument.
          setLast(`${kind} ${next}`);
        }}
      />
      <Text testID="last">{last}</Text>
      <Stepper value={weight} min={0} step={0.1} decimalLength={1} onChange={setWeight} />
      <Stepper value={5} disabled />
      <Stepper value={5} noInputBorder noButtonBorder />
    </View>
  );
});

export default { name: 'Stepper', kit: 'sumac', Demo } satisfies GalleryEntry;
