/*
 * Puts a calendar between a title that shows the choice and two buttons that reset or confirm it.
 * The choice is held here and passed down; each press in the calendar comes back through
 * `onDayPress` and updates the title and the length check. The caller hears of presses as they
 * happen, but gets the choice through `onConfirmPress` only on confirmation.
 */
import type { Day } from '@zv/legacy-kit/days';
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import type { TextStyle } from 'react-native';
import { useDeepMerge } from '../../common/commonHooks';
import { useGivenState } from '../../common/useGivenState';
import { BottomHeight } from '../../device';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { toast } from '../../overlays/Toast/toastService';
import {
  ActivityIndicator,
  CStyleSheet,
  Platform,
  Text,
  TouchableOpacity,
  View,
} from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { ConfirmBtns } from '../ConfirmBtns/ConfirmBtns';
import { CalendarList, type CalendarListProps, type Days } from './CalendarList';
import { calendarUtils } from './calendarUtils';

export interface PopupCalendarListProps extends CalendarListProps {
  title?: string;
  /** How many days the ends of the range may lie apart. */
  maxRange?: number;
  onConfirmPress?: (days: Days) => void;
  onReset?: () => void;
  onPressClose?: () => void;
  /** Shows a loading bar until the calendar is drawn. */
  displayLoadingBarBeforeViewLoaded?: boolean;
  styles?: { [Part in keyof typeof stylesDefault]?: Themed<TextStyle> };
}

const none: Days = [];
/**
 * A single day is stored as two equal ends, which the Set reduces to one date. No days give an
 * empty text, so the title falls back to `title`.
 */
const textOf = (days: Days) =>
  [...new Set(days)].map((day: Day) => dayjs(day).format('YYYY年MM月DD日')).join('-');

/** A calendar with the choice as its title, and with buttons to reset and confirm it. */
export function PopupCalendarList(props: PopupCalendarListProps) {
  const { title = '时间选择', days: given, maxRange, onConfirmPress, onReset, onPressClose, ...rest } = props;
  // Taking out `style` and `styles` leaves in `calendar` what is passed on to the list, so the
  // outer box's style isn't applied there again.
  const { displayLoadingBarBeforeViewLoaded = Platform.OS === 'android', style, styles, ...calendar } = rest;
  const parts = useDeepMerge<Record<keyof typeof stylesDefault, object>>(stylesDefault, styles);
  const [days, setDays] = useGivenState(given, () => given ?? none);
  const [isLoading, setIsLoading] = useState(displayLoadingBarBeforeViewLoaded);
  // Runs after the first commit, which therefore holds the indicator and not the months. By
  // default this detour is taken on Android only.
  useEffect(() => setIsLoading(false), []);

  // Compares the distance between the ends: 1 to 8 March is 7, which a `maxRange` of 7 still
  // allows. Without `maxRange`, or with 0, there is no limit.
  const isTooLong =
    days.length === 2 && Boolean(maxRange) && calendarUtils.getSubDaysCount(days[0], days[1]) > maxRange!;

  // A range that is too long is never handed to `onConfirmPress`; a toast names the limit and the
  // choice stays. An empty choice is confirmed as an empty list.
  function press(button: 'reset' | 'confirm') {
    if (button === 'reset') {
      // The new list also goes down as `days` and so clears the calendar's own choice.
      setDays([]);
      onReset?.();
    } else if (isTooLong) toast(`最多可选择${maxRange}天`);
    else onConfirmPress?.(days);
  }

  return (
    <View style={[parts.outBox, style]}>
      <View style={parts.titleBox}>
        <Text style={parts.textTitle}>{textOf(days) || title}</Text>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="关闭"
          hitSlop={20}
          style={parts.closeIcon}
          onPress={onPressClose}
        >
          <CommonIcon name="ic_close" size={18} color="$text_color" />
        </TouchableOpacity>
      </View>
      <View style={body}>
        {isLoading ? (
          <ActivityIndicator style={body} color="$primary_color" />
        ) : (
          <CalendarList
            {...calendar}
            days={days}
            onDayPress={day => {
              // This handler stands after the spread and replaces the caller's, which is why that
              // one is called by hand.
              setDays(day.curRange);
              calendar.onDayPress?.(day);
            }}
          />
        )}
      </View>
      <ConfirmBtns
        leftLabel="重置"
        rightLabel="确认"
        rightType={isTooLong ? 'disabled' : 'primary'}
        style={BottomHeight > 0 && { paddingBottom: BottomHeight }}
        onItemPress={press}
      />
    </View>
  );
}

const body = { flex: 1 };

/**
 * The keys are also the part names that the `styles` prop accepts.
 */
export const stylesDefault = CStyleSheet.create({
  outBox: { flexGrow: 1, flexShrink: 1, backgroundColor: '$container_bg_color' },
  titleBox: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 16,
    backgroundColor: '$container_bg_color',
  },
  textTitle: { fontSize: '$font_size_md', color: '$text_color', fontWeight: 'bold', textAlign: 'center' },
  closeIcon: { position: 'absolute', right: 16 },
});
