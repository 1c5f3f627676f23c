/*
 * Shows the calendar's single, range and multi-date selection under one week header. Each panel
 * sits in a small stateful wrapper, so a date picked in one leaves the others alone.
 */
import { CalendarPanel, CalendarWeekHeader } from '@zvrn/sumac/newer';
import { type ComponentProps, useState } from 'react';
import { Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';

type PanelProps = ComponentProps<typeof CalendarPanel>;

/**
 * Months count from zero, so day(9) is 9 March 2024 in local time.
 */
const day = (date: number) => new Date(2024, 2, date);

/**
 * The incoming selectedDate only seeds the state. The spread comes first so that the fixed month,
 * the live selection and the setter win over passed props.
 */
function Chosen({ selectedDate, ...props }: PanelProps) {
  const [selection, setSelection] = useState(selectedDate);
  return (
    <View testID={`panel-${props.type}`}>
      <Text style={{ marginVertical: 8 }}>{props.type}</Text>
      <CalendarPanel {...props} currentMonth={day(1)} selectedDate={selection} onChange={setSelection} />
    </View>
  );
}

const Demo = () => (
  <View>
    <CalendarWeekHeader firstDayOfWeek={1} />
    <Chosen type="single" selectedDate={day(9)} minDate={day(4)} maxDate={day(28)} />
    <Chosen type="range" selectedDate={[day(5), day(12)]} />
    <Chosen type="mutiple" selectedDate={[day(3), day(9)]} firstDayOfWeek={1} />
  </View>
);

export default { name: 'CalendarPanel, CalendarWeekHeader', kit: 'sumac', Demo } satisfies GalleryEntry;
