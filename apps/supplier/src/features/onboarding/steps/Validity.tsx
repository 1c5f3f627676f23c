/*
 * Lets the user choose between an unlimited term and a fixed one, and shows two day pickers for
 * the fixed one. It keeps no state: the parent passes in the choice and the days, and every tap
 * reports all three values together through onChange. A parent that stores what it receives
 * therefore keeps the picked days while the user switches between the choices.
 */
import { appTheme } from '@zv/app-theme';
import dayjs from 'dayjs';
import type { Ref } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { TickMark } from '../TickMark';
import { DayPicker } from './DayPicker';
import type { Effective } from './licence';

interface Props {
  /**
   * 1 ticks the unlimited term, 0 ticks the fixed term and opens the pickers.
   */
  isEffective: Effective;
  startTime?: string;
  endTime?: string;
  /** Notes under the two choices. */
  notes?: readonly [string, string];
  /** The mistake in the chosen term. */
  errorText?: string;
  /**
   * Attached to the outer view, so the parent can find the whole block, including the error text.
   */
  place?: Ref<View>;
  /**
   * The days come along even when the choice is 1, so the receiver must look at isEffective before
   * it relies on them.
   */
  onChange: (isEffective: Effective, startTime?: string, endTime?: string) => void;
}

/**
 * The order matters: notes are matched by position, so notes[0] belongs to the unlimited term and
 * notes[1] to the fixed one.
 */
const choices = [
  { text: '长期有效', value: 1 },
  { text: '固定有效期', value: 0 },
] as const;

/** How long a document is valid: for good, or between two days. */
export function Validity({ isEffective, startTime, endTime, notes, errorText, place, onChange }: Props) {
  return (
    <View ref={place} style={styles.block}>
      <Text style={styles.label}>有效期</Text>
      {choices.map(({ text, value }, at) => (
        <Pressable
          key={text}
          accessibilityRole="radio"
          accessibilityState={{ checked: value === isEffective }}
          style={styles.choice}
          onPress={() => onChange(value, startTime, endTime)}
        >
          <View style={styles.texts}>
            <Text style={styles.text}>{text}</Text>
            {notes ? <Text style={styles.note}>{notes[at]}</Text> : null}
          </View>
          <TickMark isTicked={value === isEffective} />
        </Pressable>
      ))}
      {isEffective === 0 ? (
        <View style={styles.days}>
          <Day label="开始时间" day={startTime} onChange={day => onChange(0, day, endTime)} />
          <View style={styles.between} />
          <Day
            label="结束时间"
            day={endTime}
            minDate={dayjs()}
            onChange={day => onChange(0, startTime, day)}
          />
        </View>
      ) : null}
      {errorText ? (
        <Text style={styles.error} accessibilityRole="alert">
          {errorText}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * Without minDate no lower limit is passed on; the start day leaves it out, the end day sets it to
 * the present day.
 */
interface DayProps {
  label: string;
  day?: string;
  minDate?: dayjs.Dayjs;
  onChange: (day: string) => void;
}

/**
 * The day is formatted for display only: "2020-3-5" is shown as "2020-03-05", while the parent's
 * string stays as it was. Without a day the prompt appears in the paler colour of styles.open.
 */
const Day = ({ label, day, minDate, onChange }: DayProps) => (
  <View style={styles.day}>
    <DayPicker day={day} minDate={minDate} onChange={onChange}>
      <View style={styles.dayTexts}>
        <Text style={styles.note}>{label}</Text>
        <Text style={[styles.text, styles.figures, !day && styles.open]}>
          {day ? dayjs(day).format('YYYY-MM-DD') : '请选择时间'}
        </Text>
      </View>
    </DayPicker>
  </View>
);

/**
 * Tabular figures give the digits one width, so a date doesn't shift when another day is picked.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: 15, paddingTop: 12 },
  label: { fontSize: 15, lineHeight: 21, color: appTheme.$color_text_base },
  choice: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  texts: { flex: 1 },
  text: { fontSize: 15, lineHeight: 21, color: appTheme.$color_text_base },
  figures: { fontVariant: ['tabular-nums'] },
  note: { fontSize: 12, lineHeight: 17, color: appTheme.$color_text_third },
  open: { color: '#999999' },
  days: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#E5E5E5',
  },
  day: { flex: 1 },
  dayTexts: { minHeight: 56, justifyContent: 'center', gap: 2 },
  between: { width: StyleSheet.hairlineWidth, height: 28, marginRight: 15, backgroundColor: '#E5E5E5' },
  error: { paddingBottom: 11, fontSize: 12, color: '#FE0E0E' },
});
