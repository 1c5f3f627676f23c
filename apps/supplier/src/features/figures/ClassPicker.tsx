import { Picker } from '@zv/legacy-kit';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Arrow } from '../../ui/Arrow';
import { colors } from '../../ui/theme/colors';
import type { Id, SalesClass } from './api';

/** What a choice is opened with: its words, and an arrow down. */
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
  /** The ids of both levels. */
  value: [Id, Id];
  title: string;
  onChoose: (first: Id, second: Id) => void;
}

const names = { label: 'name', value: 'id', children: 'class2List' };

/** Chooses a first-level class, and all of it or one of its second-level ones. */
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

const styles = StyleSheet.create({
  place: { flexShrink: 1 },
  opener: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  text: { flexShrink: 1, fontSize: 14 },
});
