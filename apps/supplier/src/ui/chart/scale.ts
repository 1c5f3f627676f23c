import { theme } from '@zv/legacy-kit';
import { textWidth } from './labels';
import { numeric } from './layout';
import type { Value } from './options';

/** The number of digits before the decimal point of the largest value. */
export function digitsOf(...values: Value[]): number {
  const largest = Math.max(...values.map(value => numeric(value) ?? 0));
  let digits = 0;
  for (let rest = largest; rest >= 1; rest /= 10) digits += 1;
  return digits;
}

/** Every step is one of these, times a power of ten. */
const roundSteps = [1, 2, 3, 5, 10];

/** A value axis from 0 with about five round steps of at least 1. The last one reaches the largest value. */
export function wholeSteps(...values: Value[]): { min: 0; max: number; interval: number } {
  const largest = Math.max(1, ...values.map(value => numeric(value) ?? 0));
  const least = Math.max(1, largest / 5);
  const power = 10 ** (digitsOf(least) - 1);
  const interval = power * roundSteps.find(step => step * power >= least)!;
  return { min: 0, interval, max: Math.ceil(largest / interval) * interval };
}

/** Room at the left of the plot for the labels of its value axis. */
export const roomFor = (...labels: string[]) =>
  Math.ceil(Math.max(...labels.map(label => textWidth(label, theme.$font_size_sm)))) + 16;
