import type { PeriodCode } from './api';

export const periods: { code: PeriodCode; title: string }[] = [
  { code: 'day', title: '昨日' },
  { code: 'week', title: '本周' },
  { code: 'month', title: '本月' },
  { code: 'year', title: '近半年' },
];

/** The first characters of a longer text, and "...". */
export const shortened = (text: string, longest: number) =>
  text.length > longest ? `${text.slice(0, longest)}...` : text;
