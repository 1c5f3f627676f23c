/*
 * Draws a sheet at the foot of the screen with a row of usual ranges above a scrolling calendar.
 * It keeps no state: the marked days and the chosen range type come in as props, and a tap goes
 * out through `onQuickRange` or `onDay`. The owner then passes new props, which move the highlight
 * and the band drawn by `RangeDay`.
 */
import { appTheme, homeBarHeight } from '@zv/app-theme';
import { Calendar, ModalView } from '@zv/legacy-kit';
import { type ComponentProps, Fragment, useCallback } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { color } from '../../ui/theme/color';
import { type Days, daysOf, quickRanges, type RangeType } from './dateRanges';
import { RangeDay } from './RangeDay';

/**
 * Taken from the calendar's own `dayRender` property, so that `drawDay` keeps to the type of what
 * the calendar passes.
 */
type DayCell = Parameters<NonNullable<ComponentProps<typeof Calendar>['dayRender']>>[0];

interface Props {
  visible: boolean;
  onClose: () => void;
  rangeType: RangeType;
  /** The first marked day, and the last one unless the range has only begun. */
  markedDates: [first: string, last?: string];
  /**
   * Gets both days of a usual range at once, together with its type.
   */
  onQuickRange: (days: Days, type: RangeType) => void;
  /**
   * Gets one tapped day. Whether it begins or ends a range is for the owner to decide.
   */
  onDay: (day: string) => void;
}

/** Chooses the days of the receipts: a usual range, or any two days. */
export function CalendarSheet(props: Props) {
  const { visible, onClose, rangeType, markedDates, onQuickRange, onDay } = props;
  const [first, last] = markedDates;

  // The function changes only with the ends of the range, since they are all it reads besides the
  // cell. Left out of the list, an end would stay marked where it was before.
  const drawDay = useCallback(
    ({ date, isValid }: DayCell) => <RangeDay date={date} isValid={isValid} first={first} last={last} />,
    [first, last],
  );

  return (
    <ModalView visible={visible} maskClosable onClose={onClose} wrapStyle={styles.foot} style={styles.sheet}>
      <View style={styles.quick}>
        {quickRanges.map((quick, at) => {
          const isChosen = quick.type === rangeType;
          return (
            <Fragment key={quick.type}>
              {at > 0 && <Text style={styles.text}> | </Text>}
              <Pressable
                accessibilityRole="button"
                accessibilityState={{ selected: isChosen }}
                style={styles.button}
                onPress={() => onQuickRange(daysOf(quick), quick.type)}
              >
                <Text style={[styles.text, isChosen && styles.chosen]}>{quick.label}</Text>
              </Pressable>
            </Fragment>
          );
        })}
      </View>
      <ScrollView bounces={false} style={styles.days} contentContainerStyle={styles.month}>
        <Calendar
          value={last ?? first}
          monthFormat="YYYY年MM月"
          dayRender={drawDay}
          onPress={day => onDay(day as string)}
          styles={calendarStyles}
        />
      </ScrollView>
    </ModalView>
  );
}

/**
 * Kept outside the component, so that each drawing hands the calendar the same object.
 */
const calendarStyles = {
  sectionHeader: { height: 44 },
  arrowColor: color.theme,
} as const;

/**
 * The month's least height leaves out `homeBarHeight` because the sheet adds it as padding below:
 * with a bar of 34, 342 + 34 is 376 again.
 */
const styles = StyleSheet.create({
  foot: { justifyContent: 'flex-end' },
  // On a low screen the days scroll, and a part of the page stays free for the tap that closes the sheet.
  sheet: {
    maxHeight: '90%',
    paddingBottom: homeBarHeight,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
  },
  days: { flexGrow: 0 },
  month: { minHeight: 376 - homeBarHeight },
  quick: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', paddingHorizontal: 15 },
  button: { height: 44, justifyContent: 'center', paddingHorizontal: 6 },
  text: { fontSize: 14, color: appTheme.$color_text_secondary },
  chosen: { color: color.theme },
});
