import { storage } from '@zv/host';
import type { IndicatorGroup, IndicatorInfo, IndicatorItem } from './api';

const namesKey = 'OverviewIndicators';
const usualNames = ['入库数量', '入库金额', '销售数量'];
const fulfilment = ['订单满足率', '到货晚点率', '到货满足率（数量)'];

export const rowsOf = (groups: IndicatorGroup[]): IndicatorItem[] =>
  groups.flatMap(({ rows }) => (rows ?? []).filter(row => row !== null));

export const fulfilmentRows = (groups: IndicatorGroup[]) =>
  rowsOf(groups.filter(({ title }) => title.includes('履约'))).filter(({ title }) =>
    fulfilment.includes(title),
  );

export const keepNames = (names: string[]) => void storage.setItem(namesKey, names).catch(() => {});

/** The indicators that the user has chosen for the overview; the usual ones are kept as if they had been. */
export async function keptNames(): Promise<string[]> {
  const kept = await storage.getItem<string[] | null>(namesKey).catch(() => null);
  if (Array.isArray(kept) && kept.length > 0) return kept;
  keepNames(usualNames);
  return usualNames;
}

/** An explanation's heading and words, whichever form it comes in. */
export function explained({ title, info }: { title: string; info?: IndicatorInfo }) {
  if (!info) return undefined;
  return typeof info === 'string'
    ? { title, text: info }
    : { title: info.title ?? title, text: info.desc ?? '' };
}

/** A change counts as rising when the number it begins with is 0 or more. */
export const isRising = (change: unknown) => Number.parseFloat(String(change)) >= 0;
