/*
 * Draws a row of numbered buttons, one for each week that the month touches, and reports a press
 * by the first day of that week. It keeps no state: the caller decides what is chosen, what can be
 * chosen and how both look.
 */
import { SideScroll } from '@zv/phone';
import {
  Pressable,
  type StyleProp,
  Text,
  type TextStyle,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { type Day, type Month, weeksOf } from './days';

interface WeekStripProps {
  month: Month;
  /** The first day of the chosen week. */
  chosen?: Day;
  isChoosable: (week: Day[]) => boolean;
  onChoose: (day: Day) => void;
  look: (highlighted: boolean) => { container: StyleProp<ViewStyle>; text: StyleProp<TextStyle> };
}

/** Numbered buttons for the weeks of the shown month, to choose a whole week. */
export function WeekStrip({ month, chosen, isChoosable, onChoose, look }: WeekStripProps) {
  // A fifth of the window less 10 leaves room for a margin of 5 on both sides: at 375 a button is
  // 65 wide and five fill the row.
  const { width } = useWindowDimensions();
  return (
    <SideScroll showsHorizontalScrollIndicator={false} style={{ flexGrow: 0 }}>
      {weeksOf(month).map((week, index) => {
        // The first day can belong to the month before, so a week shared by two months is marked
        // in both.
        const selected = week[0] === chosen;
        const disabled = !isChoosable(week);
        const { container, text } = look(selected);
        return (
          <Pressable
            key={week[0]}
            accessibilityRole="button"
            accessibilityState={{ selected, disabled }}
            disabled={disabled}
            onPress={() => onChoose(week[0])}
            style={[{ width: width / 5 - 10 }, container, disabled && { opacity: 0.35 }]}
          >
            <Text style={text}>{`第${index + 1}周`}</Text>
          </Pressable>
        );
      })}
    </SideScroll>
  );
}
