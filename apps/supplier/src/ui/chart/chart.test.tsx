/*
 * Checks the chart's arithmetic directly and its behaviour through rendered output. The axis, step
 * and ring tests mostly call the layout functions with a small fixed plot, so that expected
 * coordinates and angles can be worked out by hand. The touch tests render the whole chart, send
 * responder events to its touch area and read the texts that appear.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ViewProps } from 'react-native';
import { Polyline, Text as SvgText } from 'react-native-svg';
import { HoldPages } from '../tabs/ScrollableTabView';
import { Chart } from './Chart';
import { layoutAxes, linePoint } from './layout';
import type { ChartOption, PieSeriesOption } from './options';
import { layoutPie, ringPath } from './pieLayout';
import { wholeSteps } from './scale';

/**
 * 200 wide and 100 high, so rings are centred on (140, 60) and a radius of 100% is 50.
 */
const plot = { x1: 40, x2: 240, y1: 10, y2: 110 };
const line = (data: (number | string | null)[], more = {}) => ({ type: 'line' as const, data, ...more });
/**
 * The value axis starts at 0 unless a test overrides it; passing min: undefined brings back the
 * minimum taken from the data.
 */
const axes = (labels: string[], value = {}): ChartOption => ({
  xAxis: { type: 'category', data: labels },
  yAxis: [{ type: 'value', min: 0, ...value }],
});

describe('axes', () => {
  // Only the listed fields are compared. For 3, '10' and 7 the range 0 to 10 is cut into five
  // steps of 2. With a maximum of 9 and an interval of 2, 4.5 steps are rounded up to 5.
  test.each([
    ['the largest value itself is on top', {}, [3, '10', 7], { max: 10, interval: 2, axisNumber: 5 }],
    ['no values give 0 to 5', {}, [], { max: 5, interval: 1 }],
    ['a maximum of 0 counts as missing', { max: 0 }, [4], { max: 4 }],
    ['a value that is no number does not count', {}, [null, 'x', 2], { max: 2 }],
    ['equal values start at 0', { min: undefined }, [7, 7], { min: 0, max: 7 }],
    ['values below the minimum stay below the axis', { min: 0 }, [-3], { min: 0, max: 5 }],
    ['an interval decides the steps', { max: 9, interval: 2 }, [1], { max: 9, axisNumber: 5 }],
  ])('%s', (_rule, axis, data, scale) => {
    const option = { ...axes(['a', 'b', 'c'], axis), series: [line(data)] };
    // A snapshot of the input, to prove that the layout leaves the caller's option unchanged.
    const before = JSON.stringify(option);
    expect(layoutAxes(option, plot)?.scales[0]).toMatchObject(scale);
    expect(JSON.stringify(option)).toBe(before);
  });

  test('the maximum is at the top edge, 0 at the bottom, and a missing value has no point', () => {
    // Three categories across 200 points lie 100 apart, at 40, 140 and 240.
    const layout = layoutAxes({ ...axes(['a', 'b', 'c']), series: [line([10, null, 0])] }, plot)!;
    expect([10, null, 0].map((value, at) => linePoint(layout, plot, value, at))).toEqual([
      { x: 40, y: 10 },
      undefined,
      { x: 240, y: 110 },
    ]);
  });

  test('a single category lies at the start', () => {
    const layout = layoutAxes({ ...axes(['a']), series: [line([1])] }, plot)!;
    expect(linePoint(layout, plot, 1, 0)).toEqual({ x: 40, y: 10 });
  });

  test('labels that would overlap are left out, and none crosses the edge', () => {
    const labels = Array.from({ length: 61 }, (_, at) => `${at}日`);
    const padding = [10, 0, 30, 40] as const;
    render(<Chart option={{ ...axes(labels), series: [line([1])] }} width={300} padding={padding} />);
    const drawn = screen.UNSAFE_getAllByType(SvgText).map(({ props }) => props);
    const days = drawn.filter(({ children }) => String(children).endsWith('日'));
    const steps = days.slice(1).map(({ x }, at) => x - days[at]!.x);
    // The lower bound catches overlapping labels, the upper one catches leaving out more than
    // necessary.
    expect(Math.min(...steps)).toBeGreaterThan(25);
    expect(Math.max(...steps)).toBeLessThan(60);
    expect(days.at(-1)!.x).toBeLessThan(290);
  });
});

describe('touching', () => {
  const touch = (x: number) =>
    fireEvent(screen.getByTestId('chart-touch'), 'responderMove', { nativeEvent: { locationX: x } });
  // The line has two values for three categories, so the last category reaches the formatter
  // without one.
  const option: ChartOption = {
    ...axes(['一月', '二月', '三月']),
    series: [line([1, 5], { name: '总金额' }), { type: 'bar', name: '订单', data: [7, 8, 9] }],
    tooltip: { formatter: value => value ?? '暂无数据' },
  };

  test('the nearest category is shown and reported once, bars first', () => {
    const onPress = jest.fn();
    const holdPages = jest.fn();
    render(
      <HoldPages value={holdPages}>
        <Chart option={option} width={280} padding={[0, 40, 0, 40]} onPress={onPress} />
      </HoldPages>,
    );
    // These handlers come from the first render and are called again after later touches, so
    // releasing the pages must not depend on newer props.
    const finger = screen.root.find(({ props }: { props: ViewProps }) => props.onTouchStart).props;
    finger.onTouchStart();
    touch(0);
    touch(60);
    expect(onPress).toHaveBeenCalledTimes(1);
    // Far beyond the chart's width of 280, which must still select the last category.
    touch(1000);
    expect(onPress).toHaveBeenLastCalledWith(expect.objectContaining({ index: 2, xAxis: '三月' }));
    expect(screen.getByText('订单: 9')).toBeTruthy();
    expect(screen.getByText('总金额: 暂无数据')).toBeTruthy();
    // The surrounding pages can turn again, even if the phone cancels the touch.
    finger.onTouchCancel();
    expect(holdPages.mock.calls).toEqual([[true], [false]]);
  });

  test('a series without a name shows its value alone', () => {
    // The string keeps its final zero, so it has to reach the box without being turned into a
    // number.
    render(<Chart option={{ ...option, series: [line(['7000.50'])] }} />);
    touch(0);
    expect(screen.getByText('7000.50')).toBeTruthy();
  });

  test('new data closes the box', () => {
    const view = render(<Chart option={option} />);
    touch(0);
    // Only the outer object is new; the axes and the series list are the same references, so the
    // box has to stay open.
    view.rerender(<Chart option={{ ...option }} />);
    expect(screen.getByText('一月')).toBeTruthy();
    view.rerender(<Chart option={{ ...option, series: [line([1])] }} />);
    expect(screen.queryByText('订单: 7')).toBeNull();
  });
});

test('a line is drawn in pieces, and neighbours share an end point', () => {
  const data = Array.from({ length: 21 }, (_, at) => at);
  const pieces = [
    { range: [0, 6] as [number, number], color: 'red' },
    { range: [6, 13] as [number, number], color: 'blue' },
    { range: [13, 20] as [number, number] },
  ];
  render(<Chart option={{ ...axes(data.map(String)), series: [line(data)], visualMap: { pieces } }} />);
  const lengths = screen.UNSAFE_getAllByType(Polyline).map(({ props }) => props.points.split(' ').length);
  // Ranges include both ends, so positions 6 and 13 are counted twice and 21 values give 23
  // points. Without the shared points the line would have gaps.
  expect(lengths).toEqual([7, 8, 8]);
});

// For 1234.5 a fifth is 246.9, the next round step is 300, and five of those reach 1500. A largest
// value of 0 counts as 1.
test.each([
  [[2, 1], 1, 2],
  [[0], 1, 1],
  [[23, null, '7'], 5, 25],
  [[1234.5], 300, 1500],
  [['10000000.00'], 2_000_000, 10_000_000],
])('an axis for %j rises in steps of %d to %d', (values, interval, max) => {
  expect(wholeSteps(...values)).toEqual({ min: 0, interval, max });
});

describe('rings', () => {
  const pie = (values: number[], more: Partial<PieSeriesOption> = {}): PieSeriesOption => ({
    type: 'pie',
    radius: ['60%', '100%'],
    data: values.map((value, at) => ({ value, name: 'ABCDE'[at] })),
    ...more,
  });

  test('slices are sorted by value, equal ones in reverse, and each ends with its gap', () => {
    const { slices } = layoutPie(pie([5, 5, 2]), plot);
    expect(slices.map(({ name }) => name)).toEqual(['B', 'A', 'C']);
    // 30 of 40 takes 270 degrees: from 180 to 450, less the gap of 5. The next slice starts at
    // 450, not at 445.
    const angles = layoutPie(pie([30, 10], { startAngle: 180, gap: 5 }), plot).slices;
    expect(angles.map(({ from, to }) => [from, to])).toEqual([
      [180, 445],
      [450, 535],
    ]);
  });

  test('a slice narrower than its gap never runs backwards', () => {
    // The second slice spans 0.36 degrees, so taking off the gap of 5 would put its end before its
    // start.
    const { slices } = layoutPie(pie([999, 1], { gap: 5 }), plot);
    expect(slices[1]!.to).toBe(slices[1]!.from);
  });

  test('labels on one side keep their distance', () => {
    // The three small slices end up on the left, where their labels would otherwise be only about
    // 7 and 2 points apart.
    const { slices } = layoutPie(pie([50, 3, 2, 1], { showLabel: 'around' }), plot);
    const left = slices.filter(({ isRight }) => !isRight).map(({ leader }) => leader[2].y);
    const distances = left.slice(1).map((y, at) => Math.round(Math.abs(y - left[at]!)));
    expect(Math.min(...distances)).toBeGreaterThanOrEqual(38);
  });

  test('a full ring is drawn, and a ring without slices shows 0%', () => {
    // Each half of a full ring is a closed path of its own, hence two Z commands.
    expect(ringPath({ x: 0, y: 0 }, 5, 10, 0, 360).match(/Z/g)).toHaveLength(2);
    render(<Chart option={{ series: [pie([], { showLabel: 'center' })] }} />);
    expect(screen.UNSAFE_getAllByType(SvgText)[0]!.props.children).toBe('0%');
  });
});
