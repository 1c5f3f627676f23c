/*
 * Lays out the receipt tabs under one header whose icon picks a month for the service tab and a
 * range of days for the others. The tabs hold their own days and load their own rows; the hub
 * reaches them through refs and calls `changeDateInterval`. Days flow both ways: a choice in the
 * calendar goes to the tab in front, and a change of tab copies that tab's days back into the
 * calendar. Returning to the page loads again through the same refs.
 */
import { type ScreenProps, useLifeCycle } from '@zv/host';
import { useMemo, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import { tracking } from '../../core/usage/tracking';
import { ZVHeader } from '../../ui/headers/ZVHeader';
import { MonthButton } from '../../ui/MonthButton';
import { CalendarIcon } from '../../ui/pictures/lineIcons';
import { LabelTabBar } from '../../ui/tabs/LabelTabBar';
import { ScrollableTabView } from '../../ui/tabs/ScrollableTabView';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import { CalendarSheet } from './CalendarSheet';
import { lastWeek } from './dateRanges';
import { adjustments, ReceiptKind, service } from './receiptKinds';
import type { ReceiptTab } from './receiptTab';
import { firstServiceMonth } from './service/useServiceMonth';
import { useRangeChoice } from './useRangeChoice';
import { whiteHeader } from './whiteHeader';

/** 单据: the supplier's receipts of every kind. Each tab has its own range, which the calendar shows. */
export function Receipt({ ref, history }: ScreenProps) {
  // By index in `ReceiptKind`. An entry is missing or null while its tab isn't mounted, hence the
  // `?.` at each use.
  const tabs = useRef<(ReceiptTab | null)[]>([]);
  const [current, setCurrent] = useState(0);
  // The first day of the chosen month, undefined until one is chosen.
  const [selectedDate, setSelectedDate] = useState<string>();

  const { open, syncTimeToView, calendar } = useRangeChoice((days, type) =>
    tabs.current[current]?.changeDateInterval(...days, type),
  );

  // Uses `index` throughout, as `current` still holds the former tab until the next drawing.
  function changeTab(index: number) {
    const tab = tabs.current[index];
    setCurrent(index);
    tracking.click(ReceiptKind[index]!.clickId);
    if (!tab) return;
    // No days are given, only the tab's own type, so the tab loads again with the range it has.
    tab.changeDateInterval(undefined, undefined, tab.rangeType);
    // Read after the call, so the calendar gets the days as the tab now holds them. Without both
    // days the calendar is left alone.
    const { startingDay, endingDay, rangeType } = tab;
    if (startingDay && endingDay) syncTimeToView(startingDay, endingDay, rangeType ?? '');
  }

  // "2026-12" becomes "2026-12-01", the single day the service tab is given.
  function chooseMonth(month: string) {
    const day = `${month}-01`;
    setSelectedDate(day);
    tabs.current[service]?.changeDateInterval(day);
  }

  /** True until the page has appeared once: the tabs load by themselves then. */
  const isNew = useRef(true);
  // On a return the service and adjustment tabs load even when they aren't in front; after that
  // the tab in front is dealt with.
  useLifeCycle(ref, {
    componentDidAppear(params) {
      if (!isNew.current) {
        tabs.current[service]?.onRefresh?.();
        tabs.current[adjustments]?.componentDidAppear?.();
      }
      // Set only after the check above, or the first appearance would load those two tabs a second
      // time.
      isNew.current = false;
      const tab = tabs.current[current];
      // Covers the first appearance too. Only the tab in front goes back to the last week; the
      // others keep their days.
      if (!params?.wasAway) tab?.changeDateInterval(...lastWeek());
      // The chosen days stay. The service tab has no range; its month was reloaded above.
      else if (tab?.rangeType !== undefined) tab.changeDateInterval(undefined, undefined, tab.rangeType);
    },
  });

  // Memoized, so that a tap in the calendar doesn't draw the lists again.
  const pages = useMemo(
    () =>
      ReceiptKind.map(({ label, Tab }, index) => ({
        label,
        content: (
          <Tab
            ref={tab => {
              // React passes null here when the tab unmounts, which clears the entry.
              tabs.current[index] = tab;
            }}
            history={history}
            syncTimeToView={syncTimeToView}
          />
        ),
      })),
    [history, syncTimeToView],
  );

  const reportIcon = () => tracking.click(ReceiptKind[current]!.iconClickId ?? '');
  const icon =
    current === service ? (
      <MonthButton
        isIcon
        min={firstServiceMonth}
        value={selectedDate}
        onOpen={reportIcon}
        onChange={chooseMonth}
      />
    ) : (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="选择日期"
        hitSlop={12}
        onPress={() => {
          reportIcon();
          open();
        }}
      >
        <CalendarIcon />
      </Pressable>
    );

  return (
    <View style={blocks.page}>
      <ZVHeader title="单据" style={whiteHeader} onPressLeft={() => history.goBack()} right={icon} />
      <ScrollableTabView
        pages={pages}
        drawnAhead={ReceiptKind.length}
        onChangeTab={changeTab}
        renderTabBar={bar => (
          <LabelTabBar
            {...bar}
            activeColor={color.subPageActiveTextColor}
            inactiveColor={color.subPageInactiveTextColor}
            underlineHeight={4}
          />
        )}
      />
      <CalendarSheet {...calendar} />
    </View>
  );
}
