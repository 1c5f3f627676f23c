/*
 * Draws the lines of a statistics table. The head and the rows go through the same Line, whose
 * cells share the width equally, so values stand under their titles as long as both have the same
 * number of cells. Every size is scaled to the window.
 */
import { appTheme } from '@zv/app-theme';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { Row } from './api';

const widestPhone = 430;

/** Scales a size from a page 375 points wide to the window, up to the widest phone. */
export function useSize() {
  const { width } = useWindowDimensions();
  // At a width of 375 a size of 45 stays 45; at 430 it becomes 51.6, and a window of 800 gives
  // 51.6 too.
  return (points: number) => (points * Math.min(width, widestPhone)) / 375;
}

interface LineProps {
  /**
   * Null and undefined cells are drawn blank, while 0 is drawn as "0".
   */
  cells: unknown[];
  isHead?: boolean;
}

function Line({ cells, isHead }: LineProps) {
  const size = useSize();
  const fontSize = size(isHead ? 14 : 15);
  return (
    <View style={[styles.line, { height: size(45), paddingHorizontal: size(15) }, isHead && styles.head]}>
      {cells.map((cell, at) => (
        <Text
          key={at}
          numberOfLines={1}
          style={[styles.cell, { fontSize }, isHead && styles.headCell, at === 0 && styles.firstCell]}
        >
          {String(cell ?? '')}
        </Text>
      ))}
    </View>
  );
}

export const TableHead = ({ titles }: { titles: string[] }) => <Line cells={titles} isHead />;

/** One column for each title: `col0`, `col1`… */
export const TableRow = ({ titles, row }: { titles: string[]; row: Row }) => (
  <Line cells={titles.map((_, at) => row[`col${at}`])} />
);

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#D8D8D8',
    backgroundColor: '#FFFFFF',
  },
  head: { backgroundColor: appTheme.$fill_body },
  cell: {
    flex: 1,
    paddingRight: 4,
    textAlign: 'center',
    fontFamily: 'PingFangSC-Regular',
    fontVariant: ['tabular-nums'],
    color: appTheme.$color_text_base,
  },
  headCell: { color: appTheme.$color_text_third },
  firstCell: { textAlign: 'left' },
});
