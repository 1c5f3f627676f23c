/*
 * Shows a sideways scrolling table whose first cell opens a sheet for choosing a class. The
 * component keeps just the open state and the chosen position; the figures come from `data`, so
 * the parent has to supply new ones when `onClassClick` reports a choice. The parent can also open
 * and close the sheet through `dropDownRef`.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Arrow } from '../../../ui/Arrow';
import { ChoiceSheet } from '../../../ui/overlays/ChoiceSheet';

interface Diagnosis {
  /**
   * Serves as the React key of its column, so it must be unique within `data`.
   */
  reportTypeName: string;
  /** The result of last month. `def2` is for the month before it. */
  def1?: number | string | null;
  def2?: number | string | null;
}

interface ClassOption {
  name: string;
}

export interface DropDownHandle {
  open: () => void;
  close: () => void;
}

interface Props {
  data?: Diagnosis[];
  /** 1 to 12. */
  month?: number;
  classList?: ClassOption[];
  /**
   * `index` is the position in `classList`.
   */
  onClassClick?: (chosen: ClassOption, index: number) => void;
  dropDownRef?: Ref<DropDownHandle>;
  /**
   * Shown in the first cell until the user chooses; without it the first class is named.
   */
  defaultClass?: string;
}

/** The month that is `distance` months before `month`, both from 1 to 12. */
const monthBefore = (month: number, distance: number) => ((month - distance + 11) % 12) + 1;

/** The results of the last two months for a class of goods, with a column for each measure. */
export function DiagnosticForm(props: Props) {
  // `getMonth` counts from 0, hence the 1 added. The defaults replace undefined but not null.
  const { data = [], month = new Date().getMonth() + 1, classList = [], onClassClick } = props;
  const { dropDownRef, defaultClass } = props;
  const [isOpen, setOpen] = useState(false);
  // A position in `classList`, undefined before the first choice. If the list is reordered, the
  // same position names another class.
  const [chosen, setChosen] = useState<number>();
  useImperativeHandle(dropDownRef, () => ({ open: () => setOpen(true), close: () => setOpen(false) }));
  // Undefined when the list is empty and there is no default, which leaves the cell blank.
  const title = chosen === undefined ? (defaultClass ?? classList[0]?.name) : classList[chosen]?.name;

  // The month rows and the values must keep the same order: distance 1 beside `def1`, distance 2
  // beside `def2`. In January, month 1, the rows are 12月 and 11月.
  return (
    <ScrollView horizontal style={styles.table}>
      <View style={styles.first}>
        <Pressable
          accessibilityRole="button"
          style={[styles.cell, styles.opener]}
          onPress={() => setOpen(true)}
        >
          <Text numberOfLines={1} style={styles.opened}>
            {title}
          </Text>
          <Arrow size={7} color="#787878" direction="bottom" />
        </Pressable>
        {[1, 2].map(distance => (
          <View key={distance} style={styles.cell}>
            <Text style={styles.head}>{`${monthBefore(month, distance)}月`}</Text>
          </View>
        ))}
      </View>
      {data.map(({ reportTypeName, def1, def2 }) => (
        <View key={reportTypeName} style={styles.column}>
          <View style={styles.cell}>
            <Text style={styles.head}>{reportTypeName}</Text>
          </View>
          {[def1, def2].map((value, at) => (
            <View key={at} style={styles.cell}>
              <Text style={styles.value}>{value}</Text>
            </View>
          ))}
        </View>
      ))}
      <ChoiceSheet
        visible={isOpen}
        title="选择分类"
        options={classList.map(({ name }, id) => ({ id, name }))}
        chosen={chosen ?? 0}
        onChoose={({ id }) => {
          // The options use their position as id, so the id leads straight back to the class.
          const index = Number(id);
          setChosen(index);
          setOpen(false);
          onClassClick?.(classList[index]!, index);
        }}
        onClose={() => setOpen(false)}
      />
    </ScrollView>
  );
}

/**
 * The table's height is three cells of 45: the heading and two months. Changing one means changing
 * the other.
 */
const styles = StyleSheet.create({
  table: { height: 135 },
  first: { width: 100 },
  column: { width: 90 },
  cell: {
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: '#D8D8D8',
  },
  opener: { flexDirection: 'row', gap: 3 },
  opened: { flexShrink: 1, fontSize: 14, color: '#5C5C5C' },
  head: { fontSize: 14, color: '#5C5C5C' },
  value: { fontSize: 15, color: '#383838', fontVariant: ['tabular-nums'] },
});
