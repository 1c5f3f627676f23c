/*
 * Opens the calendar as a popup for one day, for a span of days and for a whole week, and also
 * draws one directly on the page. Each choice goes into state and comes back as the text of its
 * row. The span is shared: the second row and the calendar on the page read and set the same
 * state, so a change in one shows in the other.
 */
import { Calendar, List } from '@zv/legacy-kit';
import dayjs from 'dayjs';
import { useState } from 'react';
import { View } from 'react-native';
import type { GalleryEntry } from '../entry';

const today = dayjs().format('YYYY-MM-DD');
/**
 * Six days back and not seven, since both ends count: from the 10th this gives the 4th, a span of
 * seven days.
 */
const lastWeek = dayjs().subtract(6, 'day').format('YYYY-MM-DD');

function Demo() {
  const [day, setDay] = useState(today);
  const [range, setRange] = useState([lastWeek, today]);
  // Starts empty, so the joined text is an empty string and the row falls back to its placeholder.
  const [week, setWeek] = useState<string[]>([]);
  return (
    <View style={{ gap: 16 }}>
      <List>
        <List.Item
          arrow="right"
          extra={day}
          onPress={() => Calendar.popup({ value: day, onPress: (next: string) => setDay(next) })}
        >
          一天
        </List.Item>
        <List.Item
          arrow="right"
          extra={range.join(' 至 ')}
          onPress={() =>
            Calendar.popup({
              value: range,
              range: true,
              ranges: ['2000-01-01', today],
              onPress: (days: [string, string]) => setRange(days),
            })
          }
        >
          一段时间
        </List.Item>
        <List.Item
          arrow="right"
          extra={week.join(' 至 ') || '请选择'}
          onPress={() =>
            Calendar.popup({
              value: week,
              mode: 'wholeWeek',
              ranges: [undefined, today],
              onPress: (days: [string, string]) => setWeek(days),
            })
          }
        >
          一整周
        </List.Item>
      </List>
      <Calendar value={range} range mode="month" onPress={(days: [string, string]) => setRange(days)} />
    </View>
  );
}

export default { name: 'Calendar', kit: 'legacy kit', Demo } satisfies GalleryEntry;
