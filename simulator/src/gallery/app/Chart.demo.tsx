/*
 * Draws the app's `Chart` with fixed sample data: lines, bars, two axes, coloured stretches, a
 * ring and a pie, plus the extremes of 1000 points and a single one. The options are built once
 * when the module loads and stay the same objects across renders. Only two charts answer to
 * touches: `Quotes` keeps the touched label, and `Demo` keeps the chosen slice of the ring.
 */
import dayjs from 'dayjs';
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Chart, type ChartOption } from '../../../../apps/supplier/src/ui/chart';
import type { GalleryEntry } from '../entry';

const width = 343;
/**
 * Counts back from a fixed day, so the labels don't change with the date: 0 gives 06.28 and 20
 * gives 06.08.
 */
const dayBefore = (days: number) => dayjs('2024-06-28').subtract(days, 'day').format('MM.DD');

/** A price that wanders as market prices do, the same at every look. */
function wander(count: number, start: number, step: number): number[] {
  // Each call starts from the same seed, so equal arguments give equal series.
  let seed = 7;
  let value = start;
  return Array.from({ length: count }, () => {
    // The first seed is 7 × 16807 = 117649. The product stays far below 2^53, so the remainder is
    // exact, and the seed never becomes 0.
    seed = (seed * 16807) % 2147483647;
    // The fraction lies between 0 and 1, so a move is between -0.48 and 0.52 of `step`, with a
    // slight drift upwards. The value can't fall below a third of `start`. From 3.2 with a step of
    // 0.12 the first move is about -0.058, which gives 3.14.
    value = Math.max(start / 3, value + (seed / 2147483647 - 0.48) * step);
    // Only the result is rounded; `value` goes on with its full precision. `toFixed` returns a
    // string, hence `Number`.
    return Number(value.toFixed(2));
  });
}

/**
 * Oldest day first: index 0 is 06.08 and index 20 is 06.28.
 */
const days21 = Array.from({ length: 21 }, (_, at) => dayBefore(20 - at));
const quotes = wander(1000, 3.2, 0.12);
/**
 * One label an hour for each quote, matched by index, from 05-17 06:00 to 06-27 21:00. The axis
 * cuts them to their first five characters, the day.
 */
const quoteTimes = quotes.map((_, at) => dayjs('2024-05-17T06:00').add(at, 'hour').format('MM-DD HH:mm'));

/**
 * The amounts are strings here, while the other charts pass numbers.
 */
const weekly: ChartOption = {
  xAxis: { type: 'category', boundaryGap: 0, data: ['第22周', '第23周', '第24周', '第25周', '第26周'] },
  yAxis: [{ type: 'value', min: 0, axisLabel: { formatter: value => value.toFixed(1) }, border: true }],
  series: [
    {
      type: 'line',
      name: '总金额',
      color: '#3072F6',
      areaStyle: { opacity: 0.2 },
      data: ['18230.5', '22104', '19877.6', '25630.2', '24018.9'],
    },
  ],
  tooltip: {},
};

/**
 * Takes the y axis and the tooltip from `weekly`. The spread is shallow, so `xAxis` and `series`
 * are replaced whole, and `boundaryGap` and the line's colour are gone too.
 */
const oneWeek: ChartOption = {
  ...weekly,
  xAxis: { type: 'category', data: ['第26周'] },
  series: [{ type: 'line', name: '总金额', areaStyle: { opacity: 0.2 }, data: ['24018.9'] }],
};

/**
 * Both lines come from the same seed, so they rise and fall together, with steps in the ratio of
 * 0.12 to 0.1, unless one rests on its lowest value.
 */
const thousand: ChartOption = {
  xAxis: { type: 'category', data: quoteTimes, axisLabel: { formatter: label => label.slice(0, 5) } },
  yAxis: [
    {
      type: 'value',
      name: '元/斤',
      min: 0,
      axisLabel: { formatter: value => value.toFixed(2) },
      border: true,
    },
  ],
  series: [
    { type: 'line', name: '番茄（新发地）', color: '#E5533D', areaStyle: { opacity: 0.15 }, data: quotes },
    { type: 'line', name: '黄瓜', color: '#0DAF52', data: wander(1000, 2.1, 0.1) },
  ],
  tooltip: { formatter: value => `${value} 元/斤` },
};

/**
 * The axis names the first day and then every third one: indexes 0, 2, 5, 8 and so on to 20. Only
 * the day is kept, so 06.08 reads 08. The coloured ranges count in the same indexes: they cover 0
 * to 20 and share their ends at 6 and 13.
 */
const campaign: ChartOption = {
  xAxis: {
    type: 'category',
    data: days21,
    axisLabel: { formatter: (label, at) => (at === 0 || (at + 1) % 3 === 0 ? label.split('.')[1] : '') },
  },
  yAxis: [{ type: 'value', min: 0, axisLabel: { formatter: value => Math.round(value) }, border: true }],
  series: [
    {
      type: 'line',
      name: '流水',
      color: '#3072F6',
      areaStyle: { opacity: 0.2 },
      data: wander(21, 5200, 1600),
    },
  ],
  visualMap: {
    pieces: [
      { range: [0, 6], color: '#5AD8A6' },
      { range: [6, 13], color: '#F78E00' },
      { range: [13, 20], color: '#0091FF' },
    ],
  },
  tooltip: {},
};

/**
 * The line names the second y axis by `axisIndex: 1`, as its prices reach 340 while orders stay
 * below 50. Wednesday's price is null, and `??` gives such a gap its own text but would leave a 0
 * as it is.
 */
const orders: ChartOption = {
  xAxis: {
    type: 'category',
    boundaryGap: 20,
    data: ['周一', '周二', '周三', '周四', '周五', '周六', '周日'],
  },
  yAxis: [
    { type: 'value', name: '订单', min: 0, max: 50, border: true },
    { type: 'value', name: '客单价', min: 0, max: 400 },
  ],
  series: [
    {
      type: 'line',
      name: '客单价',
      color: '#F78E00',
      legend: true,
      axisIndex: 1,
      data: [212, 260, null, 305, 288, 340, 196],
    },
    { type: 'bar', name: '订单', color: '#3072F6', legend: true, data: [32, 28, 41, 37, 45, 22, 18] },
  ],
  tooltip: { formatter: value => value ?? '暂无数据' },
};

/**
 * The bars lie on their side because the axes swap roles: values on x, categories on y.
 */
const warehouses: ChartOption = {
  xAxis: [{ type: 'value', min: 0, border: true }],
  yAxis: { type: 'category', boundaryGap: 14, data: ['朝阳仓', '丰台仓', '通州仓', '大兴仓'] },
  series: [{ type: 'bar', name: '到货', color: '#0DAF52', data: [420, 365, 240, 118] }],
};

const complaints = [
  { name: '缺货少送', value: 34, color: '#3072F6' },
  { name: '品质问题', value: 21, color: '#5AD8A6' },
  { name: '规格不符', value: 9, color: '#F78E00' },
  { name: '送货迟到', value: 5, color: '#F25D5D' },
  { name: '其他', value: 1, color: '#9BA3AF' },
];

/**
 * Each of the two label functions writes one line in the middle. The second falls back to 全部反馈 for
 * a slice without a name.
 */
const ring: ChartOption = {
  series: [
    {
      type: 'pie',
      name: '访问来源',
      radius: ['60%', '100%'],
      gap: 5,
      startAngle: 180,
      color: '#3072F6',
      showLabel: 'center',
      label: [(slice, total) => `${slice.value}/${total}`, slice => slice.name ?? '全部反馈'],
      data: complaints,
    },
  ],
};

/**
 * Drops the slices' own colours, so the chart has only the one colour of the series to go by.
 */
const shares: ChartOption = {
  series: [
    {
      type: 'pie',
      radius: ['0%', '70%'],
      color: '#3072F6',
      showLabel: 'around',
      data: complaints.map(({ name, value }) => ({ name, value })),
    },
  ],
};

const Titled = ({ title, children }: { title: string; children: ReactNode }) => (
  <View testID={title} style={styles.card}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

/** Shows the last touched value. A touch renders only this chart again. */
function Quotes() {
  // Kept here and not in `Demo`, so that a touch doesn't render the other charts again. A touch
  // without an x label clears the text.
  const [touched, setTouched] = useState('');
  return (
    <Titled title="1000个报价">
      <Chart
        option={thousand}
        width={width}
        height={240}
        padding={[30, 20, 30, 45]}
        onPress={({ xAxis = '' }) => setTouched(xAxis)}
      />
      <Text testID="touched" style={styles.touched}>
        {touched}
      </Text>
    </Titled>
  );
}

function Demo() {
  // Undefined means that no slice is chosen. Touching the chosen slice again clears it, and slice
  // 0 works like the others because indexes are compared, not tested for truth.
  const [slice, setSlice] = useState<number>();
  return (
    <View style={styles.page}>
      <Titled title="每周总金额">
        <Chart option={weekly} width={width} height={200} padding={[10, 20, 30, 67]} />
      </Titled>
      <Quotes />
      <Titled title="活动前中后">
        <Chart option={campaign} width={width} height={240} padding={[20, 40, 40, 50]} />
      </Titled>
      <Titled title="订单与客单价">
        <Chart option={orders} width={width} height={240} padding={[50, 40, 30, 40]} />
      </Titled>
      <Titled title="各仓到货">
        <Chart option={warehouses} width={width} height={180} padding={[10, 30, 30, 60]} />
      </Titled>
      <Titled title="反馈分类">
        <Chart
          option={ring}
          width={width}
          height={260}
          padding={[20, 20, 20, 20]}
          activeIndex={slice}
          onPress={({ index }) => setSlice(before => (before === index ? undefined : index))}
        />
      </Titled>
      <Titled title="各类占比">
        <Chart option={shares} width={width} height={260} padding={[20, 20, 20, 20]} />
      </Titled>
      <Titled title="只有一周">
        <Chart option={oneWeek} width={width} height={140} padding={[10, 20, 30, 67]} />
      </Titled>
    </View>
  );
}

/**
 * `touched` is placed absolutely, so its text can come and go without moving the chart.
 */
const styles = StyleSheet.create({
  page: { gap: 12, marginHorizontal: -16, paddingHorizontal: 16 },
  card: { backgroundColor: '#FFFFFF', borderRadius: 8, paddingTop: 12 },
  title: { fontSize: 15, fontWeight: '600', marginLeft: 12 },
  touched: { position: 'absolute', right: 12, top: 12, fontSize: 12, color: '#999999' },
});

export default { name: 'Chart', kit: 'app', Demo } satisfies GalleryEntry;
