import { StyleSheet, View } from 'react-native';

interface Props {
  /** How many dashes share the width. */
  len: number;
  backgroundColor: string;
  width: number | `${number}%`;
}

export const DashedDivider = ({ len, backgroundColor, width }: Props) => (
  <View style={[styles.line, { width }]}>
    {Array.from({ length: len }, (_, at) => (
      <View key={at} style={[styles.dash, { backgroundColor }]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  dash: { flex: 1, height: 1, marginRight: 2 },
});
