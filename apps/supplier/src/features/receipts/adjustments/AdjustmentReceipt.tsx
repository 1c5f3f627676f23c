/*
 * Holds the tab of adjustments: which type is chosen, which state filters the prices, and which
 * range is shown. Prices go to `PriceAdjustList`, the other types to `AdjustOrderList`, and both
 * get the interval from `useDateInterval`. Each choice is tracked, stored and followed by `again`.
 * The rules open as a page of their own.
 */
import { appTheme } from '@zv/app-theme';
import { Picker } from '@zv/legacy-kit';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tracking } from '../../../core/usage/tracking';
import { Arrow } from '../../../ui/Arrow';
import { ExplanationIcon } from '../../../ui/pictures/lineIcons';
import { blocks } from '../../../ui/theme/blocks';
import { type ReceiptTabProps, useDateInterval } from '../receiptTab';
import { AdjustOrderList } from './AdjustOrderList';
import { PriceAdjustList } from './PriceAdjustList';

const prices = 0;

/**
 * `chooseType` uses the value as an index into this array to find the `clickId`, so each value
 * must equal its position. A new type belongs at the end, with the next number.
 */
const AdjustmentTypes = [
  { value: prices, label: '单价调整单', clickId: 'n.4070.8658.0' },
  { value: 1, label: '入库数量调整单', clickId: 'n.4070.8659.0' },
  { value: 2, label: '退货调整单', clickId: 'n.4070.8660.0' },
  { value: 3, label: '合同内费用调整单', clickId: 'n.4070.8661.0' },
];

/** The states by which changed prices can be filtered. The records use other codes. */
const AdjustStatusFilter = [
  { value: 0, label: '全部' },
  { value: 1, label: '待确认' },
  { value: 2, label: '确认生效' },
  { value: 3, label: '系统生效' },
  { value: 4, label: '调整失败' },
];

interface ChooserProps {
  options: { value: number; label: string }[];
  value: number;
  onChoose: (value: number) => void;
}

/**
 * `Picker` works with columns. There is one here, so the options, the value and the result are
 * each wrapped in an array of one.
 */
const Chooser = ({ options, value, onChoose }: ChooserProps) => (
  <Picker data={[options]} value={[value]} onOk={([chosen]) => onChoose(chosen as number)}>
    <View style={styles.chooser}>
      <Text style={styles.text}>{options.find(option => option.value === value)?.label}</Text>
      <Arrow size={6} direction="bottom" color={appTheme.$color_text_base} />
    </View>
  </Picker>
);

/** 调整单: what the platform's purchasing changed afterwards, by type. */
export function AdjustmentReceipt({ ref, history, syncTimeToView }: ReceiptTabProps) {
  const [currentType, setCurrentType] = useState(prices);
  // Kept here and not in the list, so the filter survives a change to another type and back.
  const [currentStatus, setCurrentStatus] = useState(0);
  // When the tab appears again, `again` is called for prices only. The other types keep the
  // interval they have.
  const { interval, again } = useDateInterval(ref, {
    componentDidAppear: () => currentType === prices && again(),
  });
  /** The range until the tab is first opened. The list doesn't load it. */
  const [unopened] = useState(interval);

  // `syncTimeToView` gets the range of the current drawing, with its kind, after the new type has
  // been set.
  function chooseType(type: number) {
    tracking.click(AdjustmentTypes[type]!.clickId);
    setCurrentType(type);
    again();
    syncTimeToView(interval.startingDay, interval.endingDay, interval.rangeType);
  }
  // The status is also the key of `PriceAdjustList`. A new choice therefore mounts a fresh list,
  // and no pages of the former filter stay in it.
  function chooseStatus(status: number) {
    tracking.click('n.4071.8464.0');
    setCurrentStatus(status);
    again();
  }
  function openRules() {
    tracking.click('n.4071.8465.0');
    history.push('AdjustRules');
  }

  // `waits` compares objects, not dates: the list waits as long as the interval is the very object
  // from the first drawing. An equal range in a new object ends the waiting.
  return (
    <View style={blocks.page}>
      <View style={styles.bar}>
        <Chooser options={AdjustmentTypes} value={currentType} onChoose={chooseType} />
        {currentType === prices && (
          <Chooser options={AdjustStatusFilter} value={currentStatus} onChoose={chooseStatus} />
        )}
        <Pressable accessibilityRole="button" style={[styles.chooser, styles.rules]} onPress={openRules}>
          <Text style={styles.text}>价格规则说明</Text>
          <ExplanationIcon size={16} />
        </Pressable>
      </View>
      {currentType === prices ? (
        <PriceAdjustList
          key={currentStatus}
          status={currentStatus}
          interval={interval}
          waits={interval === unopened}
          history={history}
        />
      ) : (
        <AdjustOrderList type={currentType} interval={interval} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 44,
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 15,
    backgroundColor: '#FFFFFF',
  },
  chooser: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  rules: { marginLeft: 'auto' },
  text: { fontSize: 13, color: appTheme.$color_text_base },
});
