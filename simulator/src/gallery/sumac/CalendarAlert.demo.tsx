/*
 * Shows the calendars of two releases one above the other, each written out separately because
 * their props differ. The older one wraps the element that opens it and reports through onChange;
 * the newer one is controlled by visible and reports through onConfirm. Both turn the selection
 * into text with days.
 */
import { CalendarAlert as OlderCalendarAlert } from '@zvrn/sumac';
import { Button, CalendarAlert } from '@zvrn/sumac/newer';
import { useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';

/**
 * Accepts one date, a list or nothing. Wrapping and flattening makes a list of each, so nothing
 * gives an empty text and two dates are joined by a dash.
 */
const days = (chosen: Date | Date[] | undefined) =>
  [chosen ?? []]
    .flat()
    .map(date => date.toLocaleDateString('zh-CN'))
    .join(' – ');

function Newer() {
  const [visible, setVisible] = useState(false);
  const [chosen, setChosen] = useState('');
  return (
    <View testID="release-newer">
      <Button onPress={() => setVisible(true)}>Range</Button>
      <Text testID="newer-chosen">{chosen}</Text>
      <CalendarAlert
        type="range"
        visible={visible}
        onVisibleChange={setVisible}
        maskClosable
        onConfirm={(selection, close) => {
          setChosen(days(selection));
          // Storing the text doesn't hide the calendar, so the handler also calls the function it
          // was given for closing.
          close();
        }}
      />
      <CalendarAlert poppable={false} showConfirmButton={false} />
    </View>
  );
}

function Older() {
  const [chosen, setChosen] = useState('');
  const change = (value: Date | Date[]) => setChosen(days(value));
  // Only the range calendar gets autoClose. Both write to the same text, so it shows the latest
  // choice of either.
  return (
    <View testID="release-older" style={{ marginBottom: 16 }}>
      {(['one', 'range'] as const).map(type => (
        <OlderCalendarAlert key={type} type={type} autoClose={type === 'range'} onChange={change}>
          <Text style={{ padding: 12, marginBottom: 8, backgroundColor: '#fff' }}>{`Choose ${type}`}</Text>
        </OlderCalendarAlert>
      ))}
      <Text testID="older-chosen">{chosen}</Text>
    </View>
  );
}

const Demo = () => (
  <View>
    <Older />
    <Newer />
  </View>
);

export default { name: 'CalendarAlert', kit: 'sumac', Demo } satisfies GalleryEntry;
