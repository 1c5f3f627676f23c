/*
 * Shows one date picker whose mode is switched by a row of buttons, with the chosen date printed
 * below. Changing the mode keeps the chosen date, since the two are separate states.
 */
import type { DatePickerMode } from '@zvrn/sumac';
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

const modes: DatePickerMode[] = ['year', 'month', 'date', 'datehour', 'datetime', 'time', 'timesecond'];
/**
 * Month 1 is February, so this is the leap day, 29 February 2024, at 15:40:09.
 */
const start = new Date(2024, 1, 29, 15, 40, 9);

const Demo = bothReleases(({ Button, DatePicker }) => {
  const [mode, setMode] = useState<DatePickerMode>('date');
  // Written by both onChange and onOk, so the text follows the picker before it is confirmed.
  const [chosen, setChosen] = useState(start);
  return (
    <View style={{ gap: 8 }}>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 4 }}>
        {modes.map(name => (
          <Button
            key={name}
            size="sm"
            flexable
            type={name === mode ? 'primary' : 'secondary'}
            onPress={() => setMode(name)}
          >
            {name}
          </Button>
        ))}
      </View>
      <DatePicker mode={mode} initialValue={start} title="选择日期" onChange={setChosen} onOk={setChosen} />
      <Text testID="chosen">{chosen.toLocaleString('zh-CN')}</Text>
    </View>
  );
});

export default { name: 'DatePicker', kit: 'sumac', Demo } satisfies GalleryEntry;
