/*
 * Draws a bar of three drop-down buttons above the complaint list and lays the open panel over the
 * list. Picking a product or a kind closes the panel and loads at once, while the period panel can
 * also store choices through `onChange` without loading. That is why two filters come in: `filter`
 * marks the choices inside the panels, and `started` titles the buttons, so the bar describes the
 * rows on screen.
 */
import { appTheme } from '@zv/app-theme';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Answered } from '../../../ui/Answered';
import { DropDownButton } from '../../../ui/DropDownButton';
import { DropDownOption, type Option } from '../../../ui/DropDownSelectList';
import { blocks } from '../../../ui/theme/blocks';
import type { Asked } from '../../../ui/useAnswer';
import { useBackKey } from '../../../ui/useBackKey';
import type { ComplaintFilter, ComplaintListOptions, Id } from '../api';
import { chosenName, isChosen, periodName } from './filterRules';
import { PeriodPanel } from './PeriodPanel';

interface Props {
  options: Asked<ComplaintListOptions>;
  /** The choices marked in the panels. */
  filter: ComplaintFilter;
  /** The filter of the loaded rows. */
  started: ComplaintFilter;
  onChange: (change: Partial<ComplaintFilter>) => void;
  onLoad: (change?: Partial<ComplaintFilter>) => void;
  /** The list, which an open panel covers. */
  children: ReactNode;
}

/** Product, kind and period of the complaints. One panel is open at most. */
export function ComplaintFilters({ options, filter, started, onChange, onLoad, children }: Props) {
  const [opened, setOpened] = useState<'sku' | 'type' | 'period'>();
  // With a panel open, the back key closes that panel.
  useBackKey(opened !== undefined, () => setOpened(undefined));
  const skus = options.answer?.skus ?? [];
  const types = options.answer?.types ?? [];

  // Both ways of loading pass through here, so the panel is closed whichever one is used. Without
  // a `change`, the parent loads the choices stored so far.
  function load(change?: Partial<ComplaintFilter>) {
    setOpened(undefined);
    onLoad(change);
  }
  // One state value holds the open panel, so pressing another button switches panels directly, and
  // pressing the open one's button closes it.
  const button = (panel: typeof opened, title: string) => (
    <DropDownButton
      title={title}
      isOpen={opened === panel}
      openColour={appTheme.$global_base}
      style={styles.button}
      onPress={() => setOpened(opened === panel ? undefined : panel)}
    />
  );
  // `field` becomes the key of the change: picking the option with id 12 under 'skuId' calls
  // `load({ skuId: 12 })`, and the parent keeps the other choices.
  const choices = (list: Option[], chosen: Id, field: 'skuId' | 'lawClass2Id') => (
    <View style={styles.options}>
      <Answered asked={options}>
        {() => (
          <ScrollView bounces={false}>
            {list.map(option => (
              <DropDownOption
                key={option.id}
                name={option.name}
                isChecked={isChosen(option, chosen)}
                colour={appTheme.$global_base}
                onPress={() => load({ [field]: option.id })}
              />
            ))}
          </ScrollView>
        )}
      </Answered>
    </View>
  );

  // The layer fills the inner view, not the whole page, so the bar stays free for switching or
  // closing.
  return (
    <View style={styles.page}>
      <View style={[styles.bar, blocks.ruleBelow]}>
        {button('sku', chosenName(skus, started.skuId, '全部商品'))}
        {button('type', chosenName(types, started.lawClass2Id, '全部类型'))}
        {button('period', periodName(started))}
      </View>
      <View style={styles.page}>
        {children}
        {opened && (
          <View style={styles.layer}>
            {opened === 'sku' && choices(skus, filter.skuId, 'skuId')}
            {opened === 'type' && choices(types, filter.lawClass2Id, 'lawClass2Id')}
            {opened === 'period' && <PeriodPanel filter={filter} onChange={onChange} onLoad={load} />}
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: { flexDirection: 'row', backgroundColor: '#FFFFFF' },
  button: { flex: 1, height: 44 },
  layer: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  /** Cuts off the last visible row, to show that more follow. */
  options: { height: 212, backgroundColor: '#FFFFFF' },
});
