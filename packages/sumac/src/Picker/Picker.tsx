/*
 * Keeps the chosen values of a row of wheels and reports them through callbacks. A wheel that
 * stops calls settle, which resolves the whole row of values again, since in a tree one choice
 * changes the columns after it. The result goes to the caller, to a ref for the next event and to
 * state for the next render. The confirm button first stops wheels that still turn, then reads the
 * ref.
 */
import { useCallback, useMemo, useRef, useState } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useRelease } from '../foundation/release';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { Loading } from '../Loading/Loading';
import {
  chooseInColumns,
  chooseInTree,
  type Items,
  isTree,
  type PickerData,
  type PickerItem,
  type PickerValue,
  type Values,
} from './choice';
import { PickerColumn, type PickerColumnHandle } from './PickerColumn';
import { pickerStyles } from './styles';

export type { PickerData, PickerItem, PickerValue };

export interface PickerProps {
  data: PickerData;
  /** The number of columns of a tree, and of values and items that the callbacks get. */
  cols?: number;
  /** One value for each column. Read once. */
  initialValue?: Values;
  title?: string;
  okText?: string;
  dismissText?: string;
  showToolbar?: boolean;
  /**
   * Defaults to 5. The wheel area is this many times the picker_item_height token high.
   */
  visibleItemCount?: number;
  itemStyle?: StyleProp<ViewStyle>;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  testID?: string;
  /** Called when a column stops, before the columns after it are updated. */
  onPickerChange?: (value: PickerValue, item: PickerItem, columnIndex: number) => void;
  onChange?: (values: Values, items: Items) => void;
  onOk?: (values: Values, items: Items) => void;
  onDismiss?: () => void;
}

const noValues: Values = [];

/** Wheels side by side under a toolbar. The caller opens and closes them. */
export function Picker(props: PickerProps) {
  const { data, cols = 3, initialValue = noValues, visibleItemCount = 5, loading = false } = props;
  const { picker: rules } = useRelease().rules;
  const tokens = useThemeNew();
  const styles = useStyleNew(pickerStyles, props.styles);

  // An empty list is not a tree to isTree, so where the release allows separate columns it yields
  // no wheels at all.
  const choose = (wanted: Values) =>
    rules.columnsForm && !isTree(data)
      ? chooseInColumns(data as PickerItem[][], wanted, cols)
      : chooseInTree(data as PickerItem[], wanted, cols);

  const [values, setValues] = useState(initialValue);
  const { columns } = useMemo(() => choose(values), [data, values, cols]);
  // A ref, since two columns may stop before the next render.
  const latest = useRef<{ values: Values; items: Items }>(null!);
  // Filled on the first render only. The caller's values are kept as given, unmatched ones
  // included, until a wheel settles.
  latest.current ??= { values, items: rules.itemsAtMount ? choose(values).items : [] };

  const settle = (value: PickerValue, item: PickerItem, column: number) => {
    props.onPickerChange?.(value, item, column);
    // Cuts or pads the values to `cols` entries before the change. With the tree A(1: 11, 12),
    // B(2: 21) and values [2, 21], turning the first wheel to A wants [1, 21], which resolves to
    // [1, 11].
    const wanted = Array.from({ length: cols }, (_, at) => latest.current.values[at]);
    wanted[column] = value;
    const next = choose(wanted);
    props.onChange?.(next.values, next.items);
    latest.current = next;
    setValues(next.values);
  };
  // The wheels get one unchanging callback, and this ref leads it to the settle of the latest
  // render, with its current data and props.
  const settleNow = useRef(settle);
  settleNow.current = settle;
  const settled = useCallback<typeof settle>((...change) => settleNow.current(...change), []);

  // Indexed by column. An entry turns null when its wheel unmounts, so the calls on it are
  // optional.
  const wheels = useRef<(PickerColumnHandle | null)[]>([]);
  /** Confirms the middle rows, also those of wheels that still turn or have no value yet. */
  const confirm = () => {
    // Has to come before the ref is read: stop calls settle synchronously, which puts the middle
    // row into `latest`.
    for (const wheel of wheels.current) wheel?.stop();
    const { values: given, items } = latest.current;
    const { columns: shown } = choose(given);
    // A missing value becomes the first row, which is what the wheel shows. An empty initialValue
    // thus gives [1, 11] for a tree that starts with 1 and 11; a column without rows stays
    // undefined.
    const seen = Array.from({ length: cols }, (_, at) => given[at] ?? shown[at]?.[0]?.value);
    // With no gaps to fill, the stored arrays are passed on unchanged, including values beyond
    // `cols`.
    if (seen.every((value, at) => value === given[at])) props.onOk?.(given, items);
    else props.onOk?.(seen, choose(seen).items);
  };

  return (
    <View testID={props.testID} style={[styles.wrapper, props.style]}>
      {(props.showToolbar ?? true) && (
        <View style={styles.wrapperHeader}>
          <Pressable accessibilityRole="button" testID="cancel" onPress={() => props.onDismiss?.()}>
            <Text style={styles.wrapperHintText}>{props.dismissText ?? '取消'}</Text>
          </Pressable>
          <View style={styles.wrapperHeaderInner}>
            <Text style={styles.wrapperHeaderInnerText}>{props.title}</Text>
          </View>
          <Pressable accessibilityRole="button" testID="confirm" onPress={confirm}>
            <Text style={styles.wrapperHintText}>{props.okText ?? '完成'}</Text>
          </Pressable>
        </View>
      )}
      <View style={{ height: visibleItemCount * tokens.picker_item_height }}>
        <View style={styles.wrapperContent}>
          {columns.map((items, column) => (
            <PickerColumn
              key={column}
              ref={wheel => {
                wheels.current[column] = wheel;
              }}
              value={values[column]}
              data={items}
              colIndex={column}
              visibleItemCount={visibleItemCount}
              style={props.itemStyle}
              onChange={settled}
            />
          ))}
        </View>
        {loading && (
          <View style={styles.pickerLoading}>
            <Loading size={48} />
          </View>
        )}
      </View>
    </View>
  );
}
