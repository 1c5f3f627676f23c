import { FlatList, Text, View } from 'react-native';
import { RefreshList } from '../../../apps/supplier/src/ui/lists/RefreshList';
import type { Draw } from './BenchPage';

const rows = Array.from({ length: 2000 }, (_, at) => `第 ${at + 1} 行`);
const row = { height: 56, justifyContent: 'center', paddingHorizontal: 15 } as const;

const drawRow = (text: string) => (
  <View style={row}>
    <Text>{text}</Text>
  </View>
);

const frame = () => new Promise(requestAnimationFrame);

const findList = () =>
  [...document.querySelectorAll<HTMLElement>('*')].find(
    ({ scrollHeight, clientHeight }) => clientHeight > 200 && scrollHeight > clientHeight * 1.2,
  );

interface Frames {
  frames: number;
  /** Frames that took longer than 16.7 ms, and those that took longer than 33.3 ms. */
  over16: number;
  over33: number;
}

/** Scrolls the list on the page as a strong fling does. */
async function fling(): Promise<Frames> {
  let list = findList();
  while (!list) {
    await frame();
    list = findList();
  }
  const times: number[] = [];
  let last = performance.now();
  for (let speed = 900; speed > 4; speed *= 0.97) {
    list.scrollTop += speed;
    await frame();
    const now = performance.now();
    times.push(now - last);
    last = now;
  }
  // A frame in time takes 16.7 ms. The 0.5 ms allow for the clock's resolution.
  const over = (time: number) => times.filter(taken => taken > time + 0.5).length;
  return { frames: times.length, over16: over(16.7), over33: over(33.3) };
}

/** A fling through 2,000 rows of the paged list against a bare FlatList with the same rows. */
export async function measure(draw: Draw) {
  draw(
    <View style={{ flex: 1 }}>
      <RefreshList<string> onFetch={(_page, deliver) => deliver(rows, 5000)} item={drawRow} />
    </View>,
  );
  const ours = await fling();
  draw(
    <View style={{ flex: 1 }}>
      <FlatList data={rows} renderItem={({ item }) => drawRow(item)} />
    </View>,
  );
  return { ours, bare: await fling() };
}
