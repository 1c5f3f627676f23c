import type { WindowRect } from '@zvrn/sumac/kitUtils';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '../device';

export interface PositionInfo {
  pageX: number;
  pageY: number;
  width: number;
  height: number;
}

const edge = 8;

/** The box around an element: 8 points wider on each side, but not at the screen's edge. */
export function placeHighlight({ x, y, w, h }: WindowRect): PositionInfo & { paddingHorizontal: number } {
  const paddingHorizontal = x < edge ? 0 : edge;
  return {
    pageX: x - paddingHorizontal,
    pageY: y - edge,
    width: w + 2 * paddingHorizontal,
    height: h + 2 * edge,
    paddingHorizontal,
  };
}

/** Enough for a title, two lines and the button. */
const leastHeight = 120;

/**
 * The card is on the side with more room, with a triangle between it and the box. If the box is beyond the
 * screen, the card stays at the edge.
 */
export function placeCard({ pageX, pageY, width, height }: PositionInfo, layerHeight = DEVICE_HEIGHT) {
  const below = layerHeight - pageY - height;
  const isAbove = pageY > below;
  const vertical = isAbove ? 'bottom' : 'top';
  const boxEdge = Math.max(0, isAbove ? layerHeight - pageY : pageY + height);
  const room = layerHeight - boxEdge - 18;

  const isLeft = pageX < DEVICE_WIDTH / 2;
  const horizontal = isLeft ? 'left' : 'right';
  const centre = Math.max(0, isLeft ? pageX + width / 2 : DEVICE_WIDTH - pageX - width / 2);
  return {
    isAbove,
    triangle: { [vertical]: boxEdge + 8, [horizontal]: centre },
    card: {
      // If the box fills the screen, the card lies over it.
      [vertical]: Math.min(boxEdge + 18, layerHeight - leastHeight),
      maxHeight: Math.max(room, leastHeight),
      [horizontal]: Math.min(39, centre - 19.5),
      width: DEVICE_WIDTH - 78,
    },
  };
}
