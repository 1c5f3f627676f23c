import { appTheme } from '@zv/app-theme';
import { type ReactNode, useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Loading } from '../../ui/Loading';
import { EmptyBody, TryAgain } from '../../ui/lists/listParts';
import type { Asked } from '../../ui/useAnswer';
import type { StatTable } from './api';
import { TableHead, TableRow, useSize } from './StatTableView';

const rowsShown = 5;
const leastHeight = 180;

interface Props {
  table?: StatTable | null;
  onPressMore: () => void;
  /** A tap anywhere on the head opens the table, even if all its rows are visible here. */
  isWholePressable?: boolean;
  /** A request for new rows. The old rows keep their space until it ends. */
  toCome?: Pick<Asked<unknown>, 'isWaiting' | 'reload'>;
  /** Shown between the title and 更多, unless the whole head is pressable. */
  children?: ReactNode;
}

/** The first rows of an indicator's table, and the way to all of them. */
export function DetailTable({ table, onPressMore, isWholePressable, toCome, children }: Props) {
  const size = useSize();
  // The head stays when a later answer has no rows: the user can choose another city in it.
  const filled = useRef<StatTable>(undefined);
  if (table?.data?.length) filled.current = table;
  if (!filled.current) return null;
  const { title, titles } = filled.current;
  const data = table?.data ?? [];
  const heading = (
    <Text numberOfLines={1} style={[styles.title, { fontSize: size(16) }]}>
      {title}
    </Text>
  );
  const more =
    data.length > rowsShown && !toCome ? (
      <Text style={[styles.more, { fontSize: size(12) }]}>更多</Text>
    ) : null;
  const press = { accessibilityRole: 'button', onPress: onPressMore } as const;
  const head = [styles.head, { height: size(45), paddingHorizontal: size(15) }];
  return (
    <View style={styles.table}>
      {isWholePressable ? (
        <Pressable style={head} {...press}>
          {heading}
          {more}
        </Pressable>
      ) : (
        <View style={head}>
          {heading}
          {children}
          {more ? (
            <Pressable style={styles.touch} {...press}>
              {more}
            </Pressable>
          ) : null}
        </View>
      )}
      <TableHead titles={titles ?? []} />
      {toCome && !toCome.isWaiting ? (
        <TryAgain height={leastHeight} onPress={toCome.reload} />
      ) : (
        <View>
          <View style={toCome && styles.hidden}>
            {data.slice(0, rowsShown).map((row, at) => (
              <TableRow key={at} titles={titles ?? []} row={row} />
            ))}
            {data.length === 0 ? <EmptyBody height={leastHeight} /> : null}
          </View>
          {toCome ? (
            <View style={styles.waiting}>
              <Loading />
            </View>
          ) : null}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  table: { marginTop: 10, backgroundColor: '#FFFFFF' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1, fontFamily: 'PingFangSC-Medium', color: '#333333' },
  touch: { minWidth: 44, height: 44, alignItems: 'flex-end', justifyContent: 'center' },
  hidden: { opacity: 0 },
  waiting: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  more: { color: appTheme.$global_base },
});
