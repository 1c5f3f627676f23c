import { appTheme } from '@zv/app-theme';
import { storage } from '@zv/host';
import { Modal } from '@zv/legacy-kit';
import type { IndicatorGroup, IndicatorItem } from './api';

const namesKey = 'OverviewIndicators';
const usualNames = ['入库数量', '入库金额', '销售数量'];
const fulfilment = ['订单满足率', '到货晚点率', '到货满足率（数量)'];

export const rowsOf = (groups: IndicatorGroup[]): IndicatorItem[] => groups.flatMap(({ rows }) => rows ?? []);

export const fulfilmentRows = (groups: IndicatorGroup[]) =>
  rowsOf(groups.filter(({ title }) => title?.includes('履约'))).filter(({ title }) =>
    fulfilment.includes(title),
  );

export const keepNames = (names: string[]) => void storage.setItem(namesKey, names).catch(() => {});

/** The indicators chosen for the overview, or the usual ones. */
export async function keptNames(): Promise<string[]> {
  const kept = await storage.getItem<string[] | null>(namesKey).catch(() => null);
  return Array.isArray(kept) && kept.length > 0 ? kept : usualNames;
}

/** An explanation comes as a text, or with a heading of its own. */
export function explanationOf({ title, info }: IndicatorItem): { title: string; text: string } {
  if (typeof info === 'object' && info) return { title: info.title ?? title, text: info.desc ?? '' };
  return { title, text: info ?? '' };
}

export function explain(item: IndicatorItem) {
  const { title, text } = explanationOf(item);
  Modal.alert(title, text, [{ text: '我知道了', style: { color: appTheme.$global_base } }]);
}

/** A change counts as rising when the number it begins with is 0 or more. */
export const isRising = (change: unknown) => Number.parseFloat(String(change)) >= 0;
