/*
 * Tries out three kinds of scrolling: rows that snap, pages that turn sideways, and a list that
 * ignores the finger and moves by code. Reported wraps the first two and prints their latest
 * events and their offset, while Demo prints the row that was pressed last. Together the texts
 * show whether a touch ended as a press or as a scroll.
 */
import { useRef, useState } from 'react';
import { Pressable, ScrollView, type ScrollViewProps, StyleSheet, Text, View } from 'react-native';
import type { GalleryEntry } from '../entry';

const numbers = Array.from({ length: 40 }, (_, index) => index);

/** A scroll view that writes down what it reports. */
function Reported({ name, ...props }: ScrollViewProps & { name: string }) {
  const [events, setEvents] = useState<string[]>([]);
  const [offset, setOffset] = useState(0);
  // Returns a handler for one event and keeps the last four. A flick fills this exactly: drag,
  // released, coasts, rests. The updater form keeps events that arrive before the next render.
  const note = (event: string) => () => setEvents(old => [...old, event].slice(-4));
  // The caller's props come first, so the testID and the handlers set here win over them. Each
  // view scrolls along one axis, so the sum of x and y is the offset along it: 300 on the second
  // page.
  return (
    <View>
      <Text testID={`${name}-events`}>{`${name}: ${events.join(' ')}`}</Text>
      <Text testID={`${name}-offset`}>{Math.round(offset)}</Text>
      <ScrollView
        {...props}
        testID={name}
        onScroll={({ nativeEvent: { contentOffset } }) => setOffset(contentOffset.x + contentOffset.y)}
        onScrollBeginDrag={note('drag')}
        onScrollEndDrag={note('released')}
        onMomentumScrollBegin={note('coasts')}
        onMomentumScrollEnd={note('rests')}
      />
    </View>
  );
}

function Demo() {
  const [pressed, setPressed] = useState('nothing');
  // scrollEnabled={false} stops only touches; scrollTo through this ref still works. At 50 a row,
  // y 300 brings row 6 to the top.
  const still = useRef<ScrollView>(null);
  return (
    <View style={styles.demo}>
      <Text testID="pressed">{`pressed: ${pressed}`}</Text>
      <Reported name="rows" style={styles.list} snapToInterval={50}>
        {numbers.map(number => (
          <Pressable key={number} style={styles.row} onPress={() => setPressed(`row ${number}`)}>
            <Text>{`row ${number}`}</Text>
          </Pressable>
        ))}
      </Reported>
      <Reported name="pages" horizontal pagingEnabled style={styles.pages}>
        {numbers.slice(0, 4).map(number => (
          <View key={number} style={styles.page}>
            <Text>{`page ${number}`}</Text>
          </View>
        ))}
      </Reported>
      <Pressable
        accessibilityRole="button"
        onPress={() => still.current?.scrollTo({ y: 300, animated: false })}
        style={styles.row}
      >
        <Text>scroll the still list</Text>
      </Pressable>
      <ScrollView ref={still} testID="still" scrollEnabled={false} style={styles.list}>
        {numbers.map(number => (
          <Text key={number} style={styles.row}>{`still ${number}`}</Text>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Some sizes depend on each other: a row is as high as the snap interval of 50, and a page is as
 * wide as its scroll view, so that paging stops on whole pages.
 */
const styles = StyleSheet.create({
  demo: { gap: 12 },
  list: { height: 150, backgroundColor: '#FFFFFF' },
  row: { height: 50, justifyContent: 'center', paddingHorizontal: 12 },
  pages: { width: 300, height: 80 },
  page: {
    width: 300,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#DDEEE4',
  },
});

export default { name: 'ScrollView', kit: 'phone', Demo } satisfies GalleryEntry;
