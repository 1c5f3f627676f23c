/*
 * Splits a change into size, direction, sign and colour, so that rows and badges can word it
 * apart: -3 gives "3", 下 and "-".
 */
import { type Decimal, numberOf } from '../../../core/format/decimals';
import { color } from '../../../ui/theme/color';

type Change = Decimal;

export const magnitude = (change: Change): string => String(Math.abs(numberOf(change)));

/** A change of 0 counts as 上. */
export const direction = (change: Change) => (numberOf(change) < 0 ? '下' : '上');

/**
 * A value that isn't a number fails both comparisons and gets the look of zero.
 */
const bySign = <Look>(change: Change, above: Look, zero: Look, below: Look): Look => {
  const value = numberOf(change);
  return value > 0 ? above : value < 0 ? below : zero;
};

export const signOf = (change: Change) => bySign(change, '+', '', '-');
export const amountColour = (change: Change) => bySign(change, '#3DC644', '#000000', color.statusTColorRed);
export const badgeColour = (change: Change) => bySign(change, '#3DC644', '#46CC55', '#F04B4C');
