import { appTheme, pxToDp } from '@zv/app-theme';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { StatTable } from './api';
import { TableHead, TableRow } from './StatTableView';

const rowsShown = 5;

interface Props {
  table?: StatTable | null;
  onPressMore: () => void;
  /** The whole head opens the table, however short it is. */
  isWholePressable?: boolean;
  /** In the head, between the title and 更多. */
  children?: ReactNode;
}

/** The first rows of an indicator's table, and the way to all of them. */
export function DetailTable({ table, onPressMore, isWholePressable = false, children }: Props) {
  const { title, titles, data } = table ?? {};
  if (!data?.length) return null;
  const more = data.length > rowsShown ? <Text style={styles.more}>更多</Text> : null;
  return (
    <View style={styles.table}>
      <Pressable
        disabled={!isWholePressable}
        accessibilityRole={isWholePressable ? 'button' : undefined}
        style={styles.head}
        onPress={onPressMore}
      >
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {children}
        {more && !isWholePressable ? (
          <Pressable accessibilityRole="button" style={styles.touch} onPress={onPressMore}>
            {more}
          </Pressable>
        ) : (
          more
        )}
      </Pressable>
      <TableHead titles={titles ?? []} />
      {data.slice(0, rowsShown).map((row, at) => (
        <TableRow key={at} titles={titles ?? []} row={row} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { marginTop: 10, backgroundColor: '#FFFFFF' },
  head: {
    height: pxToDp(45),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: pxToDp(15),
  },
  title: { flex: 1, fontSize: pxToDp(16), fontFamily: 'PingFangSC-Medium', color: '#333333' },
  touch: { minWidth: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  more: { fontSize: pxToDp(12), color: appTheme.$global_base },
});
