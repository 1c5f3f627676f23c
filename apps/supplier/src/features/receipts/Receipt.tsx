import { type ScreenProps, useLifeCycle } from '@zv/host';
import { shortToast } from '@zv/toasts';
import { useMemo, useRef, useState } from 'react';
import { Pressable, View } from 'react-native';
import { GetDateStr } from '../../core/format/dates';
import { tracking } from '../../core/usage/tracking';
import { ZVHeader } from '../../ui/headers/ZVHeader';
import { MonthButton } from '../../ui/MonthButton';
import { CalendarIcon } from '../../ui/pictures/lineIcons';
import { LabelTabBar } from '../../ui/tabs/LabelTabBar';
import { ScrollableTabView } from '../../ui/tabs/ScrollableTabView';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import { CalendarSheet } from './CalendarSheet';
import { type Days, lastWeek, type RangeType, tapDay } from './dateRanges';
import { adjustments, ReceiptKind, service } from './receiptKinds';
import type { ReceiptTab } from './receiptTab';
import { firstServiceMonth } from './service/useServiceMonth';
import { whiteHeader } from './whiteHeader';

/** 单据: the supplier's receipts of every kind. Each tab keeps its own range; the calendar shows that of the tab in view. */
export function Receipt({ ref, history }: ScreenProps) {
  const tabs = useRef<(ReceiptTab | null)[]>([]);
  const [current, setCurrent] = useState(0);
  const [dateModalVisible, setDateModalVisible] = useState(false);
  const [rangeType, setRangeType] = useState<RangeType>('week');
  const [markedDates, setMarkedDates] = useState<[first: string, last?: string]>(lastWeek);
  /** The first day of a range whose last one is still to be tapped. It outlives the closing of the calendar. */
  const [begun, setBegun] = useState<string>();
  const [selectedDate, setSelectedDate] = useState(GetDateStr);

  function syncTimeToView(startingDay: string, endingDay: string, type: RangeType) {
    setMarkedDates([startingDay, endingDay].sort() as Days);
    setRangeType(type);
  }

  function changeTab(index: number) {
    const tab = tabs.current[index];
    setCurrent(index);
    tracking.click(ReceiptKind[index]!.clickId);
    if (!tab) return;
    const { startingDay, endingDay, rangeType } = tab;
    tab.changeDateInterval(startingDay, endingDay, rangeType);
    if (startingDay && endingDay) syncTimeToView(startingDay, endingDay, rangeType ?? '');
  }

  function chooseRange([startingDay, endingDay]: Days, type: RangeType) {
    syncTimeToView(startingDay, endingDay, type);
    setDateModalVisible(false);
    tabs.current[current]?.changeDateInterval(startingDay, endingDay, type);
  }

  function chooseDay(day: string) {
    const tapped = tapDay(day, begun);
    setBegun(tapped.begun);
    if (tapped.range) chooseRange(tapped.range, '');
    else setMarkedDates([day]);
  }

  function closeCalendar() {
    setDateModalVisible(false);
    if (begun) shortToast('未选择结束日期');
  }

  function chooseMonth(month: string) {
    const day = `${month}-01`;
    setSelectedDate(day);
    tabs.current[service]?.changeDateInterval(day);
  }

  /** The tabs that load by themselves are loading then. */
  const isNew = useRef(true);
  useLifeCycle(ref, {
    componentDidAppear() {
      if (!isNew.current) {
        tabs.current[service]?.onRefresh?.();
        tabs.current[adjustments]?.componentDidAppear?.();
      }
      isNew.current = false;
      tabs.current[current]?.changeDateInterval(...lastWeek());
    },
  });

  // Made once: a touch of the calendar draws no list again.
  const pages = useMemo(
    () =>
      ReceiptKind.map(({ label, Tab }, index) => ({
        label,
        content: (
          <Tab
            ref={tab => {
              tabs.current[index] = tab;
            }}
            history={history}
            syncTimeToView={syncTimeToView}
          />
        ),
      })),
    [history],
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
          setDateModalVisible(true);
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
      <CalendarSheet
        visible={dateModalVisible}
        onClose={closeCalendar}
        rangeType={rangeType}
        markedDates={markedDates}
        onQuickRange={chooseRange}
        onDay={chooseDay}
      />
    </View>
  );
}
