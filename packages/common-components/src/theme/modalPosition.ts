import { DEVICE_HEIGHT, DEVICE_WIDTH } from '../device';

const margin = 12;

/** Where a panel floats beside its anchor: on the side with more room, and never at the window's edge. */
export function getModalElementPosition(
  width: number,
  height: number,
  x: number,
  y: number,
  layerHeight = DEVICE_HEIGHT,
) {
  const below = layerHeight - y - height;
  const vertical =
    y > below
      ? { bottom: Math.max(layerHeight - y, margin), maxHeight: y - margin }
      : { top: Math.max(y + height, margin), maxHeight: below - margin };
  const horizontal =
    x < DEVICE_WIDTH / 2
      ? { left: Math.max(x, margin), maxWidth: DEVICE_WIDTH - x - margin }
      : { right: Math.max(DEVICE_WIDTH - x - width, margin), maxWidth: x + width - margin };
  return { ...vertical, ...horizontal };
}
