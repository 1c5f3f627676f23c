import { measureInWindow, type WindowRect } from './kitUtils';

type Measured = Parameters<typeof measureInWindow>[0];

/**
 * Measures drawn views together and tells where they lie in a layer of the overlays, which need not begin
 * at the window's corner.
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
