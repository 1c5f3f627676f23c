/*
 * Draws a tree of options as columns and reports a press as the path that leads to it. Each render
 * walks from `data` down through `value`: the option matched in one column supplies the items of
 * the next. That walk also collects the chosen options, from which a press builds its path. Since
 * the choice lives with the caller, a press changes nothing on screen until a new `value` comes
 * back.
 */
import type { ReactNode } from 'react';
import {
  Pressable,
  ScrollView,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { type FieldNames, type Item, matches } from '../Picker/columns';
import { type StyleFactory, type StyleOverrides, theme, useThemedStyles, useTokens } from '../theme';
import { withLeftBar } from '../wrappers/withLeftBar';

/**
 * The common form of a caller's item, whatever its field names are. `children` holds items as the
 * caller gave them; they are converted when their own column is built.
 */
interface MenuOption {
  label: unknown;
  value: unknown;
  children?: readonly object[];
}

interface PickerMenuProps {
  data?: readonly object[];
  /** The chosen value of each level. The menu has no state of its own. */
  value?: readonly unknown[];
  /** The number of columns. */
  level?: number;
  fieldNames?: FieldNames;
  /**
   * Replaces the text and its bar. The result still lies inside the pressable, so it needs no
   * press handler of its own.
   */
  renderItem?(label: string, column: number, checked: boolean): ReactNode;
  /** One style for each column, or one for all. */
  colStyle?: ViewStyle | ViewStyle[];
  /** Gets the chosen values and options from the first level to the pressed one. */
  onChange?(values: unknown[], options: MenuOption[]): void;
  styles?: StyleOverrides;
}

const usualNames = { label: 'label', value: 'value', children: 'children' };

const BarText = withLeftBar(({ label, style }: { label: string; style: StyleProp<TextStyle> }) => (
  <Text style={style}>{label}</Text>
));

/** Columns side by side, one for each level. A choice in one shows its children in the next. */
export function PickerMenu({
  data = [],
  value = [],
  level = 0,
  fieldNames = usualNames,
  renderItem,
  colStyle,
  onChange,
  styles,
}: PickerMenuProps) {
  const parts = useThemedStyles(menuStyles, styles);
  const tokens = useTokens();

  const optionOf = (item: Item): MenuOption => ({
    label: item[fieldNames.label],
    value: item[fieldNames.value],
    children: item[fieldNames.children ?? 'children'] as object[] | undefined,
  });
  // With the default `level` of 0 the loop does not run and no column is drawn.
  const columns: MenuOption[][] = [];
  const chosen: MenuOption[] = [];
  let items: readonly object[] = data;
  for (let column = 0; column < level; column += 1) {
    const options = items.map(item => optionOf(item as Item));
    // The first match wins. A number also matches its decimal text, and a missing value matches
    // nothing.
    const parent = options.find(option => matches(value[column], option.value));
    columns.push(options);
    // A level without a match leaves `items` empty, so no later level can match either. `chosen`
    // therefore has no gaps, and the columns are still drawn, only empty.
    if (parent) chosen[column] = parent;
    items = parent?.children ?? [];
  }

  // In the first column the bar marks the checked option. In later columns it takes the default
  // colour of the background behind it, so it does not stand out.
  const barColor = (column: number, checked: boolean) => {
    if (column === 0) return checked ? theme.$global_base : tokens.$fill_body;
    return checked || column === level - 1 ? tokens.$fill_base : tokens.$fill_body;
  };
  // A given `colStyle` replaces the default styles, including `flex: 1` and the last column's
  // background. A column without an entry in the array takes the first one.
  const styleOf = (column: number) => {
    if (!colStyle) return [parts.list, column === level - 1 && parts.lastList];
    return Array.isArray(colStyle) ? (colStyle[column] ?? colStyle[0]) : colStyle;
  };

  return (
    <View style={parts.wrapper}>
      {columns.map((options, column) => (
        <ScrollView key={column} style={styleOf(column)} showsVerticalScrollIndicator={false}>
          {options.map((option, index) => {
            // Options with equal values are all marked here, although only the first of them
            // supplies the next column.
            const checked = matches(value[column], option.value);
            const label = String(option.label ?? '');
            // Keeps the choices before this column and drops those from it onwards: with 1, 10 and
            // 100 chosen, pressing another option in the second column gives 1 and that option.
            const press = () => {
              const path = [...chosen.slice(0, column), option];
              onChange?.(
                path.map(step => step.value),
                path,
              );
            };
            return (
              <Pressable
                key={index}
                accessibilityRole="button"
                accessibilityState={{ selected: checked }}
                onPress={press}
              >
                {renderItem ? (
                  renderItem(label, column, checked)
                ) : (
                  <BarText
                    label={label}
                    style={[parts.item, checked && parts.checked]}
                    barColor={barColor(column, checked)}
                    barRadius={false}
                  />
                )}
              </Pressable>
            );
          })}
        </ScrollView>
      ))}
    </View>
  );
}

/**
 * Declared after the component, which works because it is read only when the menu renders, after
 * the module has loaded.
 */
const menuStyles = (tokens => ({
  wrapper: { flexDirection: 'row', backgroundColor: tokens.$fill_body, flex: 6 },
  list: { flex: 1 },
  lastList: { backgroundColor: tokens.$fill_base },
  item: {
    paddingVertical: 14,
    paddingLeft: 20,
    color: tokens.$color_text_base,
    fontSize: tokens.$font_size_base,
  },
  checked: { backgroundColor: tokens.$fill_base, color: tokens.$global_base },
})) satisfies StyleFactory<string>;
