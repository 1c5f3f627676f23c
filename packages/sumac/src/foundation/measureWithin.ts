import { measureInWindow, type WindowRect } from './kitUtils';

type Measured = Parameters<typeof measureInWindow>[0];

/**
 * Measures views from the corner of an overlay layer, which may differ from the window's corner.
 */
export async function measureWithin(
  layer: Measured,
  ...views: Measured[]
): Promise<[WindowRect, ...WindowRect[]]> {
  const [origin, ...rects] = (await Promise.all([layer, ...views].map(measureInWindow))) as [
    WindowRect,
    ...WindowRect[],
  ];
  return [origin, ...rects.map(rect => ({ ...rect, x: rect.x - origin.x, y: rect.y - origin.y }))];
}
