export { Chart, type ChartPress, type ChartProps } from './Chart';
export type { ChartOption } from './options';
