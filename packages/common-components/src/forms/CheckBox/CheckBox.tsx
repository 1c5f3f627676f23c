/*
 * Draws entries as a grid of cells and keeps track of which are chosen. A press runs through the
 * selection rules, then the limit, and only then reaches the state and the caller's `onChange`.
 * Drawing and pressing derive an entry's key in the same way, so a cell shows as selected exactly
 * when its key is in the selection. Cells are drawn by `renderItem` or, without it, by a default
 * cell.
 */
import type { ReactNode } from 'react';
import {
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  TouchableWithoutFeedback,
  type ViewStyle,
} from 'react-native';
import { useGivenState } from '../../common/useGivenState';
import checkedMark from '../../image/checked.png';
import { EqualRows } from '../../layout/Grid/EqualRows';
import type { Themed } from '../../theme/resolve';
import { Image, Text, View } from '../../theme/themedPrimitives';
import { type Entry, type Key, keyOf, labelOf, press, type SelectionRules } from './selection';

interface DefaultCellLook {
  itemStyle?: StyleProp<Themed<ViewStyle>>;
  textStyle?: StyleProp<Themed<TextStyle>>;
  numberOfLabelLines?: number;
  /** Drawn on selected cells of the type "checked". */
  checkedImage?: ImageSourcePropType;
  /**
   * Any value but "checked" leaves out the image; the selected colours stay.
   */
  type?: 'checked' | 'normal' | (string & {});
}

interface Props<Item extends Entry> extends SelectionRules, DefaultCellLook {
  data: readonly Item[];
  /** A new array replaces the selection. Without one, nothing is selected at first. */
  value?: readonly Key[];
  columns?: number;
  /** The gaps between rows, and between the cells of a row. */
  vertical?: number;
  horizontal?: number;
  /** 0: no limit. */
  maxSelectedNumber?: number;
  onReachMaxSelectedNumber?: () => void;
  onChange?: (change: { item: Item; value: Key[]; label: string; index: number }) => void;
  /** Draws a cell in place of the default one. */
  renderItem?: (cell: { item: Item; isSelected: boolean; index: number }) => ReactNode;
  style?: StyleProp<Themed<ViewStyle>>;
}

/**
 * One shared array, because a `[]` written as the default would be new in each render and could
 * pass for a new value that clears the selection.
 */
const none: readonly Key[] = [];

/** A grid of entries to choose one or several from. It keeps the selection itself and reports every change. */
export function CheckBox<Item extends Entry>(props: Props<Item>) {
  const { data, value = none, columns = 3, vertical = 12, horizontal = 12, renderItem, style } = props;
  const { maxSelectedNumber = 0, onReachMaxSelectedNumber, onChange } = props;
  const [selection, setSelection] = useGivenState(value, () => value);

  function pressCell(item: Item, index: number) {
    // The props contain the selection rules, so they are passed on as a whole.
    const next = press(selection, keyOf(item, index), props);
    // No change is recognised by identity, as when a required last entry is pressed: neither state
    // nor caller hears of it.
    if (next === selection) return;
    // Tested before anything is stored: with a limit of 2 and [0, 2] chosen, pressing 3 would make
    // three entries, so the selection stays and only the limit is reported.
    if (maxSelectedNumber > 0 && next.length > maxSelectedNumber) return onReachMaxSelectedNumber?.();
    setSelection(next);
    // The caller gets a copy, so changing it can't alter the selection kept here.
    onChange?.({ item, value: [...next], label: labelOf(item), index });
  }

  // The touchable needs a single child that accepts its handlers, hence the View around whatever
  // `renderItem` returns. Only `multiple={false}` gives the radio role; null keeps the checkbox
  // role.
  const drawCell = (item: Item, index: number) => {
    const isSelected = selection.includes(keyOf(item, index));
    return (
      <TouchableWithoutFeedback
        accessibilityRole={props.multiple === false ? 'radio' : 'checkbox'}
        accessibilityLabel={labelOf(item)}
        accessibilityState={{ checked: isSelected }}
        onPress={() => pressCell(item, index)}
      >
        <View style={styles.touch}>
          {renderItem ? (
            renderItem({ item, isSelected, index })
          ) : (
            <DefaultCell {...props} label={labelOf(item)} isSelected={isSelected} />
          )}
        </View>
      </TouchableWithoutFeedback>
    );
  };

  // A place without an item still gets its View with the spacing, but nothing to press.
  return (
    <View style={[styles.grid, style]}>
      <EqualRows {...{ data, columns, vertical, horizontal }} rowStyle={styles.row}>
        {({ item, index, space }) => (
          <View key={index} style={space}>
            {item !== undefined && drawCell(item, index)}
          </View>
        )}
      </EqualRows>
    </View>
  );
}

/**
 * The caller's `itemStyle` and `textStyle` come last and so also override the colours of a
 * selected cell.
 */
function DefaultCell(props: DefaultCellLook & { label: string; isSelected: boolean }) {
  const { label, isSelected, itemStyle, textStyle, numberOfLabelLines } = props;
  const { checkedImage = checkedMark, type = 'checked' } = props;
  return (
    <View style={[styles.cell, isSelected && styles.selectedCell, itemStyle]}>
      <Text
        numberOfLines={numberOfLabelLines}
        style={[styles.label, isSelected && styles.selectedLabel, textStyle]}
      >
        {label}
      </Text>
      {type === 'checked' && isSelected && <Image source={checkedImage} style={styles.mark} />}
    </View>
  );
}

/**
 * The mark is positioned absolutely, so the label doesn't move when a cell is selected.
 */
const styles = {
  grid: { padding: 12, backgroundColor: '$container_bg_color' },
  row: { justifyContent: 'center' },
  touch: { flexGrow: 1 },
  cell: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 5,
    borderRadius: '$borderRadius_s',
    backgroundColor: '$crm_content_bg_color',
  },
  selectedCell: { backgroundColor: '$primary_color' },
  label: { fontSize: '$font_size', color: '$text_color', textAlign: 'center' },
  selectedLabel: { color: '$text_color_revert' },
  mark: { position: 'absolute', right: 0, bottom: 0, width: 20, height: 20 },
} as const;
