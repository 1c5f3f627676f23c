/*
 * Tests of the small display components, mostly by what reaches the host views rather than by
 * snapshots. `styles` gathers the flattened styles of the rendered tree, and the tests read
 * positions, shares and colours from them. The tests of moving texts run on fake timers, which
 * `later` moves forward, so each of them must render after the timers are replaced.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Stepper } from '../forms/Stepper/Stepper';
import { CountUp, type CountUpHandle } from './CountUp/CountUp';
import { LinearGradientView } from './LinearGradientView/LinearGradientView';
import { Progress, type Segment } from './Progress/Progress';
import { RunningLamp } from './RunningLamp/RunningLamp';
import { Tags } from './Tag/Tags';
import { TagText } from './Tag/TagText';
import { WordMix } from './WordMix/WordMix';

interface Node {
  type: unknown;
  props: { style?: object; name?: string; fill?: { brushRef?: string } };
}
/**
 * The async variant also lets promises settle between timers, and `act` applies the state updates
 * that result.
 */
const later = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
/**
 * Only host views have a string as their type; composite components are left out, so a style isn't
 * counted once for the component and again for its view. Views without a style give undefined.
 */
const styles = () =>
  (screen.UNSAFE_root.findAll(({ type }: Node) => typeof type === 'string') as Node[]).map(
    ({ props }) => StyleSheet.flatten(props.style) as Record<string, unknown> | undefined,
  );

describe('moving texts', () => {
  beforeEach(() => void jest.useFakeTimers());
  afterEach(() => void jest.useRealTimers());

  // The first translation in the tree, rounded because an animated value can be fractional. It is
  // undefined when no view has a transform.
  const offset = () => {
    const [move] = styles().flatMap(style => (style?.transform as { translateY: number }[]) ?? []);
    return move && Math.round(move.translateY);
  };

  // Each row has four readings for three texts: one at the start and one after each wait. The last
  // equals the first because the list starts over: -12, -24, -36 and back to -12.
  test.each([
    ['up', [-12, -24, -36, -12]],
    ['down', [-36, -24, -12, -36]],
  ])('one text after the other comes from below or above: %s', async (direction, places) => {
    const onClick = jest.fn();
    const lamp = (data: string[]) => <RunningLamp data={data} direction={direction} onClick={onClick} />;
    render(lamp(['a', 'b', 'c']));
    const seen = [offset()];
    for (let text = 0; text < 3; text += 1) {
      await later(3520);
      seen.push(offset());
    }
    expect(seen).toEqual(places);
    // The text may be drawn more than once, so the last copy is pressed. It still has to report
    // index 0, the place in `data`.
    fireEvent.press(screen.getAllByText('a').at(-1)!);
    expect(onClick).toHaveBeenLastCalledWith('a', 0);
    await later(3520);
    screen.rerender(lamp(['d', 'e', 'f']));
    // A new list begins at its first text, wherever the old one stood.
    expect(offset()).toBe(places[0]);
  });

  test('a single text can stand still, and an empty list doesn’t move', async () => {
    render(<RunningLamp data={['a']} scrollEnableWhenSingleData={false} />);
    await later(3300);
    expect(offset()).toBe(-12);
    screen.rerender(<RunningLamp data={[]} />);
    await later(100);
    // Undefined, not 0: with an empty list no view has a transform at all.
    expect(offset()).toBeUndefined();
  });

  test('a number counts up once, or each time it is started', async () => {
    const ref = createRef<CountUpHandle>();
    const count = (loadOneTime: boolean) => (
      <CountUp ref={ref} finalValue={100} toFixed={1} loadOneTime={loadOneTime} style={{ color: 'red' }} />
    );
    render(count(true));
    const shown = () => screen.UNSAFE_getByType(Text).props.children;
    // Gives a pair: whether the number was strictly between 0 and 100 after 500 ms, and what is
    // shown after 1100 ms.
    const start = async () => {
      act(() => ref.current?.startAnimation());
      await later(500);
      const half = shown();
      await later(600);
      return [Number(half) > 0 && Number(half) < 100, shown()];
    };
    // Before the first start the child is the number 0; afterwards it is a text with one decimal,
    // as `toFixed` asks.
    expect(shown()).toBe(0);
    expect(await start()).toEqual([true, '100.0']);
    // With `loadOneTime` the second start leaves 100.0 standing, so the reading halfway isn't
    // below 100.
    expect(await start()).toEqual([false, '100.0']);
    screen.rerender(count(false));
    expect(await start()).toEqual([true, '100.0']);
  });
});

/**
 * The cast admits values that aren't numbers, such as '70' and 'three', which the cases below
 * need.
 */
const bars = (...values: unknown[]) => values.map(value => ({ value })) as Segment[];

// The shares worked out: 30 of 30 + 70 is 0.3, and 30 of a total of 200 is 0.15. 'three' counts as
// 1, so beside 3 it gets 1 / 4 = 0.25. With `absolute` the shares are widths in percent, held
// between 0% and 100%: 150 of 100 gives 100%, and -20 gives 0%.
test.each([
  ['of their sum', { data: bars(30, '70') }, [0.3, 0.7]],
  ['of a total', { data: bars(30, 70), total: 200 }, [0.15, 0.35]],
  ['a word counts as 1', { data: bars('three', 3) }, [0.25, 0.75]],
  ['nothing but zeros', { data: bars(0, 0) }, [0, 0]],
  [
    'over each other, the longest first',
    { data: bars(20, 80, 50), absolute: true, total: 100 },
    ['80%', '50%', '20%'],
  ],
  [
    'more than the total, and less than nothing, stay on the bar',
    { data: bars(-20, 150), absolute: true, total: 100 },
    ['100%', '0%'],
  ],
])('a bar’s segments take their share: %s', (_, props, shares) => {
  // Copied before rendering, so that sorting the host's array in place would show up in the last
  // comparison.
  const data = [...props.data];
  render(<Progress {...props} />);
  // Segments side by side are known by `flexGrow`, those lying over each other by `left: 0` and
  // their width. Other views add nothing to the list.
  expect(styles().flatMap(style => style?.flexGrow ?? (style?.left === 0 ? style.width : []))).toEqual(
    shares,
  );
  expect(props.data).toEqual(data);
});

test('tags have the server’s colours, and a text begins after them', () => {
  const onPress = jest.fn();
  const tags = [
    { name: '新品', style: { border_color: '#FD615B', font_color: '#FD615B' } },
    { name: '冷链' },
  ];
  render(<Tags data={tags} onPress={onPress} />);
  fireEvent.press(screen.getByText('冷链'));
  // Comparing all calls also proves that there was just one press, reported with the record and
  // its index.
  expect(onPress.mock.calls).toEqual([[tags[1], 1]]);
  expect(
    screen.getAllByRole('button').map(({ props }) => StyleSheet.flatten(props.style).borderWidth),
  ).toEqual([1, undefined]);
  screen.rerender(<Tags data={[]} />);
  expect(screen.toJSON()).toBeNull();
  screen.unmount();
  render(<TagText tags={tags}>西兰花</TagText>);
  // The names are repeated inside the text in transparent letters, which keep the room at its
  // beginning free.
  expect(StyleSheet.flatten(screen.getByText('新品 冷链 ').props.style).color).toBe('transparent');
});

test('two gradients on a page keep their own colours', () => {
  render(
    <>
      <LinearGradientView startColor="red" />
      <LinearGradientView startColor="blue" />
    </>,
  );
  const parts = (type: string) => screen.UNSAFE_root.findAll((node: Node) => node.type === type) as Node[];
  const ids = parts('RNSVGLinearGradient').map(({ props }) => props.name);
  // Two different ids are needed, since equal ones would let both rectangles refer to the same
  // gradient.
  expect(new Set(ids).size).toBe(2);
  // Each rectangle must be filled by the gradient of its own view, so the order counts too.
  expect(parts('RNSVGRect').map(({ props }) => props.fill?.brushRef)).toEqual(ids);
});

test('a picture without an address leaves its place in the text empty', () => {
  const star = <Text>★</Text>;
  // The third piece has a replacement but no address, and the fourth an unknown type; neither may
  // leave anything behind.
  const data = [
    { wordType: 'text', content: '得分' },
    { wordType: 'image', imgUrl: 'star', imgDom: star },
    { wordType: 'image', imgUrl: '', imgDom: <Text>☆</Text> },
    { wordType: 'video' },
  ];
  render(<WordMix data={data} />);
  expect(screen.root).toHaveTextContent('得分 ★');
});

test('a kit control understands the library’s tokens', () => {
  render(<Stepper value={3} styles={{ normalText: { color: '$primary_color' } }} />);
  // The input must receive the resolved colour, not the token's name.
  expect(StyleSheet.flatten(screen.getByDisplayValue('3').props.style).color).toBe('#3072F6');
});
