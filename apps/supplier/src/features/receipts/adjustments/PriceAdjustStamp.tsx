/*
 * Looks up the text and colour for a record's state and draws them as a tilted ring over the card,
 * which lets touches through.
 */
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../../ui/theme/color';

const stamps: Record<number, { text: string; colour: string }> = {
  1: { text: '待确认', colour: color.statusOrange },
  2: { text: '调整\n失败', colour: color.statusTColorRed },
  5: { text: '生效', colour: color.statusGreen },
};

/** The stamp at the top right of a changed price. Other states have none. */
export function PriceAdjustStamp({ status }: { status?: number }) {
  // A missing status becomes `NaN`, which finds no entry and draws nothing. A status that comes as
  // the text "5" finds the same stamp as the number.
  const stamp = stamps[Number(status)];
  if (!stamp) return null;
  return (
    <View style={[styles.stamp, { borderColor: stamp.colour }]} pointerEvents="none">
      <Text style={[styles.text, { color: stamp.colour }]}>{stamp.text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  stamp: {
    position: 'absolute',
    top: 8,
    right: 0,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 25,
    transform: [{ rotate: '-14deg' }],
  },
  text: { textAlign: 'center', fontSize: 12, lineHeight: 14, fontWeight: '600' },
});
