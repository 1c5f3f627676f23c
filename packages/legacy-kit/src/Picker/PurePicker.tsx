import { useReducer, useRef, useState } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { type StyleOverrides, useThemedStyles } from '../theme';
import { Wheel, type WheelHandle } from '../Wheel/Wheel';
import type { PopupContentProps } from '../wrappers/withPopup';
import { columnsOf, type FieldNames, type Item, indexOfValue, optionsOf, type Source } from './columns';
import { pickerStyles } from './styles';

export interface PurePickerProps extends PopupContentProps {
  /** One list of items for each wheel. With `cascade` there is only one list, for the top level. */
  data?: readonly (readonly object[])[];
  /** The chosen value of each wheel; a single value stands for a list of one. */
  value?: unknown;
  cols?: number;
  /** Each wheel shows the sub-items of the choice before it. */
  cascade?: boolean;
  fieldNames?: FieldNames;
  /** Whether the bar with the two buttons is drawn. */
  needToolBar?: boolean;
  colStyles?: { wrapStyle?: StyleProp<ViewStyle>; rowStyle?: StyleProp<ViewStyle> }[];
  /** Called when a wheel stops, and once for each value that it was opened with. */
  onChange?(values: unknown[], options: object[]): void;
  onOk?(values: unknown[], options: object[]): void;
  onCancel?(): void;
  styles?: StyleOverrides;
}

const noColumns: object[][] = [[]];
const usualNames = { label: 'label', value: 'value', children: 'children' };

/** Copies the values, one for each wheel, so that the caller's list never changes. */
const listOf = (value: unknown, cols: number): unknown[] => {
  const values = Array.isArray(value) ? value : value === undefined ? [] : [value];
  return Array.from({ length: cols }, (_, position) => values[position]);
};
const same = (a: unknown[], b: unknown[]) => a.length === b.length && a.every((entry, i) => entry === b[i]);

/** The picker without its sheet: the bar and the wheels. */
export function PurePicker({
  data = noColumns,
  value,
  cols = 1,
  cascade = false,
  fieldNames = usualNames,
  needToolBar = true,
  okText = '确定',
  cancelText = '取消',
  colStyles = [],
  onChange,
  onOk,
  onCancel,
  styles,
  setVisible,
}: PurePickerProps) {
  const parts = useThemedStyles(pickerStyles, styles);
  useState(() => {
    if (!cascade && data.length !== cols) throw new Error('数据层级与cols保持一致');
  });
  const source: Source = { data, cols, cascade, fieldNames };
  const latest = useRef(source);
  latest.current = source;
  const wheels = useRef<(WheelHandle | null)[]>([]);
  const [, redraw] = useReducer((count: number) => count + 1, 0);

  // The choice is a ref, since several wheels can report before the next render. Callers pass a new list at
  // every render, so only a list with other contents replaces the choice.
  const given = listOf(value, cols);
  const lastGiven = useRef(given);
  const chosen = useRef(given);
  if (!same(given, lastGiven.current)) {
    lastGiven.current = given;
    chosen.current = given;
  }

  const result = () => {
    const options = optionsOf(latest.current, chosen.current);
    return { options, values: options.map(option => option[fieldNames.value]) };
  };
  const settled = (position: number, item: Item) => {
    chosen.current = chosen.current.map((old, i) => (i === position ? item[fieldNames.value] : old));
    const { values, options } = result();
    chosen.current = values;
    onChange?.([...values], options);
    redraw();
  };
  const confirm = () => {
    for (const wheel of wheels.current) wheel?.stop();
    // Without items there is nothing to choose, for example while the data is loading.
    if (columnsOf(latest.current, chosen.current).every(column => column.length > 0)) {
      const { values, options } = result();
      onOk?.(values, options);
    }
    setVisible?.(false);
  };
  const cancel = () => {
    onCancel?.();
    setVisible?.(false);
  };

  return (
    <View>
      {needToolBar && (
        <View style={parts.header}>
          <Pressable accessibilityRole="button" hitSlop={20} onPress={cancel} style={parts.headerBtn}>
            <Text style={parts.cancel}>{cancelText}</Text>
          </Pressable>
          <Pressable accessibilityRole="button" hitSlop={20} onPress={confirm} style={parts.headerBtn}>
            <Text style={parts.submit}>{okText}</Text>
          </Pressable>
        </View>
      )}
      <View style={parts.body}>
        {columnsOf(source, chosen.current).map((column, position) => {
          const entry = chosen.current[position];
          return (
            <Wheel
              key={`${position} ${column[0]?.[fieldNames.value]}`}
              ref={wheel => {
                wheels.current[position] = wheel;
              }}
              rows={column.map(item => String(item[fieldNames.label] ?? ''))}
              index={entry === undefined ? undefined : Math.max(0, indexOfValue(column, entry, fieldNames))}
              onSettle={index => settled(position, column[index])}
              parts={parts}
              {...colStyles[position]}
            />
          );
        })}
      </View>
    </View>
  );
}
