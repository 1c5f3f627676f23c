/*
 * Draws a titled card with one FormRow per entry. The remaining props, isOn and onSwitch, go to
 * every row alike, so all switches of a card share one state. Labels must differ within a card, as
 * they are the keys.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionCard } from '../../ui/SectionCard';
import { FormRow, type Row } from './FormRow';

interface Props extends Omit<ComponentProps<typeof FormRow>, keyof Row> {
  title: string;
  rows: readonly Row[];
}

export const FormCard = ({ title, rows, ...row }: Props) => (
  <SectionCard title={title}>
    <View style={styles.rows}>
      {rows.map(one => (
        <FormRow key={one.label} {...one} {...row} />
      ))}
    </View>
  </SectionCard>
);

// The rows bring their own margins.
const styles = StyleSheet.create({ rows: { marginHorizontal: -15, marginVertical: -12 } });
