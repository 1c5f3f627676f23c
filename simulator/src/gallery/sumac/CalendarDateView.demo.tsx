/*
 * Shows two controlled calendars: one starts at today's date, the other at a range in a fixed
 * month with a latest date.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';
import { bothReleases } from './bothReleases';

/**
 * Months count from 0, so 2 is March: day(5) is 5 March 2024.
 */
const day = (date: number) => new Date(2024, 2, date);
const month = day(1);

const Demo = bothReleases(({ CalendarDateView }) => {
  const [one, setOne] = useState<Date | Date[]>(new Date());
  // The first range, 5 to 19 March, lies before the maxDate of 25 March.
  const [range, setRange] = useState<Date | Date[]>([day(5), day(19)]);
  return (
    <View style={{ gap: 12 }}>
      <CalendarDateView value={one} onChange={setOne} />
      <CalendarDateView type="range" month={month} maxDate={day(25)} value={range} onChange={setRange} />
    </View>
  );
});

export default { name: 'CalendarDateView', kit: 'sumac', Demo } satisfies GalleryEntry;
