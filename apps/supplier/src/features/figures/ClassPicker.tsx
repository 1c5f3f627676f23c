import { Picker } from '@zv/legacy-kit';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from '../../core/session/useStore';
import { Arrow } from '../../ui/Arrow';
import { colors } from '../../ui/theme/colors';
import type { Id, SalesClass } from './api';

/** The text with an arrow down that opens a picker. */
export const Opener = ({
  children,
  color = colors.$TGrayDeepen,
}: {
  children: ReactNode;
  color?: string;
}) => (
  <View style={styles.opener}>
    <Text numberOfLines={1} style={[styles.text, { color }]}>
      {children}
    </Text>
    <Arrow size={7} color={color} direction="bottom" />
  </View>
);

interface Props {
  classes: SalesClass[];
  /** The ids of the chosen classes on both levels. */
  value: [Id, Id];
  title: string;
  onChoose: (first: Id, second: Id) => void;
}

const names = { label: 'name', value: 'id', children: 'class2List' };

/** Chooses a first-level class, then one of its second-level classes or all of them. */
export const ClassPicker = ({ classes, value, title, onChoose }: Props) => (
  <Picker
    data={[classes]}
    cols={2}
    cascade
    fieldNames={names}
    value={value}
    hitSlop={0}
    style={styles.place}
    onOk={([first, second]) => onChoose(first as Id, second as Id)}
  >
    <Opener>{title}</Opener>
  </Picker>
);

/** Chooses the class whose sales tasks are shown. Reloads the classes if they failed to load. */
export const TaskClassPicker = observer(function TaskClassPicker() {
  const starLens = useStore('starLens');
  if (starLens.areClassesMissing) {
    return (
      <Pressable accessibilityRole="button" style={styles.opener} onPress={starLens.fetchClassification}>
        <Text style={[styles.text, { color: colors.$TGrayDeepen }]}>重新加载分类</Text>
      </Pressable>
    );
  }
  return (
    <ClassPicker
      classes={starLens.taskClassification}
      value={[starLens.salesTargetClass1, starLens.salesTargetClass2]}
      title={starLens.salesTargetTitle}
      onChoose={starLens.setSalesTargetClass}
    />
  );
});

const styles = StyleSheet.create({
  place: { flexShrink: 1 },
  opener: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  text: { flexShrink: 1, fontSize: 14 },
});
