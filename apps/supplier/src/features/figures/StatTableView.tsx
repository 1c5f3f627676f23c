import { appTheme, pxToDp } from '@zv/app-theme';
import { StyleSheet, Text, View } from 'react-native';
import type { Row } from './api';

interface LineProps {
  cells: unknown[];
  isHead?: boolean;
}

const Line = ({ cells, isHead }: LineProps) => (
  <View style={[styles.line, isHead && styles.head]}>
    {cells.map((cell, at) => (
      <Text
        key={at}
        numberOfLines={1}
        style={[styles.cell, isHead && styles.headCell, at === 0 && styles.firstCell]}
      >
        {String(cell ?? '')}
      </Text>
    ))}
  </View>
);

export const TableHead = ({ titles }: { titles: string[] }) => <Line cells={titles} isHead />;

/** One column for each title: `col0`, `col1`… */
export const TableRow = ({ titles, row }: { titles: string[]; row: Row }) => (
  <Line cells={titles.map((_, at) => row[`col${at}`])} />
);

const size = (points: number) => pxToDp(points);

const styles = StyleSheet.create({
  line: {
    height: size(45),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: size(15),
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#D8D8D8',
    backgroundColor: '#FFFFFF',
  },
  head: { backgroundColor: appTheme.$fill_body },
  cell: {
    flex: 1,
    paddingRight: 4,
    textAlign: 'center',
    fontSize: size(15),
    fontFamily: 'PingFangSC-Regular',
    fontVariant: ['tabular-nums'],
    color: appTheme.$color_text_base,
  },
  headCell: { fontSize: size(14), color: appTheme.$color_text_third },
  firstCell: { textAlign: 'left' },
});
