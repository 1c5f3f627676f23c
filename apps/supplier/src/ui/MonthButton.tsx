import { Picker } from '@zv/legacy-kit';
import dayjs from 'dayjs';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { GetDateStr } from '../core/format/dates';
import { Arrow } from './Arrow';
import { CalendarIcon } from './pictures/lineIcons';
import { color } from './theme/color';

interface Props {
  /** The chosen month as YYYY-MM or YYYY-MM-DD, by default the current one. */
  value?: string;
  /** Gets YYYY-MM. */
  onChange: (month: string) => void;
  /** The earliest and the latest month to choose, in the same form. `max` is the current month by default. */
  min: string;
  max?: string;
  /** Shown instead of the month. */
  title?: string;
  /** Shows only a calendar icon, for the right side of a header. */
  isIcon?: boolean;
  tintColor?: string;
  /** Called when the picker opens. */
  onOpen?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Shows a month and lets the user choose another. */
export const MonthButton = (props: Props) => {
  const { value = GetDateStr(), onChange, min, max, title, isIcon, onOpen, style } = props;
  const { tintColor = color.fontColor } = props;
  return (
    <Picker.DatePicker
      mode="month"
      minDate={min}
      maxDate={max}
      value={value}
      hitSlop={isIcon ? 12 : 0}
      style={style}
      onOpen={onOpen}
      onOk={(month: Date) => onChange(dayjs(month).format('YYYY-MM'))}
    >
      {isIcon ? (
        <View accessibilityLabel="选择月份">
          <CalendarIcon />
        </View>
      ) : (
        <View style={styles.button}>
          <Text style={[styles.month, { color: tintColor }]}>{title ?? value.slice(0, 7)}</Text>
          <Arrow size={7} color={tintColor} direction="bottom" />
        </View>
      )}
    </Picker.DatePicker>
  );
};

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  month: { fontSize: 15, fontVariant: ['tabular-nums'] },
});
