import { DEVICE_WIDTH } from '../../device';
import { cardMetrics } from '../parts/cardMetrics';

const { margin, padding } = cardMetrics;
const gap = 8;

/** Up to four tiles share a card's width. With more, half of the fifth tile is visible. */
export function tileWidth(count: number, windowWidth = DEVICE_WIDTH): number {
  const width =
    count > 4
      ? ((windowWidth - 2 * margin - padding - 4 * gap) * 2) / 9
      : (windowWidth - 2 * (margin + padding) - gap * (count - 1)) / count;
  return Math.max(64, width);
}
