import type { WindowRect } from '@zvrn/sumac/kitUtils';
import { DEVICE_HEIGHT, DEVICE_WIDTH } from '../../device';

export interface MenuShape {
  itemHeight: number;
  maxHeight: number;
  position: 'down' | 'up';
  align: 'left' | 'right' | (string & {});
}

/** The triangle's height, and the room above and below the rows. */
const beyondRows = 10 + 4;

/** Where the menu stands beside its trigger: on the side it was told, unless it would leave the window there. */
export function placeMenu(trigger: WindowRect, count: number, shape: MenuShape) {
  const height = Math.min(shape.itemHeight * count, shape.maxHeight) + beyondRows;
  const bottom = trigger.y + trigger.h;
  const isAbove = shape.position === 'up' ? trigger.y >= height : bottom + height > DEVICE_HEIGHT;
  return {
    isAbove,
    box: {
      top: isAbove ? trigger.y - height : bottom,
      ...(shape.align === 'left' && { left: trigger.x }),
      ...(shape.align === 'right' && { right: DEVICE_WIDTH - trigger.x - trigger.w }),
    },
  };
}
