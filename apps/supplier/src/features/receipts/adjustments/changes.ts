import { color } from '../../../ui/theme/color';

type Change = number | string | null | undefined;

/** The numeric value of a change; 0 when it has none. */
export const numeric = (change: Change): number => Number(change) || 0;
export const magnitude = (change: Change): string => String(Math.abs(numeric(change)));

/** 上 for a change of nothing too. */
export const direction = (change: Change) => (numeric(change) < 0 ? '下' : '上');

const bySign = <Look>(change: Change, above: Look, zero: Look, below: Look): Look => {
  const value = numeric(change);
  return value > 0 ? above : value < 0 ? below : zero;
};

export const signOf = (change: Change) => bySign(change, '+', '', '-');
/** Of an amount. */
export const amountColour = (change: Change) => bySign(change, '#3DC644', '#000000', color.statusTColorRed);
/** Of the figure in the badge. */
export const badgeColour = (change: Change) => bySign(change, '#3DC644', '#46CC55', '#F04B4C');
