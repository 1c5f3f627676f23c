/*
 * Draws a score as text and as a ring on a two-coloured bar, with a scale of three labels below.
 * The text shows the score as given, while the ring's place is held between 0% and 100%: a score
 * of 120 reads 120分 with the ring at the right end.
 */
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../../ui/theme/color';

const red = '#F05353';

/** A score from 0 to 100 on a bar from red to green. */
export const DiagnosticResult = ({ score = 0 }: { score?: number }) => (
  <View style={styles.box}>
    <Text style={styles.line}>
      诊断结果: <Text style={styles.score}>{`${score}分`}</Text>
    </Text>
    <View style={styles.bar}>
      <View style={[styles.half, styles.low]} />
      <View style={[styles.half, styles.high]} />
      <View style={[styles.ring, { left: `${Math.min(Math.max(score, 0), 100)}%` }]} />
    </View>
    <View style={styles.scale}>
      {['0分', '50分', '100分'].map(label => (
        <Text key={label} style={styles.label}>
          {label}
        </Text>
      ))}
    </View>
  </View>
);

/**
 * The ring is centred by its offsets: half its width of 13 to the left, and (8 - 13) / 2 = -2.5
 * from the top of the bar. A new size needs new offsets.
 */
const styles = StyleSheet.create({
  box: { paddingTop: 24, paddingHorizontal: 16 },
  line: { fontSize: 15, color: '#333333' },
  score: { fontSize: 20, color: red },
  bar: { flexDirection: 'row', marginTop: 26, height: 8 },
  half: { flex: 1 },
  low: { backgroundColor: red, borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  high: { backgroundColor: color.statusGreen, borderTopRightRadius: 4, borderBottomRightRadius: 4 },
  ring: {
    position: 'absolute',
    top: -2.5,
    width: 13,
    height: 13,
    marginLeft: -6.5,
    borderRadius: 6.5,
    borderWidth: 3,
    borderColor: '#FFFFFF',
    backgroundColor: red,
    boxShadow: '0 0 2px rgba(0, 0, 0, 0.3)',
  },
  scale: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 8 },
  label: { fontSize: 15, color: '#757575' },
});
