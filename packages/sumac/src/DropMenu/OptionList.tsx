/*
 * Turns the options into rows within a checkbox group or a radio group, as `mutiple` decides, and
 * reports a pick as a list of values in both cases. It stores no choice itself: the highlighted
 * label follows `chosen`, so it changes when the caller passes the new list back.
 */
import { ScrollView, Text, View } from 'react-native';
import { Checkbox } from '../Checkbox/Checkbox';
import { CheckboxGroup } from '../Checkbox/CheckboxGroup';
import { useThemeNew } from '../foundation/styles';
import { Icon } from '../Icon/Icon';
import { Radio } from '../Radio/Radio';
import { RadioGroup } from '../Radio/RadioGroup';
import type { DropMenuStyles } from './styles';
import type { DropMenuOption } from './useSelection';

interface OptionListProps {
  options: DropMenuOption[];
  chosen: string[];
  mutiple: boolean;
  onPick: (values: string[]) => void;
  styles: DropMenuStyles;
}

/** The choices, each with its mark after the label. */
export function OptionList({ options, chosen, mutiple, onPick, styles }: OptionListProps) {
  // A radio group takes one value, not a list, so the first entry counts and an empty list needs a
  // fallback.
  const single = chosen[0] ?? '';
  const Choice = mutiple ? Checkbox : Radio;
  const rows = options.map(({ value, text, iconSize = 16 }) => {
    const active = mutiple ? chosen.includes(value) : value === single;
    // An option's own size counts in multiple choice only: an `iconSize` of 20 gives 20 with
    // checkboxes but 16 with radios.
    const size = mutiple ? iconSize : 16;
    return (
      <View key={value} style={styles.itemStyle}>
        <Choice name={value} icon={checked => <Mark checked={checked} size={size} />} style={wholeRow}>
          <Text numberOfLines={1} style={[styles.itemText, active && styles.itemTextActive]}>
            {text}
          </Text>
        </Choice>
      </View>
    );
  });
  const group = mutiple ? (
    <CheckboxGroup position="right" value={chosen} onChange={onPick}>
      {rows}
    </CheckboxGroup>
  ) : (
    <RadioGroup position="right" value={single} onChange={value => onPick([value])}>
      {rows}
    </RadioGroup>
  );
  return (
    <ScrollView bounces={false} style={betweenButtons}>
      {group}
    </ScrollView>
  );
}

/** Many choices scroll, so that the buttons stay on the screen. */
const betweenButtons = { flexGrow: 0, flexShrink: 1 } as const;

/**
 * The row is a column container, so `flex` fills its height and `alignSelf` its width.
 */
const wholeRow = { flex: 1, alignSelf: 'stretch' } as const;

/**
 * Unchecked, an empty box of the same size holds the place, so the label keeps its width when the
 * mark appears.
 */
function Mark({ checked, size }: { checked: boolean; size: number }) {
  const { primary_color } = useThemeNew();
  return checked ? (
    <Icon icon="icon_check_circle_filled" size={size} color={primary_color} />
  ) : (
    <View style={{ width: size, height: size }} />
  );
}
