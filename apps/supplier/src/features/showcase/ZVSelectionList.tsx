/*
 * Shows a flat list of headers and names with an overlaid column of letters. The rows are computed
 * once when the module loads, and each header carries its own position in them. A press on a
 * letter passes that position to scrollToIndex, which relies on the fixed row heights to find rows
 * not rendered yet.
 */
import { homeBarHeight, iPhoneStatusBarHeight } from '@zv/app-theme';
import { Alert } from '@zv/phone';
import { useRef } from 'react';
import { FlatList, Platform, Pressable, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { groupByInitial, type HeaderRow, type Row, sampleContacts, toRows } from './nameGroups';

/**
 * Headers and names must both keep this height, as getItemLayout counts it plus 1 for the
 * separator. The second header stands at index 19, after one header and 18 names, so its offset is
 * 46 * 19 = 874.
 */
const rowHeight = 45;
const rows = toRows(groupByInitial(sampleContacts));
/**
 * Filtering leaves index untouched, so it still points into rows and not into this shorter array.
 */
const labels = rows.filter((row): row is HeaderRow => 'label' in row);

/** Names under their initials, and a column of letters that leads to each group. */
export function ZVSelectionList() {
  const list = useRef<FlatList<Row>>(null);
  return (
    <View style={styles.page}>
      <FlatList
        ref={list}
        data={rows}
        keyExtractor={(_row, at) => String(at)}
        showsVerticalScrollIndicator={false}
        ItemSeparatorComponent={IndexListSeparator}
        getItemLayout={(_data, index) => ({ length: rowHeight, offset: (rowHeight + 1) * index, index })}
        renderItem={({ item }) =>
          'label' in item ? (
            <View style={styles.header}>
              <Text style={styles.headerText}>{item.label}</Text>
            </View>
          ) : (
            <Pressable
              accessibilityRole="button"
              style={styles.row}
              onPress={() => Alert.alert(JSON.stringify(item, ['index', 'id', 'name']))}
            >
              <Text style={styles.name}>{item.name}</Text>
            </Pressable>
          )
        }
      />
      <View style={styles.letters}>
        {labels.map(({ index, label }) => (
          <Pressable
            key={label}
            accessibilityRole="button"
            onPress={() => list.current?.scrollToIndex({ index, animated: true })}
          >
            <Text style={styles.letter}>{label}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

interface SeparatorProps {
  leftInset?: number;
  rightInset?: number;
  color?: string;
  style?: ViewStyle;
}

/**
 * FlatList renders it without insets or style, so the defaults apply there. A style can override
 * the height, but the list's offsets count on 1.
 */
export const IndexListSeparator = ({
  leftInset = 0,
  rightInset = 0,
  color = 'rgb(220,220,220)',
  style,
}: SeparatorProps) => (
  <View
    style={[{ height: 1, marginLeft: leftInset, marginRight: rightInset, backgroundColor: color }, style]}
  />
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingTop: Platform.OS === 'ios' ? iPhoneStatusBarHeight : 0,
    paddingBottom: homeBarHeight,
    backgroundColor: '#FFFFFF',
  },
  row: { height: rowHeight, justifyContent: 'center', paddingLeft: 10 },
  name: { fontSize: 16, color: '#4C5361' },
  header: { height: rowHeight, justifyContent: 'center', paddingLeft: 10, backgroundColor: '#E9ECF5' },
  headerText: { fontSize: 17, fontWeight: 'bold', color: '#4C5361' },
  letters: { position: 'absolute', right: 0, top: 80 },
  letter: { fontSize: 10, color: 'rgb(32,130,255)', padding: 2 },
});
