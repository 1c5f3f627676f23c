/*
 * Lets the user choose the period of the complaints in one of two ways that exclude each other. A
 * preset loads at once and clears both dates. Dates are first stored through `onChange` and take
 * effect when `confirm` has checked them and cleared the preset. The panel keeps no state of its
 * own: what it shows comes from `filter`.
 */
import { appTheme } from '@zv/app-theme';
import { Picker, Toast } from '@zv/legacy-kit';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { dayOfSeconds, GetDateStr } from '../../../core/format/dates';
import { ActionButton } from '../../../ui/ActionButton';
import { blocks } from '../../../ui/theme/blocks';
import type { ComplaintFilter } from '../api';
import { periods } from '../periods';
import { datesMistake } from './filterRules';

interface Props {
  filter: ComplaintFilter;
  /** Stores a choice for the next load. */
  onChange: (change: Partial<ComplaintFilter>) => void;
  /** Loads, and closes the panel. */
  onLoad: (change?: Partial<ComplaintFilter>) => void;
}

/**
 * The empty string marks a date as not chosen, and `confirm` and `datesMistake` compare with
 * exactly that value.
 */
const noDates = { startTime: '', endTime: '' } as const;

/** Chooses a preset period, or a start and an end date. */
export function PeriodPanel({ filter, onChange, onLoad }: Props) {
  const today = GetDateStr();

  // A single date, or an end before the start, brings a message and no load; equal times pass.
  // Valid dates are loaded with an empty `dateType`, which matches no preset, so the button reads
  // '自定义'.
  function confirm() {
    // Must come before `datesMistake`, which rejects empty dates. It lets a reset be confirmed:
    // the stored 'month' is loaded.
    if (filter.startTime === '' && filter.endTime === '') return onLoad();
    const mistake = datesMistake(filter);
    if (mistake) Toast.show(mistake, 2, false);
    else onLoad({ dateType: '' });
  }
  // The filter holds seconds, but a `Date` counts milliseconds: 1700000000999 is stored as
  // 1700000000. Without a stored date, the picker starts at today and the field shows the
  // placeholder.
  const day = (field: 'startTime' | 'endTime', placeholder: string) => (
    <Picker.DatePicker
      mode="date"
      minDate="2015-06-06"
      maxDate={today}
      value={dayOfSeconds(filter[field]) || today}
      hitSlop={0}
      style={styles.side}
      onOk={(date: Date) => onChange({ [field]: Math.floor(date.valueOf() / 1000) })}
    >
      <View style={styles.day}>
        <Text style={blocks.text}>{dayOfSeconds(filter[field]) || placeholder}</Text>
      </View>
    </Picker.DatePicker>
  );

  return (
    <View style={styles.panel}>
      <Text style={blocks.grey}>快捷选择</Text>
      <View style={styles.periods} accessibilityRole="radiogroup">
        {periods.map(({ code, title }) => {
          const isChosen = code === filter.dateType;
          return (
            <Pressable
              key={code}
              accessibilityRole="radio"
              accessibilityState={{ checked: isChosen }}
              style={[styles.period, isChosen && styles.chosen]}
              onPress={() => onLoad({ dateType: code, ...noDates })}
            >
              <Text style={[blocks.text, isChosen && styles.chosenText]}>{title}</Text>
            </Pressable>
          );
        })}
      </View>
      <Text style={blocks.grey}>自定义</Text>
      <View style={styles.days}>
        {day('startTime', '开始日期')}
        <Text style={blocks.grey}>-</Text>
        {day('endTime', '结束日期')}
      </View>
      <View style={styles.steps}>
        <ActionButton
          title="重置"
          look="outlined"
          style={[styles.step, styles.reset]}
          textStyle={styles.resetText}
          onPress={() => onChange({ dateType: 'month', ...noDates })}
        />
        <ActionButton title="确定" style={[styles.step, styles.confirm]} onPress={confirm} />
      </View>
    </View>
  );
}

/**
 * Must stand above `styles`, which reads it as soon as the module loads.
 */
const blue = appTheme.$global_base;

/**
 * Four periods at a basis of 30% need 120% of the width, so the fourth wraps, and `flexGrow`
 * stretches it across its row.
 */
const styles = StyleSheet.create({
  panel: { gap: 10, padding: 15, backgroundColor: '#FFFFFF' },
  periods: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  period: {
    flexGrow: 1,
    flexBasis: '30%',
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: '#F5F6F7',
  },
  chosen: { backgroundColor: blue },
  chosenText: { color: '#FFFFFF' },
  days: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  side: { flex: 1 },
  day: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: '#F5F6F7',
  },
  steps: { flexDirection: 'row', gap: 10, marginTop: 4 },
  step: { flex: 1, borderColor: blue },
  reset: { backgroundColor: '#FFFFFF' },
  resetText: { color: blue },
  confirm: { backgroundColor: blue },
});
