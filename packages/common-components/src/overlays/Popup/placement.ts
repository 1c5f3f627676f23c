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

/** The menu's place beside its trigger: on the requested side, unless there is no room. */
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
