import dayjs, { type Dayjs } from 'dayjs';
import { type Ref, useImperativeHandle, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useGivenState } from '../../common/useGivenState';
import { useOnceDrawn } from '../../common/useOnceDrawn';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

type Day = Date | Dayjs;

interface Props {
  /** A text is shown as it is, and can't be changed. */
  value?: Day | string;
  /** From yesterday to tomorrow unless told otherwise. */
  startDate?: Day;
  endDate?: Day;
  type?: 'day' | 'month';
  dateFormator?: string;
  /** Called with the new date, as a `Date` or a dayjs object like `value`. */
  onSelectDate?: (date: Day) => void;
  /** With it the date in the middle can be pressed. */
  onPressCurDate?: (date: Day | string) => void;
  /** The colour of texts and arrows. The default is made for a coloured header. */
  color?: string;
  style?: StyleProp<Themed<ViewStyle>>;
  /** Moves like a press on an arrow, but ignores the limits. */
  ref?: Ref<{ onClickDateChose: (isForward: boolean) => void }>;
}

const names = { day: '一天', month: '一月' };

const dayOf = (value?: Day | string) =>
  value && typeof value !== 'string' ? dayjs(value).format('YYYYMMDD') : value;

/** Steps through days or months, within limits. */
export function DateChoseGradual(props: Props) {
  const { value, type = 'day', dateFormator = 'YYYY-MM-DD', onSelectDate, onPressCurDate, style } = props;
  const { color = '$text_color_revert' } = props;
  const [now] = useState(() => dayjs());
  const { startDate = now.subtract(1, 'day'), endDate = now.add(1, 'day') } = props;
  // Another object for the same day doesn't undo the user's choice.
  const [selectedDay, setSelectedDay] = useGivenState<Day | string>(
    dayOf(value),
    () => value ?? now.toDate(),
  );
  const onceDrawn = useOnceDrawn();
  const day = typeof selectedDay === 'string' ? undefined : dayjs(selectedDay);

  function onClickDateChose(isForward: boolean) {
    if (!day) return;
    const next = day.add(isForward ? 1 : -1, type);
    const landed = type === 'month' ? next.startOf('month') : next;
    const date = dayjs.isDayjs(selectedDay) ? landed : landed.toDate();
    setSelectedDay(date);
    onceDrawn(() => onSelectDate?.(date));
  }
  useImperativeHandle(props.ref, () => ({ onClickDateChose }));

  const words = { color, fontSize: '$font_size' } as const;
  const stepper = (isForward: boolean) => {
    const isEnabled = isForward ? day?.isBefore(endDate, type) : day?.isAfter(startDate, type);
    const mark = (
      <CommonIcon name="ic_triangle_down" size={8} color={color} arrow={isForward ? 'left' : 'right'} />
    );
    return (
      <TouchableOpacity
        accessibilityRole="button"
        disabled={!isEnabled}
        hitSlop={14}
        style={[styles.part, !isEnabled && { opacity: 0.6 }]}
        onPress={() => onClickDateChose(isForward)}
      >
        {!isForward && mark}
        <Text style={[words, { margin: 3 }]}>{` ${isForward ? '后' : '前'}${names[type]}`}</Text>
        {isForward && mark}
      </TouchableOpacity>
    );
  };
  return (
    <View style={[styles.bar, style]}>
      {stepper(false)}
      <TouchableOpacity
        accessibilityRole={onPressCurDate && 'button'}
        disabled={!onPressCurDate}
        hitSlop={14}
        style={styles.part}
        onPress={() => onPressCurDate?.(selectedDay)}
      >
        <Text style={{ marginRight: 6, color, fontSize: '$font_size_md' }}>
          {day ? day.format(dateFormator) : (selectedDay as string)}
        </Text>
        {onPressCurDate && <CommonIcon name="ic_triangle_down" size={8} color={color} />}
      </TouchableOpacity>
      {stepper(true)}
    </View>
  );
}

const styles = CStyleSheet.create({
  bar: {
    height: 49,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  part: { flexDirection: 'row', alignItems: 'center' },
});
