import dayjs from 'dayjs';
import type { Progress, TargetSeries, TargetSet } from '../api';

/** 1 year, 2 month, 3 a sales task. */
export type TargetKind = 1 | 2 | 3;

export interface TargetView extends Omit<TargetSeries, 'dateValue'> {
  dateValue: Record<string, Progress>;
}

export type TargetRow = Progress & { date: string };

/** Measures that are shares of something: shown with "%", against a level target. */
const shares = [53, 50, 58, 55];
export const isShare = (measure: number) => shares.includes(measure);

/** Only the first set counts. */
export const seriesOf = (sets: TargetSet[], measure: number) => sets[0]?.targets?.[measure];

/** The year's own record replaces the figures of the whole series. */
export function yearView(sets: TargetSet[], measure: number): TargetView {
  const { dateValue, ...series } = seriesOf(sets, measure) ?? {};
  const byKey = (dateValue ?? {}) as Record<string, Progress>;
  return { ...series, ...byKey[dayjs().format('YYYY')], dateValue: byKey };
}

/** The days come as plain numbers; each is measured against the whole target. */
export function dailyView(sets: TargetSet[], measure: number): TargetView {
  const series = seriesOf(sets, measure) ?? {};
  const target = Number(series.target) || 0;
  const days = Object.entries(series.dateValue ?? {}).map(([key, value]) => {
    const sum = value as number;
    return [key, { sum, target: series.target, rate: target === 0 ? 0 : Number(sum) / target }];
  });
  return { ...series, dateValue: Object.fromEntries(days) };
}

const turnover = 9;

/** This month's turnover against its target, for the dashboard. */
export function monthSummary(sets: TargetSet[]) {
  const series = seriesOf(sets, turnover);
  return series && { ...series, modifierName: `${dayjs().format('MM')}月目标达成` };
}

export function yearSummary(sets: TargetSet[]) {
  const year = dayjs().format('YYYY');
  const record = seriesOf(sets, turnover)?.dateValue?.[year];
  return record && typeof record === 'object' ? { ...record, modifierName: `${year}年目标达成` } : undefined;
}

/** The dates of a chart and its table, oldest first. A year has all its months, even without figures. */
export function chartKeys(kind: TargetKind, view: TargetView, year: string): string[] {
  if (kind === 1) return Array.from({ length: 12 }, (_, at) => `${year}${String(at + 1).padStart(2, '0')}`);
  return Object.keys(view.dateValue).sort((a, b) => Number(a) - Number(b));
}
