/*
 * Opens the calendar popup with three sets of options and also draws the two calendar lists
 * directly in the page. The popup's callbacks report through hear, whose last messages appear
 * under the buttons. Dates are strings worked out from today, so the examples don't go out of
 * date.
 */
import { Button, CalendarList, PopupCalendarList, popupCalendarList, Text } from 'common-components';
import { useState } from 'react';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';

/**
 * Gives a local date as YYYY-MM-DD. setDate carries over month ends: three days after 30 January
 * asks for day 33 and yields 2 February. getMonth counts from 0, hence the added 1.
 */
const dayFromNow = (days: number) => {
  const date = new Date();
  date.setDate(date.getDate() + days);
  const [month, day] = [date.getMonth() + 1, date.getDate()].map(part => String(part).padStart(2, '0'));
  return `${date.getFullYear()}-${month}-${day}`;
};
/**
 * Worked out once when the module loads, so a page left open past midnight keeps the old days.
 */
const lately = [dayFromNow(-9), dayFromNow(-2)];
const frame = { height: 480 };

function Demo() {
  const [heard, setHeard] = useState<string[]>([]);
  // The updater form matters because a popup keeps callbacks from the render that opened it; with
  // it, each message joins the newest list. slice(-4) then drops all but the last four.
  const hear = (what: string) => setHeard(old => [...old, what].slice(-4));
  // The options are spread last, so a caller could replace one of the three reporting callbacks.
  const open = (options: Parameters<typeof popupCalendarList>[0]) =>
    popupCalendarList({
      onConfirmPress: days => hear(`确认 ${days.join(' ')}`),
      onReset: () => hear('重置'),
      onClose: () => hear('关闭'),
      ...options,
    });
  return (
    <>
      <Piece
        name="popupCalendarList"
        about="a range of at most seven days, a day, days to come"
        style={{ gap: 8 }}
      >
        <Button onPress={() => open({ maxRange: 7, days: lately })}>选择一段时间</Button>
        <Button onPress={() => open({ chooseType: 'day', title: '选择一天' })}>选择一天</Button>
        <Button
          onPress={() =>
            open({ title: '配送日期', minDate: dayFromNow(1), maxDate: dayFromNow(60), chooseType: 'day' })
          }
        >
          选择配送日期
        </Button>
        <Text>{heard.join(' · ')}</Text>
      </Piece>
      <Piece name="CalendarList" style={frame}>
        <CalendarList days={lately} />
      </Piece>
      <Piece name="PopupCalendarList" style={frame}>
        <PopupCalendarList />
      </Piece>
    </>
  );
}

export default {
  name: 'CalendarList, PopupCalendarList, popupCalendarList',
  kit: 'component library',
  Demo,
} satisfies GalleryEntry;
