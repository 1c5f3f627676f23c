/*
 * Lists the fines for a range of days and a source, with a drop-down button for each of the two
 * filters. `useFines` owns the filters, the pages and `reload`. Confirming a fine, returning to
 * the screen and closing the calendar all go through that `reload`. `opened` holds at most one
 * filter, so the two buttons are never marked open together.
 */
import { type ScreenProps, useLifeCycle } from '@zv/host';
import { Calendar } from '@zv/legacy-kit';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DropDownButton } from '../../ui/DropDownButton';
import { DropDownSelectList, type DropDownSelectListHandle, type Option } from '../../ui/DropDownSelectList';
import { NavBar } from '../../ui/headers/NavBar';
import { RefreshList } from '../../ui/lists/RefreshList';
import { pullForMore } from '../../ui/lists/usePages';
import { blocks } from '../../ui/theme/blocks';
import type { Days, FineRecord } from './api';
import { FineCard } from './FineCard';
import { useFineConfirmation } from './useFineConfirmation';
import { useFines } from './useFines';

const sources: Option[] = [
  { id: '', name: '全部' },
  { id: '0', name: '手动罚单' },
  { id: '1', name: '客户体验法（自动）' },
  { id: '2', name: '资质造假' },
  { id: '3', name: '进价补偿' },
];

/** 2026-03-01 as 3/1. */
const shortDay = (day: string) => day.split('-').slice(1).map(Number).join('/');

/** 供应商罚款: the fines of some days. The supplier can confirm or appeal them here. */
export function SupplierPunish({ history, ref }: ScreenProps) {
  const fines = useFines();
  // Keeps the `fines` of the newest render within reach of callbacks made earlier. The calendar's
  // `onClose` is created when the calendar opens; with the plain variable it would call the
  // `reload` of that render, which belongs to the days before the choice.
  const latest = useRef(fines);
  latest.current = fines;
  const confirmation = useFineConfirmation(fines.reload, fines.reload);
  const sourceList = useRef<DropDownSelectListHandle>(null);
  const [opened, setOpened] = useState<'days' | 'source'>();
  // Appearing alone doesn't reload: `wasAway` must be set too. A result handed back by another
  // page reloads in any case.
  useLifeCycle(ref, {
    componentDidAppear: params => void (params?.wasAway && fines.reload()),
    // The user may have answered the fine on its own page.
    componentReceiveResult: fines.reload,
  });

  // The source list is closed first. Its `closeModal` callback clears `opened`, so if that runs
  // during the call, setting "days" afterwards still wins.
  function openCalendar() {
    sourceList.current?.closeModal();
    setOpened('days');
    Calendar.popup({
      value: fines.days,
      range: true,
      // The cast to a first and last day relies on `range: true` above.
      onPress: choice => fines.chooseDays(choice as Days),
      onClose() {
        setOpened(undefined);
        void latest.current.reload();
      },
    });
  }
  // Called with a route, this returns a handler of the shape `FineCard` expects. Spreading the
  // fine into the parameters lets the next page draw it without fetching it again, and `index`
  // records its place in the list.
  const open = (route: 'Appeal' | 'AppealDetail' | 'PunishDetail') => (fine: FineRecord, index: number) =>
    history.push(route, { ...fine, index });

  // The days 2026-03-01 and 2026-03-07 give the button title 3/1-3/7. In the list, `pullForMore`
  // is spread after `fines.list`, so it wins where both set the same prop.
  return (
    <View style={blocks.page}>
      <NavBar navTitle="供应商罚款" onLeftPress={() => history.goBack()} />
      <View style={[styles.filters, blocks.ruleBelow]}>
        <DropDownButton
          title={fines.days.map(shortDay).join('-')}
          isOpen={opened === 'days'}
          style={styles.filter}
          onPress={openCalendar}
        />
        <DropDownButton
          title={sources.find(({ id }) => id === fines.source)?.name}
          isOpen={opened === 'source'}
          style={styles.filter}
          onPress={() => sourceList.current?.switchModal()}
        />
      </View>
      <View style={blocks.page}>
        <DropDownSelectList
          ref={sourceList}
          data={sources}
          checkedId=""
          handlePress={({ id }) => fines.chooseSource(String(id))}
          switchModal={() => setOpened(opened === 'source' ? undefined : 'source')}
          closeModal={() => setOpened(undefined)}
        />
        <RefreshList
          {...fines.list}
          {...pullForMore}
          onEndReachedThreshold={0.5}
          contentContainerStyle={styles.rows}
          keyExtractor={({ deductionNo }) => String(deductionNo)}
          item={(fine, index) => (
            <FineCard
              fine={fine}
              index={index}
              onAppeal={open('Appeal')}
              onConfirm={confirmation.ask}
              onAppealDetail={open('AppealDetail')}
              onFineDetail={open('PunishDetail')}
            />
          )}
        />
      </View>
      {confirmation.dialog}
    </View>
  );
}

const styles = StyleSheet.create({
  filters: { flexDirection: 'row', backgroundColor: '#FFFFFF' },
  filter: { flex: 1, height: 44 },
  rows: { paddingBottom: 20 },
});
