/*
 * Opens the app's calendar from three list rows: for one day, for a range and for whole weeks.
 * Each row passes its present value to `CalendarPopup.popup`, and the `onPress` callback puts the
 * choice back into state, which the row then shows.
 */
import { List } from '@zv/legacy-kit';
import dayjs from 'dayjs';
import { useState } from 'react';
import { CalendarPopup } from '../../../../apps/supplier/src/ui/calendar/CalendarPopup';
import type { GalleryEntry } from '../entry';

/**
 * Counts from today in local time; negative numbers give past days, so -9 is nine days ago.
 */
const dayFromNow = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

function Demo() {
  const [day, setDay] = useState(dayFromNow(0));
  const [range, setRange] = useState([dayFromNow(-9), dayFromNow(-2)]);
  // Starts with a single day, so the row shows just that date. With two dates `join` puts 至
  // between them.
  const [week, setWeek] = useState([dayFromNow(-1)]);
  return (
    <List>
      <List.Item
        arrow="right"
        extra={day}
        onPress={() =>
          CalendarPopup.popup({
            value: day,
            tagDays: [-3, 1, 2, 5].map(dayFromNow),
            onPress: (next: string) => setDay(next),
            // Tags two days of the month turned to: a month given as 2024-05 yields 2024-05-08 and
            // 2024-05-18.
            onMonthChange: month => CalendarPopup.changeTagDays([`${month}-08`, `${month}-18`]),
          })
        }
      >
        拜访日期
      </List.Item>
      <List.Item
        arrow="right"
        extra={range.join(' 至 ')}
        onPress={() =>
          CalendarPopup.popup({
            value: range,
            range: true,
            ranges: ['2000-01-01', dayFromNow(0)],
            onPress: (days: [string, string]) => setRange(days),
          })
        }
      >
        对账时间
      </List.Item>
      <List.Item
        arrow="right"
        extra={week.join(' 至 ')}
        onPress={() =>
          CalendarPopup.popup({
            value: week,
            range: true,
            ranges: [dayFromNow(-60), dayFromNow(-1)],
            mode: 'wholeWeek',
            onPress: (days: [string, string]) => setWeek(days),
          })
        }
      >
        数据周期
      </List.Item>
    </List>
  );
}

export default { name: 'CalendarPopup', kit: 'app', Demo } satisfies GalleryEntry;
