/*
 * Shows the supplier's bills as one list per state, below a bar that chooses the bill type and, on
 * one tab, the days. useBillFilters owns the open tab and the filters; each choice goes into it
 * and comes back as the filter of a list. The lists hand their reload functions back through refs,
 * so that a return to this screen can refresh them. The supplier's type passes down to the cards,
 * where it decides whether a bill can be answered.
 */
import { type ScreenProps, useLifeCycle } from '@zv/host';
import { Calendar } from '@zv/legacy-kit';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { tracking } from '../../core/usage/tracking';
import { DropDownButton } from '../../ui/DropDownButton';
import { DropDownSelectList, type DropDownSelectListHandle, type Option } from '../../ui/DropDownSelectList';
import { AppNavigationBar, NavItem } from '../../ui/headers/AppNavigationBar';
import { define } from '../../ui/menus/define';
import { BackArrow } from '../../ui/pictures/BackArrow';
import { CalendarIcon } from '../../ui/pictures/lineIcons';
import { ScrollableTabView } from '../../ui/tabs/ScrollableTabView';
import { blocks } from '../../ui/theme/blocks';
import { dayText } from './api';
import { BillStatusList } from './BillStatusList';
import { type Days, useBillFilters } from './useBillFilters';
import { useSupplierType } from './useSupplierType';

/** The list also shows fines, but the user can't filter by them. */
const billTypes: Option[] = [
  { id: 0, name: '全部账单' },
  { id: 1, name: '普通账单' },
  { id: 2, name: '调整账单' },
  { id: 4, name: '退货账单' },
];
/**
 * Read by the tab's position, so the order must follow define.billStatus.
 */
const clickIds = ['n.4276.8646.0', 'n.4276.8647.0', 'n.4276.8648.0', 'n.4276.8649.0'];
/** 已收款 is the only tab with a choice of days, because its list grows long. */
const paidTab = 2;

/** The supplier's bills in four states. Waiting bills can be answered here. */
export function BillManager({ ref, history }: ScreenProps) {
  const dropDown = useRef<DropDownSelectListHandle>(null);
  // Only mirrors the drop-down for the arrow of its button. The button asks the list to switch
  // through the ref, and the list's two callbacks set this flag.
  const [isOpen, setOpen] = useState(false);
  const supplierType = useSupplierType();
  const shown = useBillFilters();
  const { tab, filters, billType, days } = shown;

  // A bill may have been answered on its own page.
  useLifeCycle(ref, {
    // The second argument is true when the user comes back to the screen, so the first opening
    // causes no extra load.
    componentDidActive: (_route, returned) => void (returned && shown.reload()),
  });

  // The calendar gets dates, while the hook may hold day counts: dayText turns -30 into the date
  // 30 days ago and leaves a text such as 2026-11-01 alone.
  function chooseDays() {
    tracking.click('n.4064.8338.0');
    Calendar.popup({
      value: days.map(dayText),
      range: true,
      styles: { sectionHeader: { height: 36, backgroundColor: '#FFFFFF' } },
      // The cast relies on range: true, which makes the choice a first and a last day.
      onPress: choice => shown.chooseDays(choice as Days),
    });
  }

  // The menu uses id 0 for all types, but the filter uses an empty text. The title maps '' to 0 to
  // find its name, and handlePress maps 0 back to ''.
  return (
    <View style={blocks.page}>
      <AppNavigationBar
        leftIcon={<BackArrow width={10} height={18} />}
        onLeftPress={() => history.goBack()}
        titleItem={
          <DropDownButton
            title={billTypes.find(({ id }) => id === (billType || 0))?.name}
            isOpen={isOpen}
            style={{ height: 44 }}
            onPress={() => dropDown.current?.switchModal()}
          />
        }
        rightNavItem={
          tab === paidTab && (
            <NavItem icon={<CalendarIcon />} accessibilityLabel="选择日期" onPress={chooseDays} />
          )
        }
      />
      <View style={blocks.page}>
        <DropDownSelectList
          ref={dropDown}
          data={billTypes}
          mark="underline"
          handlePress={({ id }) => shown.chooseType(Number(id) || '')}
          switchModal={() => setOpen(!isOpen)}
          closeModal={() => setOpen(false)}
        />
        <ScrollableTabView
          onChangeTab={at => {
            tracking.click(clickIds[at]!);
            // The position of the tab, not its status; filters and attach use the same position.
            shown.openTab(at);
          }}
          pages={define.billStatus.map(({ status, title }, at) => ({
            label: title,
            content: (
              <BillStatusList
                ref={list => shown.attach(at, list?.refreshPage)}
                history={history}
                status={status}
                filter={filters[at]!}
                supplierType={supplierType}
              />
            ),
          }))}
        />
      </View>
    </View>
  );
}
